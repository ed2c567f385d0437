import type { SeatControl } from '@/model/playedSeats'

/** When a turn that begins now runs out; null at a table without a timer. */
export const nextTurnExpiry = (now: string, seconds: number | null): string | null =>
  seconds ? new Date(Date.parse(now) + seconds * 1000).toISOString() : null

type DrawnTurn = {
  seat: Pick<SeatControl, 'botReason'> | undefined
  durationSeconds: number | null
  expiresAt: string | null
  updatedAt: string
}

/** The end of the turn as players see it: a bot that filled the table seems to have as long as anyone. */
export const displayTurnExpiry = ({ seat, durationSeconds, expiresAt, updatedAt }: DrawnTurn) =>
  expiresAt && seat?.botReason === 'fill' && Number.isFinite(Date.parse(updatedAt))
    ? (nextTurnExpiry(updatedAt, durationSeconds) ?? expiresAt)
    : expiresAt
