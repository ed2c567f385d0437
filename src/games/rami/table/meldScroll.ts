/** How the list of melds is scrolled, and where in it each player's melds begin. */
export type MeldScroll = {
  content: number
  viewport: number
  offset: number
  groups: Map<number, { top: number; height: number }>
}

/** Whether melds lie below what is in view. */
export const hiddenBelow = ({ content, offset, viewport }: MeldScroll, spaceBelow: number): boolean =>
  viewport > 0 && content - spaceBelow - viewport - offset > 4

/** Where to scroll so that one of these players' melds is in view; null when one already is. */
export function scrollToTargets(scroll: MeldScroll, seats: readonly number[]): number | null {
  const targets = seats.flatMap(seat => scroll.groups.get(seat) ?? [])
  const { offset, viewport } = scroll
  const inView = targets.some(({ height, top }) => top >= offset - 1 && top + height <= offset + viewport + 1)
  return targets.length === 0 || inView ? null : Math.max(0, targets[0].top - 6)
}
