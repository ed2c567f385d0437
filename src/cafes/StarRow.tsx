/*
 * Draws the row of stars twice, first in the line colour and then in olive on top, with the olive
 * copy clipped to the width that filledWidth gives for the rating.
 */
import Svg, { ClipPath, Defs, G, Path, Rect } from 'react-native-svg'
import { useSvgId } from '@/ui/images/useSvgId'
import { useTheme } from '@/ui/theme/theme'
import { filledWidth, STAR, STAR_ROW_WIDTH, STAR_SIZE, starOffsets } from './stars'

/** Five stars filled to the rating. Hidden from screen readers: the caller's label says the rating. */
export function StarRow({ value, size = 14 }: { value: number; size?: number }) {
  const { colors } = useTheme()
  // Many rows can be on screen at once, so each clip needs its own id; with a shared one, a row
  // could take another's rating.
  const clip = useSvgId('stars')
  return (
    <Svg
      width={(size * STAR_ROW_WIDTH) / STAR_SIZE}
      height={size}
      viewBox={`0 0 ${STAR_ROW_WIDTH} ${STAR_SIZE}`}
      aria-hidden
    >
      <Defs>
        <ClipPath id={clip}>
          <Rect width={filledWidth(value)} height={STAR_SIZE} />
        </ClipPath>
      </Defs>
      <Stars color={colors.line} />
      <G clipPath={`url(#${clip})`}>
        <Stars color={colors.olive} />
      </G>
    </Svg>
  )
}

const Stars = ({ color }: { color: string }) =>
  starOffsets.map(x => <Path key={x} d={STAR} fill={color} transform={`translate(${x} 0)`} />)
