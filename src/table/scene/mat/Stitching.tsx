/*
 * Draws the seam on the felt, either as two plain lines or as one line dashed according to the
 * stitch's style and width. The corner radius is fitted to the box first.
 */
import type { Rect } from '@/ui/rect'
import { doubleLines, fitCorners, strokeDashes } from '../sceneGeometry'
import type { MatStitch } from '../tableDesigns'
import { Outline } from './Outline'

type Props = { box: Rect; stitch: MatStitch; trim: string }

export function Stitching({ box, stitch: { style, width, radius }, trim }: Props) {
  const line = { box, radii: fitCorners(box.width, box.height, radius), color: trim }
  if (style !== 'double')
    return <Outline {...line} width={width} dashes={strokeDashes(style, width).join(' ')} />

  const { outer, inner } = doubleLines(width)
  return (
    <>
      <Outline {...line} {...outer} />
      <Outline {...line} {...inner} />
    </>
  )
}
