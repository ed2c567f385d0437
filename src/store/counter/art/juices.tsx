/*
 * Draws two glasses of juice that share one glass and differ in colours and garnish. The glass
 * paints the liquid, straw, ice and front wall in one still layer, then adds shine and three
 * bubbles that rise out of step. The garnish comes last as children, in front of the glass and
 * with its own sway.
 */
import type { ReactNode } from 'react'
import { Circle, Ellipse, G, Path } from 'react-native-svg'
import { Layer } from '@/reactions/art/Layer'
import { ellipse } from '@/reactions/art/pen'
import { Made, Rounded } from './Made'
import { MotionLayer } from './MotionLayer'
import { glassEdge, GroundShadow, Shine, stroke } from './pieces'

/**
 * Eight segments, 45 degrees apart, fill the slice. One wedge spans about 36 degrees, which leaves
 * a pale strip between neighbours. The values are also the React keys, so they must differ.
 */
const SEGMENT_TURNS = [0, 45, 90, 135, 180, 225, 270, 315]

/**
 * The slice is drawn about (0, 0), so that the segments can turn round its centre, and then moved
 * to (82, 35). It sways about its lower edge: 35 plus the radius of 13 gives the origin's 48.
 */
export const OrangeJuice = () => (
  <Juice juice="#f7931e" top="#ffb45c" bubbles="#ffd9a0" straw="#e63946">
    <MotionLayer kind="sway" origin={[81, 48]}>
      <G transform="translate(82 35)">
        <Circle r={13} fill="#f07f0c" />
        <Circle r={11.4} fill="#fff0cf" />
        {SEGMENT_TURNS.map(turn => (
          <G key={turn} transform={`rotate(${turn + 10})`}>
            <Path d="M0 -2L-3 -9.2Q0 -10.2 3 -9.2Z" {...stroke('#ffa62e', 1)} fill="#ffa62e" />
            <Path d="M0 -5.5V-8" {...stroke('#ffd08a', 0.8)} />
          </G>
        ))}
      </G>
    </MotionLayer>
  </Juice>
)

/**
 * Leaves go first, so that the wedge covers their lower ends; the rind follows the wedge's outer
 * curve. The sway's origin lies just below the wedge, so leaves, flesh and rind tilt as one piece.
 */
export const PineappleJuice = () => (
  <Juice juice="#f6cf3b" top="#fbe27a" bubbles="#fff3b8" straw="#2e9e5b">
    <MotionLayer kind="sway" origin={[83.5, 46]}>
      <Path d="M89 28Q80 24 79 15Q87 18 90 25Q88 16 92 10Q95 18 93 27Z" fill="#2e8b57" />
      <Path d="M88 29Q84 21 85.5 13Q91 19 91.4 26Q95 18 102 17Q99 26 93 30Z" fill="#4dbb75" />
      <Path d="M72 39L90 26Q97 36 93.5 48Z" {...stroke('#eebc2c', 1.2)} fill="#ffe066" />
      <Path d="M78 37.5L88 31.5M79 39L90.5 37M79 40.4L90 43" {...stroke('#eebc2c', 0.8)} />
      <Path d="M72 39L76.4 35.8Q78 38.4 77 41Z" fill="#fff3b8" />
      <Path d="M90.5 26.5Q97.5 36 94 47.6" {...stroke('#9a6424', 3.6)} />
      <Path d="M91 30l3 -1M93 34.4l3.2 -0.4M93.7 39l3.2 0.4M93.4 43.5l3 1" {...stroke('#dba442', 0.9)} />
    </MotionLayer>
  </Juice>
)

type Props = {
  juice: string
  top: string
  bubbles: string
  straw: string
  /** The garnish. */ children: ReactNode
}

/**
 * The closing arc is the near half of the rim. The far half comes from the ellipse that is drawn
 * before the juice, with the same centre height and radii, 20 by 3.6.
 */
const TUMBLER = 'M40 33L45 97Q45.4 102 60 102T75 97L80 33A20 3.6 0 0 1 40 33Z'
/**
 * Ends at y 47, just under the surface at 46. The part in the juice is a separate, faint line, so
 * that it looks dimmed by the liquid.
 */
const STRAW = 'M62 47L53.5 20Q52.6 17 49.5 16L41 13.4'

/**
 * The straw is a pale line with coloured dashes on top, 4.4 long with gaps of 2.6. Butt caps keep
 * the stripes apart, since round caps would lengthen a dash by 3.8 and close the gaps. The front
 * glass comes after straw and ice, because they stand inside it. The bubbles lie outside the
 * layer, as they move while the glass stands still.
 */
const Juice = ({ juice, top, bubbles, straw, children }: Props) => (
  <>
    <Layer>
      <GroundShadow y={101.5} reach={21} />
      <Path d={ellipse(60, 33, 20, 3.6)} fill="#fff" fillOpacity={0.12} {...glassEdge} />
      <Rounded color={juice} d="M42.4 46L46.2 92Q46.6 96 60 96T73.8 92L77.6 46Z" />
      <Ellipse cx={60} cy={46} rx={17.6} ry={3.2} fill={top} />
      <Path d={STRAW} {...stroke('#fff8ea', 3.8)} />
      <Path d={STRAW} {...stroke(straw, 3.8)} strokeLinecap="butt" strokeDasharray="4.4 2.6" />
      <Path d="M63 51L69.5 88" {...stroke(straw, 3.6)} opacity={0.16} />
      <G
        fill="#fff"
        fillOpacity={0.24}
        stroke="#fff"
        strokeOpacity={0.35}
        strokeWidth={0.7}
        strokeLinejoin="round"
      >
        <Path d="M50 53.5l9.4 -2.2l2.2 9.4l-9.4 2.2Z" />
        <Path d="M62.5 62l9 2.6l-2.6 9l-9 -2.6Z" />
      </G>
      <Path d="M45 94Q47 98 60 98T75 94V97Q74.6 102 60 102T45 97Z" fill="#dcebf0" opacity={0.4} />
      <Made of="glass" d={TUMBLER} {...glassEdge} />
    </Layer>
    <Shine d="M45.6 52L48.6 88" rest={0.7} />
    <MotionLayer kind="bubble">
      <Circle cx={54} cy={89} r={2} fill={bubbles} />
    </MotionLayer>
    <MotionLayer kind="bubble" slot={1}>
      <Circle cx={61} cy={91} r={1.5} fill={bubbles} />
    </MotionLayer>
    <MotionLayer kind="bubble" slot={2}>
      <Circle cx={67} cy={86} r={1.7} fill={bubbles} />
    </MotionLayer>
    {children}
  </>
)
