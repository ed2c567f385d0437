/*
 * Draws single petals that fall and hearts that rise, each in an endless loop. The parent places
 * them across the width and staggers them by delay. The movement is given as keyframes, so no
 * React state changes while they run.
 */
import { StyleSheet, Text } from 'react-native'
import Animated, { css } from 'react-native-reanimated'

type Props = {
  /** In percent of the width around it. */
  left: number
  /**
   * In milliseconds. A petal uses it for both its fall and its turn, which keeps the two in step.
   */
  delay: number
}

/** Falls the height of the scene, again and again. */
export const Petal = ({ left, delay }: Props) => (
  <Animated.View style={[styles.fall, falling, { left: `${left}%`, animationDelay: delay }]}>
    <Animated.View style={[styles.petal, turning, { animationDelay: delay }]} />
  </Animated.View>
)

export const Heart = ({ left, delay }: Props) => (
  <Animated.View style={[styles.heart, rising, { left: `${left}%`, animationDelay: delay }]}>
    <Text allowFontScaling={false} style={styles.glyph}>
      ♥
    </Text>
  </Animated.View>
)

/**
 * The backwards fill applies the first frame during the delay, so a piece stays invisible until it
 * starts.
 */
const forever = { animationIterationCount: 'infinite', animationFillMode: 'backwards' } as const

/**
 * The percentages refer to the moving view's own height. In a scene 400 high the shift goes from
 * -48 to 280.
 */
const falling = {
  ...forever,
  animationDuration: 3200,
  animationTimingFunction: 'linear',
  animationName: css.keyframes({
    '0%': { opacity: 0, transform: [{ translateY: '-12%' }] },
    '15%': { opacity: 1 },
    '100%': { opacity: 0, transform: [{ translateY: '70%' }] },
  }),
} as const

/**
 * The turn sits on an inner view, because two animations of transform on one view would override
 * each other.
 */
const turning = {
  ...forever,
  animationDuration: 3200,
  animationTimingFunction: 'linear',
  animationName: css.keyframes({
    from: { transform: [{ rotate: '0deg' }] },
    to: { transform: [{ rotate: '320deg' }] },
  }),
} as const

/**
 * The heart moves in points, from 20 below its place to 90 above, and is fully visible after 30%
 * of 2400 ms, which is 720 ms.
 */
const rising = {
  ...forever,
  animationDuration: 2400,
  animationTimingFunction: 'ease-out',
  animationName: css.keyframes({
    '0%': { opacity: 0, transform: [{ translateY: 20 }, { scale: 0.6 }] },
    '30%': { opacity: 1 },
    '100%': { opacity: 0, transform: [{ translateY: -90 }, { scale: 1.1 }] },
  }),
} as const

const styles = StyleSheet.create({
  // As high as the scene, so that the animation can give the fall in percent.
  fall: { position: 'absolute', top: -24, height: '100%' },
  petal: {
    width: 12,
    height: 12,
    backgroundColor: '#ff7bac',
    borderTopLeftRadius: 8,
    borderBottomRightRadius: 8,
  },
  heart: { position: 'absolute', top: '33%' },
  glyph: { fontSize: 30, lineHeight: 34, color: '#ff4d6d' },
})
