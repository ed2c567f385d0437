import type { Rect } from '@/ui/rect'

/** Side of the round express button, which opens the reactions and gifts. */
export const EXPRESS_BUTTON = 54
/** Between the button and what it must stand above. */
export const EXPRESS_GAP = 8
/** Between the button and the viewer's own reaction over it. */
export const EXPRESS_OWN_GAP = 6
/** Between a button at the side and the right edge of the safe area. */
export const EXPRESS_EDGE = 12
/** What a layout keeps free on either side for a button at the side. */
export const EXPRESS_SIDE_ROOM = 74

const COLUMN_MARGIN = 12

/** What a row keeps free in its middle, so that the button stands in it and not on the mat above. */
export const EXPRESS_COLUMN = EXPRESS_BUTTON + 2 * COLUMN_MARGIN + 2

type Size = { width: number; height: number }

/** How far above the scene's bottom the button clears all boxes in its column; null when none is there. */
export function expressDockBottom({ avoid, scene }: { avoid: readonly Rect[]; scene: Size }): number | null {
  const reach = EXPRESS_BUTTON / 2 + COLUMN_MARGIN
  const left = scene.width / 2 - reach
  const right = scene.width / 2 + reach
  const inColumn = avoid.filter(
    ({ x, width, height }) => width > 0 && height > 0 && x <= right && x + width >= left,
  )
  if (inColumn.length === 0) return null

  const highestTop = Math.min(...inColumn.map(({ y }) => y))
  const bottom = Math.max(0, Math.round(scene.height - highestTop + EXPRESS_GAP))
  return Math.min(Math.max(0, scene.height - EXPRESS_BUTTON), bottom)
}

type Stage = { bottom: number; scene: Size; stageBottom: number }

/** How far content at the stage's end must rise to stay clear of the button. */
export function expressStageInset({ bottom, scene, stageBottom }: Stage): number {
  const buttonTop = scene.height - bottom - EXPRESS_BUTTON
  return Math.max(0, Math.ceil(stageBottom - buttonTop + EXPRESS_GAP))
}
