import { Path } from 'react-native-svg'
import type { ArtBox } from '../../motion/motion'
import { disc, ellipse, outlined } from '../pen'

/** Where a face lies, for movements of the whole. */
export const faceBox: ArtBox = [6, 6, 52, 54]

type Props = { fill?: string; shade?: string }

/** The disc that all faces share. */
export function Face({ fill = '#ffca4b', shade = '#f2a431' }: Props) {
  return (
    <>
      <Path d={disc(32, 33, 26)} fill={fill} {...outlined} />
      <Path d="M47 13.5A25 25 0 1 1 12 48A29 29 0 0 0 47 13.5Z" fill={shade} />
      <Path d={ellipse(21, 17, 7, 3.6)} fill="#fff" opacity={0.45} transform="rotate(-32 21 17)" />
      <Path d={ellipse(14, 38, 4, 2.4) + ellipse(50, 38, 4, 2.4)} fill="#e8694f" opacity={0.45} />
    </>
  )
}
