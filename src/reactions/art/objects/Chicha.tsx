/*
 * Draws a water pipe with two smoke rings rising from it. The rings have layers of their own,
 * while the pipe is one still layer built from back to front: hose, gold stem, bowl and glass. The
 * gold collar comes last because it hides the joint where the stem ends at y 32 and the glass
 * begins at 31.
 */
import { Path } from 'react-native-svg'
import { Layer } from '../Layer'
import { Painted } from '../Painted'
import { disc, ellipse, line, outlined } from '../pen'

/**
 * Stroked twice, 6 wide and then 2.6 in red, which leaves a rim of 1.7 on each side.
 */
const hose = 'M37 24C58 20 60 36 52 40C45 43.5 48 52 55 50.5'

/**
 * The white stroke lies on a wider tan one, so 0.9 of tan shows along both edges of the ring.
 */
const ring = (x: number, y: number, radius: number) => (
  <>
    <Path d={disc(x, y, radius)} {...line} stroke="#b9a68a" strokeWidth={4} />
    <Path d={disc(x, y, radius)} {...line} stroke="#fff" strokeWidth={2.2} />
  </>
)

/** The water pipe, without which no evening is long. */
export const Chicha = () => (
  <>
    <Layer motion="smoke" box={[35, 7, 10, 10]}>
      {ring(41, 11, 4.6)}
    </Layer>
    <Layer motion="smoke" box={[43.5, 1.5, 7, 7]}>
      {ring(49, 5, 3.2)}
    </Layer>
    <Layer>
      <Path d={hose} {...line} strokeWidth={6} />
      <Path d={hose} {...line} stroke="#c0301f" strokeWidth={2.6} />
      <Path d="M54 50.6L59.5 49" {...line} stroke="#f3c65b" strokeWidth={2.6} />
      <Painted paint="gold" d="M27.5 12H32.5V32H27.5Z" {...outlined} />
      <Painted paint="gold" d={ellipse(30, 16.5, 10.5, 2.2)} {...outlined} />
      <Painted paint="gold" d={disc(30, 24, 4)} {...outlined} />
      <Path d="M24.5 6H35.5L33 13H27Z" fill="#a5452f" {...outlined} />
      <Path d="M26 5.6Q30 2.6 34 5.6Z" fill="#f26b4f" {...outlined} />
      <Painted
        paint="blue"
        d="M26 31H34Q34 36 39 40Q45.5 45 43 53Q41.5 59 36 59H24Q18.5 59 17 53Q14.5 45 21 40Q26 36 26 31Z"
        {...outlined}
      />
      <Path d="M17 47Q23.5 44 30 47T43.2 47" {...line} stroke="#fbf3e4" strokeWidth={1.8} />
      <Path
        d="M21 54L24 50.5L27 54L30 50.5L33 54L36 50.5L39 54"
        {...line}
        stroke="#f3c65b"
        strokeWidth={1.8}
      />
      <Painted paint="gold" d="M24.5 29.5H35.5V33H24.5Z" {...outlined} />
    </Layer>
  </>
)
