import { shuffle } from '../shuffle'
import { accepted, refused } from '../stepResult'
import { isRamiTurn, type RamiMatch, type RamiStepResult } from './match'
import type { RamiDrawSource } from './matchSchema'

type DrawStep = {
  match: RamiMatch
  seatIndex: number
  source: RamiDrawSource
  /** Shuffles the discard pile when the stock has run out. */
  random: () => number
  now: string
}

/** Takes the top card of a pile into the hand. */
export function drawRamiCard({ match, now, random, seatIndex, source }: DrawStep): RamiStepResult {
  if (!isRamiTurn(match, seatIndex, 'draw')) return refused('It is not time to draw a card.')
  const { discardPile, drawPile } =
    source === 'stock' && match.drawPile.length === 0 ? reshuffle(match, random) : match
  const pile = source === 'stock' ? drawPile : discardPile
  const card = pile.at(-1)
  if (!card) return refused(source === 'stock' ? 'The stock is empty.' : 'The discard pile is empty.')

  const left = pile.slice(0, -1)
  return accepted({
    ...match,
    drawPile: source === 'stock' ? left : drawPile,
    discardPile: source === 'stock' ? discardPile : left,
    hands: { ...match.hands, [seatIndex]: [...match.hands[seatIndex], card] },
    turnStep: 'arrange',
    turnDraw: {
      cardId: card.id,
      source,
      discardSeat: source === 'discard' ? match.lastDiscardSeat : null,
    },
    lastMove: { kind: 'draw', cardId: card.id, source, seatIndex, timestamp: now },
    updatedAt: now,
  })
}

/** The discard pile becomes the stock, but for its top card. */
const reshuffle = ({ discardPile }: RamiMatch, random: () => number) => ({
  drawPile: shuffle(discardPile.slice(0, -1), random),
  discardPile: discardPile.slice(-1),
})

/** Also true when only a reshuffle can feed the stock. */
export const canDrawRamiStock = ({ discardPile, drawCount, drawPile }: RamiMatch): boolean =>
  (drawCount ?? drawPile.length) > 0 || discardPile.length > 1
