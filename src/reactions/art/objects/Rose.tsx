/*
 * Draws a rose in a single layer, so that stem, leaves and blossom sway as one. The shapes are
 * stacked from the stem upwards, and the petals' folds and highlights come last because they lie
 * on the ruby blossom.
 */
import { Path } from 'react-native-svg'
import { Layer } from '../Layer'
import { Painted } from '../Painted'
import { line, outlined } from '../pen'

/**
 * The stem is one curve stroked twice: 6 wide in ink, then 2.6 wide in green, which leaves 1.7 of
 * ink on either side as its outline.
 */
export const Rose = () => (
  <Layer motion="sway" box={[18, 7, 28, 51]}>
    <Path d="M32 32Q33 45 32 58" {...line} strokeWidth={6} />
    <Path d="M32 32Q33 45 32 58" {...line} stroke="#2e8b57" strokeWidth={2.6} />
    <Path d="M32 50Q20 52 17 41Q29 39 32 50Z" fill="#3daa68" {...outlined} />
    <Path d="M32.5 45Q33 34 47 35Q46 46 32.5 45Z" fill="#3daa68" {...outlined} />
    <Path d="M20 44L29 48.5M43.5 37.5L35 43" {...line} stroke="#2e8b57" strokeWidth={1.3} />
    <Path d="M23 30L32 36L41 30L39 37H25Z" fill="#2e8b57" {...outlined} />
    <Painted
      paint="ruby"
      d="M18 17Q22 9 27 11Q32 4 37 11Q42 9 46 17Q47 29 39 33.5Q32 36.5 25 33.5Q17 29 18 17Z"
      {...outlined}
    />
    <Path d="M18 17Q24 25 32 25.5Q40 25 46 17" {...line} />
    <Path d="M24.5 18.5Q26 12.5 32 12.5Q38 12.5 39.5 18.5Q36 23 32 23Q28 23 24.5 18.5Z" fill="#8f0f20" />
    <Path d="M28 17.5Q32 13.5 35.5 16.5Q36 20 32 19.5" {...line} stroke="#f07d83" strokeWidth={1.8} />
    <Path d="M22.5 28Q24 31 27 32" {...line} stroke="#f07d83" strokeWidth={1.8} />
  </Layer>
)
