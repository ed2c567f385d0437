/*
 * Lets bots play w7ayda through the real engine, with some moves replaced by what only people do,
 * and checks each new match against rules written out here. The bot's move is chosen first; `play`
 * may then drop it for a person's, and falls back on it when no such move offers itself. Some
 * checks look at the new match alone, others compare it with the one before, which they need
 * unchanged. Every choice draws on the step's `random`, so a step can be repeated exactly.
 */
import { catchUnoCall, resolveUnoWindow } from '@/games/w7ayda/callWindow'
import { createUnoDeck, UNO_COLORS, unoCardPoints, type UnoCard } from '@/games/w7ayda/cards'
import { drawUnoTurn, passUnoDrawnCard } from '@/games/w7ayda/draw'
import { canUnoJumpIn, isUnoCardPlayable } from '@/games/w7ayda/legalCards'
import type { UnoMatch } from '@/games/w7ayda/match'
import { playUnoCard } from '@/games/w7ayda/play'
import { createUnoMatch, nextUnoRound } from '@/games/w7ayda/rounds'
import { unoRulesSchema } from '@/model/roomRules'
import { unoStoredMatchSchema } from '@/practice/w7ayda/storedMatch'
import { chooseUnoBotAction, takeUnoBotAction, type UnoBotAction } from '@/practice/w7ayda/w7aydaBot'
import { findLostCard, pick, type Chance, type SimulatedGame } from './simulatedGame'

/** Bots never jump in, forget a call or risk an illegal Wild +4, but people do. One turn in so many is theirs. */
const PERSON_EVERY = 25

const w7ayda: SimulatedGame<UnoMatch, UnoBotAction> = {
  houseRules: (_players, random) => ({
    target: pick(['round', 250, 500], random),
    turnSeconds: pick([0, 10, 15, 20, 30, 45, 60], random),
    stacking: pick(['off', 'same', 'mixed'], random),
    jumpIn: random() < 0.5,
    sevenZero: random() < 0.5,
    specialPack: random() < 0.5,
    drawRule: pick(['one', 'untilPlayable'], random),
  }),

  deal: ({ id, rules, seats }, { random, now }) =>
    createUnoMatch({
      id,
      roomId: id,
      seats: seats.map(({ seatIndex }) => seatIndex),
      rules: unoRulesSchema.parse(rules),
      random,
      now,
    }),
  nextRound: (match, _room, { random, now }) => nextUnoRound(match, random, now),

  // While a call window is open, the first seat other than the one that missed its call acts,
  // whoever has the turn.
  seatToAct({ seats, status, turnSeat, unoWindow }) {
    if (status !== 'playing') return null
    return unoWindow ? seats.find(seat => seat !== unoWindow.playerSeat)! : turnSeat
  },

  chooseMove({ match, seat, difficulty, random }) {
    const action = chooseUnoBotAction(match, seat, difficulty, random)
    if (!action) throw new Error('The bot has nothing to do.')
    return action
  },

  play(match, { move, seat, random, now }) {
    // An open window always goes to a person first. Otherwise the chance is 1 in 25, as `random()`
    // must be below 0.04.
    const isPerson = match.unoWindow !== null || random() * PERSON_EVERY < 1
    return (
      (isPerson && playAsPerson(match, seat, { random, now })) ||
      takeUnoBotAction(match, seat, move, random, now)
    )
  },

  isFinished: match => match.status === 'finished',
  winners: match => (match.winnerSeat === null ? [] : [match.winnerSeat]),
  restore: stored => unoStoredMatchSchema.safeParse(stored).data ?? null,

  // The first fault found is the one reported. After the first deal there is no earlier match, so
  // the comparisons are left out.
  findFault: (match, before) =>
    findLostCard(allCards(match), createUnoDeck(match.rules.specialPack)) ??
    findWrongTurn(match) ??
    findWrongClock(match) ??
    (before &&
      (findWrongCard(match, before) ?? findWrongCount(match, before) ?? findWrongScore(match, before))),
}
export default w7ayda

