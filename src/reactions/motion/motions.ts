/*
 * Describes endless movements as plain data, with small builders that keep the table short. A
 * track pairs points in the loop with values, a step ties a track to one transform, and `moves`
 * joins the steps with a duration, an easing and an origin. Values are in grid units and degrees;
 * motionKeyframes later turns them into keyframes and takes the points of all steps from the first
 * one. The steps of one recipe must therefore share their points, while opacity may have points of
 * its own.
 */
import type { EaseKind, MotionRecipe, MotionStep, MotionTrack } from './motion'

/** Sets the second of two like parts out of step with the first. */
export const PART_DELAY = 350

/**
 * The origin that `moves` falls back on: a part turns and grows about its own middle.
 */
const CENTRE = [0.5, 0.5] as const
/**
 * The middle of the bottom edge. A part that turns about it keeps its base in place while the top
 * swings, as in `sway`.
 */
const FOOT = [0.5, 1] as const
/** Sets out fast and settles softly. */
const LIVELY: EaseKind = [0.2, 0.8, 0.3, 1]

/**
 * For movements that run one way. The loop jumps from the last value back to the first, so the
 * jump has to be hidden: `steam` has opacity 0 at both ends, and `stream` moves by whole periods
 * of its dashes.
 */
export const ENDS = [0, 1]
/**
 * The recipes here give the first and the last point the same value, so the loop closes without a
 * jump: `nod` goes 0, -5, 0 degrees.
 */
export const THERE_AND_BACK = [0, 0.5, 1]
/**
 * Room for two swings in one loop: `wave` goes to 14 degrees twice and falls back to only -8 in
 * between.
 */
const QUARTERS = [0, 0.25, 0.5, 0.75, 1]

/**
 * Give one value for each point of `at`, in the same order, because motionKeyframes pairs the two
 * lists by index. The points have to rise from 0 to 1.
 */
export const track = (at: readonly number[], ...values: number[]): MotionTrack => ({ at, values })
/**
 * The order of the steps in a recipe is kept in the style's transform list, and it matters there:
 * a shift that follows a rotation runs along the rotated axes.
 */
export const step = (kind: MotionStep['kind'], at: readonly number[], ...values: number[]): MotionStep => ({
  kind,
  track: track(at, ...values),
})

/**
 * Two jumps of 3 units in each loop, since a negative translateY goes up. The part leans 6 degrees
 * one way on the first jump and the other way on the second, and stands straight at 0, 0.5 and 1.
 * `bounce` and `cheer` share these steps and differ in duration, so a change here alters both.
 */
const hop = [step('translateY', QUARTERS, 0, -3, 0, -3, 0), step('rotate', QUARTERS, 0, -6, 0, 6, 0)]
/**
 * Grows by 8% and shrinks back. `pulse`, `spark` and `bloom` share it at durations of 1200, 500
 * and 1600.
 */
const swell = [step('scale', THERE_AND_BACK, 1, 1.08, 1)]
/**
 * Fades between 0.45 and 0.9 and so never vanishes wholly. `glow` and `shine` use it without any
 * transform.
 */
const breathe = track(THERE_AND_BACK, 0.45, 0.9, 0.45)

/**
 * Options that are left out fall back to 'inOut' and the centre. Without an opacity track the
 * recipe gets no `opacity` key at all, instead of one that is undefined. An empty list of steps is
 * allowed: `dot` has none, and its keyframes then hold opacity only.
 */
export const moves = (
  duration: number,
  transform: readonly MotionStep[],
  { ease = 'inOut', origin = CENTRE, opacity }: Partial<MotionRecipe> = {},
): MotionRecipe => ({ duration, ease, origin, transform, ...(opacity && { opacity }) })

