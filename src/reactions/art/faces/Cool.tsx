/*
 * Draws a face in sunglasses that nods as a whole. The group moves both layers, so the glint stays
 * on the left lens while it plays its own motion; its box fits the shape exactly, from x 14 to 21.
 */
import { Path } from 'react-native-svg'
import { Layer, LayerGroup } from '../Layer'
import { line, outlined } from '../pen'
import { Face, faceBox } from './Face'

export const Cool = () => (
  <LayerGroup motion="nod" box={faceBox}>
    <Layer>
      <Face />
      <Path d="M16 19Q22 15 27 18M38 17Q44 14 48 19" {...line} strokeWidth={2.6} />
      <Path
        d="M9.5 23.5H54.5L53 31C52 36.5 48 38.5 43.5 38.5C38 38.5 35.5 34 34 28.5H30C28.5 34 26 38.5 20.5 38.5C16 38.5 12 36.5 11 31Z"
        fill="#22283a"
        {...outlined}
      />
      <Path d="M23 46.5Q33 52 42.5 43.5" {...line} strokeWidth={2.8} />
    </Layer>
    <Layer motion="glint" box={[14, 25, 7, 8]} restOpacity={0.7}>
      <Path d="M17.5 25H21L17.5 33H14Z" fill="#fff" />
    </Layer>
  </LayerGroup>
)
