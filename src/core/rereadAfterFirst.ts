import type { QueryKey } from '@tanstack/react-query'
import { queryClient } from './queryClient'

/**
 * Reads again, but lets a query's first fetch end before: invalidating would not restart it, and its answer may predate
 * the change. Any other fetch is cut off, since it may hang in a connection that was lost.
 */
export const rereadAfterFirst = (queryKey: QueryKey) =>
  queryClient
    .refetchQueries({ queryKey, fetchStatus: 'fetching', predicate: ({ state }) => state.data === undefined })
    .then(() => queryClient.invalidateQueries({ queryKey }))
