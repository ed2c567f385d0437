/*
 * Fits chkobba to the simulation, from random house rules and the deal to the bots' moves and the
 * checks on each new match. A move is either the answer to the opening decision or a card with
 * what it takes, and play sends each to its own part of the rules. findFault then looks for lost
 * cards, wrong scores, a wrong layout of the table and a wrong capture, the last by comparison
 * with the match before. Chance and time are passed in as random and now.
 */
import { analyzeCapture } from '@/games/chkobba/captures'
import { chkobbaDeck } from '@/games/chkobba/cards'
import { isAwaitingOpeningDecision, type ChkobbaMatch } from '@/games/chkobba/match'
import { applyChkobbaMove, chooseRandomTimedMove, type ChkobbaPlay } from '@/games/chkobba/moves'
import { applyChkobbaOpeningDecision, type ChkobbaOpeningDecision } from '@/games/chkobba/opening'
import { createChkobbaMatch, createNextChkobbaRound } from '@/games/chkobba/rounds'
import { getTargetWinner } from '@/games/targetWinner'
import type { GameRoom, GameRuleSet } from '@/model/gameRoom'
import { teamForSeat, type Team } from '@/model/teams'
import { chooseChkobbaBotMove, chooseChkobbaBotOpening } from '@/practice/chkobba/chkobbaBot'
import { chkobbaStoredMatchSchema } from '@/practice/chkobba/storedMatch'
import { findLostCard, mustAccept, pick, type SimulatedGame } from './simulatedGame'

/** One turn in so many runs out, and the table plays for the seat. */
const TIMED_OUT_EVERY = 50

/**
 * An opening decision is a string and a play is an object, which is how the method play tells them
 * apart.
 */
type Move = ChkobbaPlay | ChkobbaOpeningDecision

/**
 * These names are both switches in the house rules and the kinds of the point events, so
 * findWrongScore can look up one by the other.
 */
const points = ['el7aya', 'dinari', 'bermila', 'karta', 'chkobba'] as const
const teams: Team[] = ['nous', 'houma']

const chkobba: SimulatedGame<ChkobbaMatch, Move> = {
  houseRules(_players, random) {
    const rules: GameRuleSet = {
      target: pick(['round', 11, 21, 31], random),
      turnSeconds: pick([0, 5, 10, 15, 20], random),
    }
    // Each point is on with a chance of 85 in 100. All five are off about once in 13,000 draws, as
    // 0.15 to the fifth power is 0.000076.
    for (const point of points) rules[point] = random() < 0.85
    // With every point switched off nobody would ever win.
    if (points.every(point => !rules[point])) rules[pick(points, random)] = true
    return rules
  },

  deal: (room, { random, now }) => mustAccept(createChkobbaMatch(room, random, now)),
  nextRound: (match, room, { random, now }) => mustAccept(createNextChkobbaRound(match, room, random, now)),
  seatToAct: match => match.turnSeat,

  chooseMove({ match, difficulty, random }) {
    // The opening decision must be settled before a card can be chosen.
    if (isAwaitingOpeningDecision(match)) return chooseChkobbaBotOpening(match, difficulty, random)
    const play = chooseChkobbaBotMove(match, difficulty, random)
    if (!play) throw new Error('The bot has no move.')
    return play
  },

  play(match, { move, seat: seatIndex, room, random, now }) {
    const turn = { match, room, seatIndex, now }
    if (typeof move === 'string') {
      return mustAccept(applyChkobbaOpeningDecision({ ...turn, decision: move, random }))
    }
    const timedOut = random() * TIMED_OUT_EVERY < 1
    // A random move is looked for only when the time has run out. If there is none, the bot's move
    // is played, still marked as timed out.
    const play = (timedOut && chooseRandomTimedMove(match, random)) || move
    return mustAccept(applyChkobbaMove({ ...turn, ...play, timedOut }))
  },

  isFinished: match => match.status === 'finished',
  winners: match =>
    Object.keys(match.hands)
      .map(Number)
      .filter(seat => teamForSeat(seat) === match.winnerTeam),
  restore: stored => chkobbaStoredMatchSchema.safeParse(stored).data ?? null,

  // The score is checked when the list of events is another array than before. The rules must
  // therefore replace that array: a point pushed onto the old one would go unchecked. Without a
  // match before, the score is checked too.
  findFault: (match, before, room) =>
    findLostCard(allCards(match), chkobbaDeck) ??
    (match.pointEvents === before?.pointEvents ? null : findWrongScore(match, room)) ??
    findWrongLayout(match) ??
    (before && findWrongCapture(match, before)),
}
export default chkobba

