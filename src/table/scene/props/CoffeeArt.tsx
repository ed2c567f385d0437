/*
 * Draws the coffee decoration in a fixed 120 by 120 viewBox, which the SVG scales to whatever size
 * is passed. The component builds one id, the gradient block defines its paints under names that
 * start with it, and the parts receive ready paint references as props. SVG paints in document
 * order, so the sequence of the parts is their stacking: ring stain, saucer, spoon, sugar, and the
 * cup on top.
 */
import Svg, {
  Circle,
  Defs,
  Ellipse,
  G,
  LinearGradient,
  Path,
  RadialGradient,
  Rect,
  Stop,
} from 'react-native-svg'
import { useSvgId } from '@/ui/images/useSvgId'
import { SoftShadow } from '../SoftShadow'

/**
 * Cup strokes this path twice, first dark and shifted as a shadow, then in the wall paint. Both
 * ends, at x 85, lie within the cup's outline, so the body painted afterwards covers the joins.
 */
const HANDLE = 'M85 50C96 46 104 52 104 60C104 69 95 74 85 70'

/**
 * The cx doubles as the React key, so no two bubbles may share one. All the centres lie inside the
 * coffee ellipse, about four fifths of the way from its centre to its edge.
 */
const BUBBLES = [
  { cx: 41.5, cy: 54, r: 0.9 },
  { cx: 44, cy: 62.5, r: 0.7 },
  { cx: 76.5, cy: 51, r: 0.8 },
  { cx: 78, cy: 59.5, r: 0.7 },
  { cx: 68, cy: 69.5, r: 0.9 },
]

/** A small coffee from above, with its spoon and sugar, and the ring that an earlier cup has left. */
export function CoffeeArt({ size }: { size: number }) {
  const id = useSvgId('cf')
  // The name must match a suffix defined in Gradients, and both sides must use the same id, or the
  // reference finds no paint.
  const paint = (name: string) => `url(#${id}${name})`
  return (
    <Svg width={size} height={size} viewBox="0 0 120 120">
      <Gradients id={id} />
      <Ellipse
        cx={27}
        cy={93}
        rx={21}
        ry={7.5}
        fill="none"
        stroke="#2c1608"
        strokeOpacity={0.17}
        strokeWidth={2.4}
      />
      <Saucer fill={paint('saucer')} well={paint('well')} />
      <Teaspoon silver={paint('silver')} />
      <SugarCube />
      <Cup wall={paint('wall')} crema={paint('crema')} />
    </Svg>
  )
}

/**
 * The percentages refer to the box of whichever shape uses the paint. That lets one gradient serve
 * several shapes: wall spans both the handle and the body, and silver spans the stem and the bowl
 * of the spoon separately.
 */
const Gradients = ({ id }: { id: string }) => (
  <Defs>
    <RadialGradient id={`${id}saucer`} cx="40%" cy="32%" fx="40%" fy="32%" r="72%">
      <Stop offset={0} stopColor="#fffefb" />
      <Stop offset={0.58} stopColor="#f5ecdc" />
      <Stop offset={0.9} stopColor="#d7c6a8" />
      <Stop offset={1} stopColor="#a8916f" />
    </RadialGradient>
    <RadialGradient id={`${id}well`} cx="46%" cy="40%" fx="46%" fy="40%" r="62%">
      <Stop offset={0} stopColor="#fbf5ea" />
      <Stop offset={1} stopColor="#e6d7bd" />
    </RadialGradient>
    <LinearGradient id={`${id}wall`} x1="0%" y1="0%" x2="100%" y2="0%">
      <Stop offset={0} stopColor="#d9cab0" />
      <Stop offset={0.35} stopColor="#fbf6ec" />
      <Stop offset={0.7} stopColor="#efe4d0" />
      <Stop offset={1} stopColor="#bfa985" />
    </LinearGradient>
    <RadialGradient id={`${id}crema`} cx="42%" cy="38%" fx="42%" fy="38%" r="66%">
      <Stop offset={0} stopColor="#d99a5b" />
      <Stop offset={0.45} stopColor="#a8622e" />
      <Stop offset={0.82} stopColor="#5a2c10" />
      <Stop offset={1} stopColor="#2b1406" />
    </RadialGradient>
    <LinearGradient id={`${id}silver`} x1="0%" y1="0%" x2="100%" y2="0%">
      <Stop offset={0} stopColor="#7d766b" />
      <Stop offset={0.45} stopColor="#fffcf4" />
      <Stop offset={1} stopColor="#9d9586" />
    </LinearGradient>
  </Defs>
)

