import { StyleSheet, useWindowDimensions, View } from 'react-native'
import Svg, { Circle, Defs, G, Path, RadialGradient, Rect, Stop } from 'react-native-svg'
import { useSvgId } from '@/ui/images/useSvgId'
import { useTheme } from '@/ui/theme/theme'

const HEIGHT = 260
const SAG = 26

/** The string of lamps over a café terrace, behind the upper part of a screen. */
export function EveningLights({ top }: { top: number }) {
  const { name: theme, colors } = useTheme()
  const { width } = useWindowDimensions()
  const id = useSvgId('lights')
  const dark = theme === 'dark'
  return (
    <View pointerEvents="none" aria-hidden style={[styles.sky, { width, marginLeft: -width / 2 }]}>
      <Svg width="100%" height={HEIGHT}>
        <Defs>
          <RadialGradient id={`${id}sky`} cx="50%" cy="0%" fx="50%" fy="0%" r="75%">
            <Stop offset={0} stopColor={colors.gold} stopOpacity={dark ? 0.22 : 0.26} />
            <Stop offset={1} stopColor={colors.gold} stopOpacity={0} />
          </RadialGradient>
          <RadialGradient id={`${id}glow`}>
            <Stop offset={0} stopColor="#ffc861" stopOpacity={dark ? 0.55 : 0.6} />
            <Stop offset={1} stopColor="#ffc861" stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Rect width="100%" height={HEIGHT} fill={`url(#${id}sky)`} />
        <G y={top}>
          {hangString(width).map(({ cable, lamps }) => (
            <G key={cable}>
              <Path d={cable} fill="none" stroke={colors.subtle} strokeOpacity={0.55} strokeWidth={1.2} />
              {lamps.map(({ x, y }) => (
                <G key={x}>
                  <Circle cx={x} cy={y + 7} r={20} fill={`url(#${id}glow)`} />
                  <Rect x={x - 1.8} y={y} width={3.6} height={4} rx={1} fill={colors.subtle} />
                  <Circle cx={x} cy={y + 7.5} r={4} fill={dark ? '#ffdf9a' : '#f0b23f'} />
                </G>
              ))}
            </G>
          ))}
        </G>
      </Svg>
    </View>
  )
}

/** Hangs the cable in even arcs from edge to edge. One of its knots is in the middle, over the screen's title. */
function hangString(width: number) {
  const count = 2 * Math.max(1, Math.round(width / 400))
  const span = width / count
  return Array.from({ length: count }, (_, arc) => {
    const start = arc * span
    const lamps = [0.1, 0.3, 0.5, 0.7, 0.9].map(t => ({ x: start + t * span, y: 4 * SAG * t * (1 - t) }))
    return { cable: `M${start} 0Q${start + span / 2} ${2 * SAG} ${start + span} 0`, lamps }
  })
}

// From the middle of the screen's column to both edges of the window.
const styles = StyleSheet.create({ sky: { position: 'absolute', top: 0, left: '50%' } })
