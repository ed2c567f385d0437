/*
 * Paints a square case in layers, from back to front: tint, glow from above, thin frame, plinth,
 * and the children last, so that they stand in front of the plinth. The size is set once on the
 * case, and the other layers stretch to it.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Svg, { Defs, Ellipse, G, LinearGradient, Path, RadialGradient, Stop } from 'react-native-svg'
import { useSvgId } from '@/ui/images/useSvgId'
import { radii } from '@/ui/theme/palettes'
import { RadialGlow } from '../shelf/RadialGlow'

type Props = { size: number; tint: string; children: ReactNode }

/** A lit display case, in which one thing stands on a brass plinth. */
export function StoreDisplay({ size, tint, children }: Props) {
  return (
    <View style={[styles.case, { width: size, height: size, backgroundColor: tint }]}>
      <RadialGlow at={[0.5, 0.25]} color="#ffe2a2" opacity={0.24} stop={0.7} />
      <View style={styles.frame} />
      <Plinth />
      {children}
    </View>
  )
}

/**
 * Drawn on a grid of 120 by 120 that scales with the case: at a size of 148 one unit is about
 * 1.23. The top is an ellipse from x = 18 to 102, and the paths for side and rim start at 18 and
 * span 84 to meet its edges, so move all three together.
 */
function Plinth() {
  // Both gradient ids start with this one, and the fills look them up by the same text, so a
  // suffix has to change in both places.
  const id = useSvgId('plinth')
  return (
    <Svg aria-hidden width="100%" height="100%" viewBox="0 0 120 120" style={styles.plinth}>
      <Defs>
        <RadialGradient id={`${id}shadow`}>
          <Stop offset={0.35} stopColor="#000" stopOpacity={0.45} />
          <Stop offset={1} stopColor="#000" stopOpacity={0} />
        </RadialGradient>
        <LinearGradient id={`${id}brass`} x2={0} y2={1}>
          <Stop offset={0} stopColor="#dbb979" />
          <Stop offset={1} stopColor="#806038" />
        </LinearGradient>
      </Defs>
      <Ellipse cx={60} cy={110} rx={56} ry={16} fill={`url(#${id}shadow)`} />
      <G opacity={0.9}>
        <Path d="M18 100.8v4.6a42 7.2 0 0 0 84 0v-4.6Z" fill="#59442e" />
        <Ellipse cx={60} cy={100.8} rx={42} ry={7.2} fill={`url(#${id}brass)`} />
        <Path d="M18 100.8a42 7.2 0 0 0 84 0" fill="none" stroke="#e9cd92" strokeWidth={0.6} opacity={0.7} />
      </G>
    </Svg>
  )
}

/**
 * Plinth and frame cover the whole case, so they let touches through to what lies beneath.
 */
const styles = StyleSheet.create({
  case: { borderRadius: radii.xl, overflow: 'hidden' },
  plinth: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  frame: {
    position: 'absolute',
    inset: 6,
    borderWidth: 1,
    borderRadius: 11,
    borderColor: 'rgba(238, 207, 143, 0.18)',
    pointerEvents: 'none',
  },
})
