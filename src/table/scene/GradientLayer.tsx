/*
 * Turns a described background into view styles and paints it over the whole of a parent, without
 * catching touches.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { LayerBackground } from './gradients'

type Props = { background: LayerBackground; style?: StyleProp<ViewStyle> }

/** Fills its parent with stacked gradients. */
export function GradientLayer({ background, style }: Props) {
  return <View style={[styles.fill, backgroundStyle(background), style]} />
}

/**
 * Exported as well, for a view that sets its own size instead of filling its parent. Parts that
 * the background leaves out stay undefined.
 */
export const backgroundStyle = ({ color, image, position, repeat, size }: LayerBackground): ViewStyle => ({
  backgroundColor: color,
  backgroundImage: image,
  backgroundPosition: position,
  backgroundRepeat: repeat,
  backgroundSize: size,
})

const styles = StyleSheet.create({ fill: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } })
