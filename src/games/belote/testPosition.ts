import { teamForSeat } from '@/model/teams'
import { seededRandom } from '../seededRandom'
import type { StepResult } from '../stepResult'
import { applyBeloteAuctionAction, openBelotePlay, type BeloteAuctionAction } from './auction'
import { beloteDeck } from './cards'
import type { BeloteMatch } from './match'
import type { BeloteCall, BeloteContract } from './matchSchema'
import { createBeloteMatch } from './rounds'

export const noon = '2026-03-20T12:00:00.000Z'

export const beloteRoom = (rules = {}) => ({
  id: 'room',
  game: 'belote',
  targetPlayers: 4,
  seats: [0, 1, 2, 3].map(seatIndex => ({ seatIndex, team: teamForSeat(seatIndex) })),
  rules,
})

export function matchOf(step: StepResult<BeloteMatch>): BeloteMatch {
  if (!step.ok) throw new Error(step.message)
  return step.match
}

/** "s-V s-9" as cards. */
export const cards = (ids: string) => ids.split(' ').flatMap(id => beloteDeck.filter(card => card.id === id))

/** A first deal by seat 0, so that seat 1 calls first. Hands that are given replace the dealt ones. */
export function dealt({ hands = [], ...rules }: { hands?: string[]; scoring?: 'simple' | 'contre' }) {
  const match = matchOf(createBeloteMatch(beloteRoom(rules), seededRandom(1), noon))
  const given = Object.fromEntries(hands.map((ids, seat) => [seat, cards(ids)]))
  return { ...match, hands: { ...match.hands, ...given } }
}

/** Says one thing after the other, "1 90h, 2 pass" by seats 1 and 2; the answer is that to the last. */
export function say(match: BeloteMatch, calls: string): StepResult<BeloteMatch> {
  const [first, ...others] = calls.split(', ')
  const [seat, said] = first.split(' ')
  const step = applyBeloteAuctionAction({
    match,
    seatIndex: Number(seat),
    action: readAction(said),
    random: seededRandom(2),
    now: noon,
  })
  return others.length === 0 ? step : say(matchOf(step), others.join(', '))
}

function readAction(said: string) {
  const [, value, suit] = /^(\d+|capot)([dhsc])$/.exec(said) ?? []
  const action = value
    ? { kind: 'bid', suit, value: value === 'capot' ? value : Number(value) }
    : { kind: said }
  return action as BeloteAuctionAction
}

type FirstTrick = {
  hands: string[]
  bidder?: number
  call?: BeloteCall
  turn?: number
  /** What lies already; the seat before the one whose turn it is laid the last card. */
  laid?: string
}

/** The first trick of a contract in hearts. */
export function inPlay(trick: FirstTrick): BeloteMatch {
  const { hands, bidder = 0, call = 90, turn = 1, laid = '' } = trick
  const contract: BeloteContract = {
    seatIndex: bidder,
    suit: 'h',
    team: teamForSeat(bidder),
    value: call,
    multiplier: 1,
  }
  const match = openBelotePlay(dealt({ hands }), contract)
  const plays = cards(laid).map((card, place, lying) => {
    const seatIndex = (4 + turn - lying.length + place) % 4
    return { card, seatIndex, team: teamForSeat(seatIndex) }
  })
  return { ...match, currentTrick: { ...match.currentTrick, plays }, turnSeat: turn }
}