/** The movements that the drawings pick from. */
export const MOTIONS = {
  /** Running tears: the dashes of a stroke move on by two of their periods. */
  stream: moves(800, [step('translateY', ENDS, 0, 20)], { ease: 'linear' }),
  bounce: moves(1200, hop, { origin: FOOT }),
  nod: moves(1200, [step('rotate', THERE_AND_BACK, 0, -5, 0), step('translateY', THERE_AND_BACK, 0, 1, 0)]),
  tear: moves(
    1200,
    [step('translateX', ENDS, 0, -3), step('translateY', ENDS, 0, 12), step('scale', ENDS, 0.6, 1)],
    { ease: 'in', opacity: track([0, 0.2, 1], 0, 1, 0) },
  ),
  glint: moves(1200, [step('translateX', [0, 0.6, 0.8, 1], 0, 0, 26, 0)], {
    opacity: track([0, 0.6, 0.8, 1], 0, 0, 0.8, 0),
  }),
  dot: moves(1200, [], { opacity: track(THERE_AND_BACK, 0.25, 1, 0.25) }),
  pulse: moves(1200, swell),
  shake: moves(400, [
    step('translateX', [0, 0.25, 0.75, 1], 0, -2, 2, 0),
    step('rotate', [0, 0.25, 0.75, 1], 0, -2, 2, 0),
  ]),
  puff: moves(1200, [step('translateY', ENDS, 4, -8), step('scale', ENDS, 0.6, 1.15)], {
    opacity: track([0, 0.4, 1], 0, 0.95, 0),
  }),
  z: moves(1800, [step('translateX', ENDS, 0, 4), step('translateY', ENDS, 4, -8)], {
    opacity: track([0, 0.3, 1], 0, 1, 0),
  }),
  spark: moves(500, swell),
  clap: moves(500, [step('rotate', THERE_AND_BACK, 0, 14, 0)], { origin: [0.3, 0.9] }),
  pop: moves(1200, [step('scale', [0, 0.4, 1], 1, 1.12, 1), step('rotate', [0, 0.4, 1], 0, -8, 0)]),
  glow: moves(1200, [], { opacity: breathe }),
  flicker: moves(
    700,
    [
      step('scaleX', [0, 0.33, 0.66, 1], 1, 0.96, 1.03, 1),
      step('scaleY', [0, 0.33, 0.66, 1], 1, 1.06, 0.97, 1),
      step('skewX', [0, 0.33, 0.66, 1], 0, -2, 2, 0),
    ],
    { origin: FOOT },
  ),
  steam: moves(1800, [step('translateY', ENDS, 4, -8)], { opacity: track([0, 0.4, 1], 0, 0.9, 0) }),
  sway: moves(2000, [step('rotate', THERE_AND_BACK, -5, 5, -5)], { origin: FOOT }),
  shine: moves(1600, [], { opacity: breathe }),
  smoke: moves(2200, [step('translateY', ENDS, 6, -8), step('scale', ENDS, 0.5, 1.4)], {
    opacity: track([0, 0.4, 1], 0, 0.85, 0),
  }),
  cheer: moves(700, hop, { origin: FOOT }),
  confetti: moves(1400, [step('translateY', ENDS, -6, 14), step('rotate', ENDS, 0, 180)], {
    opacity: track([0, 0.3, 1], 0, 1, 0),
  }),
  bloom: moves(1600, swell),
  dance: moves(
    1600,
    [step('rotate', THERE_AND_BACK, -5, 5, -5), step('translateY', THERE_AND_BACK, 0, -2, 0)],
    { ease: LIVELY, origin: FOOT },
  ),
  cheerHand: moves(
    1600,
    [
      step('rotate', [0, 0.35, 0.7, 1], -12, 12, 12, -12),
      step('translateY', [0, 0.35, 0.7, 1], 0, -4, -4, 0),
    ],
    { ease: LIVELY, origin: FOOT },
  ),
  drumHand: moves(
    650,
    [step('translateY', [0, 0.45, 1], -4, 3, -4), step('rotate', [0, 0.45, 1], -8, 5, -8)],
    {
      ease: LIVELY,
    },
  ),
  dismiss: moves(1600, [step('rotate', [0, 0.4, 0.65, 1], -15, 18, 18, -15)], {
    ease: LIVELY,
    origin: FOOT,
  }),
  pinch: moves(
    1600,
    [step('translateY', [0, 0.4, 0.7, 1], 0, -8, -8, 0), step('rotate', [0, 0.4, 0.7, 1], 0, -15, -15, 0)],
    { ease: LIVELY, origin: FOOT },
  ),
  tap: moves(
    500,
    [step('translateX', [0, 0.3, 0.6, 1], 0, -2, 0, 0), step('translateY', [0, 0.3, 0.6, 1], 0, 1, 0, 0)],
    { ease: LIVELY },
  ),
  flex: moves(
    1600,
    [step('rotate', [0, 0.35, 0.6, 1], 0, -6, -6, 0), step('scale', [0, 0.35, 0.6, 1], 1, 1.08, 1.08, 1)],
    { ease: LIVELY, origin: [0.3, 1] },
  ),
  pat: moves(900, [step('scale', [0, 0.45, 1], 1, 0.92, 1), step('translateX', [0, 0.45, 1], 0, -1, 0)], {
    ease: LIVELY,
  }),
  wave: moves(1100, [step('rotate', QUARTERS, -12, 14, -8, 14, -12)], { ease: LIVELY, origin: [0.2, 1] }),
  slapHead: moves(
    1600,
    [
      step('rotate', [0, 0.3, 0.4, 0.55, 0.7, 1], 0, 0, 12, -8, 4, 0),
      step('translateY', [0, 0.3, 0.4, 0.55, 0.7, 1], 0, 0, 4, 0, 0, 0),
    ],
    { ease: LIVELY },
  ),
  slapHand: moves(
    1600,
    [
      step('rotate', [0, 0.35, 0.45, 0.6, 1], -25, 20, 20, -10, -25),
      step('translateX', [0, 0.35, 0.45, 0.6, 1], 0, 14, 14, 0, 0),
      step('translateY', [0, 0.35, 0.45, 0.6, 1], -4, 6, 6, 0, -4),
    ],
    { ease: LIVELY, origin: [0, 0.5] },
  ),
  impact: moves(1600, [step('scale', [0, 0.28, 0.4, 0.55, 0.8, 1], 0.4, 0.4, 1.15, 1.15, 0.4, 0.4)], {
    ease: LIVELY,
    opacity: track([0, 0.28, 0.4, 0.55, 0.8, 1], 0, 0, 1, 1, 0, 0),
  }),
  slipper: moves(
    1600,
    [
      step('translateX', [0, 0.4, 0.65, 1], 0, 4, -4, 0),
      step('translateY', [0, 0.4, 0.65, 1], 0, -8, 3, 0),
      step('rotate', [0, 0.4, 0.65, 1], -15, 25, -20, -15),
    ],
    { ease: LIVELY },
  ),
}

/**
 * Taken from the keys of the table, which has no type annotation of its own so that the names stay
 * exact. A new entry extends this type by itself, and a removed one shows up as a type error
 * wherever its name is used.
 */
export type MotionName = keyof typeof MOTIONS
