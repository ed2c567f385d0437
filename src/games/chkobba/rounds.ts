/*
 * Starts a match and each later round, up to the point where one seat must decide on its opening
 * card. Both exported functions check the seats, choose a dealer and leave the rest to openRound,
 * whose fields they spread over those that last the whole match. Nothing is dealt beyond the
 * opening card; that waits for applyChkobbaOpeningDecision. Randomness and time come in as
 * arguments, so the same input gives the same round.
 */
import type { GameRoom } from '@/model/gameRoom'
import { teamForSeat } from '@/model/teams'
import { accepted, refused } from '../stepResult'
import { nextTurnExpiry } from '../turnExpiry'
import { createShuffledDeck } from './cards'
import type { ChkobbaMatch, ChkobbaStepResult } from './match'
import { readTargetScore, readTurnDuration } from './rules'
import { emptyCaptured, emptyScores, emptyStats } from './scoring'
import { getNextSeat, getPlayableSeatIndices } from './seats'

export function createChkobbaMatch(room: GameRoom, random: () => number, now: string): ChkobbaStepResult {
  const table = getPlayableSeatIndices(room)
  if (!table.ok) return table
  const turnDurationSeconds = readTurnDuration(room)
  // The seats are sorted, so the lowest one deals first: with seats 0 to 3, seat 0 deals and seat
  // 1 gets the opening card.
  return accepted({
    id: 'new',
    roomId: room.id,
    roundNumber: 1,
    scores: emptyScores,
    pointEvents: [],
    targetScore: readTargetScore(room),
    turnDurationSeconds,
    createdAt: now,
    version: 0,
    ...openRound(table.seats, table.seats[0], turnDurationSeconds, random, now),
  })
}

/** The next round of a match whose round was scored; the deal moves on by a seat. */
export function createNextChkobbaRound(
  match: ChkobbaMatch,
  room: GameRoom,
  random: () => number,
  now: string,
): ChkobbaStepResult {
  const table = getPlayableSeatIndices(room)
  if (!table.ok) return table
  if (match.status !== 'round_complete') return refused('This round is not ready to reset.')
  // After a first round dealt by seat 0 of four, seat 1 deals and seat 2 opens. After the last
  // seat the order wraps round to the first.
  const dealerSeat = getNextSeat(match.dealerSeat, table.seats)
  // The round's fields must be spread last, so that they replace the finished round's cards, stats
  // and status. Scores, target and point events are not among them and carry over. The turn time
  // comes from the match, not from the room's present rules.
  return accepted({
    ...match,
    roundNumber: match.roundNumber + 1,
    ...openRound(table.seats, dealerSeat, match.turnDurationSeconds, random, now),
  })
}

/** One card for the seat after the dealer. Table and hands wait for what that seat decides. */
function openRound(
  seats: readonly number[],
  dealerSeat: number,
  turnDurationSeconds: number | null,
  random: () => number,
  now: string,
) {
  const openingSeat = getNextSeat(dealerSeat, seats)
  // The top card is taken off here, so it can't be dealt a second time from the deck.
  const [openingCard, ...deck] = createShuffledDeck(random)
  // The piles start as the shared emptyCaptured object, so later steps must replace them and not
  // push cards into them.
  return {
    status: 'playing',
    dealerSeat,
    deck,
    hands: Object.fromEntries(seats.map(seat => [seat, seat === openingSeat ? [openingCard] : []])),
    tableCards: [],
    captured: emptyCaptured,
    stats: emptyStats(),
    lastCaptureTeam: null,
    lastMove: {
      kind: 'round_start',
      events: ['round_start', 'opening_deal'],
      cardId: '',
      captureIds: [],
      seatIndex: openingSeat,
      team: teamForSeat(openingSeat),
      timestamp: now,
    },
    turnSeat: openingSeat,
    turnExpiresAt: nextTurnExpiry(now, turnDurationSeconds),
    updatedAt: now,
    winnerTeam: null,
  } satisfies Partial<ChkobbaMatch>
}
