/*
 * Composes the face of a card in layers: a picture at the bottom, then the signs as one vector
 * path, then the two corner ranks. Deck, rank and suit decide which layers there are. FacePicture
 * chooses between the brand's logo, a court and nothing, and DrawnCourt steps in when a court's
 * picture fails to load.
 */
import { StyleSheet, Text, View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { brandLogo, courtFace } from '@/ui/images/cardPictures'
import { fonts } from '@/ui/theme/fonts'
import { type CardDeck, isJoker } from './cardDeck'
import { CardPicture } from './CardPicture'
import { CornerRank } from './CornerRank'
import { FACE, faceSigns, isHouseAce } from './faceSigns'
import { toCardSuit } from './suitArt'
import { SuitIcon } from './SuitIcon'

type Props = { deck: CardDeck; rank: string; suit: string; color: string; width: number; height: number }

/** What a card shows: a court or pips, and its corners. */
export function FaceArt(card: Props) {
  const { deck, rank, suit, color } = card
  // One path in the units of FACE, which the viewBox scales to the card. An empty path means that
  // there is nothing to draw, and the Svg is skipped.
  const signs = faceSigns(deck, rank, suit)
  return (
    <>
      <FacePicture {...card} />
      {signs !== '' && (
        <Svg viewBox={`0 0 ${FACE.width} ${FACE.height}`} style={StyleSheet.absoluteFill}>
          <Path d={signs} fill={color} />
        </Svg>
      )}
      {deck !== 'chkobba' && (
        <>
          <CornerRank {...card} corner="start" />
          <CornerRank {...card} corner="end" />
        </>
      )}
    </>
  )
}

function FacePicture(card: Props) {
  const { deck, rank, suit, width, height } = card
  // Has to come before the court lookup, as this ace shows the logo instead.
  if (isHouseAce(deck, rank, suit)) {
    // On a card 100 wide the logo is 52 square and starts at 24, which leaves 24 on the right as
    // well, so it is centred across the card.
    const size = 0.52 * width
    return (
      <CardPicture
        source={brandLogo}
        fit="contain"
        style={[styles.picture, { left: 0.24 * width, top: 0.1 * height, width: size, height: size }]}
      />
    )
  }
  // Cards without a court picture get nothing here and show only their signs and corners. A belote
  // court is set in by 5 on each side of a card 100 wide, while those of other decks fill the
  // card.
  const court = courtFace(deck, rank, suit)
  if (!court) return null
  return (
    <CardPicture
      source={court}
      fit="contain"
      fallback={<DrawnCourt {...card} />}
      style={[styles.picture, { inset: deck === 'belote' ? 0.05 * width : 0 }]}
    />
  )
}

/** Stands in for a court whose picture is missing: the player must still know the card. */
function DrawnCourt({ rank, suit, color, width }: Props) {
  // Where the suit has no glyph, the rank or the joker's star stands alone.
  const glyph = toCardSuit(suit)
  return (
    <View style={styles.drawn}>
      <Text allowFontScaling={false} style={[styles.rank, { color, fontSize: 0.5 * width }]}>
        {isJoker(rank, suit) ? '★' : rank}
      </Text>
      {glyph && <SuitIcon suit={glyph} size={0.3 * width} color={color} />}
    </View>
  )
}

const styles = StyleSheet.create({
  picture: { position: 'absolute' },
  drawn: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  rank: { fontFamily: fonts.heading, includeFontPadding: false },
})
