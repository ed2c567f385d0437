/*
 * Draws a soda bottle and a filled tumbler side by side, as layers of vector shapes in which later
 * shapes cover earlier ones. Sparkles come first and stay behind; bottle and tumbler share one
 * Layer. Fizz and the light on the glass come after that layer and have motions of their own, so
 * they show in front. The slots shift like parts against each other in time.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg'
import { Layer } from '@/reactions/art/Layer'
import { ellipse } from '@/reactions/art/pen'
import { Made, Rounded } from './Made'
import { MotionLayer } from './MotionLayer'
import { glassEdge, GroundShadow, type Placed, Shine, Sparkle, stroke } from './pieces'

const SODA = '#ff8c2b'
const SODA_TOP = '#ffb869'
const RED = '#d7263d'
/**
 * Both edges sag, so that the flat label seems to wrap the bottle. A quadratic curve gets halfway
 * to its control point: the top edge starts at 63 and reaches 64.75 in the middle. Its sides, 36
 * and 62, are those of the glass.
 */
const LABEL = 'M36 63Q49 66.5 62 63V82Q49 85.5 36 82Z'

/** A cold soda, with its glass. */
export const GajouGazouz = () => (
  <>
    <Sparkle x={24} y={40} size={5} />
    <Sparkle x={88} y={26} size={4} slot={1} />
    <Sparkle x={100} y={54} size={3.4} slot={2} />
    <Layer>
      <Bottle />
      <Tumbler />
    </Layer>
    <Fizz x={44} y={94} radius={1.5} />
    <Fizz x={51} y={97} radius={1.2} slot={1} />
    <Fizz x={56} y={92} radius={1.4} slot={2} />
    <Shine d="M44.6 40Q40 47 39.8 59M39.8 88V95" rest={0.6} />
    <Fizz x={76} y={96} radius={1.2} slot={1} />
    <Fizz x={82} y={93} radius={1} />
  </>
)

/**
 * The order makes the depth: soda first, then the translucent glass over it, then cap and label on
 * the outside. The soda is drawn slightly narrower than the glass, which leaves a clear wall
 * around it.
 */
const Bottle = () => (
  <>
    <GroundShadow x={49} y={101.5} reach={17} />
    <Rounded color={SODA} d="M42.4 40Q37.2 47 37.2 56V96Q37.2 100.4 49 100.4T60.8 96V56Q60.8 47 55.6 40Z" />
    <Ellipse cx={49} cy={40} rx={6.6} ry={1.3} fill={SODA_TOP} />
    <Made
      of="glass"
      d="M44.4 18V24C44.4 38 36 42 36 56V97Q36 102.4 49 102.4T62 97V56C62 42 53.6 38 53.6 24V18Z"
      {...glassEdge}
    />
    <Rounded color={RED} d="M43.4 14.6Q49 12.6 54.6 14.6L55.8 19.4Q49 21 42.2 19.4Z" />
    <Path
      d="M44.6 17L44.2 19.4M47.5 17.3V19.9M50.5 17.3V19.9M53.4 17L53.8 19.4"
      {...stroke('#8f1626', 0.7)}
    />
    <Rounded color="#fff4d6" d={LABEL} />
    <Path d="M36.4 65.4Q49 68.9 61.6 65.4M36.4 79.8Q49 83.3 61.6 79.8" {...stroke(RED, 0.9)} />
    <Path
      d="M49 69.2l1.5 3.5l3.8 0.3l-2.9 2.5l0.9 3.7l-3.3 -2l-3.3 2l0.9 -3.7l-2.9 -2.5l3.8 -0.3Z"
      fill={RED}
    />
  </>
)

/**
 * The full rim ellipse goes in first as the far edge. The glass comes last, over soda and ice, and
 * its closing arc follows the near half of that same ellipse, so a change to the rim must be made
 * in both paths.
 */
const Tumbler = () => (
  <>
    <GroundShadow x={79} y={102} reach={13} />
    <Path d={ellipse(79, 62, 12.4, 2.4)} fill="#fff" fillOpacity={0.12} {...glassEdge} />
    <Rounded color={SODA} d="M68.4 71L70.8 97Q71 99.6 79 99.6T87.2 97L89.6 71Z" />
    <Ellipse cx={79} cy={71} rx={10.6} ry={2} fill={SODA_TOP} />
    <G fill="#fff" stroke="#fff" strokeWidth={0.6}>
      <Rect x={71.5} y={68} width={8} height={8} rx={1.6} transform="rotate(14 75.5 72)" fillOpacity={0.6} />
      <Rect
        x={78.5}
        y={75}
        width={7}
        height={7}
        rx={1.5}
        transform="rotate(-10 82 78.5)"
        fillOpacity={0.45}
      />
    </G>
    <Made
      of="glass"
      d="M66.6 62L69.8 99.4Q70 102.8 79 102.8T88.2 99.4L91.4 62A12.4 2.4 0 0 1 66.6 62Z"
      {...glassEdge}
    />
  </>
)

/**
 * The origin is the bubble's own centre, so that it grows in place while it rises. Without a slot,
 * MotionLayer takes 0.
 */
const Fizz = ({ x, y, radius, slot }: Placed & { radius: number }) => (
  <MotionLayer kind="fizz" slot={slot} origin={[x, y]}>
    <Circle cx={x} cy={y} r={radius} fill="#ffe0b3" />
  </MotionLayer>
)
