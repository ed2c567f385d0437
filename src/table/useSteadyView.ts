import { useState } from 'react'
import { keepEqualParts } from './keepEqualParts'

/** Keeps the identity of all unchanged parts of a view, so that a move renders only what it has changed. */
export function useSteadyView<View>(view: View): View {
  const [held, hold] = useState(view)
  const steady = keepEqualParts(held, view)
  if (!Object.is(steady, held)) hold(steady)
  return steady
}
