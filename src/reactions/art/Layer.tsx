import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { type CSSAnimationKeyframes, css, cubicBezier } from 'react-native-reanimated'
import { G } from 'react-native-svg'
import { ART_GRID, type ArtBox, type EaseKind, motionKeyframes, transformOrigin } from '../motion/motion'
import { type MotionName, MOTIONS } from '../motion/motions'
import { ArtSheet, useCanvas } from './ArtCanvas'

type Movement = {
  motion?: MotionName
  /** What the motion turns and grows about; left out, the middle of the grid. */
  box?: ArtBox
  /** Sets the part out of step with its like. */
  delay?: number
  /** In the still picture. */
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
  const { moving } = useCanvas()
  if (!moving) {
    return (
      <G
        opacity={movement.restOpacity}
        transform={mirror ? `translate(${ART_GRID} 0) scale(-1 1)` : undefined}
      >
        {children}
      </G>
    )
  }
  const group = <Moving {...movement}>{children}</Moving>
  return mirror ? <View style={styles.mirror}>{group}</View> : group
}

function Moving({ motion, box, delay = 0, children }: Props) {
  const { bleed, playing } = useCanvas()
  if (!motion) return children
  const { duration, ease, origin } = MOTIONS[motion]
  return (
    <Animated.View
      style={[
        styles.whole,
        box && { transformOrigin: transformOrigin(box, origin, bleed) },
        {
          animationName: keyframesOf(motion, bleed),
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

/** Made once for all drawings: a browser looks at the whole page again for new keyframes. */
function keyframesOf(motion: MotionName, bleed: number) {
  const name = `${motion}/${bleed}`
  let made = keyframes.get(name)
  if (!made) {
    made = css.keyframes(motionKeyframes(MOTIONS[motion], bleed) as CSSAnimationKeyframes)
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
