import type { Rect } from '@/ui/rect'
import type { SceneFrames } from './sceneFrames'
import { capRect, keepInside, outsetRect } from './sceneGeometry'

/** Where the mat lies for a game's content, or null when there is no room for one. */
export type MatFrame = (content: Rect, frames: SceneFrames) => Rect | null

/** Wood that stays free on every side of a mat. */
const MAT_MARGIN = 6

const BELOTE_MAT_MAX = 576

export function chkobbaMatFrame(content: Rect, { wood }: SceneFrames, playerCount: number): Rect | null {
  const side = playerCount === 2 ? 6 : 12
  return keepInside(outsetRect(content, { top: 12, right: side, bottom: 8, left: side }), wood, MAT_MARGIN)
}

export const beloteMatFrame: MatFrame = (content, { wood }) => {
  const mat = keepInside(outsetRect(content, { top: 8, right: 8, bottom: 4, left: 8 }), wood, MAT_MARGIN)
  return mat && capRect(mat, BELOTE_MAT_MAX)
}

/** Melds are laid out under the piles, so the felt runs on to the end of the stage. */
export const ramiMatFrame: MatFrame = (piles, { stage, wood }) => {
  const top = piles.y - 4
  const height = stage.y + stage.height - top
  return keepInside({ x: wood.x, y: top, width: wood.width, height }, wood, MAT_MARGIN)
}
