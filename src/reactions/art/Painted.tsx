import { Defs, LinearGradient, Path, type PathProps, Stop } from 'react-native-svg'
import { useSvgId } from '@/ui/images/useSvgId'

/** Each thing has a side in the light and one in the shade, with a sharp edge between them. */
export const paints = {
  skin: ['#f4c592', '#de9e6b'],
  gold: ['#f3c65b', '#d2953a'],
  ruby: ['#df3b4f', '#b3263f'],
  blue: ['#5590b8', '#3b7aa5'],
  porcelain: ['#fffbed', '#ead9bb'],
} as const

type Props = PathProps & {
  paint: keyof typeof paints
  /** Where the shade begins, as a share of the shape's width. */
  edge?: number
}

export function Painted({ paint, edge = 0.54, ...path }: Props) {
  const id = useSvgId(paint)
  const [light, shade] = paints[paint]
  return (
    <>
      <Defs>
        <LinearGradient id={id}>
          <Stop offset={edge} stopColor={light} />
          <Stop offset={edge} stopColor={shade} />
        </LinearGradient>
      </Defs>
      <Path {...path} fill={`url(#${id})`} />
    </>
  )
}
