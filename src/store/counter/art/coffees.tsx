/*
 * Draws an espresso and a cappuccino from shared parts: steam, saucer, handle and rim. Both put
 * the steam first, so that the cup hides its lower end, then build the china from the saucer up
 * and finish with one moving detail on the coffee itself. The shared parts assume a cup centred on
 * x 60, so a cup elsewhere would need them changed.
 */
import { Ellipse, G, Path } from 'react-native-svg'
import { Layer } from '@/reactions/art/Layer'
import { disc, ellipse } from '@/reactions/art/pen'
import { Made } from './Made'
import { MotionLayer } from './MotionLayer'
import { GroundShadow, heart, type Placed, stroke } from './pieces'

/**
 * Spread before a part's own props, so that these can override it, as the small cube does with a
 * thinner line.
 */
const chinaEdge = { stroke: '#c9b08a', strokeWidth: 0.7 }

/**
 * The handle goes before the cup, whose body then covers the handle's open ends. The small cube
 * beside the cup is three faces that meet at (0, 0) in the group's own coordinates, so the group's
 * transform places and turns it as a whole. The moving sheen lies outside the still layer, because
 * it fades on its own.
 */
export const Express = () => (
  <>
    <Steam x={50} y={50} />
    <Steam x={60} y={46} slot={1} />
    <Steam x={70} y={50} slot={2} />
    <Layer>
      <Saucer />
      <Handle d="M80 67C94 62 95 82 75 84" />
      <Made
        of="ceramic"
        d="M38 60C38 76 42 88 51 92.5V95Q60 98 69 95V92.5C78 88 82 76 82 60Z"
        {...chinaEdge}
      />
      <Path d="M39 71.5Q60 81 81 71.5L80.3 75Q60 84.5 39.7 75Z" fill="#c8102e" />
      <Path d="M40.8 78.4Q60 87.4 79.2 78.4" {...stroke('#c39a4b', 0.8)} />
      <Path d="M51 92.5Q60 95.6 69 92.5" {...stroke('#c9b08a', 0.7)} />
      <Rim y={60} reach={22} />
      <Ellipse cx={60} cy={61.2} rx={19} ry={4.4} fill="#3a1f0f" />
      <Ellipse cx={60} cy={61.4} rx={16.8} ry={3.6} fill="#7a4520" />
      <G transform="translate(83 90) rotate(-8)">
        <Path d="M-5 -2L0 0V7L-5 5Z" fill="#fffaf0" {...chinaEdge} strokeWidth={0.4} />
        <Path d="M0 0L5.5 -2V5L0 7Z" fill="#e6d6ba" {...chinaEdge} strokeWidth={0.4} />
        <Path d="M-5 -2L0.5 -4L5.5 -2L0 0Z" fill="#fff" {...chinaEdge} strokeWidth={0.4} />
      </G>
    </Layer>
    <MotionLayer kind="shine">
      <Ellipse cx={60} cy={61.4} rx={15} ry={3} fill="#c98b48" />
      <Path d="M50 61.6Q56 59 66 60.2T62 62.8Q56 63 58 61.4" {...stroke('#f2cb92', 0.8)} />
    </MotionLayer>
  </>
)

/**
 * The coffee, 23.6 by 5.9, has to fit the rim's inner ellipse, 24.2 by 6.18. The milk heart is
 * drawn about (0, 0) and only then squashed and moved: scaling it in place would shift it up as
 * well. Its tip lands at 54.6 + 0.42 * 14 * 0.72, about 58.8, next to the sway's origin, so it
 * rocks about its tip.
 */
