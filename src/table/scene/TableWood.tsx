/*
 * Builds a table top from layers: the wood's colour, planks if the design has them, an overlay of
 * gradients, the shaded edge, and then the children. The edge lies under the children, so a mat or
 * a prop isn't darkened by it. Neither the top nor its surface takes touches itself, but children
 * still can.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import woodPlanks from '@assets/textures/wood-planks.webp'
import { GradientLayer } from './GradientLayer'
import { topBackground } from './sceneBackgrounds'
import type { WoodDesign } from './tableDesigns'
import { TextureTiles } from './TextureTiles'

/**
 * Height of a plank tile for each unit of its width: a tile 120 wide is 160 high.
 */
const PLANKS_ASPECT = 4 / 3

const TOP_SHADOW = '0px 9.6px 28.8px rgba(0, 0, 0, 0.55)'

/** Light caught by the near edge, a dark rim, and the wood darkening towards it. */
const TOP_INSET_SHADOW =
  'inset 0px 1px 0px rgba(255, 236, 200, 0.24), inset 0px 0px 0px 1px rgba(20, 10, 4, 0.6), ' +
  'inset 0px 0px 72px rgba(12, 6, 2, 0.4)'

type Props = {
  design: WoodDesign
  dark: boolean
  width: number
  height: number
  radius: number
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A table top with whatever lies on it. */
export function TableWood({ design, dark, width, height, radius, style, children }: Props) {
  // May be empty, and then no gradient layer is drawn.
  const overlay = topBackground(design, dark)
  const corners = { borderRadius: radius }
  return (
    <View style={[styles.top, corners, { width, height }, style]}>
      <View style={[styles.surface, corners, { backgroundColor: design.wood }]}>
        {design.planks !== null && (
          <TextureTiles
            source={woodPlanks}
            width={width}
            height={height}
            tile={design.planks}
            tileHeight={design.planks * PLANKS_ASPECT}
            align="centerTop"
          />
        )}
        {overlay && <GradientLayer background={overlay} />}
        <View style={[styles.edge, corners]} />
        {children}
      </View>
    </View>
  )
}

/**
 * The drop shadow sits on the outer view, which doesn't clip. The surface inside it does, so that
 * planks and children end at the rounded corners.
 */
const styles = StyleSheet.create({
  top: { boxShadow: TOP_SHADOW, pointerEvents: 'box-none' },
  surface: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'box-none' },
  edge: { ...StyleSheet.absoluteFill, boxShadow: TOP_INSET_SHADOW, pointerEvents: 'none' },
})
