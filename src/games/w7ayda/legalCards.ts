import type { UnoCard } from './cards'
import type { UnoMatch } from './match'
import type { UnoPlayerSnapshot } from './playerSnapshot'

/** What decides about a card. A player's own snapshot tells it as well as the whole match. */
type Table = Omit<UnoPlayerSnapshot, 'drawCount' | 'handCounts'>

/** Whether the seat may lay the card in its turn. A Wild +4 may always be laid, if at the risk of a challenge. */
export function isUnoCardPlayable(match: Table, card: UnoCard, seat: number): boolean {
  if (match.status !== 'playing' || !match.hands[seat]?.some(({ id }) => id === card.id)) return false
  if (match.turnStep === 'play_drawn_optional' || match.turnStep === 'play_drawn_required') {
    return card.id === match.drawnCardId
  }
  if (match.pendingDraw > 0) return isUnoStackable(match, card)
  return (
    card.color === null || card.color === match.activeColor || showsTheSame(card, match.discardPile.at(-1))
  )
}

/** Whether the card adds to the pending draw instead of taking it. */
export function isUnoStackable(
  { pendingDraw, pendingDrawKind, rules }: Pick<Table, 'pendingDraw' | 'pendingDrawKind' | 'rules'>,
  { kind }: UnoCard,
): boolean {
  if (pendingDraw === 0 || rules.stacking === 'off') return false
  return rules.stacking === 'same' ? kind === pendingDrawKind : kind === 'draw2' || kind === 'wild4'
}

/** Whether the seat may lay the card out of turn: it is the top card over again. */
export function canUnoJumpIn(match: Table, card: UnoCard, seat: number): boolean {
  const top = match.discardPile.at(-1)
  return (
    match.rules.jumpIn &&
    match.status === 'playing' &&
    match.turnStep === 'act' &&
    match.pendingDraw === 0 &&
    seat !== match.turnSeat &&
    card.color !== null &&
    card.color === top?.color &&
    showsTheSame(card, top)
  )
}

const showsTheSame = (card: UnoCard, top: UnoCard | undefined) =>
  card.kind === top?.kind && card.number === top.number

/** Whether the seat could have followed the colour with another card, which makes its Wild +4 illegal. */
export const hadActiveColorBeforePlay = (match: UnoMatch, seat: number, cardId: string): boolean =>
  match.hands[seat].some(({ color, id }) => id !== cardId && color === match.activeColor)
