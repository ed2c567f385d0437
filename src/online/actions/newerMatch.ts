import type { QueryClient, QueryKey } from '@tanstack/react-query'
import { TIMED_OUT } from '@/core/deadline'
import type { MatchSnapshot } from '../adapter'

const HELD_MS = 1_500

export const OVERTAKEN = Symbol('overtaken')

/**
 * Settles as the request does, or with `OVERTAKEN` once the cache has held a newer match than now for a while: at the
 * latest when the request's own time is up.
 */
export function unlessOvertaken<Answer>(
  request: Promise<Answer>,
  cache: QueryClient,
  matchKey: QueryKey | null,
): Promise<Answer | typeof OVERTAKEN> {
  const version = () => (matchKey && cache.getQueryData<MatchSnapshot | null>(matchKey)?.version) ?? 0
  const present = version()
  return new Promise((resolve, reject) => {
    let timer: ReturnType<typeof setTimeout> | undefined
    const unsubscribe = cache.getQueryCache().subscribe(() => {
      if (version() > present) timer ??= setTimeout(resolve, HELD_MS, OVERTAKEN)
    })
    const settle = (answer: Answer) => resolve(answer === TIMED_OUT && timer ? OVERTAKEN : answer)
    void request.then(settle, reject).finally(() => {
      unsubscribe()
      clearTimeout(timer)
    })
  })
}
