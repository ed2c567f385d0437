import { z } from 'zod'
import { callProcedure } from '@/core/procedures'
import { participantSchema, type SpectateRequest } from './watchRequests'

/** The player's own requests to watch, and those of others to watch them. */
export async function fetchSpectateRequests(signal: AbortSignal): Promise<SpectateRequest[]> {
  const data = await callProcedure(
    'my_spectate_requests',
    {},
    { signal, failure: 'Could not load spectator requests.' },
  )
  return z.array(participantSchema).parse(data ?? [])
}
