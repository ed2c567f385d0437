import { createContext, useContext } from 'react'
import { Extrapolation, interpolate, type SharedValue, useSharedValue } from 'react-native-reanimated'

/** Fold progress from which the head counts as folded. */
export const FELT_FOLDED_AT = 0.7

export type FeltFold = {
  /** From 0, the sheet at rest, to 1, its top at the bottom of the head bar. */
  progress: SharedValue<number>
  folded: boolean
}

export const FeltFoldContext = createContext<FeltFold | null>(null)

/** The fold of the felt frame around the caller. Outside of one the head never folds. */
export function useFeltFold(): FeltFold {
  const still = useSharedValue(0)
  return useContext(FeltFoldContext) ?? { progress: still, folded: false }
}

/** What happens over a stretch of the fold, clamped outside of it. */
type FoldWindow = { from: number; to: number; start: number; end: number }

export const foldWindows = {
  fade: { from: 0.4, to: FELT_FOLDED_AT - 0.02, start: 1, end: 0 },
  arrive: { from: FELT_FOLDED_AT, to: 1, start: 0, end: 1 },
  shrink: { from: 0.3, to: 1, start: 1, end: 0.84 },
} satisfies Record<string, FoldWindow>

export function valueInFold(progress: number, { from, to, start, end }: FoldWindow): number {
  'worklet'
  return interpolate(progress, [from, to], [start, end], Extrapolation.CLAMP)
}
