/*
 * Provides a fixed reactions controller whose bubble state is one constant object, so readers get
 * the same reference each time and no change is ever announced.
 */
import { disabledTableReactions, type TableReactionsController } from '@/reactions/tableReactions'

const bubbles = {
  coolingDown: false,
  shown: {
    0: { emoji: 'clap', id: 'own' },
    1: { emoji: 'laugh', id: 'first' },
    2: { emoji: 'yala', id: 'second' },
  },
} as const

/** A table at which everybody has just reacted. */
export const sampleReactions: TableReactionsController = {
  ...disabledTableReactions,
  viewerSeat: 0,
  bubbles: { getState: () => bubbles, subscribe: () => () => {} },
}
