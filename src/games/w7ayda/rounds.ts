import type { UnoRules } from '@/model/roomRules'
import { shuffle } from '../shuffle'
import { createUnoDeck, UNO_COLORS, unoCardPoints, type UnoCard } from './cards'
import { nextUnoSeat, recordW7aydaAction, setUnoDeadline, type UnoMatch } from './match'
import type { UnoHands, UnoScores } from './matchSchema'
import { drawUnoCards } from './piles'

const CARDS_PER_HAND = 7

type NewUnoMatch = {
  id: string
  roomId?: string | null
  /** In any order. */
  seats: readonly number[]
  rules: UnoRules
  /** A draw pile in place of a shuffled one, its top card last. */
  deck?: readonly UnoCard[]
  dealerSeat?: number
  scores?: UnoScores
  roundNumber?: number
  random: () => number
  now: string
}

export function createUnoMatch({ roomId = null, rules, random, now, ...given }: NewUnoMatch): UnoMatch {
  const seats = given.seats.toSorted((a, b) => a - b)
  const dealerSeat = given.dealerSeat ?? seats.at(-1)!
  const deck = given.deck ?? shuffle(createUnoDeck(rules.specialPack), random)
  const dealt = dealHands(deck, seats)
  const { card, drawPile } = takeOpeningCard(dealt.drawPile, random)

  const match: UnoMatch = {
    id: given.id,
    roomId,
    version: 0,
    status: 'playing',
    rules,
    seats,
    hands: dealt.hands,
    drawPile,
    discardPile: [card],
    direction: card.kind === 'reverse' ? -1 : 1,
    activeColor: card.color ?? UNO_COLORS[Math.floor(random() * UNO_COLORS.length)],
    dealerSeat,
    turnSeat: openingSeat(card, seats, dealerSeat),
    turnStep: 'act',
    drawnCardId: null,
    pendingDraw: 0,
    pendingDrawKind: null,
    pendingDrawFour: null,
    unoWindow: null,
    lastAction: null,
    scores: given.scores ?? Object.fromEntries(seats.map(seat => [seat, 0])),
    roundNumber: given.roundNumber ?? 1,
    roundResult: null,
    winnerSeat: null,
    turnExpiresAt: null,
    updatedAt: now,
  }
  if (card.kind === 'draw2') drawUnoCards(match, nextUnoSeat(seats, dealerSeat, 1), 2, random)
  setUnoDeadline(match, now)
  recordDeal(match, now)
  return match
}

const recordDeal = (match: UnoMatch, now: string) =>
  recordW7aydaAction(match, { kind: 'deal', actorSeat: match.dealerSeat, effects: ['deal'] }, now)

/** One card at a time from the lowest seat up, whoever deals. */
function dealHands(deck: readonly UnoCard[], seats: readonly number[]) {
  const cards = CARDS_PER_HAND * seats.length
  const dealt = deck.slice(-cards).toReversed()
  const hands: UnoHands = Object.fromEntries(
    seats.map((seat, place) => [seat, dealt.filter((_, index) => index % seats.length === place)]),
  )
  return { hands, drawPile: deck.slice(0, -cards) }
}

const mayOpen = ({ color, kind }: UnoCard) => color !== null || kind === 'wild'

/** A Wild +4 or a café card goes back under the pile, which is shuffled before the next try. */
function takeOpeningCard(pile: readonly UnoCard[], random: () => number) {
  if (!pile.some(mayOpen)) throw new Error('W7ayda deck has no opening card.')
  let drawPile = [...pile]
  for (;;) {
    const card = drawPile.pop()!
    if (mayOpen(card)) return { card, drawPile }
    drawPile = shuffle([card, ...drawPile], random)
  }
}

/** The opening card counts as if the dealer had played it. */
function openingSeat({ kind }: UnoCard, seats: readonly number[], dealerSeat: number): number {
  if (kind === 'reverse') return seats.length === 2 ? dealerSeat : nextUnoSeat(seats, dealerSeat, -1)
  return nextUnoSeat(seats, dealerSeat, 1, kind === 'skip' || kind === 'draw2' ? 2 : 1)
}

/** Scores the round for the seat that has no card left, and ends the match when that is enough. */
export function finishUnoRound(match: UnoMatch, winnerSeat: number) {
  const { hands, rules, scores, seats } = match
  const left = seats.filter(seat => seat !== winnerSeat).flatMap(seat => hands[seat])
  const points = left.reduce((total, card) => total + unoCardPoints(card), 0)
  const total = (scores[winnerSeat] ?? 0) + points
  const isFinished = rules.target === 'round' || total >= rules.target
  match.scores = { ...scores, [winnerSeat]: total }
  match.roundResult = { winnerSeat, points, scores: match.scores }
  match.status = isFinished ? 'finished' : 'round_complete'
  match.winnerSeat = isFinished ? winnerSeat : null
  match.turnExpiresAt = null
}

/** Deals again; the deal moves up by a seat, whichever way the last round went. */
export function nextUnoRound(match: UnoMatch, random: () => number, now: string): UnoMatch {
  if (match.status !== 'round_complete') throw new Error('The current W7ayda round is not complete.')
  const { dealerSeat, id, roomId, roundNumber, rules, scores, seats, version } = match
  const next = createUnoMatch({
    id,
    roomId,
    seats,
    rules,
    dealerSeat: nextUnoSeat(seats, dealerSeat, 1),
    scores,
    roundNumber: roundNumber + 1,
    random,
    now,
  })
  next.version = version
  recordDeal(next, now)
  next.version++
  return next
}