export const Capucin = () => (
  <>
    <Steam x={52} y={42} />
    <Steam x={68} y={42} slot={1} />
    <Layer>
      <Saucer />
      <Handle d="M84 63C101 58 101 82 78 83" />
      <Made
        of="ceramic"
        d="M34 56C34 75 39 88 50 92.5V95Q60 98 70 95V92.5C81 88 86 75 86 56Z"
        {...chinaEdge}
      />
      <Path d="M34.8 66Q60 77 85.2 66M37.4 77Q60 88 82.6 77" {...stroke('#38678a', 1)} />
      <Path
        d="M41 71l2.4 3.4l-2.4 2l-2.2 -3.6ZM50 73.2l3 3.6l-3 2.8l-2.9 -3.7ZM60 73.8l3.2 3.3l-3.2 3.3l-3.2 -3.3ZM70 73.2l2.9 2.7l-2.9 3.7l-3 -2.8ZM79 71l2.2 1.8l-2.2 3.6l-2.4 -2Z"
        fill="#38678a"
      />
      <Path d="M50 92.5Q60 95.6 70 92.5" {...stroke('#c9b08a', 0.7)} />
      <Rim y={56} reach={26} />
      <Ellipse cx={60} cy={56.6} rx={23.6} ry={5.9} fill="#b97c43" />
      <Path d="M39 56.4C41 46 79 46 81 56.4C79 63 41 63 39 56.4Z" fill="#f3e2cb" />
      <Path d="M43 54.6C46 47.4 74 47.4 77 54.6C73 60.4 47 60.4 43 54.6Z" fill="#fdf6ea" />
      <Path
        d={
          disc(47, 55, 0.5) + disc(50, 52, 0.4) + disc(72, 53, 0.5) + disc(70, 57, 0.4) + disc(74.5, 56, 0.4)
        }
        fill="#a9764a"
      />
      <Path d="M21 87.5Q29 93 39 96.4" {...stroke('#8d949c', 2.2)} />
      <Path d="M21 87.2Q29 92.7 39 96.1" {...stroke('#eef1f4', 1)} />
      <Made
        of="silver"
        d={ellipse(43, 97.4, 5.6, 2.3)}
        transform="rotate(12 43 97.4)"
        stroke="#8d949c"
        strokeWidth={0.5}
      />
    </Layer>
    <MotionLayer kind="sway" origin={[60, 59]}>
      <Path d={heart(0, 0, 14)} transform="translate(60 54.6) scale(1 0.72)" fill="#8a5a35" />
    </MotionLayer>
  </>
)

/**
 * x and y mark the foot of the wisp, which reaches 23 units above it. All later steps are relative
 * and add up to zero, so the shape closes where it began. It needs no origin, as steam neither
 * turns nor grows.
 */
const Steam = ({ x, y, slot }: Placed) => (
  <MotionLayer kind="steam" slot={slot}>
    <Path d={`M${x} ${y}c-7 -6 -2 -10 0 -13s3 -6 0 -10c8 5 5 10 2.6 13.4s-4.6 5 -2.6 9.6Z`} fill="#fff3df" />
  </MotionLayer>
)

/**
 * The shadow and the darker underside go first; the plate's top then covers all but their lower
 * edge. The last ellipse is the cup's shadow, set slightly off centre.
 */
const Saucer = () => (
  <>
    <GroundShadow y={101} reach={32} />
    <Path d="M25 94Q30 103.4 60 103.4T95 94Z" fill="#c9b08a" />
    <Made of="ceramic" d={ellipse(60, 94, 35, 7.4)} {...chinaEdge} />
    <Path d={ellipse(60, 94, 31.5, 6.1)} {...stroke('#c39a4b', 0.6)} />
    <Ellipse cx={61} cy={95} rx={17} ry={3.6} fill="#dcc9a8" />
  </>
)

/**
 * Two strokes on one path make a tube with an outline: 5 wide below and 3.4 on top leave a 0.8
 * edge on either side.
 */
const Handle = ({ d }: { d: string }) => (
  <>
    <Path d={d} {...stroke('#c9b08a', 5)} />
    <Path d={d} {...stroke('#f6ecda', 3.4)} />
  </>
)

/**
 * The height is 0.28 of the reach, so both cups are seen from the same angle. A reach of 22 gives
 * an outer height of 6.16 and an inner one of 5.06. A reach below about 4 would make the inner
 * height negative.
 */
const Rim = ({ y, reach }: { y: number; reach: number }) => (
  <>
    <Path d={ellipse(60, y, reach, reach * 0.28)} fill="#fffdf7" {...chinaEdge} />
    <Path d={ellipse(60, y + 0.2, reach - 1.8, reach * 0.28 - 1.1)} fill="#e4d3b6" />
  </>
)
