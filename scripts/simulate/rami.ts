/*
 * Lets bots play rami through the real engine and checks each new match against rules written out
 * here. Play alternates between a draw and a plan for the rest of the turn, and both go through
 * `play`, where a refusal by the engine becomes an error. A round that drags on is dealt again,
 * which is read from the match's own dates, so no state is kept outside the match. The checks run
 * from cards to turn, melds and scores, and the first fault ends them.
 */
import { createRamiDeck, isNaturalCard, ramiRanks } from '@/games/rami/cards'
import { commitRamiTurn } from '@/games/rami/commit'
import { drawRamiCard } from '@/games/rami/draw'
import { ramiSeats, type RamiMatch } from '@/games/rami/match'
import type { RamiDrawSource, RamiMeld, RamiTurnPlan } from '@/games/rami/matchSchema'
import { createNextRamiRound, createRamiMatch } from '@/games/rami/rounds'
import { redealRamiRound } from '@/practice/rami/deadEnds'
import { chooseRamiBotDrawSource, chooseRamiBotPlan } from '@/practice/rami/ramiBot'
import { ramiStoredMatchSchema } from '@/practice/rami/storedMatch'
import { findLostCard, mustAccept, pick, type SimulatedGame } from './simulatedGame'

/** A round may come to where nobody can close it. At times the table deals again, as players would. */
const REDEALT_EVERY_MS = 30 * 60 * 1000

/** Long matches only play more of the same rounds, so most are short. */
const shortMatches = ['round', 250]

type Move = RamiDrawSource | RamiTurnPlan

/**
 * The index is the number of decks in the rules; the empty entry only fills place 0.
 */
const decks = [[], createRamiDeck(1), createRamiDeck(2)]

const rami: SimulatedGame<RamiMatch, Move> = {
  houseRules(players, random) {
    const firstMeld = pick([0, 51, 71], random)
    const rest = pick(['local', 'real'], random)
    // Everybody opens at once and hardly anything is charged: to 1000 it would take thousands of rounds.
    const endless = firstMeld === 0 && rest === 'local'
    // When the match is not endless, 'round' and 250 fill four of the six places in the list of
    // targets, so two matches in three are short.
    return {
      preset: 'custom',
      decks: players === 4 ? 2 : pick([1, 2], random),
      firstMeld,
      rest,
      raiseOpening: random() < 0.5,
      joker: pick([0, 50, 100], random),
      ace: pick([1, 10, 11], random),
      tierce: random() < 0.5,
      zal3a: random() < 0.5,
      tafdhil: random() < 0.5,
      target: pick(endless ? shortMatches : [...shortMatches, ...shortMatches, 500, 1000], random),
      turnSeconds: pick([0, 30, 45, 60, 90], random),
    }
  },

  deal: (room, { random, now }) => mustAccept(createRamiMatch(room, random, now)),
  nextRound: (match, room, { random, now }) =>
    mustAccept((dragsOn(match) ? redealRamiRound : createNextRamiRound)(match, room, random, now)),
  // Null sends `playMatch` to `nextRound`, which asks `dragsOn` about the same match and so picks
  // the redeal. Both must use the same test.
  seatToAct: match => (dragsOn(match) ? null : match.turnSeat),

  chooseMove({ match, seat, difficulty, random }) {
    // A draw source is a string and a plan is an object; `play` tells the two steps apart by that
    // alone.
    if (match.turnStep === 'draw') return chooseRamiBotDrawSource(match, seat, difficulty)
    const plan = chooseRamiBotPlan(match, seat, difficulty, random)
    if (!plan) throw new Error('The bot has nothing to throw.')
    return plan
  },

  play(match, { move, seat: seatIndex, random, now }) {
    const turn = { match, seatIndex, random, now }
    return mustAccept(
      typeof move === 'string'
        ? drawRamiCard({ ...turn, source: move })
        : commitRamiTurn({ ...turn, plan: move, allowExhaustedStockDiscardSwap: true }),
    )
  },

  isFinished: match => match.status === 'finished',
  winners: match => (match.winnerSeat === null ? [] : [match.winnerSeat]),
  restore: stored => ramiStoredMatchSchema.safeParse(stored).data ?? null,

  findFault: (match, before) =>
    findLostCard(allCards(match), decks[match.rules.decks]) ??
    findWrongTurn(match) ??
    (match.melds === before?.melds ? null : findWrongMeld(match, before)) ??
    (match.roundResult && before && findWrongScore(match, before)),
}
export default rami

