import { getBeloteCardPoints, hasBelotePair, type BeloteCard, type BeloteSuit } from '@/games/belote/cards'
import { BELOTE_PAIR_POINTS } from '@/games/belote/scoring'

/** What a trump is worth to its bidder beyond its points, for the tricks that it cuts. */
const TRUMP_LENGTH_POINTS = 5

/** The points that a bidder of this suit may hope for. */
export const expectedPoints = (hand: readonly BeloteCard[], trump: BeloteSuit): number =>
  defenceExpectedPoints(hand, trump) +
  TRUMP_LENGTH_POINTS * hand.filter(card => card.suit === trump).length +
  (hasBelotePair(hand, trump) ? BELOTE_PAIR_POINTS : 0)

/** The points that the hand takes off a bidder of this suit: its trumps, its aces, and every other ten. */
export const defenceExpectedPoints = (hand: readonly BeloteCard[], trump: BeloteSuit): number =>
  hand.reduce((total, card) => {
    if (card.suit === trump || card.rank === 'A') return total + getBeloteCardPoints(card, trump)
    return card.rank === '10' ? total + 5 : total
  }, 0)
