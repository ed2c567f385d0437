import { useEffect, useRef, useState } from 'react'
import type { BeloteMatch } from '../match'
import { recapRounds, recapWaitMs } from './recap'

type Options = { match: BeloteMatch | null; holding: boolean }

/** Shows a round's result once more when another player has dealt on before it could be read. */
export function useBeloteRoundRecap({ holding, match }: Options): {
  round: number | null
  close: () => void
} {
  const [readThrough, setReadThrough] = useState<number | null>(null)
  // Rounds that ended before the table opened get no recap.
  if (match && readThrough === null) setReadThrough(match.roundNumber - 1)

  const { recap, shown } = recapRounds({ holding, match, readThrough: readThrough ?? Infinity })
  const shownSince = useRef<Record<number, number>>({})
  useEffect(() => {
    if (shown === null) return
    const since = shownSince.current[shown] ?? Date.now()
    shownSince.current[shown] = since
    const timer = setTimeout(setReadThrough, recapWaitMs(since, Date.now()), shown)
    return () => clearTimeout(timer)
  }, [shown])

  return { round: recap, close: () => shown !== null && setReadThrough(shown) }
}
