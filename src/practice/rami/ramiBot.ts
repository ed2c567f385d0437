import { commitRamiTurn } from '@/games/rami/commit'
import { canDrawRamiStock, drawRamiCard } from '@/games/rami/draw'
import { isRamiOpeningDiscardTurn, type RamiMatch, type RamiStepResult } from '@/games/rami/match'
import type { RamiDrawSource, RamiTurnPlan } from '@/games/rami/matchSchema'
import { accepted, refused } from '@/games/stepResult'
import { pickBotChoice, type BotDifficulty } from '../difficulty'
import { arrangeRamiBotHand, layDownRamiBotHand, type RamiBotArrangement } from './arrangement'
import { hasSeveral, readBotHand, type BotHand } from './botHand'
import { planRamiBotClose, planRamiBotTradeClose } from './closing'
import { ramiJokerDiscards, rankRamiDiscards } from './discards'
import { completesMeld } from './meldSearch'
import { shapeOf } from './meldShapes'

type BotTurn = {
  match: RamiMatch
  seatIndex: number
  difficulty: BotDifficulty
  random: () => number
  now: string
}

/** Plays a turn to its end: draws, unless the seat has its card already, then lays what it will and throws. */
export function applyRamiBotTurn(turn: BotTurn): RamiStepResult {
  const drawn = turn.match.turnStep === 'draw' ? draw(turn) : accepted(turn.match)
  if (!drawn.ok) return drawn
  const committed = arrangeAndCommit({ ...turn, match: drawn.match })
  // The card from the discard pile found no use and a stock card came for it, so the bot thinks again.
  return committed.ok && committed.notice ? arrangeAndCommit({ ...turn, match: committed.match }) : committed
}

function draw({ difficulty, match, now, random, seatIndex }: BotTurn): RamiStepResult {
  const source = chooseRamiBotDrawSource(match, seatIndex, difficulty)
  return drawRamiCard({ match, now, random, seatIndex, source })
}

function arrangeAndCommit({ difficulty, match, now, random, seatIndex }: BotTurn): RamiStepResult {
  const plan = chooseRamiBotPlan(match, seatIndex, difficulty, random)
  if (!plan) return refused('The bot has no legal Rami turn.')
  return commitRamiTurn({ match, now, plan, random, seatIndex, allowExhaustedStockDiscardSwap: true })
}

/** Takes the discard for any meld that it makes; if the meld can't be laid, the engine swaps the card. */
export function chooseRamiBotDrawSource(
  match: RamiMatch,
  seatIndex: number,
  difficulty: BotDifficulty,
): RamiDrawSource {
  if (!canDrawRamiStock(match)) return 'discard'
  const top = match.discardPile.at(-1)
  if (!top || difficulty === 'easy') return 'stock'
  return completesMeld(match.hands[seatIndex].map(shapeOf), shapeOf(top)) ? 'discard' : 'stock'
}

/** What the bot does with its hand after the draw; null when it finds nothing to throw. */
export function chooseRamiBotPlan(
  match: RamiMatch,
  seatIndex: number,
  difficulty: BotDifficulty,
  random: () => number,
): RamiTurnPlan | null {
  const hand = readBotHand(match, seatIndex)
  const mayMeld = difficulty !== 'easy' && !isRamiOpeningDiscardTurn(match)
  const arrangement = mayMeld ? arrangeRamiBotHand(hand) : null
  const close = arrangement && planClose(hand, arrangement, difficulty)
  if (close) return close

  const discard = pickBotChoice(discardChoices(hand, arrangement, difficulty), difficulty, random)
  if (!discard) return null
  const laid =
    mayMeld && layDownRamiBotHand(hand, { discard: 1 << hand.cards.indexOf(discard), goingOut: false })
  return laid || { replacements: [], newMelds: [], extensions: [], discardCardId: discard.id, finish: false }
}

const planClose = (hand: BotHand, { left }: RamiBotArrangement, difficulty: BotDifficulty) =>
  (hasSeveral(left & ~hand.jokers) ? null : planRamiBotClose(hand, left, difficulty)) ??
  planRamiBotTradeClose(hand, difficulty)

function discardChoices(hand: BotHand, arrangement: RamiBotArrangement | null, difficulty: BotDifficulty) {
  const free = hand.all & ~(arrangement?.spoken ?? 0)
  const ranked = arrangement?.holds
    ? rankRamiDiscards(hand, hasSeveral(free & ~hand.jokers) ? free : hand.all, difficulty, hand.all)
    : rankRamiDiscards(hand, free, difficulty)
  if (ranked.length > 0) return ranked
  const anyCard = rankRamiDiscards(hand, hand.all, difficulty)
  return anyCard.length > 0 ? anyCard : ramiJokerDiscards(hand)
}
