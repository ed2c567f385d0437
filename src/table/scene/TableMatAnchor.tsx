/*
 * Measures where its content lies in the scene, lets `frame` work out the mat's rectangle from
 * that, and hands the result to the scene. This happens on each layout and when the scene value
 * changes; unmounting takes the mat away.
 */
import { type ReactNode, type RefObject, useEffect, useRef } from 'react'
import { type HostInstance, type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native'
import type { MatFrame } from './matFrames'
import { type SceneContext, useTableScene } from './sceneContext'

type Props = {
  children: ReactNode
  frame: MatFrame
  onLayout?: ViewProps['onLayout']
  style?: StyleProp<ViewStyle>
}

/** Holds what a game plays on felt, and has the mat laid under it. */
export function TableMatAnchor({ children, frame, onLayout, style }: Props) {
  const scene = useTableScene()
  const anchor = useRef<HostInstance>(null)
  const latestFrame = useRef(frame)

  // Runs after each render and ahead of the effect below, which therefore reads the newest
  // `frame`. A new `frame` alone starts no measurement.
  useEffect(() => {
    latestFrame.current = frame
  })

  useEffect(() => {
    layMat(anchor, scene, latestFrame)
  }, [scene])

  // Taken out of the scene so that the cleanup depends on the setter alone. Otherwise each new
  // scene value would clear the mat.
  const setMat = scene?.setMat
  useEffect(() => () => setMat?.(null), [setMat])

  return (
    <View
      ref={anchor}
      collapsable={false}
      style={style}
      onLayout={event => {
        onLayout?.(event)
        layMat(anchor, scene, latestFrame)
      }}
    >
      {children}
    </View>
  )
}

function layMat(
  anchor: RefObject<HostInstance | null>,
  scene: SceneContext | null,
  frame: RefObject<MatFrame>,
) {
  const sceneView = scene?.sceneNode()
  if (!scene?.frames || !sceneView) return
  const { frames, setMat } = scene
  anchor.current?.measureLayout(
    sceneView,
    (x, y, width, height) => {
      // The measurement may arrive after the anchor has unmounted.
      if (anchor.current) setMat(frame.current({ x, y, width, height }, frames))
    },
    () => {}, // the mat stays where it was
  )
}
