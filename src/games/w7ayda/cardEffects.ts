import type { UnoRules } from '@/model/roomRules'
import type { UnoCard } from './cards'
import { nextUnoSeat, passUnoTurn, type UnoMatch } from './match'
import { drawUnoCards } from './piles'

const effectsByKind = {
  number: null,
  draw2: 'penalty',
  reverse: 'reverse',
  skip: 'skip',
  wild: null,
  wild4: 'penalty',
  baddel: 'swap',
  doura: 'rotate',
  lamma: 'everyone_draws',
  kahwa: 'extra_turn',
} as const
export type UnoCardEffect = NonNullable<(typeof effectsByKind)[UnoCard['kind']]>

/** What a card does beyond being laid; a number does something only under the house rule on sevens and zeros. */
export function unoCardEffect({ kind, number }: UnoCard, { sevenZero }: UnoRules): UnoCardEffect | null {
  if (sevenZero && number === 7) return 'swap'
  if (sevenZero && number === 0) return 'rotate'
  return effectsByKind[kind]
}

type LaidCard = {
  card: UnoCard
  seat: number
  /** With whom a swap is made. */
  targetSeat?: number
  /** Whether a Wild +4 would stand a challenge. */
  wasLegal: boolean
  random: () => number
}

/** Lets the card do its work and gives the turn to whoever acts after it. */
export function applyUnoCardEffect(match: UnoMatch, effect: UnoCardEffect | null, laid: LaidCard) {
  const { card, random, seat, targetSeat = seat, wasLegal } = laid
  if (effect === 'reverse') match.direction = match.direction === 1 ? -1 : 1
  match.turnSeat = seat
  match.turnStep = 'act'
  if (effect === 'extra_turn' || (effect === 'reverse' && match.seats.length === 2)) return
  passUnoTurn(match)

  switch (effect) {
    case 'skip':
      passUnoTurn(match)
      break
    case 'penalty':
      match.pendingDraw += card.kind === 'wild4' ? 4 : 2
      match.pendingDrawKind = card.kind === 'wild4' ? 'wild4' : 'draw2'
      if (card.kind === 'wild4') {
        match.turnStep = 'draw4_response'
        match.pendingDrawFour = { actorSeat: seat, challengerSeat: match.turnSeat, wasLegal }
      }
      break
    case 'everyone_draws':
      for (const other of match.seats) if (other !== seat) drawUnoCards(match, other, 1, random)
      break
    case 'swap':
      match.hands = { ...match.hands, [seat]: match.hands[targetSeat], [targetSeat]: match.hands[seat] }
      break
    case 'rotate':
      match.hands = rotateHands(match)
      break
  }
}

const rotateHands = ({ direction, hands, seats }: UnoMatch) =>
  Object.fromEntries(seats.map(seat => [nextUnoSeat(seats, seat, direction), hands[seat]]))
