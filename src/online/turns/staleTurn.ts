import { serverNow as estimatedServerNow } from './serverClock'

/** The next snapshot should be there this long after a turn has run out. */
const STALE_TURN_GRACE_MS = 2_500

type Turn = {
  /** On the server's clock. */
  dueAt: number
  refetch: () => void
  serverNow?: () => number
}

/** Refetches the match shortly after this turn's end, unless the returned function is called before. */
export function watchStaleTurn({ dueAt, refetch, serverNow = estimatedServerNow }: Turn): () => void {
  const timer = setTimeout(refetch, Math.max(0, dueAt - serverNow() + STALE_TURN_GRACE_MS))
  return () => clearTimeout(timer)
}
