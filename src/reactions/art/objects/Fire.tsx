/*
 * Draws a flame as three shapes inside one another, each painted over the last from orange to pale
 * yellow. They share one layer and so flicker as one, and the outer shape alone is outlined, which
 * lets the inner ones read as glow.
 */
import { Path } from 'react-native-svg'
import { Layer } from '../Layer'
import { outlined } from '../pen'

export const Fire = () => (
  <Layer motion="flicker" box={[12, 6, 40, 52]}>
    <Path
      d="M32 59C19 59 11.5 50.5 12 40.5C12.4 33 17 29.5 18.5 22C22 24 23.5 27 23.8 30C29 25 32 16 29.5 5.5C41 10 46 20 45.5 29C47 27.5 47.8 25.5 47.8 23.5C51 29 52.5 35 52 41C51.3 52 43.5 59 32 59Z"
      fill="#f0592a"
      {...outlined}
    />
    <Path
      d="M32 57.5C24 57.5 19.5 52 20 45.5C20.4 41 23.5 39 25 35C27 37 28 38.5 28.3 40.5C32 37 33.5 33 33 27.5C40 32.5 44 39 43.5 46C43 53 38.5 57.5 32 57.5Z"
      fill="#ffc23d"
    />
    <Path
      d="M32 57C28 57 26.3 53.8 27 50.5C27.7 47.5 31 46 31.5 42C35 44.5 37.5 48 37 51.5C36.6 55 35 57 32 57Z"
      fill="#fff3b0"
    />
  </Layer>
)
