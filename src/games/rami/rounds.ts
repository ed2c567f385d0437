/*
 * Starts a match or its next round: it checks the room or the match status, then shuffles, deals
 * and resets what belongs to a single round. Both entry points share the same round setup and
 * spread it last, so its fields win over those carried from the match. Randomness and time are
 * passed in, which lets a caller repeat a deal exactly.
 */
import type { GameRoom } from '@/model/gameRoom'
import { readRamiRules, type RamiRules } from '@/model/roomRules'
import { shuffle } from '../shuffle'
import { accepted, refused } from '../stepResult'
import { createRamiDeck, type RamiCard } from './cards'
import { nextRamiDeadline, seatAfter, type RamiMatch, type RamiStepResult } from './match'

const HAND_SIZE = 14

const seatsOf = (room: GameRoom) => room.seats.map(({ seatIndex }) => seatIndex).toSorted((a, b) => a - b)

export function createRamiMatch(room: GameRoom, random: () => number, now: string): RamiStepResult {
  const seats = seatsOf(room)
  if (seats.length !== room.targetPlayers || seats.length < 2 || seats.length > 4) {
    return refused('Rami needs every seat filled by two to four players.')
  }
  const rules = readRamiRules(room)
  // Four hands and the extra card take 4 × 14 + 1 = 57 cards.
  if (rules.decks === 1 && seats.length === 4) return refused('Four-player Rami requires two decks.')
  return accepted({
    id: 'new',
    roomId: room.id,
    rules,
    createdAt: now,
    version: 0,
    roundNumber: 1,
    scores: Object.fromEntries(seats.map(seat => [seat, 0])),
    ...openRound(seats, seats[0], rules, random, now),
  })
}

/** The next round of a match whose round was scored; the deal moves on by a seat. */
export function createNextRamiRound(
  match: RamiMatch,
  room: GameRoom,
  random: () => number,
  now: string,
): RamiStepResult {
  if (match.status !== 'round_complete') return refused('This Rami round is not ready to reset.')
  const seats = seatsOf(room)
  // Scores, rules, id and version carry over from `match`; hands, piles, melds and openings are
  // replaced.
  return accepted({
    ...match,
    roundNumber: match.roundNumber + 1,
    ...openRound(seats, seatAfter(match.dealerSeat, seats), match.rules, random, now),
  })
}

/** Fourteen cards each and a fifteenth for the seat after the dealer, which begins by throwing one. */
function openRound(
  seats: readonly number[],
  dealerSeat: number,
  rules: RamiRules,
  random: () => number,
  now: string,
) {
  const openerSeat = seatAfter(dealerSeat, seats)
  const { drawPile, hands, lastCard } = dealHands(seats, openerSeat, rules, random)
  // The opener starts at `arrange`, as if the fifteenth card had just been drawn. Its source is
  // the stock and no seat threw it, so nobody can owe a zal3a for it.
  return {
    status: 'playing',
    dealerSeat,
    turnSeat: openerSeat,
    turnStep: 'arrange',
    turnDraw: { cardId: lastCard.id, source: 'stock', discardSeat: null },
    turnExpiresAt: nextRamiDeadline({ rules }, now),
    hands,
    drawPile,
    discardPile: [],
    lastDiscardSeat: null,
    melds: [],
    openedSeats: [],
    openingValues: {},
    cleanTierceSeats: [],
    lastMove: { kind: 'round_start', seatIndex: openerSeat, timestamp: now },
    roundResult: null,
    winnerSeat: null,
    updatedAt: now,
  } satisfies Partial<RamiMatch>
}

/** One card at a time from the top of the stock, the lowest seat first. */
function dealHands(seats: readonly number[], openerSeat: number, rules: RamiRules, random: () => number) {
  const stock = shuffle(createRamiDeck(rules.decks), random)
  const dealt = HAND_SIZE * seats.length
  // The top of the stock is the end of the array, so a reversed copy lists the cards in dealing
  // order. With three seats 42 cards are dealt, and the second seat gets indexes 1, 4, 7 up to 40:
  // fourteen cards.
  const fromTop = stock.toReversed()
  const hands: Record<string, RamiCard[]> = Object.fromEntries(
    seats.map((seat, place) => [
      seat,
      fromTop.slice(0, dealt).filter((_, index) => index % seats.length === place),
    ]),
  )
  const lastCard = fromTop[dealt]
  hands[openerSeat].push(lastCard)
  // Cuts the dealt cards and the opener's extra one off the same end, 43 with three seats, so no
  // card is both in a hand and in the stock.
  return { drawPile: stock.slice(0, -(dealt + 1)), hands, lastCard }
}
