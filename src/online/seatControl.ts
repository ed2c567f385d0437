import { isInControl } from '@/model/playedSeats'
import type { SeatControl } from '@/model/playedSeats'

export type SeatController = {
  /** The viewer may act from their seat. While a bot holds it, they first have to take it back. */
  inControl: boolean
  /** Null while the viewer plays, or has no seat. */
  heldBy: 'bot' | 'bot_pending' | null
}

export const whoControls = (seat: SeatControl | null): SeatController => ({
  inControl: isInControl(seat),
  heldBy: seat && seat.controlMode !== 'human' ? seat.controlMode : null,
})
