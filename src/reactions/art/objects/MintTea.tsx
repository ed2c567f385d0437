/*
 * Draws a glass of tea as a stack of layers in which later shapes cover earlier ones. Two curls of
 * steam come first, the second held back by PART_DELAY, then the pale glass, then the tea. The
 * tea's body is drawn twice from one path: in the "shine" layer, and over it at 0.6 opacity in a
 * layer without motion.
 */
import { Path } from 'react-native-svg'
import { PART_DELAY } from '../../motion/motions'
import { Layer } from '../Layer'
import { ellipse, line, outlined } from '../pen'
import { Steam } from './Steam'

/**
 * Used twice: filled at 0.75 opacity beneath the tea, then as a bare outline over tea, leaves and
 * nuts. Both must stay the same shape, or the ink would leave the fill.
 */
const glass = 'M19.5 19H44.5L41.5 52Q41 58.5 36 58.5H28Q23 58.5 22.5 52Z'

/** Mint tea in a gilded glass, with pine nuts. */
export const MintTea = () => (
  <>
    <Layer motion="steam">
      <Steam x={27} top={3} />
    </Layer>
    <Layer motion="steam" delay={PART_DELAY}>
      <Steam x={36} top={3} />
    </Layer>
    <Layer>
      <Path d={glass} fill="#fbf3e4" fillOpacity={0.75} />
    </Layer>
    <Layer motion="shine">
      <Path d="M20.8 30H43.2L41.3 52Q41 57.8 36 57.8H28Q23 57.8 22.7 52Z" fill="#c1661e" />
    </Layer>
    <Layer>
      <Path d="M20.8 30H43.2L41.3 52Q41 57.8 36 57.8H28Q23 57.8 22.7 52Z" fill="#c1661e" opacity={0.6} />
      <Path d={ellipse(32, 30, 11, 1.8)} fill="#dd8a3c" />
      <Path d="M33 31Q32 22 41 16.5Q44.5 26 33 31Z" fill="#3daa68" {...outlined} strokeWidth={1.5} />
      <Path d="M31.5 31Q23 24 27.5 14.5Q36 20 31.5 31Z" fill="#2e8b57" {...outlined} strokeWidth={1.5} />
      <Path d="M26 34L27 48" {...line} stroke="#fff" strokeWidth={2} opacity={0.55} />
      <Path d={ellipse(33, 46, 1.3, 2.1) + ellipse(37, 51, 1.3, 2.1)} fill="#ffe7b0" />
      <Path d={glass} fill="none" {...outlined} />
      <Path d="M20 22.5H44" {...line} stroke="#d9a441" strokeWidth={2.6} strokeLinecap="butt" />
      <Path
        d="M22.2 41.5L26 38.5L30 41.5L34 38.5L38 41.5L42 38.5"
        {...line}
        stroke="#e8b950"
        strokeWidth={1.8}
      />
    </Layer>
  </>
)
