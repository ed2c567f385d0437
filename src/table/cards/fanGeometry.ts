type Fan = { count: number; cardWidth: number; maxWidth?: number; spreadDegrees: number }

/** Neighbours always hide at least this share of each other. */
const LEAST_OVERLAP = 0.14

/** How far the middle of the fan rides above each next card. */
const ARC_STEP = 3

/** How the cards of a hand lie: each over the one before it, on a shallow arc. */
export function fanGeometry({ count, cardWidth, maxWidth, spreadDegrees }: Fan) {
  const middle = (count - 1) / 2
  const overflow = maxWidth === undefined ? 0 : (count * cardWidth - maxWidth) / (count - 1)
  return {
    overlap: count > 1 ? Math.max(LEAST_OVERLAP * cardWidth, overflow) : 0,
    places: Array.from({ length: count }, (_, index) => ({
      drop: Math.abs(index - middle) * ARC_STEP,
      rotation: (index - middle) * spreadDegrees,
    })),
  }
}
