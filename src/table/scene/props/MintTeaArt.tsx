/*
 * Draws the tea decoration in a 120 by 120 viewBox scaled to the requested size. Gradient names
 * carry the component's id, and each part gets its paint as a prop. Module-level tables hold the
 * repeated details, which the parts map to shapes. Painting runs from the tray up through glass,
 * tea and mint, and ends with the highlights.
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

/** Gold lozenges along the lower curve of the glass, by their angle from its front. */
const DIAMONDS = [-62, -42, -21, 0, 21, 42, 62].map(degrees => {
  // The table is in degrees, but Math.sin and Math.cos take radians.
  const angle = (degrees * Math.PI) / 180
  // Sine drives x and cosine drives y, so angle 0 is the front of the glass, at 60 75.7. An angle
  // of 62 gives about 79.6 66.0, and -62 mirrors it at x 40.4.
  return { x: 60 + 22.2 * Math.sin(angle), y: 57.5 + 18.2 * Math.cos(angle) }
})

/**
 * Each entry is spread straight onto a circle, with cx as its key, so the cx values must differ.
 * All the centres lie inside the tea's surface.
 */
const GLINTS = [
  { cx: 43.5, cy: 50, r: 1 },
  { cx: 45.5, cy: 59.5, r: 0.9 },
  { cx: 76, cy: 49, r: 1 },
  { cx: 75, cy: 60, r: 0.8 },
  { cx: 60, cy: 40.5, r: 0.9 },
]

/**
 * The turn is in degrees about the nut's own centre, clockwise when positive. It is split off
 * before the rest is spread onto the ellipse, and cx again serves as the key.
 */
const PINE_NUTS = [
  { cx: 53, cy: 58, rx: 3.3, ry: 1.7, turn: 28 },
  { cx: 66, cy: 61, rx: 3.3, ry: 1.7, turn: -24 },
  { cx: 62, cy: 50, rx: 3.1, ry: 1.6, turn: 62 },
  { cx: 51, cy: 49, rx: 3, ry: 1.6, turn: -50 },
  { cx: 70, cy: 53, rx: 2.9, ry: 1.5, turn: 14 },
]

/**
 * Later leaves are painted over earlier ones, so reordering the entries changes which is on top.
 * The cx values must differ because they are keys.
 */
const LEAVES = [
  { cx: 40, cy: 27, rx: 9, ry: 5, turn: -40 },
  { cx: 49, cy: 31, rx: 8.5, ry: 4.8, turn: 32 },
  { cx: 37, cy: 37, rx: 7.5, ry: 4.3, turn: 58 },
  { cx: 52, cy: 41, rx: 7, ry: 4, turn: -18 },
  { cx: 44, cy: 21, rx: 6.5, ry: 3.8, turn: 12 },
]

/** A glass of mint tea with pine nuts on a brass tray. */
export function MintTeaArt({ size }: { size: number }) {
  const id = useSvgId('mt')
  const paint = (name: string) => `url(#${id}${name})`
  // The two highlight arcs come last so that nothing covers them. They also cross the mint: the
  // first ends at 48 32, inside the leaf centred at 49 31.
  return (
    <Svg width={size} height={size} viewBox="0 0 120 120">
      <Gradients id={id} />
      <Tray brass={paint('brass')} />
      <Glass wall={paint('glass')} />
      <Tea drink={paint('drink')} />
      <Mint leaf={paint('leaf')} />
      <G fill="none" strokeLinecap="round">
        <Path d="M26 52A36 30 0 0 1 48 32" stroke="#fff6d6" strokeOpacity={0.55} strokeWidth={2} />
        <Path d="M41 47A20 16 0 0 1 50 38" stroke="#ffffff" strokeOpacity={0.85} strokeWidth={1.8} />
      </G>
    </Svg>
  )
}

/**
 * The glass stops are partly transparent, between 0.4 and 0.6, so the brass shows through the
 * wall. The leaf gradient follows each leaf's box before it is turned, so the light end rotates
 * with the leaf.
 */
const Gradients = ({ id }: { id: string }) => (
  <Defs>
    <RadialGradient id={`${id}brass`} cx="38%" cy="30%" fx="38%" fy="30%" r="76%">
      <Stop offset={0} stopColor="#fbe6a8" />
      <Stop offset={0.45} stopColor="#d9a84a" />
      <Stop offset={0.85} stopColor="#9c6e22" />
      <Stop offset={1} stopColor="#6e4a14" />
    </RadialGradient>
    <LinearGradient id={`${id}glass`} x1="0%" y1="0%" x2="100%" y2="0%">
      <Stop offset={0} stopColor="#fff6dc" stopOpacity={0.55} />
      <Stop offset={0.3} stopColor="#f7c46f" stopOpacity={0.4} />
      <Stop offset={0.75} stopColor="#c87a2a" stopOpacity={0.5} />
      <Stop offset={1} stopColor="#fff1cf" stopOpacity={0.6} />
    </LinearGradient>
    <RadialGradient id={`${id}drink`} cx="44%" cy="40%" fx="44%" fy="40%" r="64%">
      <Stop offset={0} stopColor="#f6bd5e" />
      <Stop offset={0.5} stopColor="#d07a24" />
      <Stop offset={0.88} stopColor="#8c3c0d" />
      <Stop offset={1} stopColor="#5f2506" />
    </RadialGradient>
    <LinearGradient id={`${id}leaf`} x1="0%" y1="0%" x2="100%" y2="100%">
      <Stop offset={0} stopColor="#7cc56a" />
      <Stop offset={1} stopColor="#226b33" />
    </LinearGradient>
  </Defs>
)

