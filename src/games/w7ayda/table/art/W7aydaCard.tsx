/*
 * Draws a card's face as one SVG on a fixed grid and scales it to the wanted width. The card's
 * colour, or the lack of one, picks the palette and the centre picture, and the palette's accent
 * is handed down as the ink of the centre and the corners. The corner is drawn twice, the second
 * time turned by half a circle around the middle of the grid (45, 63), so the card reads the same
 * upside down. The outer view carries the name for screen readers or hides the drawing from them.
 */
import { StyleSheet, View } from 'react-native'
import Svg, { G, Rect, Text } from 'react-native-svg'
import type { UnoCard } from '@/games/w7ayda/cards'
import { fonts } from '@/ui/theme/fonts'
import { CafeSign } from './CafeSign'
import { ColoredCenter, WildCenter } from './CardCenter'
import { CardMark } from './CardMark'
import { w7aydaCardLabel, w7aydaCardName } from './cardNames'
import { CARD_CORNER, colorlessCard, W7AYDA_CARD_RATIO, w7aydaPalette } from './palette'

type Props = {
  card: Pick<UnoCard, 'color' | 'kind' | 'number'>
  width?: number
  dimmed?: boolean
  /** False where a control around the card has the screen reader's label. */
  accessible?: boolean
}

/** The face of a card, drawn on 90 by 126 units. */
export function W7aydaCard({ card, width = 46, dimmed = false, accessible = true }: Props) {
  const { fill, dark, accent } = card.color ? w7aydaPalette[card.color] : colorlessCard
  // The ratio 1.4 is also 126 / 90, so the grid fills the view without empty strips. A width of 46
  // gives a height of 64.4.
  const height = width * W7AYDA_CARD_RATIO
  return (
    <View
      {...(accessible
        ? { accessible, accessibilityRole: 'image', accessibilityLabel: w7aydaCardName(card) }
        : { 'aria-hidden': true })}
      style={[styles.card, { width, height, borderRadius: CARD_CORNER * width }]}
    >
      <Svg width={width} height={height} viewBox="0 0 90 126">
        <Rect width={90} height={126} rx={7} fill="#eadabd" />
        <Rect x={3} y={3} width={84} height={120} rx={5} fill={fill} stroke={dark} strokeWidth={1.5} />
        {card.color ? <ColoredCenter face={card} ink={accent} /> : <WildCenter kind={card.kind} />}
        <Corner card={card} ink={accent} />
        <CafeSign kind={card.kind} />
        <G transform="rotate(180 45 63)">
          <Corner card={card} ink={accent} />
        </G>
      </Svg>
      {dimmed && <View style={styles.shade} />}
    </View>
  )
}

/**
 * The large mark's transforms apply from right to left: its centre (11, 21) goes to the origin,
 * grows 1.9 times there and then lands on (15, 112). Scaling before that first shift would move
 * the mark away as well. The turned copy of the corner puts it at (75, 14).
 */
function Corner({ card, ink }: { card: Props['card']; ink: string }) {
  // Labels of more than two characters get the smaller type: "+2" is set at 11, "Reverse" at 6.5.
  const label = w7aydaCardLabel(card)
  return (
    <>
      <Text
        x={7}
        y={15}
        fontFamily={fonts.heading}
        fontWeight="900"
        fontSize={label.length > 2 ? 6.5 : 11}
        fill={ink}
      >
        {label}
      </Text>
      <CardMark color={card.color} ink={ink} />
      {/* Again in the corner that stays in sight when the next card lies on this one, and large enough to read. */}
      {card.color && (
        <G transform="translate(15 112) scale(1.9) translate(-11 -21)">
          <CardMark color={card.color} ink={ink} />
        </G>
      )}
    </>
  )
}

/**
 * The clipping keeps the square shade inside the rounded corners, and the shade lets touches
 * through to what lies below it.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(12, 8, 4, 0.5)', pointerEvents: 'none' },
})
