/*
 * Draws a chevron for each arrow it is given, centred on the arrow's point and turned by its
 * rotation. The key is the angle, so an arrow that keeps its angle keeps its view, and a changed
 * rotation swings that view round instead of mounting another.
 */
import { StyleSheet } from 'react-native'
import Animated from 'react-native-reanimated'
import Svg, { Path } from 'react-native-svg'
import { useTheme } from '@/ui/theme/theme'
import type { RingArrow } from './seatRing'

const SIZE = 24
const chevron = 'M-4 -6L4 0L-4 6'
/**
 * Stroked twice, 5 wide in dark and then 2.6 wide in light on top, which leaves a dark edge of 1.2
 * on either side.
 */
const line = { d: chevron, fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' } as const

/** Show the way of play on the rail, and turn about when it does. */
export function W7aydaChevrons({ arrows }: { arrows: readonly RingArrow[] }) {
  const { reduceMotion } = useTheme()
  return arrows.map(({ angle, rotation, x, y }) => (
    <Animated.View
      key={angle}
      style={[
        styles.chevron,
        { left: x - SIZE / 2, top: y - SIZE / 2, transform: [{ rotate: `${rotation}deg` }] },
        !reduceMotion && turning,
      ]}
    >
      <Svg width={SIZE} height={SIZE} viewBox="-12 -12 24 24">
        <Path {...line} stroke="#15172c" strokeWidth={5} />
        <Path {...line} stroke="#fff8e8" strokeWidth={2.6} />
      </Svg>
    </Animated.View>
  ))
}

const turning = { transitionProperty: 'transform', transitionDuration: 420 } as const

const styles = StyleSheet.create({
  chevron: { position: 'absolute', width: SIZE, height: SIZE, pointerEvents: 'none' },
})
