import type { MenuLayout } from './menuLayout'
import type { MenuSection } from './menuSections'

/** Longer jumps are not animated: half the rows on the way are not rendered yet. */
const SMOOTH_JUMP_VIEWPORTS = 3

/** How near to its end a list may rest and still count as there. */
const END_SLACK = 2

type VisibleCell = { isViewable: boolean; section?: { key?: string } }

/** The section of the first cell in view. */
export const firstViewableKey = (cells: readonly VisibleCell[]): string | null =>
  cells.find(({ isViewable, section }) => isViewable && typeof section?.key === 'string')?.section?.key ??
  null

export const atListEnd = (offset: number, viewportHeight: number, contentHeight: number) =>
  contentHeight > 0 && offset + viewportHeight >= contentHeight - END_SLACK

export const jumpIsSmooth = (distance: number, viewportHeight: number, reduceMotion: boolean) =>
  !reduceMotion && Math.abs(distance) <= SMOOTH_JUMP_VIEWPORTS * viewportHeight

type Position = { active: string | null; viewportHeight: number; reduceMotion: boolean }

/** Brings the section's header to the top of the list. */
export function jumpPlan(
  sections: readonly MenuSection[],
  { offsets, sectionStarts }: MenuLayout,
  sectionIndex: number,
  { active, viewportHeight, reduceMotion }: Position,
) {
  const target = sections[sectionIndex]
  if (!target) return null
  const headerOffset = (index: number) => offsets[sectionStarts[index]] ?? 0
  const start = Math.max(
    0,
    sections.findIndex(({ key }) => key === active),
  )
  const distance = headerOffset(sectionIndex) - headerOffset(start)
  return {
    key: target.key,
    location: { sectionIndex, itemIndex: 0, viewPosition: 0 },
    animated: jumpIsSmooth(distance, viewportHeight, reduceMotion),
  }
}
