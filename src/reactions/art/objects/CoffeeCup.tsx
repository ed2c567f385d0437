import { Path } from 'react-native-svg'
import { PART_DELAY } from '../../motion/motions'
import { Layer } from '../Layer'
import { Painted } from '../Painted'
import { ellipse, line, outlined } from '../pen'
import { Steam } from './Steam'

/** An express in the café's own cup. */
export const CoffeeCup = () => (
  <>
    <Layer motion="steam">
      <Steam x={26} top={6} />
    </Layer>
    <Layer motion="steam" delay={PART_DELAY}>
      <Steam x={35} top={6} />
    </Layer>
    <Layer>
      <Painted paint="porcelain" d={ellipse(31, 55, 25, 4.8)} {...outlined} />
      <Path d="M45 32C54 29.5 58 33.5 55.5 38.5C53.5 42.5 48 44 43.5 44" {...line} strokeWidth={6.4} />
      <Path
        d="M45 32C54 29.5 58 33.5 55.5 38.5C53.5 42.5 48 44 43.5 44"
        {...line}
        stroke="#ead9bb"
        strokeWidth={2.6}
      />
      <Painted paint="porcelain" d="M14 27.5H47C47 42 43 53 35 54.5H26C18 53 14 42 14 27.5Z" {...outlined} />
      <Path d="M15.2 36.5H45.8Q45.3 40 44.2 43H16.8Q15.7 40 15.2 36.5Z" fill="#c0301f" />
      <Path d={ellipse(30.5, 27.5, 16.5, 4)} fill="#fffbed" {...outlined} />
      <Path d={ellipse(30.5, 28, 13, 2.4)} fill="#5e3519" />
      <Path d="M22 27.7Q28 26.2 33 27.4" {...line} stroke="#b5773c" strokeWidth={1.4} />
    </Layer>
  </>
)
