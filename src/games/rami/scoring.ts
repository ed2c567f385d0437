import { isPlayedSeat, type SeatControl } from '@/model/playedSeats'
import type { RamiRules } from '@/model/roomRules'
import { isNaturalCard, openingCardValue, type RamiCard } from './cards'
import { ramiSeats, type RamiMatch } from './match'
import type { RamiJokerGifts, RamiPlayerResult, RamiRoundResult, RamiScores } from './matchSchema'

const NEVER_OPENED_PENALTY = 100
const ZAL3A_PENALTY = 50
/** For each Joker that the closer gives. */
export const RAMI_TAFDHIL_JOKER_PENALTY = 100

const locallyCharged = ['A', '5', '10', 'J', 'Q', 'K']

/** What a card left in the hand costs. The café's way charges only a few ranks, ten points each. */
export function ramiPenaltyValue(card: RamiCard, rules: Pick<RamiRules, 'ace' | 'joker' | 'rest'>): number {
  if (!isNaturalCard(card)) return rules.joker
  if (rules.rest === 'local') return locallyCharged.includes(card.rank) ? 10 : 0
  return card.rank === 'A' ? rules.ace : openingCardValue(card.rank)
}

/** Who pays for the zal3a when the turn seat closes now: whoever threw the card that it took. */
export const ramiZal3aSeat = ({ rules, turnDraw }: Pick<RamiMatch, 'rules' | 'turnDraw'>): number | null =>
  rules.zal3a && turnDraw?.source === 'discard' ? turnDraw.discardSeat : null

/** The Jokers that the closer keeps, and who receives them. */
export type RamiClosing = { jokerGifts: RamiJokerGifts; leftoverJokers: RamiCard[] }

type ClosedRound = RamiClosing & {
  /** The closer's hand is empty and it counts as opened. */
  match: Pick<RamiMatch, 'hands' | 'openedSeats' | 'rules' | 'scores'>
  closerSeat: number
  zal3aSeat: number | null
  finishedAt: string
}

/** Charges every seat for what it still holds. */
export function scoreRamiRound(round: ClosedRound): { result: RamiRoundResult; scores: RamiScores } {
  const { closerSeat, finishedAt, match, zal3aSeat } = round
  const players = ramiSeats(match).map(seat => chargeSeat(round, seat))
  const totals = players.map(({ seatIndex, totalScore }) => [seatIndex, totalScore])
  return {
    result: { finishedAt, winnerSeat: closerSeat, zal3aSeat, players },
    scores: { ...match.scores, ...Object.fromEntries(totals) },
  }
}

function chargeSeat(round: ClosedRound, seatIndex: number): RamiPlayerResult {
  const { closerSeat, jokerGifts, leftoverJokers, match, zal3aSeat } = round
  const isCloser = seatIndex === closerSeat
  const opened = isCloser || match.openedSeats.includes(seatIndex)
  const hand = isCloser ? [] : match.hands[seatIndex]
  const cards = hand.map(card => ({ card, points: ramiPenaltyValue(card, match.rules) }))
  const jokersReceived = leftoverJokers.filter(({ id }) => jokerGifts[id] === seatIndex)
  const kept = isCloser ? leftoverJokers : []

  const basePenalty = opened ? cards.reduce((sum, { points }) => sum + points, 0) : NEVER_OPENED_PENALTY
  const zal3aPenalty = seatIndex === zal3aSeat ? ZAL3A_PENALTY : 0
  const tafdhilPenalty = jokersReceived.length * RAMI_TAFDHIL_JOKER_PENALTY
  const roundPenalty = basePenalty + zal3aPenalty + tafdhilPenalty
  return {
    seatIndex,
    opened,
    cards,
    basePenalty,
    zal3aPenalty,
    tafdhilPenalty,
    roundPenalty,
    totalScore: (match.scores[seatIndex] ?? 0) + roundPenalty,
    jokersGiven: kept.filter(({ id }) => id in jokerGifts),
    jokersDropped: kept.filter(({ id }) => !(id in jokerGifts)),
    jokersReceived,
  }
}

/** Once a total reaches the target the lowest one wins, whoever closed. A tie for it plays on. */
export function matchWinner(
  scores: RamiScores,
  target: RamiRules['target'],
  closerSeat: number,
): number | null {
  if (target === 'round') return closerSeat
  const totals = Object.values(scores)
  if (Math.max(...totals) < target) return null
  const lowest = Math.min(...totals)
  const leaders = Object.keys(scores).filter(seat => scores[seat] === lowest)
  return leaders.length === 1 ? Number(leaders[0]) : null
}

type PlayedRoom = { seats: readonly (SeatControl & { seatIndex: number })[] }

/** The winner to show: whoever alone stayed at the table to its end, else the winner by points. */
export function ramiMatchWinnerSeat(
  { status, winnerSeat }: Pick<RamiMatch, 'status' | 'winnerSeat'>,
  room: PlayedRoom,
): number | null {
  if (status !== 'finished' || room.seats.length < 2) return winnerSeat
  const played = room.seats.filter(isPlayedSeat)
  return played.length === 1 ? played[0].seatIndex : winnerSeat
}
