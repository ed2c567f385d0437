/** How the list of melds is scrolled. Its content is counted without the free space below. */
export type MeldScroll = { content: number; viewport: number; offset: number }

/** Where one player's melds lie in the list. */
type Group = { top: number; height: number }

/** Whether melds lie below what is in view. */
export const hiddenBelow = ({ content, offset, viewport }: MeldScroll): boolean =>
  viewport > 0 && content - viewport - offset > 4

/** Where to scroll so that one of these groups is in view; null when one already is. */
export function scrollToTargets({ offset, viewport }: MeldScroll, targets: readonly Group[]): number | null {
  const inView = targets.some(({ height, top }) => top >= offset - 1 && top + height <= offset + viewport + 1)
  return targets.length === 0 || inView ? null : Math.max(0, targets[0].top - 6)
}
