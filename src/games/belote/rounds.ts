/*
 * Starts a match from a room and deals its later rounds. Both ways end in createRoundState, which
 * clears whatever belongs to one round and carries over the identity, settings and scores. Chance
 * and time come in as arguments, so a caller can repeat a deal. Refusals come back as results with
 * a message and are not thrown.
 */
import type { GameRoom } from '@/model/gameRoom'
import { beloteRulesSchema } from '@/model/roomRules'
import { teamForSeat, type Team } from '@/model/teams'
import { shuffle } from '../shuffle'
import { accepted, refused } from '../stepResult'
import { beloteDeck, clockwiseSeats, nextBeloteSeat } from './cards'
import {
  emptyScores,
  emptyTrick,
  stampBeloteTurnExpiry,
  type BeloteMatch,
  type BeloteStepResult,
} from './match'

/**
 * Of a seat, only its index and team matter here, so callers need not supply the rest.
 */
export type BeloteRoom = Omit<GameRoom, 'seats'> & { seats: readonly { seatIndex: number; team: Team }[] }

export function createBeloteMatch(room: BeloteRoom, random: () => number, now: string): BeloteStepResult {
  // Every seat must be taken by a player of the team that belongs to it. Together with the length
  // check below, this also rules out two players on one seat.
  const seated = clockwiseSeats.every(seat =>
    room.seats.some(({ seatIndex, team }) => seatIndex === seat && team === teamForSeat(seat)),
  )
  if (room.game !== 'belote' || room.seats.length !== clockwiseSeats.length || !seated) {
    return refused('Belote needs four occupied seats.')
  }
  // The parsed rules are used from here on, not the raw ones: '45' seconds has become the number
  // 45, and missing rules have their defaults.
  const rules = beloteRulesSchema.safeParse(room.rules)
  if (!rules.success) return refused('The Belote room rules are invalid.')

  const { scoring, target, turnSeconds } = rules.data
  // A target of 'round' is stored as 0; the others keep their number.
  return accepted(
    createRoundState({
      id: 'new',
      roomId: room.id,
      roundNumber: 1,
      dealerSeat: 0,
      scoringMode: scoring,
      scores: emptyScores(),
      targetScore: target === 'round' ? 0 : target,
      turnDurationSeconds: turnSeconds,
      createdAt: now,
      updatedAt: now,
      version: 0,
      random,
    }),
  )
}

/** The next round of a match whose round was scored; the result of that round stays readable. */
export function createNextBeloteRound(
  match: BeloteMatch,
  random: () => number,
  now: string,
): BeloteStepResult {
  // Dealing earlier would throw away a round that has not been scored.
  if (match.phase !== 'round_complete') return refused('This Belote round is not complete.')
  // The new deal sets roundResult to null, so the old result has to be written after the spread.
  return accepted({ ...dealNextRound(match, random, now), roundResult: match.roundResult })
}

/** A new deal by the next dealer, of the same match. */
export const dealNextRound = (match: BeloteMatch, random: () => number, now: string): BeloteMatch =>
  createRoundState({
    ...match,
    roundNumber: match.roundNumber + 1,
    dealerSeat: nextBeloteSeat(match.dealerSeat),
    updatedAt: now,
    random,
  })

/**
 * What a round takes from outside. dealNextRound passes a whole match, but the hands, tricks and
 * contract in it are not read.
 */
type RoundStart = { random: () => number } & Pick<
  BeloteMatch,
  | 'createdAt'
  | 'dealerSeat'
  | 'id'
  | 'roomId'
  | 'roundNumber'
  | 'scoringMode'
  | 'scores'
  | 'targetScore'
  | 'turnDurationSeconds'
  | 'updatedAt'
  | 'version'
>

/** Eight cards for every seat; the seat after the dealer calls first. */
export function createRoundState(start: RoundStart): BeloteMatch {
  // The deck is shuffled once, then dealt by place: seat 0 gets places 0, 4, 8 and so on up to 28,
  // seat 1 gets 1, 5, 9 up to 29.
  const deck = shuffle(beloteDeck, start.random)
  const leaderSeat = nextBeloteSeat(start.dealerSeat)
  const dealt = clockwiseSeats.map(seat => [
    seat,
    deck.filter((_, place) => place % clockwiseSeats.length === seat),
  ])
  // turnExpiresAt is null below and filled in by the stamp, which has only this state to go by.
  // With a turn of 0 seconds it stays null.
  return stampBeloteTurnExpiry({
    id: start.id,
    roomId: start.roomId,
    phase: 'bidding',
    roundNumber: start.roundNumber,
    dealerSeat: start.dealerSeat,
    hands: Object.fromEntries(dealt),
    auction: { actions: [], consecutivePasses: 0, highestBid: null, openingPasses: 0 },
    contract: null,
    belote: { announcedRanks: [], ownerSeat: null, team: null },
    currentTrick: emptyTrick(leaderSeat),
    completedTricks: [],
    roundPoints: emptyScores(),
    tricksWon: emptyScores(),
    roundResult: null,
    scoringMode: start.scoringMode,
    scores: start.scores,
    targetScore: start.targetScore,
    lastAction: {
      kind: 'round_start',
      events: ['round_start'],
      seatIndex: leaderSeat,
      timestamp: start.updatedAt,
    },
    turnDurationSeconds: start.turnDurationSeconds,
    turnSeat: leaderSeat,
    turnExpiresAt: null,
    createdAt: start.createdAt,
    updatedAt: start.updatedAt,
    version: start.version,
    winnerTeam: null,
  })
}
