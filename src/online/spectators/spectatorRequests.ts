/*
 * Lists a room's spectators, and keeps a single watch alive or ends it, through remote procedures.
 */
import { z } from 'zod'
import { callProcedure } from '@/core/procedures'
import { spectatorSchema } from '@/social/watchRequests'

/**
 * The viewer's key extends the room's key, so invalidating the room reaches both. Their first
 * three parts have to stay alike.
 */
export const tableSpectatorKeys = {
  room: (roomId: string) => ['spectators', 'room', roomId],
  viewer: (roomId: string, viewerId: string) => ['spectators', 'room', roomId, viewerId],
}

export async function fetchRoomSpectators(roomId: string, signal: AbortSignal) {
  const data = await callProcedure(
    'room_spectator_snapshot',
    { p_room_id: roomId },
    { signal, failure: 'Could not load spectators.' },
  )
  // No answer counts as an empty list, but one malformed row makes the whole read fail.
  return z.array(spectatorSchema).parse(data ?? [])
}

/** False once the watch is over. */
export const heartbeatSpectator = async (requestId: string): Promise<boolean> =>
  Boolean(
    await callProcedure(
      'heartbeat_spectator',
      { p_request_id: requestId },
      { failure: 'Could not keep watching.' },
    ),
  )

export const exitSpectator = (requestId: string): Promise<unknown> =>
  callProcedure('exit_spectator', { p_request_id: requestId }, { failure: 'Could not stop watching.' })
