import { CARD_ASPECT, LARGE_CARD_SCALE } from '@/ui/images/cardSizes'
import { CHKOBBA_SLOT_COLUMNS, getChkobbaSlotPriority } from '../tableSlots'

const COLUMN_GAP = 6
const ROW_GAP = 6
const EDGE = 4
const SIDE_EDGE = 8
/** Keeps a card from vanishing in a window far smaller than any phone. */
const LEAST_WIDTH = 20

/** The columns of a flat grid, in the order in which they fill. */
const FLAT_COLUMNS = [2, 3, 1, 4, 0, 5]

type Grid = {
  width: number
  height: number
  slotCapacity: number
  maxCardWidth: number
  largeCards: boolean
  /** The window is low, or the phone short. */
  low: boolean
}

/** Lays the table's slots out in rows: the cards as large as they can be with all of them in sight. */
export function chkobbaGrid(grid: Grid) {
  const usual = layOut(grid, usualCells(grid.slotCapacity))
  // Where height is scarce, fewer and longer rows can hold larger cards. A large hand takes height too.
  if (!grid.low && !grid.largeCards) return usual
  const flat = layOut(grid, flatCells(grid.slotCapacity))
  return flat.cardWidth > usual.cardWidth ? flat : usual
}

type Cells = { columns: number; rows: number; cellOf: (slot: number) => { column: number; row: number } }

function usualCells(slotCapacity: number): Cells {
  const columns = CHKOBBA_SLOT_COLUMNS
  return {
    columns,
    rows: Math.max(1, Math.ceil(slotCapacity / columns)),
    cellOf: slot => ({ column: slot % columns, row: Math.floor(slot / columns) }),
  }
}

/** The slots that are taken first lie nearest the middle here too. */
function flatCells(slotCapacity: number): Cells {
  const taken = getChkobbaSlotPriority(slotCapacity)
  const rows = Math.ceil(taken.length / FLAT_COLUMNS.length)
  return {
    columns: FLAT_COLUMNS.length,
    rows,
    cellOf: slot => {
      const nth = taken.indexOf(slot)
      return { column: FLAT_COLUMNS[Math.floor(nth / rows)], row: nth % rows }
    },
  }
}

function layOut({ width, height, maxCardWidth, largeCards }: Grid, { columns, rows, cellOf }: Cells) {
  const widest = largeCards ? Math.round(maxCardWidth * LARGE_CARD_SCALE) : maxCardWidth
  const acrossFits = (width - (columns - 1) * COLUMN_GAP - 2 * SIDE_EDGE) / columns
  const downFits = (height - (rows - 1) * ROW_GAP - 2 * EDGE) / rows / CARD_ASPECT
  const cardWidth = Math.max(LEAST_WIDTH, Math.floor(Math.min(widest, acrossFits, downFits)))
  const cardHeight = cardWidth * CARD_ASPECT
  return {
    cardWidth,
    cardHeight,
    blockWidth: columns * cardWidth + (columns - 1) * COLUMN_GAP,
    blockHeight: rows * cardHeight + (rows - 1) * ROW_GAP + 2 * EDGE,
    slotPlace: (slot: number) => {
      const { column, row } = cellOf(slot)
      return { left: column * (cardWidth + COLUMN_GAP), top: EDGE + row * (cardHeight + ROW_GAP) }
    },
  }
}
