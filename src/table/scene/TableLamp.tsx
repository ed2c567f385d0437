/*
 * Lays one view of the given size over a table and paints the lamp's light as its background. The
 * size also decides the light's opacity, and a box without area gets none.
 */
import { View } from 'react-native'
import { backgroundStyle } from './GradientLayer'
import { lampBackground } from './sceneBackgrounds'
import { lampGeometry } from './sceneGeometry'

/** The light that a hanging lamp throws on a table. */
export function TableLamp({ width, height }: { width: number; height: number }) {
  if (width <= 0 || height <= 0) return null
  const { opacity } = lampGeometry(width, height).still
  return (
    <View
      style={[
        { position: 'absolute', left: 0, top: 0, width, height, pointerEvents: 'none' },
        backgroundStyle(lampBackground(opacity)),
      ]}
    />
  )
}
