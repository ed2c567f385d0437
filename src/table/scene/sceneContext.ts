import { createContext, use, useRef } from 'react'
import type { HostInstance } from 'react-native'
import type { Rect } from '@/ui/rect'
import type { SceneFrames } from './sceneFrames'

export type SceneContext = {
  frames: SceneFrames | null
  /** The view whose coordinates the frames are in. */
  sceneNode: () => HostInstance | null
  setMat: (mat: Rect | null) => void
}

const TableSceneContext = createContext<SceneContext | null>(null)

export const TableSceneProvider = TableSceneContext.Provider

/** Null outside a table. */
export const useTableScene = () => use(TableSceneContext)

/** What a table layout gives to the content of its scene, and the ref that it puts on the scene's view. */
export function useSceneContext(frames: SceneFrames | null, setMat: SceneContext['setMat']) {
  const sceneRef = useRef<HostInstance>(null)
  const sceneNode = () => sceneRef.current
  const context: SceneContext = { frames, sceneNode, setMat }
  return { context, sceneNode, sceneRef }
}
