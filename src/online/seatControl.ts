import type { SeatControl } from '@/model/playedSeats'

/** Whether the player may act from the seat. While a bot holds it, they first have to take it back. */
export const canManuallyControlSeat = (seat: SeatControl): boolean => seat.controlMode === 'human'
