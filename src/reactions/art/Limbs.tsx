import { Path } from 'react-native-svg'
import { paints } from './Painted'
import { INK, OUTLINE } from './pen'

type Props = {
  /** Thick strokes: a path and its width for each. */
  parts: readonly (readonly [d: string, width: number])[]
  color?: string
}

/** Strokes that melt into one outlined shape: an arm, or a palm with its fingers. */
export function Limbs({ parts, color = paints.skin[0] }: Props) {
  const strokes = (stroke: string, rim: number) =>
    parts.map(([d, width], index) => (
      <Path
        key={`${stroke}${index}`}
        d={d}
        fill="none"
        stroke={stroke}
        strokeWidth={width + rim}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    ))
  return [...strokes(INK, OUTLINE * 1.8), ...strokes(color, 0)]
}
