import { recordW7aydaDraw } from './draw'
import { cloneUnoMatch, finishUnoMove, passUnoTurn, recordW7aydaAction, type UnoMatch } from './match'
import { payPendingDraw, settleUnoPendingDraw } from './pendingDraw'
import { UnoRuleError } from './ruleError'

/** Drawn on top by whoever challenged a Wild +4 that was legal. */
const FAILED_CHALLENGE_CARDS = 2

/** Accepts or challenges the Wild +4 that was played on the seat. */
export function respondUnoDrawFour(
  match: UnoMatch,
  seat: number,
  challenge: boolean,
  random: () => number,
  now: string,
): UnoMatch {
  const { pendingDraw, pendingDrawFour, turnSeat, turnStep } = match
  if (turnStep !== 'draw4_response' || seat !== turnSeat || seat !== pendingDrawFour?.challengerSeat) {
    throw new UnoRuleError('There is no Draw Four response for you.', 'invalid_action')
  }
  const { actorSeat, wasLegal } = pendingDrawFour
  const next = cloneUnoMatch(match)
  next.turnStep = 'act'

  if (!challenge) {
    next.pendingDrawFour = null
    const drawCount = settleUnoPendingDraw(next, random)
    if (drawCount > 0) recordW7aydaDraw(next, seat, drawCount, ['penalty'], now)
    else {
      // The seat may still put a draw card of its own on top.
      recordW7aydaAction(
        next,
        { kind: 'challenge', actorSeat: seat, targetSeat: actorSeat, effects: [] },
        now,
      )
    }
    return finishUnoMove(next, now)
  }

  const loser = wasLegal ? seat : actorSeat
  const drawCount = pendingDraw + (wasLegal ? FAILED_CHALLENGE_CARDS : 0)
  payPendingDraw(next, loser, drawCount, random)
  if (wasLegal) passUnoTurn(next)
  const outcome = wasLegal ? 'challenge_failed' : 'challenge_success'
  recordW7aydaAction(
    next,
    { kind: 'challenge', actorSeat: seat, targetSeat: loser, drawCount, effects: [outcome, 'penalty'] },
    now,
  )
  return finishUnoMove(next, now)
}
