import { catchUnoCall, resolveUnoWindow } from '@/games/w7ayda/callWindow'
import { unoCardEffect } from '@/games/w7ayda/cardEffects'
import { UNO_COLORS, type UnoCard, type UnoCardKind, type UnoColor } from '@/games/w7ayda/cards'
import { drawUnoTurn, passUnoDrawnCard } from '@/games/w7ayda/draw'
import { respondUnoDrawFour } from '@/games/w7ayda/drawFour'
import { hadActiveColorBeforePlay, isUnoCardPlayable } from '@/games/w7ayda/legalCards'
import type { UnoMatch } from '@/games/w7ayda/match'
import { playUnoCard, type UnoPlayInput } from '@/games/w7ayda/play'
import { pickBotChoice, type BotDifficulty } from '../difficulty'

export type UnoBotAction =
  | ({ type: 'play' } & Pick<UnoPlayInput, 'cardId' | 'chosenColor' | 'targetSeat' | 'declaredUno'>)
  | { type: 'draw' }
  | { type: 'pass' }
  | { type: 'draw4_response'; challenge: boolean }
  | { type: 'catch_uno' }

/** What the bot likes to play first. Numbers count their number on top, and wild cards wait for need. */
const cardWeights: Record<UnoCardKind, number> = {
  draw2: 80,
  skip: 80,
  reverse: 80,
  lamma: 75,
  kahwa: 75,
  baddel: 65,
  doura: 65,
  number: 50,
  wild: 15,
  wild4: 15,
}
const cardWeight = ({ kind, number = 0 }: UnoCard) => cardWeights[kind] + number

/** With so few cards left a player rarely has the colour, but it is the last chance to slow them down. */
const CHALLENGED_HAND = 2

/** What the seat does now; null when it has nothing to do. */
export function chooseUnoBotAction(
  match: UnoMatch,
  seat: number,
  difficulty: BotDifficulty,
  random: () => number,
): UnoBotAction | null {
  if (match.status !== 'playing') return null
  if (match.turnStep === 'w7ayda_window') {
    return seat === match.unoWindow?.playerSeat ? null : { type: 'catch_uno' }
  }
  if (seat !== match.turnSeat) return null
  const hand = match.hands[seat]
  if (match.turnStep === 'draw4_response' && match.pendingDrawFour) {
    const isClose = match.hands[match.pendingDrawFour.actorSeat].length <= CHALLENGED_HAND
    const challenge = pickBotChoice([isClose, !isClose], difficulty, random) ?? isClose
    return { type: 'draw4_response', challenge }
  }
  const drawn = hand.find(({ id }) => id === match.drawnCardId)
  if (match.turnStep === 'play_drawn_required' && drawn) return play(match, seat, drawn)

  const card = pickBotChoice(rankCards(match, seat), difficulty, random)
  if (card) return play(match, seat, card)
  return { type: match.turnStep === 'play_drawn_optional' ? 'pass' : 'draw' }
}

/** The cards that the seat may lay, the best one first. A bot never plays an illegal Wild +4 by choice. */
const rankCards = (match: UnoMatch, seat: number): UnoCard[] =>
  match.hands[seat]
    .filter(card => isUnoCardPlayable(match, card, seat))
    .filter(({ id, kind }) => kind !== 'wild4' || !hadActiveColorBeforePlay(match, seat, id))
    .toSorted((a, b) => cardWeight(b) - cardWeight(a))

function play(match: UnoMatch, seat: number, card: UnoCard): UnoBotAction {
  const action: UnoBotAction = { type: 'play', cardId: card.id, declaredUno: true }
  if (card.color === null) action.chosenColor = dominantColor(match.hands[seat], card.id)
  if (unoCardEffect(card, match.rules) === 'swap') action.targetSeat = shortestHand(match, seat)
  return action
}

/** The colour that the hand has most of without the given card; a tie goes by the colour's name. */
export function dominantColor(hand: readonly UnoCard[], leftOut: string): UnoColor {
  const count = (color: UnoColor) => hand.filter(card => card.color === color && card.id !== leftOut).length
  return UNO_COLORS.toSorted().reduce((most, color) => (count(color) > count(most) ? color : most))
}

const shortestHand = ({ hands, seats }: UnoMatch, seat: number): number =>
  seats
    .filter(other => other !== seat)
    .reduce((shortest, other) => (hands[other].length < hands[shortest].length ? other : shortest))

/** The match after the bot's action; the same match when it has nothing to do. */
export function applyUnoBotAction(
  match: UnoMatch,
  seat: number,
  difficulty: BotDifficulty,
  random: () => number,
  now: string,
): UnoMatch {
  const action = chooseUnoBotAction(match, seat, difficulty, random)
  return action ? takeUnoBotAction(match, seat, action, random, now) : match
}

export function takeUnoBotAction(
  match: UnoMatch,
  seat: number,
  action: UnoBotAction,
  random: () => number,
  now: string,
): UnoMatch {
  switch (action.type) {
    case 'play':
      return playUnoCard(match, { ...action, seat, random, now })
    case 'draw':
      return drawUnoTurn(match, seat, random, now)
    case 'pass':
      return passUnoDrawnCard(match, seat, now)
    case 'draw4_response':
      return respondUnoDrawFour(match, seat, action.challenge, random, now)
    case 'catch_uno':
      return isWindowOver(match, now) ? resolveUnoWindow(match, now) : catchUnoCall(match, seat, random, now)
  }
}

/** A bot never uses the grace that late catches get. */
const isWindowOver = ({ unoWindow }: UnoMatch, now: string) =>
  unoWindow !== null && Date.parse(now) >= Date.parse(unoWindow.expiresAt)
