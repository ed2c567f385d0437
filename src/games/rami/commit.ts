import { accepted, refused } from '../stepResult'
import { ramiUngivenJokerMessage } from './closing'
import { drawRamiCard } from './draw'
import { isRamiTurn, nextRamiDeadline, nextRamiSeat, type RamiMatch, type RamiStepResult } from './match'
import type { RamiTurnPlan } from './matchSchema'
import { matchWinner, ramiZal3aSeat, scoreRamiRound } from './scoring'
import { hasRamiJokerGifts } from './tafdhil'
import { evaluateRamiTurnPlan, type RamiTurnEvaluation } from './turnPlan'

type CommitStep = {
  match: RamiMatch
  plan: RamiTurnPlan
  seatIndex: number
  random: () => number
  now: string
  /** Lets the turn stand when a picked discard stays unused and no pile has a card to give instead. */
  allowExhaustedStockDiscardSwap?: boolean
}

/** Ends a turn: a card is thrown and the next seat draws, or the round is closed and scored. */
export function commitRamiTurn(step: CommitStep): RamiStepResult {
  const { match, plan, seatIndex } = step
  if (!isRamiTurn(match, seatIndex, 'arrange')) {
    return refused('Draw a card before arranging your hand.')
  }
  const nothingToSwap =
    step.allowExhaustedStockDiscardSwap && match.drawPile.length === 0 && match.discardPile.length === 0
  if (!ramiPlanUsesPickedDiscard(match, plan) && !nothingToSwap) return replaceDiscardDrawWithStock(step)

  const evaluation = evaluateRamiTurnPlan({ match, plan, seatIndex })
  if (!evaluation.ok) return failedToOpen(step) ? replaceDiscardDrawWithStock(step) : evaluation
  const ungiven = ramiUngivenJokerMessage(match, evaluation)
  if (ungiven) return refused(ungiven)
  return accepted(plan.finish ? closeRound(step, evaluation) : passTurn(step, evaluation))
}

/** Whether the turn's card may stay: a card from the discard pile must go on the table. */
export function ramiPlanUsesPickedDiscard({ turnDraw }: RamiMatch, plan: RamiTurnPlan): boolean {
  if (turnDraw?.source !== 'discard') return true
  const { cardId } = turnDraw
  return (
    plan.newMelds.some(({ cardIds }) => cardIds.includes(cardId)) ||
    plan.extensions.some(({ cardIds }) => cardIds.includes(cardId)) ||
    plan.replacements.some(({ naturalCardId }) => naturalCardId === cardId)
  )
}

/** Asked of a refused plan: whether its seat took the discard in order to open and did not get there. */
function failedToOpen({ match, plan, seatIndex }: CommitStep): boolean {
  if (match.turnDraw?.source !== 'discard' || match.openedSeats.includes(seatIndex)) return false
  if (plan.newMelds.length === 0) return true
  const preview = evaluateRamiTurnPlan({ match, plan, seatIndex, phase: 'preview' })
  return preview.ok && preview.validationMessage !== null
}

/** The picked card goes back and a stock card comes instead; the seat then arranges anew. */
function replaceDiscardDrawWithStock({ match, now, random, seatIndex }: CommitStep): RamiStepResult {
  const hand = match.hands[seatIndex]
  const picked = hand.find(({ id }) => id === match.turnDraw?.cardId)
  if (!picked || match.turnDraw?.source !== 'discard') {
    return refused('The picked discard could not be restored.')
  }
  const drawn = drawRamiCard({
    match: {
      ...match,
      discardPile: [...match.discardPile, picked],
      hands: { ...match.hands, [seatIndex]: hand.filter(card => card !== picked) },
      turnDraw: null,
      turnStep: 'draw',
    },
    now,
    random,
    seatIndex,
    source: 'stock',
  })
  return drawn.ok
    ? { ...drawn, notice: 'discard_replaced' }
    : refused('The discard must be used in a meld, but no stock card is available.')
}

/** What both endings of a turn take from the plan. */
function layOut({ match, now, seatIndex }: CommitStep, evaluation: RamiTurnEvaluation) {
  const { cleanTierceSeats, discardedCard, melds, openedSeats, openingValues } = evaluation
  return {
    ...match,
    melds,
    openedSeats,
    openingValues,
    cleanTierceSeats,
    discardPile: discardedCard ? [...match.discardPile, discardedCard] : match.discardPile,
    lastDiscardSeat: discardedCard ? seatIndex : match.lastDiscardSeat,
    turnDraw: null,
    updatedAt: now,
  }
}

function passTurn(step: CommitStep, evaluation: RamiTurnEvaluation): RamiMatch {
  const { match, now, plan, seatIndex } = step
  return {
    ...layOut(step, evaluation),
    hands: { ...match.hands, [seatIndex]: evaluation.hand },
    lastMove: { kind: 'discard', cardId: plan.discardCardId, seatIndex, timestamp: now },
    turnSeat: nextRamiSeat(match, seatIndex),
    turnStep: 'draw',
    turnExpiresAt: nextRamiDeadline(match, now),
  }
}

/** The Jokers that the closer keeps leave play: only the result still tells of them. */
function closeRound(step: CommitStep, evaluation: RamiTurnEvaluation): RamiMatch {
  const { match, now, plan, seatIndex } = step
  const { jokerGifts, leftoverJokers } = evaluation
  const closed = { ...layOut(step, evaluation), hands: { ...match.hands, [seatIndex]: [] } }
  const { result, scores } = scoreRamiRound({
    match: closed,
    closerSeat: seatIndex,
    zal3aSeat: ramiZal3aSeat(match),
    finishedAt: now,
    jokerGifts,
    leftoverJokers,
  })
  const winnerSeat = matchWinner(scores, match.rules.target, seatIndex)
  return {
    ...closed,
    lastMove: {
      kind: 'finish',
      seatIndex,
      timestamp: now,
      ...(plan.discardCardId !== undefined && { cardId: plan.discardCardId }),
      ...(hasRamiJokerGifts(evaluation) && { jokerGifts }),
    },
    roundResult: result,
    scores,
    status: winnerSeat === null ? 'round_complete' : 'finished',
    winnerSeat,
    turnSeat: null,
    turnExpiresAt: null,
  }
}
