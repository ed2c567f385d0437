import type { UnoRules } from '@/model/roomRules'
import { unoCardEffect } from '../cardEffects'
import type { UnoCard } from '../cards'
import { canUnoJumpIn, isUnoCardPlayable } from '../legalCards'
import type { UnoPlayerSnapshot } from '../playerSnapshot'

/** What a player can do with a card of their hand right now. */
export type W7aydaCardState =
  | 'unavailable'
  | 'playable'
  /** Adds to the pending draw. */
  | 'stack'
  /** Out of turn. */
  | 'jump'
  /** The card just drawn, the only one that may be played. */
  | 'required'

export function classifyW7aydaCard(
  snapshot: UnoPlayerSnapshot,
  card: UnoCard,
  seat: number,
): W7aydaCardState {
  const { pendingDraw, turnSeat, turnStep } = snapshot
  if (turnStep === 'draw4_response' || turnStep === 'w7ayda_window') return 'unavailable'
  if (canUnoJumpIn(snapshot, card, seat)) return 'jump'
  if (seat !== turnSeat || !isUnoCardPlayable(snapshot, card, seat)) return 'unavailable'
  if (turnStep !== 'act') return 'required'
  return pendingDraw > 0 ? 'stack' : 'playable'
}

/** The cards of the seat that the viewer may see, which are their own. */
export const visibleW7aydaHand = (
  { hands }: Pick<UnoPlayerSnapshot, 'hands'>,
  seat: number | null,
): UnoCard[] => (seat === null ? [] : (hands[seat] ?? []).filter(card => card.kind !== undefined))

export const w7aydaHandCount = ({ handCounts }: Pick<UnoPlayerSnapshot, 'handCounts'>, seat: number) =>
  handCounts[seat] ?? 0

/** What must be chosen before the card can be played. */
export const w7aydaChoiceNeeds = (card: UnoCard, rules: UnoRules) => ({
  color: card.color === null,
  target: unoCardEffect(card, rules) === 'swap',
})

type CallChance = { busy: boolean; seat: number | null; snapshot: UnoPlayerSnapshot }

/** Whether the next card would leave the player with one, so that they can call W7ayda with it. */
export function w7aydaCanCall({ busy, seat, snapshot }: CallChance): boolean {
  const { status, turnSeat, turnStep } = snapshot
  const hand = visibleW7aydaHand(snapshot, seat)
  if (busy || seat === null || status !== 'playing' || hand.length !== 2) return false
  if (turnStep === 'w7ayda_window' || turnStep === 'draw4_response') return false
  return seat === turnSeat || hand.some(card => classifyW7aydaCard(snapshot, card, seat) === 'jump')
}
