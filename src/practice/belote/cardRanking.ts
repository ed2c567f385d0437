import {
  beatsBeloteCard,
  getBeloteCardPoints,
  getWinningBelotePlay,
  plainStrength,
  trumpStrength,
  type BeloteCard,
  type BelotePlay,
  type BeloteSuit,
} from '@/games/belote/cards'
import { getLegalBeloteCardIds } from '@/games/belote/legalCards'
import type { BeloteMatch } from '@/games/belote/match'
import { teamForSeat, type Team } from '@/model/teams'
import { usesDeepBotHeuristics, type BotDifficulty } from '../difficulty'

/** With so many trumps it pays to draw the others' first. */
const LONG_TRUMPS = 4

/** The seat's legal cards, the best one first. */
export function rankBeloteBotCardIds(match: BeloteMatch, seat: number, difficulty: BotDifficulty): string[] {
  const { contract, currentTrick, hands } = match
  if (!contract) return []
  const hand = hands[seat] ?? []
  const legalIds = getLegalBeloteCardIds(match, seat)
  const score =
    currentTrick.plays.length === 0
      ? leadScore(hand, contract.suit, usesDeepBotHeuristics(difficulty))
      : followScore(currentTrick.plays, contract.suit, teamForSeat(seat))
  return hand
    .filter(({ id }) => legalIds.includes(id))
    .map(card => ({ id: card.id, score: score(card) }))
    .toSorted((a, b) => b.score - a.score || (a.id < b.id ? -1 : 1))
    .map(({ id }) => id)
}

/** Aces first, then whatever gives little away. With deep heuristics the bot also plans its trumps. */
function leadScore(hand: readonly BeloteCard[], trump: BeloteSuit, plansTrumps: boolean) {
  const hasLongTrumps = hand.filter(card => card.suit === trump).length >= LONG_TRUMPS
  return (card: BeloteCard) => {
    if (card.suit !== trump && card.rank === 'A') return 90
    if (card.suit === trump && plansTrumps) return hasLongTrumps ? 80 + trumpStrength[card.rank] : 10
    return 40 - getBeloteCardPoints(card, trump) + plainStrength[card.rank] / 10
  }
}

/** Feeds the partner's trick, takes an opponent's as cheaply as it can, and else throws the least away. */
function followScore(plays: readonly BelotePlay[], trump: BeloteSuit, team: Team) {
  const winning = getWinningBelotePlay(plays, trump)
  const lying = plays.reduce((total, { card }) => total + getBeloteCardPoints(card, trump), 0)
  return (card: BeloteCard) => {
    const points = getBeloteCardPoints(card, trump)
    if (winning.team === team) return card.suit === trump ? 20 - trumpStrength[card.rank] : 120 + points
    if (beatsBeloteCard(card, winning.card, trump)) return 200 + lying - points
    return (card.suit === trump ? 40 : 60) - points
  }
}
