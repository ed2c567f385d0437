import { useState } from 'react'
import { keepUnchanged } from './keepUnchanged'

/** Keeps the identity of all unchanged parts of a view, so that a move renders only what it has changed. */
export function useSteadyView<View>(view: View): View {
  const [held, hold] = useState(view)
  const steady = keepUnchanged(held, view)
  if (!Object.is(steady, held)) hold(steady)
  return steady
}
