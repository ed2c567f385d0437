import type { UnoCard } from './cards'
import { isUnoCardPlayable } from './legalCards'
import { cloneUnoMatch, finishUnoMove, passUnoTurn, recordW7aydaAction, type UnoMatch } from './match'
import type { W7aydaEffect } from './matchSchema'
import { payPendingDraw } from './pendingDraw'
import { drawUnoCards } from './piles'
import { UnoRuleError } from './ruleError'

/** Draws in place of playing: the whole pending draw, or what the draw rule asks for. */
export function drawUnoTurn(match: UnoMatch, seat: number, random: () => number, now: string): UnoMatch {
  if (seat !== match.turnSeat) throw new UnoRuleError('It is not your turn.', 'not_your_turn')
  if (match.turnStep !== 'act') throw new UnoRuleError('You cannot draw now.', 'invalid_action')

  const next = cloneUnoMatch(match)
  if (match.pendingDraw > 0) {
    payPendingDraw(next, seat, match.pendingDraw, random)
    passUnoTurn(next)
    recordW7aydaDraw(next, seat, match.pendingDraw, ['penalty'], now)
    return finishUnoMove(next, now)
  }
  const { playable, drawCount } = drawForTurn(next, random)
  if (playable) {
    next.drawnCardId = playable.id
    next.turnStep = match.rules.drawRule === 'one' ? 'play_drawn_optional' : 'play_drawn_required'
  } else {
    passUnoTurn(next)
  }
  recordW7aydaDraw(next, seat, drawCount, playable ? [] : ['auto_pass'], now)
  return finishUnoMove(next, now)
}

/** One card, or cards until one can be played or none is left. */
function drawForTurn(match: UnoMatch, random: () => number) {
  // When the hands hold all but two cards, the lower of these is drawn. Played at once it would leave the other
  // to be drawn and played by the next player, and two who can't follow would do so for ever. So it is kept.
  const comesBack = match.drawPile.length === 0 && match.discardPile.length === 2
  let playable: UnoCard | null = null
  let drawCount = 0
  do {
    const [card] = drawUnoCards(match, match.turnSeat, 1, random)
    if (!card) break
    drawCount++
    if (!comesBack && isUnoCardPlayable(match, card, match.turnSeat)) playable = card
  } while (!playable && match.rules.drawRule === 'untilPlayable')
  return { playable, drawCount }
}

export const recordW7aydaDraw = (
  match: UnoMatch,
  actorSeat: number,
  drawCount: number,
  effects: W7aydaEffect[],
  now: string,
) => recordW7aydaAction(match, { kind: 'draw', actorSeat, effects, drawCount }, now)

/** Keeps the card just drawn. */
export function passUnoDrawnCard(match: UnoMatch, seat: number, now: string): UnoMatch {
  if (seat !== match.turnSeat) throw new UnoRuleError('It is not your turn.', 'not_your_turn')
  if (match.turnStep !== 'play_drawn_optional') {
    throw new UnoRuleError('This drawn card must be played.', 'invalid_action')
  }
  const next = cloneUnoMatch(match)
  next.drawnCardId = null
  passUnoTurn(next)
  recordW7aydaAction(next, { kind: 'pass', actorSeat: seat, effects: [] }, now)
  return finishUnoMove(next, now)
}
