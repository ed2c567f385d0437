import type { HostInstance } from 'react-native'
import { createStore } from 'zustand/vanilla'

/** Knows where the seats of a table are on the screen, for the gifts that fly between them. */
export function createSeatRegistry() {
  const anchors = new Map<number, HostInstance>()
  const drawnSeats = createStore<ReadonlySet<number>>(() => new Set())
  let dock: HostInstance | null = null

  return {
    drawnSeats,

    registerDock(view: HostInstance | null) {
      dock = view
    },

    registerSeat(seatIndex: number, view: HostInstance | null) {
      const wasDrawn = anchors.has(seatIndex)
      if (view) anchors.set(seatIndex, view)
      else anchors.delete(seatIndex)
      if (anchors.has(seatIndex) !== wasDrawn) drawnSeats.setState(new Set(anchors.keys()), true)
    },

    /** The viewer's own gifts fly from and to the dock's button. */
    seatNode: (seatIndex: number, viewerSeat: number | null) =>
      (seatIndex === viewerSeat && dock) || (anchors.get(seatIndex) ?? null),
  }
}
