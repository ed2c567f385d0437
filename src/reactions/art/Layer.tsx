import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { type CSSAnimationKeyframes, css, cubicBezier } from 'react-native-reanimated'
import { G } from 'react-native-svg'
import {
  type ArtBox,
  type EaseKind,
  type MotionRecipe,
  motionKeyframes,
  transformOrigin,
} from '../motion/motion'
import { type MotionName, MOTIONS } from '../motion/motions'
import { ArtSheet, useCanvas } from './ArtCanvas'

type Movement = {
  motion?: MotionName | MotionRecipe
  /** What the motion turns and grows about; left out, the middle of the grid. */
  box?: ArtBox
  /** Delays the animation, so that similar parts don't move in step. */
  delay?: number
  /** The opacity when nothing is animated. */
  restOpacity?: number
}

type Props = Movement & { children: ReactNode }

/** Shapes that stand still, or move together. */
export function Layer({ children, ...movement }: Props) {
  const { moving } = useCanvas()
  if (!moving) return <G opacity={movement.restOpacity}>{children}</G>
  return (
    <Moving {...movement}>
      <ArtSheet>{children}</ArtSheet>
    </Moving>
  )
}

/** Layers that move as one, each with its own motion on top. */
export function LayerGroup({ children, mirror = false, ...movement }: Props & { mirror?: boolean }) {
  const { grid, moving } = useCanvas()
  if (!moving) {
    return (
      <G opacity={movement.restOpacity} transform={mirror ? `translate(${grid} 0) scale(-1 1)` : undefined}>
        {children}
      </G>
    )
  }
  const group = <Moving {...movement}>{children}</Moving>
  return mirror ? <View style={styles.mirror}>{group}</View> : group
}

function Moving({ motion, box, delay = 0, children }: Props) {
  const { grid, bleed, playing } = useCanvas()
  if (!motion) return children
  const recipe = typeof motion === 'string' ? MOTIONS[motion] : motion
  const { duration, ease, origin } = recipe
  return (
    <Animated.View
      style={[
        styles.whole,
        box && { transformOrigin: transformOrigin(box, origin, bleed, grid) },
        {
          animationName: keyframesOf(recipe, bleed, grid),
          animationDuration: duration,
          animationTimingFunction: timing(ease),
          animationDelay: delay,
          animationFillMode: 'backwards',
          animationIterationCount: 'infinite',
          animationPlayState: playing ? 'running' : 'paused',
        },
      ]}
    >
      {children}
    </Animated.View>
  )
}

/** Made once for all drawings: new keyframes make a browser recalculate the whole page's styles. */
function keyframesOf(recipe: MotionRecipe, bleed: number, grid: number) {
  const frames = motionKeyframes(recipe, bleed, grid)
  const name = JSON.stringify(frames)
  let made = keyframes.get(name)
  if (!made) {
    made = css.keyframes(frames as CSSAnimationKeyframes)
    keyframes.set(name, made)
  }
  return made
}

const keyframes = new Map<string, ReturnType<typeof css.keyframes>>()

function timing(ease: EaseKind) {
  if (ease === 'linear') return 'linear'
  if (ease === 'in') return 'ease-in'
  return ease === 'inOut' ? 'ease-in-out' : cubicBezier(...ease)
}

const styles = StyleSheet.create({
  whole: { position: 'absolute', inset: 0 },
  mirror: { position: 'absolute', inset: 0, transform: [{ scaleX: -1 }] },
})
