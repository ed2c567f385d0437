import { StyleSheet } from 'react-native'
import Svg, { Defs, RadialGradient, Rect, Stop } from 'react-native-svg'
import { useSvgId } from '@/ui/images/useSvgId'

type Props = {
  /** The brightest point, as shares of the box. */
  at: readonly [number, number]
  color: string
  opacity: number
  /** How far towards the farthest corner the light reaches. */
  stop: number
}

/** A radial gradient over the whole of its parent, which clips it. */
export function RadialGlow({ at: [cx, cy], color, opacity, stop }: Props) {
  const id = useSvgId('glow')
  const across = Math.SQRT2 * Math.max(cx, 1 - cx)
  const down = Math.SQRT2 * Math.max(cy, 1 - cy)
  return (
    <Svg
      aria-hidden
      width="100%"
      height="100%"
      viewBox="0 0 1 1"
      preserveAspectRatio="none"
      style={styles.glow}
    >
      <Defs>
        <RadialGradient
          id={id}
          gradientUnits="userSpaceOnUse"
          {...{ cx, cy, fx: cx, fy: cy, r: across }}
          gradientTransform={`translate(${cx} ${cy}) scale(1 ${down / across}) translate(${-cx} ${-cy})`}
        >
          <Stop offset={0} stopColor={color} stopOpacity={opacity} />
          <Stop offset={stop} stopColor={color} stopOpacity={0} />
        </RadialGradient>
      </Defs>
      <Rect width={1} height={1} fill={`url(#${id})`} />
    </Svg>
  )
}

const styles = StyleSheet.create({ glow: { position: 'absolute', inset: 0, pointerEvents: 'none' } })
