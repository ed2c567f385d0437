/*
 * Holds the small parts and line styles that the counter's drawings share. Shine and Sparkle wrap
 * a path in MotionLayer, while the shadow stands still.
 */
import { Ellipse, Path } from 'react-native-svg'
import { MotionLayer, type Slot } from './MotionLayer'

/**
 * Sets `fill` to none, so a caller that wants a fill, or other caps, has to give it after the
 * spread.
 */
export const stroke = (color: string, width: number) =>
  ({
    fill: 'none',
    stroke: color,
    strokeWidth: width,
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
  }) as const

export const glassEdge = {
  stroke: '#dcebf0',
  strokeWidth: 1.1,
  strokeOpacity: 0.85,
  strokeLinejoin: 'round',
} as const

/** Point down, about its middle. */
export function heart(x: number, y: number, width: number) {
  // Turns shares of the width into canvas points. For heart(60, 88, 14) the tip is at y 93.88 and
  // the notch at 84.92.
  const at = (across: number, down: number) => `${x + across * width} ${y + down * width}`
  return `M${at(0, 0.42)}C${at(-0.85, -0.15)} ${at(-0.3, -0.7)} ${at(0, -0.22)}C${at(0.3, -0.7)} ${at(0.85, -0.15)} ${at(0, 0.42)}Z`
}

/**
 * A sixth of the reach as height makes it lie flat on the ground.
 */
export const GroundShadow = ({ x = 60, y, reach }: { x?: number; y: number; reach: number }) => (
  <Ellipse cx={x} cy={y} rx={reach} ry={reach / 6} fill="#1a0b03" opacity={0.26} />
)

/** Light that passes over glass. */
export const Shine = ({ d, rest }: { d: string; rest: number }) => (
  <MotionLayer kind="shine" rest={rest}>
    <Path d={d} {...stroke('#fff', 2.2)} />
  </MotionLayer>
)

export type Placed = { x: number; y: number; slot?: Slot }

export function Sparkle({ x, y, size, slot }: Placed & { size: number }) {
  // Pulls the four sides in almost to the centre: size 5 gives 0.3. A larger share would make a
  // plumper star.
  const waist = size * 0.06
  const d = `M${x} ${y - size}Q${x + waist} ${y - waist} ${x + size} ${y}Q${x + waist} ${y + waist} ${x} ${y + size}Q${x - waist} ${y + waist} ${x - size} ${y}Q${x - waist} ${y - waist} ${x} ${y - size}Z`
  return (
    <MotionLayer kind="sparkle" slot={slot} origin={[x, y]}>
      <Path d={d} fill="#ffd977" />
    </MotionLayer>
  )
}
