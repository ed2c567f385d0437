type Hand = { count: number; maxCardWidth: number; usableWidth: number }

/** Cards never shrink below this to make room for each other. */
const RAMI_MIN_CARD = 44
/** What a card shows of itself under the next one: rank and suit. */
const RAMI_INDEX_RATIO = 0.28
/** A card keeps its size while the hand gets smaller. */
const FULL_HAND = 15
const WIDEST_STEP = 44
const WIDEST_STEP_RATIO = 0.62

/** How wide the cards of the hand are, and how far apart they lie. */
export function planRamiHand({ count, maxCardWidth, usableWidth }: Hand) {
  const widest = Math.max(1, Math.min(maxCardWidth, usableWidth))
  if (count < 2) {
    const only = Math.floor(widest)
    return { cardWidth: only, step: only, width: only }
  }
  const fitting = usableWidth / (1 + RAMI_INDEX_RATIO * (Math.max(count, FULL_HAND) - 1))
  const width = Math.max(Math.min(RAMI_MIN_CARD, widest), Math.min(widest, fitting))
  const tightStep = Math.min(width * RAMI_INDEX_RATIO, (usableWidth - width) / (count - 1))

  const cardWidth = Math.floor(width)
  const spread = (usableWidth - cardWidth) / (count - 1)
  const roomyStep = Math.min(spread, WIDEST_STEP, cardWidth * WIDEST_STEP_RATIO)
  const step = Math.floor(Math.max(tightStep, roomyStep))
  return { cardWidth, step, width: cardWidth + step * (count - 1) }
}
