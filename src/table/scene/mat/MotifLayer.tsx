import { Defs, Pattern, Rect as Box } from 'react-native-svg'
import { FeltMotifTile } from '@/ui/felt/FeltMotifTile'
import { useSvgId } from '@/ui/images/useSvgId'
import type { Rect } from '@/ui/rect'
import type { MatPattern } from '../tableDesigns'

/** The motif woven into the felt. Its grid starts at the box's corner, whatever the box's size. */
export function MotifLayer({ box, pattern }: { box: Rect; pattern: MatPattern }) {
  const id = useSvgId('mp')
  const { tile, tileHeight = tile, ...motif } = pattern
  return (
    <>
      <Defs>
        <Pattern id={id} patternUnits="userSpaceOnUse" x={box.x} y={box.y} width={tile} height={tileHeight}>
          <FeltMotifTile {...motif} />
        </Pattern>
      </Defs>
      <Box {...box} fill={`url(#${id})`} />
    </>
  )
}
