import { z } from 'zod'
import { backendClient } from '@/core/backendClient'
import { throwIfError } from '@/core/errors'
import { participantSchema, type SpectateRequest } from './watchRequests'

/** The player's own wishes to watch, and those of others to watch them. */
export async function fetchSpectateRequests(signal: AbortSignal): Promise<SpectateRequest[]> {
  const { data, error } = await backendClient.rpc('my_spectate_requests').abortSignal(signal)
  throwIfError(error, 'Could not load spectator requests.')
  return z.array(participantSchema).parse(data ?? [])
}
