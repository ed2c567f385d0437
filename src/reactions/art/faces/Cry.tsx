/*
 * Draws a crying face with the tears between two still layers. The lanes at 21 and 43 are the
 * middles of the closed eyes, and the eyelids are painted afterwards to cover where the streams
 * begin.
 */
import { Path } from 'react-native-svg'
import { Layer } from '../Layer'
import { line, outlined } from '../pen'
import { Stream } from '../Stream'
import { Face } from './Face'

export const Cry = () => (
  <>
    <Layer>
      <Face />
      <Path d="M15.5 23.5Q21 21.5 26 17M38 17Q43 21.5 48.5 23.5" {...line} strokeWidth={2.8} />
    </Layer>
    <Stream lanes={[21, 43]} top={31} bottom={56} color="#5ab4ff" />
    <Layer>
      <Path d="M15.5 27.5Q21 33 26.5 27.5M37.5 27.5Q43 33 48.5 27.5" {...line} strokeWidth={3} />
      <Path d="M25.5 49.5C25.5 37.5 38.5 37.5 38.5 49.5Q32 46.5 25.5 49.5Z" fill="#6b1f12" {...outlined} />
    </Layer>
  </>
)
