import type { LayoutChangeEvent } from 'react-native'
import type { Rect } from '@/ui/rect'
import { insetRect } from './sceneGeometry'

/** The room shows this far around the table. */
const ROOM_GAP = 4

/** The measured boxes of one table, all in the scene's own coordinates. */
export type SceneFrames = { scene: Rect; stage: Rect; wood: Rect }

export function sceneFrames(scene: Rect | null, stage: Rect | null): SceneFrames | null {
  if (!scene || !stage || scene.width <= 0 || scene.height <= 0) return null
  return { scene, stage, wood: insetRect(scene, ROOM_GAP) }
}

export function layoutRect({ nativeEvent }: LayoutChangeEvent): Rect {
  const { x, y, width, height } = nativeEvent.layout
  return { x, y, width, height }
}
