import { replaceEqualDeep } from '@tanstack/react-query'
import { useState } from 'react'

/** Keeps all parts of a view that are as they were, so that a move redraws only what it has changed. */
export function useSteadyView<View>(view: View): View {
  const [held, hold] = useState(view)
  const steady = replaceEqualDeep(held, view)
  if (steady !== held) hold(steady)
  return steady
}
