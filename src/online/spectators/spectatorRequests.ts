import { z } from 'zod'
import { backendClient } from '@/core/backendClient'
import { throwIfError } from '@/core/errors'
import { spectatorSchema } from '@/social/watchRequests'

export const tableSpectatorKeys = {
  room: (roomId: string) => ['spectators', 'room', roomId],
  viewer: (roomId: string, viewerId: string) => ['spectators', 'room', roomId, viewerId],
}

export async function fetchRoomSpectators(roomId: string, signal: AbortSignal) {
  const { data, error } = await backendClient
    .rpc('room_spectator_snapshot', { p_room_id: roomId })
    .abortSignal(signal)
  throwIfError(error, 'Could not load spectators.')
  return z.array(spectatorSchema).parse(data ?? [])
}

/** False once the watch is over. */
export const heartbeatSpectator = async (requestId: string): Promise<boolean> =>
  Boolean(await callForWatch('heartbeat_spectator', requestId, 'Could not keep watching.'))

export const exitSpectator = (requestId: string): Promise<unknown> =>
  callForWatch('exit_spectator', requestId, 'Could not stop watching.')

async function callForWatch(procedure: string, requestId: string, fallback: string): Promise<unknown> {
  const { data, error } = await backendClient.rpc(procedure, { p_request_id: requestId })
  throwIfError(error, fallback)
  return data
}
