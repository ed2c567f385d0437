import type { PresenceState } from '@/core/topicRegistry'
import { isFillBotSeat, type SeatControl } from '../playedSeats'

/** What a player's phone tracks in the room topic's presence. */
export type RoomPresencePayload = { displayName: string; onlineAt: string; roomCode: string; userId: string }

export const roomPresencePayload = ({
  displayName,
  onlineAt,
  roomCode,
  userId,
}: RoomPresencePayload): RoomPresencePayload => ({ displayName, onlineAt, roomCode, userId })

/** Who is online. A key stands for its player when none of its payloads names one. */
export function onlineUserIds(state: PresenceState): Set<string> {
  const online = new Set<string>()
  for (const [key, payloads] of Object.entries(state)) {
    if (!Array.isArray(payloads) || payloads.length === 0) continue
    const named = payloads.map(readUserId).filter(id => id !== null)
    for (const id of named.length > 0 ? named : [key]) if (id) online.add(id)
  }
  return online
}

function readUserId(payload: unknown): string | null {
  if (typeof payload !== 'object' || payload === null || !('userId' in payload)) return null
  return typeof payload.userId === 'string' && payload.userId !== '' ? payload.userId : null
}

/** Whether somebody is at the seat right now; undefined when nobody can tell. */
export function seatPresence(
  seat: (SeatControl & { userId: string | null }) | null | undefined,
  presenceKnown: boolean,
  online: ReadonlySet<string>,
): boolean | undefined {
  if (isFillBotSeat(seat)) return true
  return presenceKnown && seat?.userId ? online.has(seat.userId) : undefined
}
