/*
 * Draws one row per game by crossing four suit letters with the game's rank letters, then adds a
 * joker and a card back.
 */
import { cardBack, courtFace } from '@/ui/images/cardPictures'
import { CARD_ASPECT, cardWidths } from '@/ui/images/cardSizes'
import { Image } from '@/ui/images/Image'
import { Sample, Samples } from '../Samples'

/**
 * Each letter is one rank passed to `courtFace`. Chkobba asks for 4 suits × 4 ranks, plus joker
 * and back, so 18 cards; rami and belote ask for 14.
 */
const decks = { chkobba: 'AJQK', rami: 'JQK', belote: 'VDR' }

/** Every packaged card picture, as `courtFace` finds it. The chkobba ace has none and leaves a gap. */
export default function PicturesPage() {
  return (
    <Samples title="Card pictures">
      {Object.entries(decks).map(([game, ranks]) => (
        <Sample key={game} name={game} row>
          {[...'dhsc'].flatMap(suit =>
            [...ranks].map(rank => <Card key={suit + rank} source={courtFace(game, rank, suit)} />),
          )}
          <Card source={courtFace(game, 'JOKER', 'j')} />
          <Card source={cardBack(game)} />
        </Sample>
      ))}
    </Samples>
  )
}

/**
 * Height comes from width times `CARD_ASPECT`, so changing the width keeps the proportions.
 */
function Card({ source }: { source: ReturnType<typeof courtFace> }) {
  const width = cardWidths.md
  return <Image source={source} style={{ width, height: width * CARD_ASPECT, borderRadius: 6 }} />
}
