import { formatPrice } from '@/cafes/cafeTexts'
import type { MenuItem } from '@/cafes/menuItem'
import { itemNames } from './menuItemNames'
import type { MenuSection, SectionMedia } from './menuSections'
import { monogramTone } from './monogram'

/**
 * The list is told the height of every cell and measures none, so rows are drawn with these same numbers.
 * The line boxes are those of the text variants named beside them, and grow with the system's font scale.
 */
export const MENU_METRICS = {
  inset: 16,
  cardPadding: 12,
  cardGap: 8,
  rowPadding: 8,
  tile: 96,
  smallTile: 64,
  control: 116,
  /** Between the texts and the control column. */
  cardColumnGap: 12,
  boardColumnGap: 8,
  chip: 18,
  target: 44,
  gap: 4,
  tight: 2,
  /** `subheading` */
  name: 22,
  /** `small` */
  note: 18,
  /** `number` */
  price: 20,
  /** `heading` */
  heading: 25,
  /** `caption` */
  caption: 16,
  legendTop: 10,
} as const

export const SECTION_HEADER_TOP = 14
export const SECTION_HEADER_BOTTOM = 9

/** `Text` stops growing here as well. */
const MAX_FONT_SCALE = 1.35

export type MenuMode = 'browse' | 'order'
export type MenuRowKind = 'card' | 'board' | 'leader' | 'leaderTile'

export type MenuLayout = {
  /** One for each section's header, its items and its end, which is never drawn. */
  lengths: number[]
  /** From the top of the first section. */
  offsets: number[]
  /** The cell of each section's header. */
  sectionStarts: number[]
  total: number
}

/** `width` is the list's. */
type RowRoom = { fontScale: number; width: number }

export type MenuLook = RowRoom & { mode: MenuMode }

export const clampFontScale = (scale: number) => (scale > 0 ? Math.min(scale, MAX_FONT_SCALE) : 1)

export const lineBox = (lineHeight: number, fontScale: number) => Math.ceil(lineHeight * fontScale)

export const sectionHeaderHeight = (fontScale: number) =>
  SECTION_HEADER_TOP + lineBox(MENU_METRICS.heading, fontScale) + SECTION_HEADER_BOTTOM

export const legendHeight = (fontScale: number) =>
  MENU_METRICS.legendTop + lineBox(MENU_METRICS.caption, fontScale)

export const rowKind = (mode: MenuMode, media: SectionMedia): MenuRowKind =>
  mode === 'order' ? (media === 'photo' ? 'card' : 'board') : media === 'photo' ? 'leaderTile' : 'leader'

export const rowContent = (item: MenuItem) => ({
  secondary: itemNames(item, 'en').secondary,
  description: item.description.trim() || null,
  points: item.fidelityPoints > 0 || item.fidelityPointsCost > 0,
})

export function cardNameLines(item: MenuItem): number {
  const { secondary, description } = rowContent(item)
  return secondary || description ? 1 : 2
}

/** Average widths of a character, since a row's height must be known before its texts are measured. */
const CHARACTER_WIDTH = { name: 7.6, secondName: 6, price: 8.6, chip: 6.5 }

/** A points chip without its figure, and the gap before it. */
const CHIP_FRAME = 32

/** What does not fit beside the stepper's column, on a narrow phone or in large text, gets a line of its own. */
export function rowBreaks(item: MenuItem, kind: MenuRowKind, { fontScale, width }: RowRoom) {
  if (kind !== 'card' && kind !== 'board') return { pointsBelow: false, secondNameBelow: false }
  const { inset, control, cardPadding, cardColumnGap, boardColumnGap } = MENU_METRICS
  const room =
    width - 2 * inset - control - (kind === 'card' ? 2 * cardPadding + cardColumnGap : boardColumnGap)
  const widthOf = (text: string, style: keyof typeof CHARACTER_WIDTH) =>
    text.length * CHARACTER_WIDTH[style] * fontScale

  const { primary, secondary } = itemNames(item, 'en')
  const chipWidth = (points: number, sign = '') =>
    points > 0 ? CHIP_FRAME + widthOf(sign + points, 'chip') : 0
  const chipsWidth = chipWidth(item.fidelityPoints, '+') + chipWidth(item.fidelityPointsCost)
  return {
    pointsBelow: chipsWidth > 0 && widthOf(formatPrice(item.priceMillimes), 'price') + chipsWidth > room,
    secondNameBelow:
      kind === 'board' &&
      secondary !== null &&
      widthOf(`${primary}  `, 'name') + widthOf(secondary, 'secondName') > room,
  }
}

const below = (space: number, block: number) => (block > 0 ? space + block : 0)

export function rowHeight(item: MenuItem, kind: MenuRowKind, room: RowRoom): number {
  const { fontScale } = room
  const { pointsBelow, secondNameBelow } = rowBreaks(item, kind, room)
  const { cardPadding, cardGap, rowPadding, tile, smallTile, target, gap, tight } = MENU_METRICS
  const name = lineBox(MENU_METRICS.name, fontScale)
  const note = lineBox(MENU_METRICS.note, fontScale)
  const price = lineBox(MENU_METRICS.price, fontScale) + (pointsBelow ? tight + MENU_METRICS.chip : 0)
  const { secondary, description, points } = rowContent(item)
  const descriptionBlock = description ? 2 * note : 0

  if (kind === 'card') {
    const notes = (secondary ? note : 0) + descriptionBlock
    const text = cardNameLines(item) * name + below(gap, notes) + gap + price
    return 2 * cardPadding + Math.max(tile, text) + cardGap
  }
  if (kind === 'board') {
    const text = name + (secondNameBelow ? note : 0) + tight + price + below(tight, descriptionBlock)
    return 2 * rowPadding + Math.max(target, text)
  }
  const text = name + below(tight, secondary || points ? note : 0) + below(tight, descriptionBlock)
  return Math.max(target, 2 * rowPadding + Math.max(kind === 'leaderTile' ? smallTile : 0, text))
}

export function buildMenuLayout(sections: readonly MenuSection[], { mode, ...room }: MenuLook): MenuLayout {
  const layout: MenuLayout = { lengths: [], offsets: [], sectionStarts: [], total: 0 }
  const append = (length: number) => {
    layout.offsets.push(layout.total)
    layout.lengths.push(length)
    layout.total += length
  }
  for (const { items, media } of sections) {
    layout.sectionStarts.push(layout.lengths.length)
    append(sectionHeaderHeight(room.fontScale))
    for (const item of items) append(rowHeight(item, rowKind(mode, media), room))
    append(0)
  }
  return layout
}

/** The first cell counts as beginning earlier by `lead`. */
export function cellLayout(
  { lengths, offsets, total }: MenuLayout,
  headerHeight: number,
  index: number,
  lead = 0,
) {
  const above = index === 0 ? lead : 0
  return {
    length: (lengths[index] ?? 0) + above,
    offset: headerHeight + (offsets[index] ?? total) - above,
    index,
  }
}

type RowContext = MenuLook & { cart: ReadonlyMap<string, number> }

export function menuRowProps(item: MenuItem, section: MenuSection, { mode, cart, ...room }: RowContext) {
  const kind = rowKind(mode, section.media)
  return {
    item,
    kind,
    height: rowHeight(item, kind, room),
    ...rowBreaks(item, kind, room),
    tone: monogramTone(section.key),
    quantity: cart.get(item.id) ?? 0,
  }
}
