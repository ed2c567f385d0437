/** The widest step shows this much of a covered card, and the narrowest still enough to hit. */
const WIDEST_STEP = 0.82
const LEAST_STEP = 44
/** A hand as it is dealt is never scrolled, however narrow the phone. */
const DEALT_CARDS = 7

type Row = {
  count: number
  cardWidth: number
  /** Of the row on screen. */
  viewport: number
  /** Free room at either end. */
  inset: number
}

/** Lays the cards out from left to right, each over its left neighbour. */
export function handLayout({ cardWidth, count, inset, viewport }: Row) {
  const room = Math.max(cardWidth, viewport - 2 * inset)
  const fitting = (cards: number) => (room - cardWidth) / Math.max(1, cards - 1)
  const least = Math.min(LEAST_STEP, fitting(DEALT_CARDS))
  const step = count > 1 ? Math.min(WIDEST_STEP * cardWidth, Math.max(least, fitting(count))) : cardWidth
  return { step, contentWidth: 2 * inset + cardWidth + step * Math.max(0, count - 1) }
}

type Sought = Row & { index: number; offset: number }

/** How far to scroll so that the card is in the middle; null when it is in sight already. */
export function scrollToCard({ index, offset, ...row }: Sought): number | null {
  const { cardWidth, inset, viewport } = row
  const { contentWidth, step } = handLayout(row)
  if (viewport === 0 || contentWidth <= viewport) return null
  const left = inset + index * step
  if (left >= offset && left + cardWidth <= offset + viewport) return null
  return Math.min(contentWidth - viewport, Math.max(0, left - (viewport - cardWidth) / 2))
}
