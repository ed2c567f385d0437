import type { HostInstance } from 'react-native'
import { createStore } from 'zustand/vanilla'
import type { Rect } from '@/ui/rect'
import type { ChkobbaFlightPlan, TableBoxes } from './flightPlan'

/** The refs of one table's cards, seats and piles, to measure them for the animation of a move. */
export function createTablePieces() {
  const cards = new Map<string, HostInstance>()
  const seats = new Map<number, HostInstance>()
  const piles = new Map<number, HostInstance>()
  const screen = { current: null as HostInstance | null }

  return {
    /** The running animation. A store, so that its start and end render only its subscribers. */
    inAir: createStore<{ plan: ChkobbaFlightPlan | null }>(() => ({ plan: null })),
    cardRef: (id: string) => keepIn(cards, id),
    seatRef: (seatIndex: number) => keepIn(seats, seatIndex),
    pileRef: (seatIndex: number) => keepIn(piles, seatIndex),
    /** What the cards fly over. All boxes are told in its coordinates. */
    screenRef: (view: HostInstance | null) => {
      screen.current = view
    },

    measure(): TableBoxes | null {
      if (!screen.current) return null
      const { x, y, width, height } = screen.current.getBoundingClientRect()
      const measureAll = <Key>(views: Map<Key, HostInstance>) =>
        new Map([...views].map(([key, view]) => [key, boxWithin(view, x, y)]))
      return {
        screen: { x: 0, y: 0, width, height },
        cards: measureAll(cards),
        seats: measureAll(seats),
        piles: measureAll(piles),
      }
    },
  }
}

export type TablePieces = ReturnType<typeof createTablePieces>

const keepIn =
  <Key>(views: Map<Key, HostInstance>, key: Key) =>
  (view: HostInstance | null) => {
    if (view) views.set(key, view)
    else views.delete(key)
  }

function boxWithin(view: HostInstance, left: number, top: number): Rect {
  const { x, y, width, height } = view.getBoundingClientRect()
  return { x: x - left, y: y - top, width, height }
}
