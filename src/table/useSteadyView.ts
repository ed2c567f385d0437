import { useState } from 'react'
import { keepEqualParts } from './keepEqualParts'

/** Keeps all parts of a view that are as they were, so that a move redraws only what it has changed. */
export function useSteadyView<View>(view: View): View {
  const [held, hold] = useState(view)
  const steady = keepEqualParts(held, view)
  if (!Object.is(steady, held)) hold(steady)
  return steady
}
