import { CARD_ASPECT, LARGE_CARD_SCALE } from '@/ui/images/cardSizes'
import { CHKOBBA_SLOT_COLUMNS } from '../tableSlots'

const COLUMN_GAP = 6
const ROW_GAP = 8
const EDGE = 6
const LEAST_WIDTH = 40

type Grid = { width: number; height: number; slotCapacity: number; maxCardWidth: number; largeCards: boolean }

/** Lays the table's slots out in rows: the cards as large as the grid allows, and never too small to hit. */
export function chkobbaGrid({ width, height, slotCapacity, maxCardWidth, largeCards }: Grid) {
  const columns = CHKOBBA_SLOT_COLUMNS
  const rows = Math.max(1, Math.ceil(slotCapacity / columns))
  const widest = largeCards ? Math.round(maxCardWidth * LARGE_CARD_SCALE) : maxCardWidth
  const acrossFits = (width - (columns - 1) * COLUMN_GAP - 2 * EDGE) / columns
  const downFits = (height - (rows - 1) * ROW_GAP - 2 * EDGE) / rows / CARD_ASPECT
  const cardWidth = Math.max(LEAST_WIDTH, Math.floor(Math.min(widest, acrossFits, downFits)))
  const cardHeight = cardWidth * CARD_ASPECT
  return {
    cardWidth,
    cardHeight,
    blockWidth: columns * cardWidth + (columns - 1) * COLUMN_GAP,
    blockHeight: rows * cardHeight + (rows - 1) * ROW_GAP + 2 * EDGE,
    slotPlace: (slot: number) => ({
      left: (slot % columns) * (cardWidth + COLUMN_GAP),
      top: EDGE + Math.floor(slot / columns) * (cardHeight + ROW_GAP),
    }),
  }
}
