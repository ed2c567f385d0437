import type { ReactNode } from 'react'
import { View } from 'react-native'
import { chunkRows } from './layout'
import type { ShelfRow } from './ShelfList'

type Grid<Card> = {
  columns: number
  gap: number
  /** Below the last row. */
  gapAfter: number
  keyOf: (card: Card) => string
  /** Gives its element a key. */
  renderCard: (card: Card, column: number) => ReactNode
}

/** Cards side by side, as rows of a shelf. The cards of a row share one height. */
export function cardRows<Card>(cards: readonly Card[], grid: Grid<Card>): ShelfRow[] {
  const { columns, gap, gapAfter, keyOf, renderCard } = grid
  return chunkRows(cards, columns).map((row, index, rows) => ({
    key: row.map(keyOf).join('+'),
    gap: index === rows.length - 1 ? gapAfter : gap,
    content: <View style={{ flexDirection: 'row', gap }}>{row.map(renderCard)}</View>,
  }))
}
