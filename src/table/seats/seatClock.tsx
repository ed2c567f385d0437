import { createContext, type ReactNode, use } from 'react'
import type { TurnClock } from '../clock/turnClock'
import { type TurnTimerSpec, useTurnClock } from '../clock/useTurnClock'
import { TurnClockLabel } from './TurnClockLabel'
import { TurnRing } from './TurnRing'

const SeatClockContext = createContext<TurnClock | null>(null)

/** Runs a seat's clock. A tick redraws the ring and the label below, and nothing else of the seat. */
export function SeatClock({ timer, children }: { timer: TurnTimerSpec | null; children: ReactNode }) {
  return <SeatClockContext value={useTurnClock(timer)}>{children}</SeatClockContext>
}

export function SeatClockRing({ size }: { size: number }) {
  const clock = use(SeatClockContext)
  return clock && <TurnRing clock={clock} size={size} />
}

export function SeatClockLabel() {
  const clock = use(SeatClockContext)
  return clock && <TurnClockLabel clock={clock} />
}
