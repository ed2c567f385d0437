/*
 * Draws two water pipes that share one body and differ in colours, metal, emblem and what floats
 * above them. Each drawing puts its hearts, or its smoke and sparkles, before the pipe, so that
 * these pass behind it. The body takes the emblem as children and paints it on the vase. Coal,
 * shine and rising parts are animated apart from the still body.
 */
import type { ReactNode } from 'react'
import { Circle, Ellipse, Path } from 'react-native-svg'
import { Layer } from '@/reactions/art/Layer'
import { disc, ellipse } from '@/reactions/art/pen'
import { Made, type Material, Rounded } from './Made'
import { MotionLayer } from './MotionLayer'
import { GroundShadow, heart, type Placed, Shine, Sparkle, stroke } from './pieces'

/**
 * The hearts use the three slots, so that they rise one after another and not as a group.
 */
export const ChichaLove = () => (
  <>
    <FloatingHeart x={47} y={27} fill="#f38bb5" />
    <FloatingHeart x={72} y={29} fill="#e84a7f" slot={1} />
    <FloatingHeart x={58} y={20} fill="#f7a9c9" slot={2} />
    <Pipe vase="#e84a7f" hose="#b92d5d" metal="silver">
      <Path d={heart(60, 88, 14)} fill="#ffe1ec" />
    </Pipe>
  </>
)

/**
 * The emblem is a coin in the pipe's own coordinates: it is centred near (60, 87.5), where the
 * vase is widest, and has to move along if the vase does.
 */
export const ChichaCheikh = () => (
  <>
    <SmokeRing x={58} y={21} radius={5} />
    <SmokeRing x={67} y={19} radius={4} slot={1} />
    <Sparkle x={30} y={44} size={5} />
    <Sparkle x={92} y={28} size={4} slot={1} />
    <Sparkle x={26} y={72} size={3.4} slot={2} />
    <Pipe vase="#1f8a55" hose="#b8862b" metal="brass">
      <Circle cx={60} cy={87.5} r={6.4} fill="#f5d06b" stroke="#b8862b" strokeWidth={1.4} />
      <Path
        d="M62.2 85.6C61 83.8 57.7 84.3 57.8 86C58 88 62.3 87 62.3 89.2C62.2 90.9 58.8 91.2 57.6 89.4M60 83.2V91.8"
        {...stroke('#8a5f17', 1.1)}
      />
    </Pipe>
  </>
)

/**
 * The heart's centre is also the origin, so that it grows about itself while it drifts up and to
 * the side.
 */
const FloatingHeart = ({ x, y, fill, slot }: Placed & { fill: string }) => (
  <MotionLayer kind="heart" slot={slot} origin={[x, y]}>
    <Path d={heart(x, y, 10)} fill={fill} />
  </MotionLayer>
)

/**
 * A height of 0.6 times the width shows the ring tilted; radius 5 gives 3.
 */
const SmokeRing = ({ x, y, radius, slot }: Placed & { radius: number }) => (
  <MotionLayer kind="smoke" slot={slot} origin={[x, y]}>
    <Path d={ellipse(x, y, radius, radius * 0.6)} {...stroke('#e6dfe8', 1.8)} />
  </MotionLayer>
)

/**
 * Filled twice: first in the vase's colour with shading, then with the glass gradient at half
 * strength for its bright edges.
 */
const VASE =
  'M55 68C55 77 41 78 41 90C41 96 45 100 49 101.4Q60 104 71 101.4C75 100 79 96 79 90C79 78 65 77 65 68Z'
/**
 * Drawn once in the hose's colour and once as thin dark dashes for the ribs. The dashes need butt
 * caps: the round ones from `stroke` would add 3.6 to a dash, more than the gap of 1.9, and the
 * ribs would merge into a solid line.
 */
const HOSE = 'M69 60C80 46 99 52 97 70C95.6 82 84 86 85 94C86 101 96 99 98 91'
/**
 * Shared by the still coal and by the glow above it, so that the two cover each other exactly.
 */
const COAL = 'M55 28.6V25.6Q55 24 56.6 24H63.4Q65 24 65 25.6V28.6Q60 30 55 28.6Z'

type PipeProps = {
  vase: string
  hose: string
  metal: Material
  /** The emblem on the vase. */ children: ReactNode
}

/**
 * Works from the back to the front: hose, vase, metal stem, tray, bowl, foil, coal, then the
 * emblem. The short hose joint is a stroke, which Made cannot colour because it sets a fill, so a
 * flat colour stands in: gold for brass, grey for any other material. The glow comes after the
 * layer and pulses from opacity 0 to 1 over the red coal; at rest it is at 0 and the red one
 * shows.
 */
const Pipe = ({ vase, hose, metal, children }: PipeProps) => (
  <>
    <Layer>
      <GroundShadow y={102} reach={22} />
      <Path d={HOSE} {...stroke(hose, 3.6)} />
      <Path
        d={HOSE}
        {...stroke('#1a0b03', 3.6)}
        strokeLinecap="butt"
        strokeDasharray="0.7 1.9"
        opacity={0.35}
      />
      <Made of={metal} d="M95.6 92L100.2 78L101.4 72.5L103 73L102.6 78.6L100.2 93.2Z" />
      <Path d="M62 65L70 59" {...stroke(metal === 'brass' ? '#e0b04a' : '#c3c9cf', 4.2)} />
      <Rounded d={VASE} color={vase} />
      <Made of="glass" d={VASE} opacity={0.5} />
      <Path
        d="M42.2 95Q60 101.5 77.8 95M44.6 98.4Q60 103.6 75.4 98.4M50.4 77.4Q60 80.4 69.6 77.4"
        {...stroke('#ffe3a1', 0.9)}
      />
      <Made
        of={metal}
        d="M58 38H62V46Q66 49.5 62 53V56Q67.5 61 63.5 66H56.5Q52.5 61 58 56V53Q54 49.5 58 46Z"
      />
      <Made of={metal} d="M53.6 66Q60 64 66.4 66V69.6Q60 72 53.6 69.6Z" />
      <Made of={metal} d={ellipse(60, 54.5, 5, 1.3)} />
      <Made of={metal} d="M44 40.4Q47 45 60 45T76 40.4Z" />
      <Made of={metal} d={ellipse(60, 40.4, 16, 2.6)} />
      <Ellipse cx={60} cy={40.4} rx={13} ry={1.7} fill="#1a0b03" opacity={0.22} />
      <Rounded color="#b5651d" d="M51.4 29Q52 35 57 36.4V40.4Q60 41.6 63 40.4V36.4Q68 35 68.6 29Z" />
      <Made
        of="silver"
        d="M51 28.6Q60 25.4 69 28.6L68.6 31.4L66 30.8L63 32.2L60 31.4L57 32.2L54 30.8L51.4 31.4Z"
      />
      <Path d={COAL} fill="#e8502a" />
      {children}
    </Layer>
    <Shine d="M50 82Q45 86 45.4 92" rest={0.55} />
    <MotionLayer kind="glow">
      <Path d={disc(60, 26, 9)} fill="#ffb238" opacity={0.1} />
      <Path d={disc(60, 26, 6.6)} fill="#ffb238" opacity={0.16} />
      <Path d={COAL} fill="#ffb238" />
    </MotionLayer>
  </>
)