/** What a person does and a bot doesn't; null when nothing of that kind offers itself. */
function playAsPerson(match: UnoMatch, seat: number, { random, now }: Chance): UnoMatch | null {
  const { hands, rules, seats, turnStep, unoWindow } = match
  if (unoWindow) {
    // The time is the very end of the window or one second past it, not the step's `now`.
    const late = new Date(Date.parse(unoWindow.expiresAt) + pick([0, 1000], random)).toISOString()
    // These are functions so that only the chosen end runs and uses up random numbers. The last
    // one leaves the window to the bot.
    const ends = [
      () => resolveUnoWindow(match, late),
      () => catchUnoCall(match, seat, random, late),
      () => null,
    ]
    return pick(ends, random)()
  }
  // The answer to a Wild +4 is left to the bot's move.
  if (turnStep === 'draw4_response') return null
  if (turnStep === 'play_drawn_optional' && random() < 0.5) return passUnoDrawnCard(match, seat, now)
  // One time in ten the person draws without looking for a playable card.
  if (turnStep === 'act' && random() < 0.1) return drawUnoTurn(match, seat, random, now)
  // Hands of all seats are searched, so the player may be another than `seat`. A possible jump
  // goes before the cards of the turn.
  const jumps = seats.flatMap(other =>
    hands[other].filter(card => canUnoJumpIn(match, card, other)).map(card => ({ seat: other, card })),
  )
  const turns = hands[seat].filter(card => isUnoCardPlayable(match, card, seat)).map(card => ({ seat, card }))
  const choices = jumps.length > 0 ? jumps : turns
  if (choices.length === 0) return null
  const { card, seat: player } = pick(choices, random)
  const others = seats.filter(other => other !== player)
  // These cards need a seat to swap hands with, a 7 only under its house rule.
  const swaps = card.kind === 'baddel' || (rules.sevenZero && card.number === 7)
  // A card without a colour needs one chosen. The call is declared half the time whatever the
  // hand, which is how calls come to be missed.
  return playUnoCard(match, {
    seat: player,
    cardId: card.id,
    ...(card.color === null && { chosenColor: pick(UNO_COLORS, random) }),
    ...(swaps && { targetSeat: pick(others, random) }),
    declaredUno: random() < 0.5,
    random,
    now,
  })
}

const allCards = ({ discardPile, drawPile, hands }: UnoMatch) => [
  ...drawPile,
  ...discardPile,
  ...Object.values(hands).flat(),
]

function findWrongTurn(match: UnoMatch) {
  const { drawnCardId, hands, pendingDraw, pendingDrawFour, rules, status, turnSeat, turnStep, unoWindow } =
    match
  if (status !== 'playing') return null
  if (Object.values(hands).some(hand => hand.length === 0)) return 'A round goes on after a hand is empty.'
  // Step and window must come and go together.
  if ((turnStep === 'w7ayda_window') !== (unoWindow !== null))
    return 'A call window is open without its step.'
  if (unoWindow && hands[unoWindow.playerSeat].length !== 1) return 'A call was missed without a last card.'

  // An open window hides the step that follows it, so that one is judged in its place.
  const step = unoWindow?.nextStep ?? turnStep
  const answers = step === 'draw4_response'
  if (answers !== (pendingDrawFour !== null)) return 'A Wild +4 waits for nobody.'
  if (answers && pendingDrawFour?.challengerSeat !== turnSeat) return 'A Wild +4 waits for the wrong seat.'
  const drew = step === 'play_drawn_optional' || step === 'play_drawn_required'
  // This works both ways: after a draw the seat must hold the drawn card, and in any other step
  // the stored id must not point into its hand.
  if (drew !== hands[turnSeat].some(({ id }) => id === drawnCardId))
    return 'The drawn card is not in the hand.'
  if (pendingDraw === 0 || answers) return null
  // A seat waits under a pending draw only if it has the choice to add to it. The engine must
  // settle the draw itself for a seat that has none.
  return hands[turnSeat].some(card => addsToDraw(card, match)) && rules.stacking !== 'off'
    ? null
    : 'A pending draw waits for a seat that can only take it.'
}

/**
 * With 'mixed' either kind may follow the other; with 'same' a +2 needs a +2. It can be true with
 * stacking off, so `findWrongTurn` asks for that rule as well.
 */
const addsToDraw = ({ kind }: UnoCard, { pendingDrawKind, rules }: UnoMatch) =>
  (kind === 'draw2' || kind === 'wild4') && (rules.stacking === 'mixed' || kind === pendingDrawKind)