/**
 * A step of the simulated clock is two seconds, so the 30 minutes are 900 steps. A match just
 * dealt has a difference of 0, which also divides evenly; without the comparison of the dates it
 * would be dealt again at once.
 */
const dragsOn = ({ createdAt, status, updatedAt }: RamiMatch) =>
  status === 'playing' &&
  updatedAt !== createdAt &&
  (Date.parse(updatedAt) - Date.parse(createdAt)) % REDEALT_EVERY_MS === 0

/** The Jokers that a closer keeps are told only by the result. */
const allCards = ({ discardPile, drawPile, hands, melds, roundResult }: RamiMatch) => [
  ...drawPile,
  ...discardPile,
  ...Object.values(hands).flat(),
  ...melds.flatMap(({ cards }) => cards),
  ...(roundResult?.players ?? []).flatMap(({ jokersDropped, jokersGiven }) => [
    ...jokersDropped,
    ...jokersGiven,
  ]),
]

function findWrongTurn(match: RamiMatch) {
  if (match.status !== 'playing') return match.turnSeat === null ? null : 'A closed round has a turn.'
  for (const seat of ramiSeats(match)) {
    const arranges = seat === match.turnSeat && match.turnStep === 'arrange'
    // A seat holds 14 cards, and 15 between its draw and its throw. One that has opened has laid
    // cards down and must hold fewer: 14 are right for a waiting seat that has not opened, but a
    // fault for one that has.
    const size = arranges ? 15 : 14
    const cards = match.hands[seat]
    if (match.openedSeats.includes(seat) ? cards.length >= size : cards.length !== size) {
      return `Seat ${seat} holds ${cards.length} cards.`
    }
    if (arranges && !cards.some(({ id }) => id === match.turnDraw?.cardId)) return 'The drawn card is gone.'
  }
  return null
}

/** Judges the table anew, without the engine's own reading of a meld. */
function findWrongMeld({ melds, openedSeats, openingValues, rules }: RamiMatch, before: RamiMatch | null) {
  // Melds are compared by reference, so one that was replaced by a changed copy is judged again.
  const wrong = melds.find(meld => !before?.melds.includes(meld) && !isMeld(meld))
  if (wrong) return `The meld ${wrong.id} is none.`
  // The negated comparison also catches a seat without an opening value, since undefined >= 51 is
  // false.
  const short = openedSeats.find(seat => !(openingValues[seat] >= rules.firstMeld))
  return short === undefined ? null : `Seat ${short} opened below the floor.`
}

function isMeld({ cards, jokerAssignments, kind }: RamiMeld) {
  // A Joker counts as the card that it is assigned to stand for.
  const faces = cards.map(card => (isNaturalCard(card) ? card : jokerAssignments[card.id]))
  const suits = new Set(faces.map(({ suit }) => suit))
  const ranks = new Set(faces.map(({ rank }) => rank))
  if (cards.length < 3 || cards.filter(card => !isNaturalCard(card)).length > 1) return false
  if (kind === 'set') return ranks.size === 1 && suits.size === cards.length
  // The added Ace lets a run end on it. Ranks must follow each other in this order, and as they
  // must also differ, no run has an Ace at both ends.
  const run = [...ramiRanks, 'A'].join(' ')
  return (
    suits.size === 1 && ranks.size === cards.length && run.includes(faces.map(({ rank }) => rank).join(' '))
  )
}

function findWrongScore(match: RamiMatch, before: RamiMatch) {
  const { players, winnerSeat: closer } = match.roundResult!
  if (match.rules.tierce && !match.cleanTierceSeats.includes(closer)) return 'The closer has no clean run.'
  for (const { opened, roundPenalty, seatIndex, totalScore } of players) {
    const total = match.scores[seatIndex]
    if (total !== totalScore || total !== before.scores[seatIndex] + roundPenalty) {
      return `The total of seat ${seatIndex} does not follow from the round.`
    }
    if (!opened && roundPenalty < 100) return `Seat ${seatIndex} never opened and pays too little.`
  }
  const { target } = match.rules
  const totals = Object.values(match.scores).toSorted((a, b) => a - b)
  // A tie for the lowest total keeps the match going. With a target of 250, totals of 120, 120 and
  // 260 need another round, while 90, 120 and 260 end it.
  const over = target === 'round' || (totals.at(-1)! >= target && totals[0] < totals[1])
  if (over !== (match.status === 'finished')) return 'The match ends at the wrong time.'
  if (!over || target === 'round') return null
  return match.scores[match.winnerSeat!] === totals[0] ? null : 'The winner has not the lowest total.'
}
