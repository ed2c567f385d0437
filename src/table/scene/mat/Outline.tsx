import { Path } from 'react-native-svg'
import type { Rect } from '@/ui/rect'
import { type CornerRadii, insetCorners, insetRect, roundedRectPath } from '../sceneGeometry'

type Props = {
  box: Rect
  radii: CornerRadii
  /** How far the line's outer side lies inside the box. */
  offset?: number
  width: number
  color: string
  dashes?: string
  clipPath?: string
}

/** A line along the inside of a rounded box. */
export function Outline({ box, radii, offset = 0, width, color, dashes, clipPath }: Props) {
  const inset = offset + width / 2
  return (
    <Path
      d={roundedRectPath(insetRect(box, inset), insetCorners(radii, inset))}
      fill="none"
      stroke={color}
      strokeWidth={width}
      strokeDasharray={dashes}
      clipPath={clipPath}
    />
  )
}
