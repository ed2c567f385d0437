import type { UnoCard } from './cards'
import type { UnoMatch } from './match'
import type { UnoPendingDrawFour } from './matchSchema'

/** A card of another player, seen from behind. */
export type HiddenUnoCard = { id: string; color?: undefined; kind?: undefined }

/** What one player may know of a match. */
export type UnoPlayerSnapshot = Omit<UnoMatch, 'drawPile' | 'hands' | 'pendingDrawFour'> & {
  hands: Record<string, (UnoCard | HiddenUnoCard)[]>
  handCounts: Record<string, number>
  drawCount: number
  pendingDrawFour: Omit<UnoPendingDrawFour, 'wasLegal'> | null
}

/** The match as the viewer may see it. Nothing in it is shared with the match. */
export function toUnoPlayerSnapshot(match: UnoMatch, viewerSeat: number): UnoPlayerSnapshot {
  const { drawPile, hands, pendingDrawFour, ...open } = match
  const bySeat = <Value>(read: (seat: number) => Value) =>
    Object.fromEntries(match.seats.map(seat => [seat, read(seat)]))
  return structuredClone({
    ...open,
    hands: bySeat(seat => (seat === viewerSeat ? hands[seat] : hands[seat].map(() => ({ id: 'hidden' })))),
    handCounts: bySeat(seat => hands[seat].length),
    drawCount: drawPile.length,
    drawnCardId: viewerSeat === match.turnSeat ? match.drawnCardId : null,
    pendingDrawFour: pendingDrawFour && {
      actorSeat: pendingDrawFour.actorSeat,
      challengerSeat: pendingDrawFour.challengerSeat,
    },
  })
}
