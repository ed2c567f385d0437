import { Path } from 'react-native-svg'
import { Layer } from '../Layer'
import { Limbs } from '../Limbs'
import { Painted } from '../Painted'
import { ellipse, line, outlined } from '../pen'

/** A friendly slap on the back of the head, for a card that should not have been played. */
export const HeadSlap = () => (
  <>
    <Layer motion="slapHead" box={[15, 13, 34, 43.5]}>
      <Path d={ellipse(16.5, 40, 3.5, 4.5) + ellipse(47.5, 40, 3.5, 4.5)} fill="#de9e6b" {...outlined} />
      <Painted paint="skin" d="M17 26H47V42C47 52 40 57 32 57C24 57 17 52 17 42Z" {...outlined} />
      <Path d="M16 30L18 15.5Q32 11 46 15.5L48 30Q32 26 16 30Z" fill="#c0301f" {...outlined} />
      <Path d="M33 12.8Q40 13 46 15.5L48 30Q41 28 34 28Z" fill="#a0261d" />
      <Path d="M22 35L27.5 38L22 41M42 35L36.5 38L42 41" {...line} strokeWidth={2.5} />
      <Path d="M26 49.5Q28.5 46.5 31 49T36 49T39 47.5" {...line} strokeWidth={2.5} />
    </Layer>
    <Layer motion="slapHand" box={[1.333, 1.333, 37.667, 20.667]}>
      <Limbs parts={[['M7 7L12 9', 9]]} color="#3b7aa5" />
      <Limbs
        parts={[
          ['M18.5 11.5L24 12.5', 10],
          ['M26 8L35 7.5', 3.8],
          ['M27 11.5L38 12', 3.8],
          ['M27 15L36.5 16.5', 3.8],
          ['M20 16L25 21', 3.8],
        ]}
      />
    </Layer>
    <Layer motion="impact" box={[43, 4, 16, 21]}>
      <Path
        d="M51 3.5L53.5 10L60 8.5L56 14L60.5 18.5L54 18.5L51.5 25L49 18.5L42.5 19L46.5 14L43 8.5L49 10Z"
        fill="#ffd355"
        {...outlined}
      />
    </Layer>
  </>
)
