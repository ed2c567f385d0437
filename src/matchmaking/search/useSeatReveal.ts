/*
 * Ties one seat reveal to the life of a component: table changes go in through an effect, and the
 * view comes back from its store.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { useStore } from 'zustand'
import type { RoomSeat } from '@/model/roomSummary'
import { createSeatReveal, type SeatRevealView } from './seatReveal'

type Options = { seats: readonly RoomSeat[]; started: boolean; onSeated: () => void }

/** Calls `onSeated` once, when the started table has been shown. */
export function useSeatReveal({ seats, started, onSeated }: Options): SeatRevealView {
  const [reveal] = useState(() => createSeatReveal({ seats, started }, Math.random))
  const view = useStore(reveal.view)

  // `seats` must keep its identity between renders. Each sync sets a new view and so renders
  // again; an array built inline by the caller would loop.
  useEffect(() => reveal.sync({ seats, started }), [reveal, seats, started])
  useEffect(() => reveal.dispose, [reveal])

  // The latest `onSeated` is called, without its change running the effect again.
  const goToTable = useEffectEvent(onSeated)
  useEffect(() => {
    if (view.settled) goToTable()
  }, [view.settled])

  return view
}
