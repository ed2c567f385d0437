import { G, Path } from 'react-native-svg'
import { Layer } from '../Layer'
import { ellipse, INK, line, outlined } from '../pen'

/** A thrown slipper, every mother's long-range weapon. */
export const Slipper = () => (
  <>
    <Layer>
      <Path d={ellipse(32, 58, 20, 3.4)} fill={INK} opacity={0.14} />
    </Layer>
    <Layer motion="slipper" box={[15.61, 7.021, 39.53, 54.382]}>
      <G transform="rotate(28 35 34)">
        <Path
          d="M35 8C45 8 49 17 47.5 27C46.5 34 45 38 45.5 45C46 54 42 60.5 35 60.5C28 60.5 24 54 24.5 45C25 38 23.5 34 22.5 27C21 17 25 8 35 8Z"
          fill="#8f4526"
          {...outlined}
        />
        <Path
          d="M35 11C42.5 11 45.5 18 44.3 26.5C43.3 34 42 38 42.4 45C42.8 53 39.5 57.5 35 57.5C30.5 57.5 27.2 53 27.6 45C28 38 26.7 34 25.7 26.5C24.5 18 27.5 11 35 11Z"
          fill="#f0bd72"
        />
        <Path d="M32 46Q35 44 38 46M32.5 50Q35 48.5 37.5 50" {...line} stroke="#c98a45" strokeWidth={1.6} />
        <Path
          d="M20.5 33C20 22 27 15.5 35 15.5C43 15.5 50 22 49.5 33Q42 28 35 28Q28 28 20.5 33Z"
          fill="#d82945"
          {...outlined}
        />
        <Path d="M38 15.9C45 17 49.8 23 49.5 33Q44.5 29.8 39.5 28.6Z" fill="#b3203a" />
        <Path d="M35 17.8L38.6 22L35 26.2L31.4 22Z" fill="#ffd477" {...outlined} strokeWidth={1.4} />
      </G>
    </Layer>
    <Layer motion="impact" box={[8, 26, 49, 25]}>
      <Path d="M7 22L15 25M5 32L13 33.5M50 49L57 53" {...line} stroke="#e9b950" strokeWidth={3} />
    </Layer>
  </>
)
