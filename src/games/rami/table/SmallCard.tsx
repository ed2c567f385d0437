/*
 * Draws a small card as a corner with rank and sign, and adds a larger sign at the bottom right
 * when no card lies on it. Text and signs are sized as fractions of `width`, so they scale with
 * the card. A covered card draws its right neighbour over itself with a negative margin and leaves
 * the corner strip in view.
 */
import { StyleSheet, View } from 'react-native'
import { deckBands } from '@/table/cards/cardDeck'
import { toCardSuit } from '@/table/cards/suitArt'
import { SuitIcon } from '@/table/cards/SuitIcon'
import { BareText } from '@/ui/controls/BareText'
import { Icon } from '@/ui/controls/Icon'
import { CARD_ASPECT } from '@/ui/images/cardSizes'
import { fonts } from '@/ui/theme/fonts'
import { cardStock } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import type { RamiCardView } from './cardView'
import { smallCardStep } from './meldGeometry'

type Props = {
  card: RamiCardView
  width: number
  /** The next card lies on all of it but rank and suit. */
  covered: boolean
}

const JOKER_PAPER = '#f4d58a'
const JOKER_INK = '#6b2a5c'

/** A card too small for its full face, whose corner nobody could read: it is all corner. */
export function SmallCard({ card, width, covered }: Props) {
  const { suits } = useTheme()
  const suit = toCardSuit(card.suit)
  // A missing suit is what marks a Joker here: ink, paper, rank and sign all turn on it.
  const color = suit ? suits[suit] : JOKER_INK
  // The strip that stays visible when covered. If a width of 30 had a step of 12, the margin would
  // be -18 and the next card would start 12 from this one's left edge.
  const step = smallCardStep(width)
  // An uncovered Joker gets no sign in the corner, since the star and the large crown already show
  // it. When covered it loses the large crown, so a small one moves into the corner.
  const sign = (size: number) =>
    suit ? (
      <SuitIcon suit={suit} size={size} color={color} />
    ) : (
      <Icon name="crown" size={size} color={color} />
    )

  return (
    <View
      style={[
        styles.card,
        {
          width,
          height: Math.round(width * CARD_ASPECT),
          marginRight: covered ? step - width : 0,
          borderRadius: 0.14 * width,
          borderBottomColor: deckBands[card.deckVariant],
          backgroundColor: suit ? cardStock.parchment : JOKER_PAPER,
        },
      ]}
    >
      <View style={[styles.corner, { width: step }]}>
        <BareText allowFontScaling={false} style={[styles.rank, rankSize(card.rank, width), { color }]}>
          {suit ? card.rank : '★'}
        </BareText>
        {(suit || covered) && sign(0.32 * width)}
      </View>
      {!covered && <View style={styles.pip}>{sign(0.5 * width)}</View>}
    </View>
  )
}

/**
 * The text box is as wide as the card, not as the corner strip. A rank of '10' is set tighter: at
 * a width of 50 its letter spacing is -2.
 */
const rankSize = (rank: string, width: number) => ({
  width,
  fontSize: 0.46 * width,
  lineHeight: 0.56 * width,
  letterSpacing: rank === '10' ? -0.04 * width : 0,
})

const styles = StyleSheet.create({
  card: { borderBottomWidth: 2, boxShadow: '-1px 0px 3px rgba(20, 10, 4, 0.4)' },
  corner: { alignItems: 'center', paddingTop: 1 },
  rank: { fontFamily: fonts.heading, textAlign: 'center', includeFontPadding: false },
  pip: { position: 'absolute', right: 2, bottom: 2 },
})