/**
 * A card is in the deck, on the table, in a hand or in the pile of one of the two teams.
 */
const allCards = ({ captured, deck, hands, tableCards }: ChkobbaMatch) => [
  ...deck,
  ...tableCards,
  ...Object.values(hands).flat(),
  ...captured.nous,
  ...captured.houma,
]

function findWrongScore(match: ChkobbaMatch, room: GameRoom) {
  for (const team of teams) {
    // Each event is worth one point, so three events of a team mean a score of 3.
    const won = match.pointEvents.filter(event => event.team === team)
    if (won.length !== match.scores[team]) return `${team} has other points than its events tell.`
    if (won.some(({ kind }) => !room.rules[kind])) return `${team} scored a point that is switched off.`
  }
  if (new Set(match.pointEvents.map(({ id }) => id)).size < match.pointEvents.length) {
    return 'Two points have the same id.'
  }
  // A winner is possible only while nobody is to act. During a turn winnerTeam must be null.
  const winner = match.turnSeat === null ? getTargetWinner(match.scores, match.targetScore) : null
  return winner === match.winnerTeam ? null : 'The winner does not follow from the scores.'
}

function findWrongLayout({ captured, stats, tableCards }: ChkobbaMatch) {
  const { captureCardIdsBySeat, slotCapacity, tableSlots } = stats.presentation
  const slots = new Set(tableCards.map(({ id }) => tableSlots[id]))
  // Four cards in the slots 0, 1, 1 and 3 make a set of three, so two of them share a slot. The
  // second comparison finds a slot still kept for a card that has left the table.
  if (slots.size < tableCards.length || Object.keys(tableSlots).length !== tableCards.length) {
    return 'The table cards do not have a slot each.'
  }
  // Slots count from 0, so the capacity itself is already outside. The negated form also catches a
  // card without a slot, because undefined compares as false either way.
  if ([...slots].some(slot => !(slot < slotCapacity))) return 'A card lies outside the grid.'
  for (const team of teams) {
    // Captures are also noted by seat. The seats of a team together must hold as many cards as the
    // team's pile.
    const piled = Object.entries(captureCardIdsBySeat).flatMap(([seat, ids]) =>
      teamForSeat(Number(seat)) === team ? ids : [],
    )
    if (piled.length !== captured[team].length) return `The piles of ${team} do not hold what it took.`
  }
  return null
}

/** Judges the move anew: a capture adds up or takes one card of the same rank, a drop had nothing to take. */
function findWrongCapture({ lastMove }: ChkobbaMatch, before: ChkobbaMatch) {
  const played = before.hands[lastMove!.seatIndex].find(({ id }) => id === lastMove!.cardId)
  // A step that laid no card from this hand, or that answered the opening decision, has no capture
  // to judge.
  if (!played || isAwaitingOpeningDecision(before)) return null
  // The cards are looked up on the table as it was before the move, since that is what the player
  // could choose from.
  const taken = before.tableCards.filter(({ id }) => lastMove!.captureIds.includes(id))
  const sameRank = before.tableCards.some(({ rank }) => rank === played.rank)
  if (taken.length === 0) {
    // Laying a card without taking is allowed only if nothing could be taken.
    return analyzeCapture(played, before.tableCards, []).hasCapture ? 'A capture was left lying.' : null
  }
  // A card of the same rank goes before a sum. If a 7 is played on 3, 4 and 7, only the single 7
  // may be taken; without that 7, taking 3 + 4 is legal.
  const legal = sameRank
    ? taken.length === 1 && taken[0].rank === played.rank
    : taken.reduce((total, card) => total + card.value, 0) === played.value
  return legal ? null : 'The cards taken do not match the card played.'
}
