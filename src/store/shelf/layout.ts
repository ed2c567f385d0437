import { COLUMN_WIDTH } from '@/ui/theme/column'

const STORE_WIDE_MIN = 640
const GUTTER = 16

export type StoreColumn = {
  /** The width that the shelves fill. */
  content: number
  /** What is left on each side of them. */
  inset: number
  wide: boolean
}

export function storeColumn(windowWidth: number): StoreColumn {
  const content = Math.max(Math.min(windowWidth, COLUMN_WIDTH) - 2 * GUTTER, 0)
  const inset = Math.max(GUTTER, Math.floor((windowWidth - content) / 2))
  return { content, inset, wide: windowWidth >= STORE_WIDE_MIN }
}

export const cellWidth = (content: number, columns: number, gap: number) =>
  Math.floor((content - gap * (columns - 1)) / columns)

/** The last row holds what remains. */
export const chunkRows = <Item>(items: readonly Item[], size: number): Item[][] =>
  Array.from({ length: Math.ceil(items.length / size) }, (_, row) =>
    items.slice(row * size, (row + 1) * size),
  )
