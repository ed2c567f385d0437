/*
 * Draws the back of a card as layered rectangles with a repeating lattice, and lays the brand logo
 * over them. It uses the same grid, ratio and corner rounding as the face, so both have one
 * outline at equal widths. The logo is a separate image above the SVG, placed in shares of the
 * card's width and height rather than in grid units.
 */
import { StyleSheet, View } from 'react-native'
import Svg, { Circle, Defs, Path, Pattern, Rect } from 'react-native-svg'
import { brandLogo } from '@/ui/images/cardPictures'
import { Image } from '@/ui/images/Image'
import { useSvgId } from '@/ui/images/useSvgId'
import { CARD_CORNER, W7AYDA_CARD_RATIO } from './palette'

type Props = {
  width?: number
  /** False where a control around the card has the screen reader's label. */
  accessible?: boolean
}

export function W7aydaCardBack({ width = 46, accessible = true }: Props) {
  // The pattern is defined under this id and the lattice rectangle fills itself by it, so both
  // must use the same value. On the web such ids belong to the whole page, where many backs can
  // stand at once.
  const lattice = useSvgId('w7aydaBack')
  // At width 46 the height is 64.4 and the logo's box is 29.44 square, 8.28 from the left. The
  // shares 0.18 + 0.64 + 0.18 make a whole width, which centres it across the card.
  const height = width * W7AYDA_CARD_RATIO
  return (
    <View
      {...(accessible
        ? { accessible, accessibilityRole: 'image', accessibilityLabel: 'W7ayda card back' }
        : { 'aria-hidden': true })}
      style={[styles.card, { width, height, borderRadius: CARD_CORNER * width }]}
    >
      <Svg width={width} height={height} viewBox="0 0 90 126">
        <Defs>
          <Pattern id={lattice} width={12} height={12} patternUnits="userSpaceOnUse">
            <Path d="M6 0L12 6L6 12L0 6Z" fill="none" stroke="#33484b" strokeWidth={0.55} />
            <Circle cx={6} cy={6} r={1.2} fill="#7b422f" fillOpacity={0.38} />
          </Pattern>
        </Defs>
        <Rect width={90} height={126} rx={7} fill="#decba6" />
        <Rect x={3} y={3} width={84} height={120} rx={5} fill="#0b1417" />
        <Rect x={5} y={5} width={80} height={116} rx={4} fill={`url(#${lattice})`} stroke="#9d743d" />
        <Rect x={9} y={9} width={72} height={108} rx={3} fill="#081013" fillOpacity={0.68} stroke="#52342a" />
      </Svg>
      <Image
        source={brandLogo}
        contentFit="contain"
        cachePolicy="memory"
        style={{
          position: 'absolute',
          left: 0.18 * width,
          top: 0.27 * height,
          width: 0.64 * width,
          height: 0.64 * width,
        }}
      />
    </View>
  )
}

const styles = StyleSheet.create({ card: { overflow: 'hidden' } })