function findWrongClock({ rules, status, turnExpiresAt, unoWindow, updatedAt }: UnoMatch) {
  // A window lasts three seconds whatever the house rule. With `turnSeconds` at 0 no expiry is
  // set, which counts as 0 left and matches.
  const seconds = unoWindow ? 3 : rules.turnSeconds
  const left = turnExpiresAt === null ? 0 : Date.parse(turnExpiresAt) - Date.parse(updatedAt)
  return left === (status === 'playing' ? seconds * 1000 : 0) ? null : 'The turn has the wrong time.'
}

/** Judges the card anew by what lay on the table before it. */
function findWrongCard({ lastAction }: UnoMatch, before: UnoMatch) {
  // An unchanged `lastAction` object means that this step played no card.
  if (lastAction?.kind !== 'play' || lastAction === before.lastAction) return null
  const { activeColor, discardPile, drawnCardId, hands, pendingDraw, rules, turnSeat } = before
  const card = hands[lastAction.actorSeat].find(({ id }) => id === lastAction.cardId)
  if (!card) return 'A card was played that its player did not hold.'
  const top = discardPile.at(-1)!
  const isSameFace = card.kind === top.kind && card.number === top.number
  // Jumping in takes the same card in kind, number and colour, and no pending draw.
  if (lastAction.actorSeat !== turnSeat) {
    return rules.jumpIn && isSameFace && card.color === top.color && pendingDraw === 0
      ? null
      : 'A card was played out of turn.'
  }
  if (drawnCardId !== null && drawnCardId !== card.id) return 'Another card than the drawn one was played.'
  if (pendingDraw > 0) return addsToDraw(card, before) ? null : 'A pending draw was passed over.'
  // The active colour counts, not that of the top card, because a wild card has none of its own.
  return card.color === null || card.color === activeColor || isSameFace ? null : 'The card does not match.'
}

/** The hands grow and shrink by what the last action tells. Only empty piles may give fewer cards. */
function findWrongCount(match: UnoMatch, before: UnoMatch) {
  if (match.version !== before.version + 1) return 'A step did not raise the version by one.'
  // A new deal replaces the hands, so there is nothing to compare.
  if (before.status !== 'playing') return null
  const { lastAction, seats } = match
  const told = lastAction === before.lastAction ? null : lastAction
  // When everyone draws, the player of the card does not: at four seats that makes 3 cards.
  const drawn = (told?.drawCount ?? 0) + (told?.effects.includes('everyone_draws') ? seats.length - 1 : 0)
  // The played card left a hand, so it is added back. If 20 held cards become 22 after such a
  // play, 22 - 20 + 1 gives the 3 drawn. Swapped hands cancel out in the sum.
  const grown = countHeld(match) - countHeld(before) + (told?.kind === 'play' ? 1 : 0)
  return grown === drawn || (grown < drawn && match.drawPile.length === 0)
    ? null
    : `${grown} cards were drawn, but ${drawn} are told.`
}

const countHeld = ({ hands }: UnoMatch) => Object.values(hands).reduce((sum, hand) => sum + hand.length, 0)

function findWrongScore(
  { hands, roundResult, rules, scores, seats, status, winnerSeat }: UnoMatch,
  before: UnoMatch,
) {
  // Null means that the round goes on, undefined that it ended with no hand empty, which is a
  // fault.
  const closer = status === 'playing' ? null : seats.find(seat => hands[seat].length === 0)
  if (closer === undefined || (closer !== null && roundResult?.winnerSeat !== closer)) {
    return 'The round was won by a seat that still holds cards.'
  }
  const left = Object.values(hands).flat()
  // The closer earns the points of all cards left in the hands; hands worth 12 and 30 give 42.
  const won = closer === null ? 0 : left.reduce((sum, card) => sum + unoCardPoints(card), 0)
  for (const seat of seats) {
    // Everybody else must gain 0, and so must every seat while the round goes on or a new one is
    // dealt.
    const gained = scores[seat] - before.scores[seat]
    if (gained !== (seat === closer ? won : 0)) return `Seat ${seat} has a score from nowhere.`
  }
  // With a target of 250, a closer who goes from 230 to 272 ends the match; one who reaches 240
  // does not, and `winnerSeat` must stay null.
  const isOver = closer !== null && (rules.target === 'round' || scores[closer] >= rules.target)
  return isOver === (status === 'finished') && winnerSeat === (isOver ? closer : null)
    ? null
    : 'The winner does not follow from the scores.'
}
