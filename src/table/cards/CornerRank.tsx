/*
 * Writes a card's rank into one of its corners. All sizes are shares of the card's width, except
 * the distance from the top or bottom, which is a share of its height, so the corner scales with
 * the card. System font scaling is off, as larger text would outgrow its box.
 */
import { StyleSheet } from 'react-native'
import { BareText } from '@/ui/controls/BareText'
import { fonts } from '@/ui/theme/fonts'
import { CORNER } from './faceSigns'

type Props = {
  rank: string
  /** The card's. */
  width: number
  height: number
  corner: 'start' | 'end'
  color: string
}

/** A joker spells its name down the edge. */
const JOKER = { text: 'J\nO\nK\nE\nR', width: 0.18, size: 0.12, line: 0.95 }

export function CornerRank({ rank, width, height, corner, color }: Props) {
  const look =
    rank === 'JOKER' ? JOKER : { text: rank, width: CORNER.width, size: CORNER.rank, line: CORNER.rankLine }
  // For a joker on a card 100 wide this is 12. A line is then 11.4 high, the five letters together
  // 57, and their box is 18 wide.
  const fontSize = look.size * width
  const fromEdge = CORNER.edge * width
  const fromTop = CORNER.top * height
  // The end corner has the same distances from the right and the bottom, and is also turned by 180
  // degrees, so the card reads the same from both ends.
  const place = corner === 'start' ? { left: fromEdge, top: fromTop } : { right: fromEdge, bottom: fromTop }
  return (
    <BareText
      allowFontScaling={false}
      style={[
        styles.rank,
        corner === 'end' && styles.turned,
        { color, fontSize, lineHeight: look.line * fontSize, width: look.width * width },
        place,
      ]}
    >
      {look.text}
    </BareText>
  )
}

const styles = StyleSheet.create({
  rank: { position: 'absolute', fontFamily: fonts.heading, textAlign: 'center', includeFontPadding: false },
  turned: { transform: [{ rotate: '180deg' }] },
})
