/*
 * Draws card-table cloth behind any content. Felt chooses the look and lays Cloth under its
 * children, where it takes no touches and is hidden from screen readers. Cloth defines four
 * gradients and a pattern, then paints five rectangles over each other, each filled by the
 * definition whose id belongs to its layer.
 */
import { type ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Svg, { Defs, Pattern, RadialGradient, Rect, Stop } from 'react-native-svg'
import { useSvgId } from '@/ui/images/useSvgId'
import { splitRgba } from '@/ui/theme/colors'
import { type FeltKey, type FeltLook, type FeltMotif, felts } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import { FeltMotifTile } from './FeltMotifTile'

type Props = {
  /** The player's own felt when absent. */
  feltKey?: FeltKey
  radius?: number
  /** Of the whole cloth, when the box shows only its upper part. */
  clothHeight?: number
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A piece of card-table cloth with its content on top. */
export function Felt({ feltKey, radius = 0, clothHeight, style, children }: Props) {
  const { felt } = useTheme()
  const look = feltKey ? felts[feltKey] : felt
  // The plain edge colour shows where the drawing doesn't reach, and is also the colour in which
  // the body gradient ends.
  return (
    <View style={[styles.box, { backgroundColor: look.edge, borderRadius: radius }, style]}>
      <View pointerEvents="none" aria-hidden style={StyleSheet.absoluteFill}>
        <Cloth look={look} height={clothHeight} />
      </View>
      {children}
    </View>
  )
}

/**
 * Gradients are placed in fractions of the rectangle, not of the box. With a cloth height of 900
 * the body's centre lies at 36 %, or 324, so a box 300 high shows just the part above it, and
 * boxes of different heights show the same cloth.
 */
function Cloth({ look, height = '100%' }: { look: FeltLook; height?: number | '100%' }) {
  const prefix = useSvgId('felt')
  const id = (layer: string) => prefix + layer
  // With colour and opacity apart, a layer can fade to nothing in its own colour. The glow starts
  // at half its given opacity: 0.4 becomes 0.2.
  const sheen = splitRgba(look.sheen)
  const glow = splitRgba(look.glow)

  // The motif's tiles are measured in user space, so they keep their size at any height. The layer
  // list is the painting order: the vignette comes last and darkens the motif too.
  return (
    <Svg width="100%" height="100%">
      <Defs>
        <RadialGradient id={id('body')} cx="50%" cy="36%" fx="50%" fy="36%" r="81%">
          <Stop offset={0} stopColor={look.center} />
          <Stop offset={0.82} stopColor={look.edge} />
        </RadialGradient>
        <RadialGradient id={id('sheen')} cx="50%" cy="18%" fx="50%" fy="18%" r="70%">
          <Stop offset={0} stopColor={sheen.color} stopOpacity={sheen.opacity} />
          <Stop offset={0.6} stopColor={sheen.color} stopOpacity={0} />
        </RadialGradient>
        <RadialGradient id={id('glow')} cx="50%" cy="32%" fx="50%" fy="32%" r="42%">
          <Stop offset={0} stopColor={glow.color} stopOpacity={glow.opacity / 2} />
          <Stop offset={0.72} stopColor={glow.color} stopOpacity={0} />
        </RadialGradient>
        <Pattern id={id('motif')} patternUnits="userSpaceOnUse" {...look.tile}>
          <FeltMotifTile
            motif={look.motif}
            opacity={look.motifOpacity}
            stroke={look.motifStroke}
            strokeWidth={motifStrokeWidths[look.motif]}
          />
        </Pattern>
        <RadialGradient id={id('vignette')} cx="50%" cy="45%" fx="50%" fy="45%" r="78%">
          <Stop offset={0.55} stopColor="#0c0703" stopOpacity={0} />
          <Stop offset={1} stopColor="#0c0703" stopOpacity={0.42} />
        </RadialGradient>
      </Defs>
      {['body', 'sheen', 'glow', 'motif', 'vignette'].map(layer => (
        <Rect key={layer} width="100%" height={height} fill={`url(#${id(layer)})`} />
      ))}
    </Svg>
  )
}

const motifStrokeWidths: Record<FeltMotif, number> = { zellige: 1.2, rings: 1.1, arches: 1.2, grain: 2 }

const styles = StyleSheet.create({ box: { overflow: 'hidden' } })
