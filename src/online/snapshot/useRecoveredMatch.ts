import { useQuery } from '@tanstack/react-query'
import { backendClient } from '@/core/backendClient'
import type { MatchSnapshot, OnlineAdapter } from '../adapter'

type Options<Snapshot extends MatchSnapshot> = {
  adapter: OnlineAdapter<Snapshot>
  /** The last snapshot before the end. */
  held: Snapshot | null
  viewerId: string
  enabled: boolean
}

/** Looks for the end of a match that the phone missed, with retries: the server may not have stored it yet. */
export function useRecoveredMatch<Snapshot extends MatchSnapshot>(options: Options<Snapshot>) {
  const { adapter, held, viewerId, enabled } = options
  const { key, read } = adapter.recoverFinished
  const { data, isFetching, isPending } = useQuery({
    queryKey: held ? key({ snapshot: held, viewerId }) : ['online', adapter.game, 'recovery', 'idle'],
    queryFn: async ({ signal }) => {
      const match = held && (await read({ snapshot: held, signal, backend: backendClient }))
      if (!match) throw new Error('The finished match is not there yet.')
      return match
    },
    enabled,
    staleTime: Infinity,
    retry: 4,
    retryDelay: 500,
  })
  return { match: data ?? null, recovering: enabled && (isPending || isFetching) }
}
