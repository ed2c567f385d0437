/** Reactions and gifts are drawn on a square of this many units. */
export const ART_GRID = 64

/** Where a part lies on the grid: left, top, width, height. Its motion turns and grows about a point of it. */
export type ArtBox = readonly [number, number, number, number]

/** A named curve, or the two inner control points of a Bézier curve; these may overshoot. */
export type EaseKind = 'linear' | 'in' | 'inOut' | readonly [number, number, number, number]

/** The keyframes of one number: `at` rises from 0 to 1 and has a value for each point. */
export type MotionTrack = { at: readonly number[]; values: readonly number[] }

export type MotionStep = {
  /** Lengths are in grid units, angles in degrees. */
  kind: 'translateX' | 'translateY' | 'rotate' | 'skewX' | 'scale' | 'scaleX' | 'scaleY'
  track: MotionTrack
}

/** One endless movement of a part. */
export type MotionRecipe = {
  duration: number
  /** Eases each stretch between two keyframes, not the loop as a whole. */
  ease: EaseKind
  /** Shares of the part's box. */
  origin: readonly [number, number]
  /** The steps of one recipe have their keyframes at the same points. */
  transform: readonly MotionStep[]
  opacity?: MotionTrack
}

type Pose = { transform?: Record<string, string | number>[]; opacity?: number }

/**
 * The recipe as keyframes of a style. Lengths are shares of the canvas, which reaches beyond the grid by `bleed`
 * on each side, so that one set of keyframes serves drawings of all sizes.
 */
export function motionKeyframes(
  { transform, opacity }: MotionRecipe,
  bleed = 0,
  grid = ART_GRID,
): Record<string, Pose> {
  const frames: Record<string, Pose> = {}
  const frameAt = (at: number) => (frames[percent(at)] ??= {})

  transform[0]?.track.at.forEach((at, frame) => {
    frameAt(at).transform = transform.map(({ kind, track }) => ({ [kind]: unit(kind, track.values[frame]) }))
  })
  opacity?.at.forEach((at, frame) => {
    frameAt(at).opacity = opacity.values[frame]
  })
  return frames

  function unit(kind: MotionStep['kind'], value: number) {
    if (kind === 'translateX' || kind === 'translateY') return percent(value / (grid + 2 * bleed))
    return kind === 'rotate' || kind === 'skewX' ? `${value}deg` : value
  }
}

export function transformOrigin(
  [x, y, width, height]: ArtBox,
  [originX, originY]: readonly [number, number] = [0.5, 0.5],
  bleed = 0,
  grid = ART_GRID,
): string {
  const share = (at: number) => percent((at + bleed) / (grid + 2 * bleed))
  return `${share(x + width * originX)} ${share(y + height * originY)}`
}

const percent = (share: number) => `${Math.round(share * 10_000) / 100}%`
