/*
 * Defines how the counter's drawings move, as a table of recipes by kind. Small helpers build them
 * in two families: parts that travel one way and must fade out at the ends, and parts that return
 * to where they began. A recipe joins its movement with an opacity track over the same duration.
 */
import type { EaseKind, MotionRecipe, MotionStep } from '@/reactions/motion/motion'
import { ENDS, moves, step, THERE_AND_BACK, track } from '@/reactions/motion/motions'

/**
 * Read as Bézier handles, the thirds keep time even and the other two numbers shape the speed.
 * This one starts and ends slowly.
 */
const SMOOTH: EaseKind = [1 / 3, 0, 2 / 3, 1]
/**
 * Progress is the square of time: halfway through, a bubble has risen 9 of its 36.
 */
const QUICKENING: EaseKind = [1 / 3, 0, 2 / 3, 1 / 3]
/**
 * The reverse: halfway through, three quarters of the way is done.
 */
const SLOWING: EaseKind = [1 / 3, 2 / 3, 2 / 3, 1]

/**
 * `brightestAt` is a share of the duration and has to lie between 0 and 1, the track's two ends.
 */
type Fade = { brightestAt: number; peak: number }

/** Transparent at both ends of the animation, so that the loop's jump is not seen. */
const rises = (duration: number, ease: EaseKind, { brightestAt, peak }: Fade, ...way: MotionStep[]) =>
  moves(duration, way, { ease, opacity: track([0, brightestAt, 1], 0, peak, 0) })

/**
 * Starts and ends at `dim`, so the loop closes without a fade to nothing.
 */
const pulses = (duration: number, [dim, bright]: [number, number], ...way: MotionStep[]) =>
  moves(duration, way, { ease: SMOOTH, opacity: track(THERE_AND_BACK, dim, bright, dim) })

/**
 * Ends away from its start, so it belongs in `rises`, where the jump back is invisible.
 */
const goes = (kind: MotionStep['kind'], from: number, to: number) => step(kind, ENDS, from, to)
/**
 * Comes back to `from`, so it can loop at full opacity.
 */
const swings = (kind: MotionStep['kind'], from: number, to: number) =>
  step(kind, THERE_AND_BACK, from, to, from)

/** The counter's animations. `rest` is the part's opacity while the animation is off. */
export const STORE_MOTIONS = {
  steam: {
    rest: 0.45,
    recipe: rises(3200, SMOOTH, { brightestAt: 0.35, peak: 0.7 }, goes('translateY', 6, -12)),
  },
  bubble: {
    rest: 1,
    recipe: rises(2600, QUICKENING, { brightestAt: 0.2, peak: 1 }, goes('translateY', 0, -36)),
  },
  fizz: {
    rest: 1,
    recipe: rises(
      1800,
      QUICKENING,
      { brightestAt: 0.25, peak: 1 },
      goes('translateY', 0, -44),
      goes('scale', 0.7, 1.1),
    ),
  },
  heart: {
    rest: 0.45,
    recipe: rises(
      3400,
      SLOWING,
      { brightestAt: 0.3, peak: 1 },
      goes('translateX', 0, 6),
      goes('translateY', 10, -16),
      goes('scale', 0.6, 1.15),
    ),
  },
  smoke: {
    rest: 0.45,
    recipe: rises(
      3600,
      SLOWING,
      { brightestAt: 0.4, peak: 0.85 },
      goes('translateY', 6, -14),
      goes('scale', 0.6, 1.5),
    ),
  },
  sparkle: { rest: 0.8, recipe: pulses(2400, [0.25, 1], swings('scale', 0.6, 1.1), swings('rotate', 0, 45)) },
  glow: { rest: 0, recipe: pulses(2200, [0, 1]) },
  sway: { rest: 1, recipe: moves(4000, [swings('rotate', -4, 4)], { ease: SMOOTH }) },
  shine: { rest: 1, recipe: pulses(3000, [0.35, 0.85]) },
} satisfies Record<string, { rest: number; recipe: MotionRecipe }>

/**
 * Taken from the table's keys, so a new entry is at once a valid kind.
 */
export type StoreMotionKind = keyof typeof STORE_MOTIONS

/** The whole item lifts and rocks a little. */
export const PRESENT = moves(2800, [swings('translateY', 0, -3), swings('rotate', -2, 2)])
