import { W7AYDA_CARD_RATIO } from './art/palette'
import type { FeltSize } from './feltSize'
import { layoutSeatRing, type SeatRing } from './seatRing'

/** "compact" has no name, for a crowded table. */
export type PlateKind = 'roomy' | 'small' | 'compact'

const plateSizes: Record<PlateKind, FeltSize> = {
  roomy: { width: 78, height: 74 },
  small: { width: 64, height: 64 },
  compact: { width: 42, height: 48 },
}
const MOST_NAMED = 5

/** On a smaller felt, plates and piles of full size would lie on each other. */
const ROOMY_FELT = { width: 350, height: 340 }

/** The piles with their captions and the direction chip: at their smallest on a roomy felt, and on a tight one. */
const roomyMiddle = { width: 216, height: 158 }
const tightMiddle = { width: 160, height: 118 }
const PILE_CARD = { tight: 50, least: 60, most: 80 }

/** A table this long has cloth to spare between the plates and the piles. */
const LONG_TABLE = 170

/** How large everything on the felt is, and where it lies, with so many other players. */
export function planFelt(size: FeltSize, count: number, direction: 1 | -1) {
  const tight = size.width < ROOMY_FELT.width || size.height < ROOMY_FELT.height
  const plate: PlateKind = count > MOST_NAMED ? 'compact' : tight ? 'small' : 'roomy'
  const station = plateSizes[plate]
  const ring = layoutSeatRing({ ...size, count, direction, middle: roomyMiddle, station })
  const cardWidth = tight ? PILE_CARD.tight : pileCardWidth(ring)
  const grown = (cardWidth - PILE_CARD.least) * W7AYDA_CARD_RATIO
  const piles = tight ? tightMiddle : { ...roomyMiddle, height: roomyMiddle.height + grown }
  return { ring, plate, station, piles, cardWidth, tight, long: ring.radiusY >= LONG_TABLE }
}

export type FeltPlan = ReturnType<typeof planFelt>

/** The piles grow with the table. */
function pileCardWidth({ radiusX, radiusY }: SeatRing) {
  const fitting = Math.round(Math.min(radiusX / 2, radiusY / 2.8))
  return Math.min(PILE_CARD.most, Math.max(PILE_CARD.least, fitting))
}
