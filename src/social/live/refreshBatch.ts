import { hashKey, type QueryKey } from '@tanstack/react-query'

export const BATCH_WINDOW_MS = 75

/** Batches the query keys of a burst of events, so that each list is refetched once. */
export function createRefreshBatch(refresh: (queryKey: QueryKey) => void) {
  const waiting = new Map<string, QueryKey>()
  let timer: ReturnType<typeof setTimeout> | undefined

  const flush = () => {
    const queryKeys = [...waiting.values()]
    drop()
    for (const queryKey of queryKeys) refresh(queryKey)
  }
  const drop = () => {
    clearTimeout(timer)
    timer = undefined
    waiting.clear()
  }

  return {
    add: (queryKeys: QueryKey[]) => {
      if (queryKeys.length === 0) return
      for (const queryKey of queryKeys) waiting.set(hashKey(queryKey), queryKey)
      timer ??= setTimeout(flush, BATCH_WINDOW_MS)
    },
    drop,
  }
}