/**
 * The shadow has the plate's own radii but sits 3 right and 5 down, so it shows only along the
 * lower right. The rings inherit no fill from their group and leave the plate visible.
 */
const Saucer = ({ fill, well }: { fill: string; well: string }) => (
  <>
    <SoftShadow cx={63} cy={64} rx={46} ry={38} color="#1a0b03" opacity={0.32} blur={2.2} />
    <Ellipse cx={60} cy={59} rx={46} ry={38} fill={fill} />
    <G fill="none">
      <Ellipse cx={60} cy={59} rx={44.4} ry={36.5} stroke="#ffffff" strokeOpacity={0.75} strokeWidth={1.3} />
      <Ellipse cx={60} cy={59} rx={40.5} ry={33.2} stroke="#c9a14a" strokeOpacity={0.8} strokeWidth={1.1} />
    </G>
    <Ellipse cx={60} cy={61} rx={31} ry={25.5} fill={well} />
  </>
)

/**
 * Drawn upright, then turned 34 degrees anticlockwise about the saucer's centre. The bowl lands
 * near 32 17, beyond the plate, while the stem's lower end lands near 50 43, where the cup hides
 * it.
 */
const Teaspoon = ({ silver }: { silver: string }) => (
  <G transform="rotate(-34 60 59)">
    <Rect x={61.3} y={12.5} width={3.4} height={30} rx={1.7} fill="#000000" fillOpacity={0.18} />
    <Rect x={58.8} y={10} width={3.4} height={30} rx={1.7} fill={silver} />
    <Ellipse cx={60.5} cy={8.6} rx={5.4} ry={7.4} fill={silver} />
    <Ellipse cx={59.2} cy={7} rx={2} ry={3.3} fill="#ffffff" fillOpacity={0.65} />
  </G>
)

/**
 * The two thin lines, 3.5 in from the top and left edges, make a flat square read as a solid lump.
 */
const SugarCube = () => (
  <G transform="rotate(14 25 71)">
    <Rect x={20.6} y={67.8} width={12} height={11} rx={2} fill="#000000" fillOpacity={0.16} />
    <Rect x={19} y={66} width={12} height={11} rx={2} fill="#fffdf8" />
    <Path d="M19 69.5H31M22.5 66V77" stroke="#e4dccd" strokeWidth={0.8} />
  </G>
)

/**
 * The body joins the front half of the rim ellipse to the same curve 6 lower, so its radii, 28.5
 * and 23.5, must change together with the rim's. The coffee sits lower than the inner wall: 2.8 of
 * wall shows at the back and 0.8 at the front.
 */
const Cup = ({ wall, crema }: { wall: string; crema: string }) => (
  <>
    <G fill="none" strokeLinecap="round">
      <Path d={HANDLE} stroke="#000000" strokeOpacity={0.18} strokeWidth={7} transform="translate(1.5 3)" />
      <Path d={HANDLE} stroke={wall} strokeWidth={6.4} />
    </G>
    <SoftShadow cx={62} cy={65} rx={29} ry={24} color="#000" opacity={0.2} blur={2.2} />
    <Path d="M31.5 55A28.5 23.5 0 0 0 88.5 55V61A28.5 23.5 0 0 1 31.5 61Z" fill={wall} />
    <Path
      d="M31.9 58.5A28.2 23.2 0 0 0 88.1 58.5"
      fill="none"
      stroke="#c8102e"
      strokeOpacity={0.88}
      strokeWidth={1.8}
    />
    <Ellipse cx={60} cy={55} rx={28.5} ry={23.5} fill="#fffdf8" />
    <Ellipse cx={60} cy={55.6} rx={24.6} ry={20.2} fill="#e9dcc5" />
    <Ellipse cx={60} cy={56.6} rx={22.6} ry={18.4} fill={crema} />
    <G fill="none" strokeLinecap="round">
      <Path
        d="M45 58C49 51 57 48 66 50M50 63C56 57 66 56 73 60M56 67C61 64 66 64 70 66"
        stroke="#f0bd7c"
        strokeOpacity={0.5}
        strokeWidth={1.5}
      />
      <Path d="M38 47A26.5 21.5 0 0 1 60 34" stroke="#ffffff" strokeOpacity={0.9} strokeWidth={2} />
      <Path d="M47 50Q51 45 58 44" stroke="#fff5e2" strokeOpacity={0.45} strokeWidth={2.2} />
    </G>
    <G fill="#f6d2a2" fillOpacity={0.7}>
      {BUBBLES.map(bubble => (
        <Circle key={bubble.cx} {...bubble} />
      ))}
    </G>
  </>
)
