import { createStore } from 'zustand/vanilla'
import type { RoomSeat } from '@/model/roomSummary'

/** Between two arrivals. Each takes its own time, as people do. */
const ARRIVAL_MS = { from: 450, to: 950 }

/** How long the full table is shown before it opens. */
const SETTLE_MS = 900

type Table = { seats: readonly RoomSeat[]; started: boolean }

export type SeatRevealView = {
  visibleSeats: readonly RoomSeat[]
  /** The table has started, and everybody at it is shown. */
  seated: boolean
  /** It is time to go to the table. */
  settled: boolean
}

/**
 * The server seats everybody missing in one moment. Shown here, they come to the table one by one. Who first sees
 * the table when it has started already is not kept waiting.
 */
export function createSeatReveal(first: Table, random: () => number) {
  let table = first
  let known = idsOf(first)
  let revealed = first.started ? Infinity : 0
  let wait: ReturnType<typeof setTimeout> | undefined
  const view = createStore<SeatRevealView>()(() => look(first.started))

  /** Those who came with the start, and have not been shown yet. */
  function hidden(): readonly RoomSeat[] {
    return table.started ? table.seats.filter(seat => !known.has(seat.id)).slice(revealed) : []
  }

  function look(settled: boolean): SeatRevealView {
    const unseen = new Set(hidden())
    return {
      visibleSeats: table.seats.filter(seat => !unseen.has(seat)),
      seated: table.started && unseen.size === 0,
      settled,
    }
  }

  function waitForNext() {
    if (!table.started || wait || view.getState().settled) return
    const arriving = hidden().length > 0
    const { from, to } = ARRIVAL_MS
    wait = setTimeout(() => nextStep(arriving), arriving ? from + random() * (to - from) : SETTLE_MS)
  }

  function nextStep(arriving: boolean) {
    wait = undefined
    // Somebody may still have come during the final pause.
    const arrived = hidden().length > 0
    if (arrived) revealed++
    view.setState(look(!arrived && !arriving))
    waitForNext()
  }

  return {
    view,
    sync(next: Table) {
      table = next
      if (!table.started) known = idsOf(table)
      view.setState(look(view.getState().settled))
      waitForNext()
    },
    dispose() {
      clearTimeout(wait)
      wait = undefined
    },
  }
}

const idsOf = ({ seats }: Table) => new Set(seats.map(seat => seat.id))
