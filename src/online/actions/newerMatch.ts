import type { QueryClient, QueryKey } from '@tanstack/react-query'
import { TIMED_OUT } from '@/core/deadline'
import type { MatchSnapshot } from '../adapter'
import type { ActionState } from './gameAction'

const HELD_MS = 1_500

export const OVERTAKEN = Symbol('overtaken')

/**
 * Settles as the request does, or with `OVERTAKEN` once the cache has held a newer match than now for a while: at the
 * latest when the request's own time is up. So does a refusal after a newer match: a phone repeats a request whose
 * answer was lost, and only the second may have been refused. Out of turn, the newer match may be somebody else's.
 */
export function unlessOvertaken<Outcome extends ActionState | typeof TIMED_OUT>(
  request: Promise<Outcome>,
  cache: QueryClient,
  { snapshotKey, seatIndex }: { snapshotKey: QueryKey | null; seatIndex: number | null },
): Promise<Outcome | typeof OVERTAKEN> {
  const match = () => (snapshotKey && cache.getQueryData<MatchSnapshot | null>(snapshotKey)) ?? null
  const version = () => match()?.version ?? 0
  const present = version()
  const inTurn = match()?.turnSeat === seatIndex
  return new Promise((resolve, reject) => {
    let timer: ReturnType<typeof setTimeout> | undefined
    const unsubscribe = cache.getQueryCache().subscribe(() => {
      if (version() > present) timer ??= setTimeout(resolve, HELD_MS, OVERTAKEN)
    })
    const settle = (outcome: Outcome) => {
      const isDone = outcome !== TIMED_OUT && (outcome.kind !== 'refused' || !inTurn)
      resolve(timer && !isDone ? OVERTAKEN : outcome)
    }
    void request.then(settle, reject).finally(() => {
      unsubscribe()
      clearTimeout(timer)
    })
  })
}
