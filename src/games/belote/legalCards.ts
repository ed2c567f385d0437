import { teamForSeat, type Team } from '@/model/teams'
import {
  beatsBeloteCard,
  getWinningBelotePlay,
  type BeloteCard,
  type BelotePlay,
  type BeloteSuit,
} from './cards'
import type { BeloteMatch } from './match'

/** The cards that the seat may play now, in the order of its hand. */
export function getLegalBeloteCardIds(match: BeloteMatch, seat: number): string[] {
  const { contract, currentTrick, phase, turnSeat } = match
  if (phase !== 'playing' || turnSeat !== seat || !contract) return []
  const hand = match.hands[seat] ?? []
  return legalCards(hand, currentTrick.plays, contract.suit, teamForSeat(seat)).map(({ id }) => id)
}

/** Follow suit; without it, trump an opponent's card; and beat the trumps that lie, where possible. */
function legalCards(hand: BeloteCard[], plays: BelotePlay[], trump: BeloteSuit, team: Team): BeloteCard[] {
  if (plays.length === 0) return hand
  const ledSuit = plays[0].card.suit
  const following = hand.filter(card => card.suit === ledSuit)
  if (following.length > 0 && ledSuit !== trump) return following

  const winning = getWinningBelotePlay(plays, trump)
  const trumps = hand.filter(card => card.suit === trump)
  const beating = trumps.filter(card => beatsBeloteCard(card, winning.card, trump))
  if (following.length === 0 && winning.team === team) {
    return beating.length > 0 ? hand.filter(card => card.suit !== trump || beating.includes(card)) : hand
  }
  if (beating.length > 0) return beating
  return trumps.length > 0 ? trumps : hand
}
