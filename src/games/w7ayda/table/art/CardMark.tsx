/*
 * Draws a different small shape for each card colour, all placed around x = 11 and y = 21 of the
 * surrounding SVG, so a caller can move or scale a mark from that one point.
 */
import { Circle, Path } from 'react-native-svg'
import type { UnoColor } from '@/games/w7ayda/cards'

/** A four-pointed star. */
export const starPath = (x: number, y: number, reach: number) => {
  // The inner corners lie at 0.3 of the reach. With reach 5 the waist is 1.5, so the star at (11,
  // 21.5) goes from its tip (11, 16.5) to the inner corner (12.5, 20).
  const waist = 0.3 * reach
  return [
    `M${x} ${y - reach}`,
    `L${x + waist} ${y - waist}`,
    `L${x + reach} ${y}`,
    `L${x + waist} ${y + waist}`,
    `L${x} ${y + reach}`,
    `L${x - waist} ${y + waist}`,
    `L${x - reach} ${y}`,
    `L${x - waist} ${y - waist}Z`,
  ].join('')
}

const star = starPath(11, 21.5, 5)

/** The sign of a colour, for colour-blind players. It stands under the corner's label. */
export function CardMark({ color, ink }: { color: UnoColor | null; ink: string }) {
  switch (color) {
    case 'red':
      return <Circle cx={11} cy={21} r={2.6} fill={ink} />
    case 'blue':
      return (
        <Path
          d="M6.5 19.5q2.25 -2.6 4.5 0t4.5 0M6.5 23q2.25 -2.6 4.5 0t4.5 0"
          fill="none"
          stroke={ink}
          strokeWidth={1.2}
          strokeLinecap="round"
        />
      )
    case 'green':
      return <Path d="M11 17.5L14.5 24H7.5Z" fill={ink} />
    // Gold and a null colour both end here, so wild and café cards carry the star too.
    default:
      return <Path d={star} fill={ink} />
  }
}
