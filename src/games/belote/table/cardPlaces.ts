import { CARD_ASPECT } from '@/ui/images/cardSizes'
import type { BeloteSeatPosition } from './seenTable'

export type Area = { width: number; height: number }

/** Where each player's card lies, in cards from the middle, and how far it is turned. */
const places: Record<BeloteSeatPosition, { x: number; y: number; rotation: number }> = {
  bottom: { x: 0, y: 0.52, rotation: 2 },
  top: { x: 0, y: -0.52, rotation: 2 },
  left: { x: -0.82, y: 0, rotation: -6 },
  right: { x: 0.82, y: 0, rotation: 6 },
}

export function trickCardWidth({ height, width }: Area, largeCards: boolean): number {
  const fitting = Math.min(largeCards ? 98 : 86, width / 2.7, height / 2.35 / CARD_ASPECT)
  return Math.max(40, Math.floor(fitting))
}

export function trickCardPlace(area: Area, cardWidth: number, position: BeloteSeatPosition) {
  const { rotation, x, y } = places[position]
  return {
    left: area.width / 2 + (x - 0.5) * cardWidth,
    top: area.height / 2 + (y - 0.5) * cardWidth * CARD_ASPECT,
    rotation,
  }
}

/** What each further card of the hand shows, at the least, as a share of its width. */
const HAND_STRIP = 0.35

export function beloteHandCardWidth(windowWidth: number, cardCount: number): number {
  const preferred = Math.min(88, Math.max(44, 0.22 * windowWidth))
  const fitting = (windowWidth - 20) / (1 + HAND_STRIP * (Math.max(1, cardCount) - 1))
  return Math.floor(Math.min(preferred, fitting))
}
