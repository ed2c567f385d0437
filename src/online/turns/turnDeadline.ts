import { isInControl } from '@/model/playedSeats'
import type { RoomSummary } from '@/model/roomSummary'
import type { MatchSnapshot } from '../adapter'

const FOLLOWER_TIMEOUT_DELAY_MS = 1_200

/** When this phone asks the server to play a turn that has run out. */
export type TurnDeadline = {
  /** On the server's clock, in milliseconds. */
  dueAt: number
  /** How long this phone waits, so that the leading phone sends the timeout first. */
  delayMs: number
  /** Differs for every turn. */
  key: string
}

type Turn = {
  dueAt: number
  playing: boolean
  room: Pick<RoomSummary, 'seats'>
  snapshot: Pick<MatchSnapshot, 'version' | 'turnSeat'>
  viewerSeatIndex: number | null
}

/** NaN at a table without a timer. */
export const storedTurnDueAt = ({ turnExpiresAt }: Pick<MatchSnapshot, 'turnExpiresAt'>): number =>
  Date.parse(turnExpiresAt ?? '')

export function turnDeadline({ dueAt, playing, room, snapshot, viewerSeatIndex }: Turn): TurnDeadline | null {
  const { turnSeat, version } = snapshot
  const turn = room.seats.find(seat => seat.seatIndex === turnSeat)
  if (!playing || viewerSeatIndex === null || !turn || !Number.isFinite(dueAt)) return null
  const others = room.seats.filter(seat => seat !== turn && seat.userId !== null && isInControl(seat))
  const leader = Math.min(...others.map(seat => seat.seatIndex))
  // Every phone asks at once for a bot's turn, and so does one with no other human to lead.
  const follows = turn.controlMode !== 'bot' && others.length > 0 && viewerSeatIndex !== leader
  return {
    dueAt,
    delayMs: follows ? FOLLOWER_TIMEOUT_DELAY_MS : 0,
    key: `${version}:${turnSeat}@${dueAt}`,
  }
}