/**
 * Round caps add 0.7 to both ends of a dash, so the 1.2 and 2.6 pattern looks like beads 2.6 long
 * with gaps of 1.2.
 */
const Tray = ({ brass }: { brass: string }) => (
  <>
    <SoftShadow cx={63} cy={66} rx={40} ry={34} color="#1a0b03" opacity={0.32} blur={2.2} />
    <Ellipse cx={60} cy={61} rx={40} ry={34} fill={brass} />
    <G fill="none">
      <Ellipse cx={60} cy={61} rx={38.3} ry={32.4} stroke="#fff3c8" strokeOpacity={0.6} strokeWidth={1.2} />
      <Ellipse
        cx={60}
        cy={61}
        rx={33}
        ry={27.8}
        stroke="#6e4a14"
        strokeOpacity={0.7}
        strokeWidth={1.4}
        strokeDasharray="1.2 2.6"
        strokeLinecap="round"
      />
    </G>
  </>
)

/**
 * The wall is a band 9 deep under the front half of the rim. A lozenge is a 3.2 square centred on
 * its point and turned 45 degrees about it, about 4.5 from tip to tip. The rim has no fill, which
 * keeps the layers under it visible.
 */
const Glass = ({ wall }: { wall: string }) => (
  <>
    <SoftShadow cx={62} cy={66} rx={23} ry={19} color="#000000" opacity={0.22} blur={2.2} />
    <Path d="M37.5 53A22.5 18.5 0 0 0 82.5 53V62A22.5 18.5 0 0 1 37.5 62Z" fill={wall} />
    {DIAMONDS.map(({ x, y }) => (
      <Rect
        key={x}
        x={x - 1.6}
        y={y - 1.6}
        width={3.2}
        height={3.2}
        fill="#e9bd57"
        transform={`rotate(45 ${x} ${y})`}
      />
    ))}
    <Path d="M37.6 55.5A22.4 18.4 0 0 0 82.4 55.5" fill="none" stroke="#e9bd57" strokeWidth={1} />
    <Ellipse
      cx={60}
      cy={53}
      rx={22.5}
      ry={18.5}
      fill="none"
      stroke="#fffaf0"
      strokeOpacity={0.85}
      strokeWidth={1.6}
    />
  </>
)

/**
 * The pale ring covers radii 17.4 to 19.8 across, leaving a thin dark edge of the drink outside
 * it, which ends at 20.4.
 */
const Tea = ({ drink }: { drink: string }) => (
  <>
    <Ellipse cx={60} cy={54} rx={20.4} ry={16.6} fill={drink} />
    <Ellipse
      cx={60}
      cy={54}
      rx={18.6}
      ry={15}
      fill="none"
      stroke="#f9dcab"
      strokeOpacity={0.75}
      strokeWidth={2.4}
    />
    <G fill="#fbe7b8" opacity={0.85}>
      {GLINTS.map(glint => (
        <Circle key={glint.cx} {...glint} />
      ))}
    </G>
    <G fill="#f4e4c0" stroke="#c4a06a" strokeWidth={0.5}>
      {PINE_NUTS.map(({ turn, ...nut }) => (
        <Ellipse key={nut.cx} {...nut} transform={`rotate(${turn} ${nut.cx} ${nut.cy})`} />
      ))}
    </G>
  </>
)

/**
 * The stem rises from the tea and is painted first, so leaves cover its upper end. The vein stays
 * horizontal in its path because the group turns it together with the leaf. It stops 1 short of
 * both tips: the first leaf's runs from x 32 to 48.
 */
const Mint = ({ leaf }: { leaf: string }) => (
  <>
    <Path d="M58 54C54 45 49 37 41 30" fill="none" stroke="#2f6b2a" strokeWidth={2} strokeLinecap="round" />
    {LEAVES.map(({ cx, cy, rx, ry, turn }) => (
      <G key={cx} transform={`rotate(${turn} ${cx} ${cy})`}>
        <Ellipse cx={cx} cy={cy} rx={rx} ry={ry} fill={leaf} />
        <Path
          d={`M${cx - rx + 1} ${cy}H${cx + rx - 1}`}
          stroke="#b9e6a8"
          strokeOpacity={0.7}
          strokeWidth={0.8}
        />
      </G>
    ))}
  </>
)
