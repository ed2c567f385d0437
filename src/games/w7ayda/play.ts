import { openUnoWindow } from './callWindow'
import { applyUnoCardEffect, unoCardEffect } from './cardEffects'
import type { UnoCard, UnoColor } from './cards'
import { canUnoJumpIn, hadActiveColorBeforePlay, isUnoCardPlayable } from './legalCards'
import { cloneUnoMatch, finishUnoMove, recordW7aydaAction, type UnoMatch } from './match'
import type { W7aydaEffect } from './matchSchema'
import { settleUnoPendingDraw } from './pendingDraw'
import { finishUnoRound } from './rounds'
import { UnoRuleError } from './ruleError'

export type UnoPlayInput = {
  seat: number
  cardId: string
  /** For a colourless card; only the last card of a hand needs none. */
  chosenColor?: UnoColor
  /** For a card that swaps hands. */
  targetSeat?: number
  /** The player calls W7ayda with this card. */
  declaredUno?: boolean
  random: () => number
  now: string
}

/** Plays a card in the seat's turn, or out of it where the house allows jumping in. */
export function playUnoCard(match: UnoMatch, play: UnoPlayInput): UnoMatch {
  const { cardId, chosenColor, declaredUno = false, now, random, seat, targetSeat } = play
  const card = findPlayableCard(match, play)
  const hand = match.hands[seat]

  const next = cloneUnoMatch(match)
  next.hands = { ...match.hands, [seat]: hand.filter(held => held !== card) }
  next.discardPile = [...match.discardPile, card]
  next.activeColor = card.color ?? chosenColor ?? match.activeColor
  next.drawnCardId = null
  if (hand.length === 1) {
    finishUnoRound(next, seat)
    recordW7aydaPlay(next, play, ['round_won'], 0)
    return finishUnoMove(next, now)
  }

  const effect = unoCardEffect(card, match.rules)
  const wasLegal = !hadActiveColorBeforePlay(match, seat, cardId)
  applyUnoCardEffect(next, effect, { card, seat, targetSeat, wasLegal, random })
  const drawCount = settleUnoPendingDraw(next, random)
  // After a swap the one card may be another player's old hand; what counts is what the seat holds now.
  if (next.hands[seat].length === 1 && !declaredUno) openUnoWindow(next, seat, now)

  const effects: W7aydaEffect[] = effect ? [effect] : []
  if (hand.length === 2) effects.push(declaredUno ? 'w7ayda_called' : 'w7ayda_missed')
  recordW7aydaPlay(next, play, effects, drawCount)
  return finishUnoMove(next, now)
}

/** The card that is to be played, once every rule allows it. */
function findPlayableCard(match: UnoMatch, { cardId, chosenColor, seat, targetSeat }: UnoPlayInput): UnoCard {
  const hand = match.hands[seat] ?? []
  const card = hand.find(({ id }) => id === cardId)
  if (!card) throw new UnoRuleError('That card is not in your hand.', 'invalid_card')
  const jumpsIn = canUnoJumpIn(match, card, seat)
  if (seat !== match.turnSeat && !jumpsIn) throw new UnoRuleError('It is not your turn.', 'not_your_turn')
  if (match.turnStep === 'draw4_response' || match.turnStep === 'w7ayda_window') {
    throw new UnoRuleError('Resolve the current response first.', 'invalid_action')
  }
  if (!jumpsIn && !isUnoCardPlayable(match, card, seat)) {
    throw new UnoRuleError('That card cannot be played now.', 'invalid_card')
  }
  // The last card wins before it does anything, so it needs no choices.
  if (hand.length === 1) return card
  if (card.color === null && !chosenColor) throw new UnoRuleError('Choose a color.', 'invalid_choice')
  const swaps = unoCardEffect(card, match.rules) === 'swap'
  if (swaps && !match.seats.some(other => other === targetSeat && other !== seat)) {
    throw new UnoRuleError('Choose another player.', 'invalid_choice')
  }
  return card
}

function recordW7aydaPlay(match: UnoMatch, play: UnoPlayInput, effects: W7aydaEffect[], drawCount: number) {
  const { cardId, chosenColor, now, seat, targetSeat } = play
  recordW7aydaAction(
    match,
    {
      kind: 'play',
      actorSeat: seat,
      effects,
      cardId,
      ...(chosenColor && { chosenColor }),
      ...(targetSeat !== undefined && { targetSeat }),
      ...(drawCount > 0 && { drawCount }),
    },
    now,
  )
}
