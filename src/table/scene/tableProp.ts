import type { GameKey } from '@/model/games'

export type PropPlacement = {
  kind: 'coffee' | 'mintTea' | 'scorePad'
  size: number
  /** Distance from one edge of the wood to the same edge of the prop. */
  x: { left: number } | { right: number }
  y: { top: number } | { bottom: number }
}

/** What stands in a corner of the wood. It grows with the stage, which on a phone is as wide as the window. */
export function tableProp(game: GameKey, players: number, stageWidth: number): PropPlacement | null {
  const wide = stageWidth >= 640
  const widest = stageWidth >= 1024
  const sized = (narrow: number, medium: number, large: number) => (widest ? large : wide ? medium : narrow)

  switch (game) {
    case 'chkobba':
      return {
        kind: 'coffee',
        size: sized(56, 72, 80),
        x: { right: wide ? 16 : 8 },
        y: { bottom: wide ? 12 : 8 },
      }
    case 'belote':
      return { kind: 'mintTea', size: sized(48, 56, 64), x: { left: 8 }, y: { top: 8 } }
    case 'rami':
      // A fourth player sits where the pad would lie, unless the table is very wide.
      if (players > 3 && !widest) return null
      return { kind: 'scorePad', size: sized(56, 72, 80), x: { right: 8 }, y: { top: 6 } }
    default:
      return null
  }
}
