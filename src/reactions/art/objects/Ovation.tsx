/*
 * Draws a cheering figure in one moving layer, with five scraps of confetti around it, each in a
 * layer of its own. The order inside the figure matters: the limbs come first so that the body
 * covers where they join, and the head lies over the neck. The confetti is drawn after the figure
 * and so on top of it.
 */
import { Path } from 'react-native-svg'
import { Layer } from '../Layer'
import { Limbs } from '../Limbs'
import { Painted } from '../Painted'
import { disc, line, outlined } from '../pen'

/**
 * Here x and y are the top left corner of a scrap 4 wide and 7 high before it is turned about its
 * middle: the first, at 8, 14, turns by 20 degrees around 10, 17.5. The colour is also the React
 * key, so no two entries may share one.
 */
const confetti = [
  { color: '#ff6a2b', delay: 0, angle: 20, x: 8, y: 14 },
  { color: '#3daa68', delay: 200, angle: -25, x: 54, y: 10 },
  { color: '#5ab4ff', delay: 450, angle: 40, x: 12, y: 40 },
  { color: '#ffc23d', delay: 700, angle: -10, x: 52, y: 38 },
  { color: '#d7263d', delay: 950, angle: 60, x: 30, y: 4 },
]

/** Somebody on their feet, with both arms up. */
export const Ovation = () => (
  <>
    <Layer motion="cheer" box={[11.4, 11.4, 41.2, 47.6]}>
      <Limbs
        parts={[
          ['M24 37L16.5 20', 5],
          ['M40 37L47.5 20', 5],
          ['M15.5 16.5V17', 7],
          ['M48.5 16.5V17', 7],
        ]}
      />
      <Painted paint="blue" d="M20 59V40Q20 31.5 27 31.5H37Q44 31.5 44 40V59Z" {...outlined} />
      <Path d="M27 31.5Q32 38 37 31.5" fill="#de9e6b" {...outlined} />
      <Painted paint="skin" d={disc(32, 21.5, 9.5)} {...outlined} />
      <Path d="M22 20Q22 10 32 10Q42 10 42 20Q37 14.5 32 15.5Q27 14.5 22 20Z" fill="#34221f" {...outlined} />
      <Path d="M26.5 21Q28 18.8 29.8 21M34.2 21Q36 18.8 37.5 21" {...line} strokeWidth={1.7} />
      <Path d="M27 24H37Q36 29 32 29Q28 29 27 24Z" fill="#fffbed" {...outlined} strokeWidth={1.5} />
    </Layer>
    {confetti.map(({ color, delay, angle, x, y }) => (
      <Layer key={color} motion="confetti" box={[x, y, 4, 7]} delay={delay}>
        <Path
          d={`M${x} ${y}h4v7h-4Z`}
          fill={color}
          transform={`rotate(${angle} ${x + 2} ${y + 3.5})`}
          {...outlined}
          strokeWidth={1.2}
        />
      </Layer>
    ))}
  </>
)
