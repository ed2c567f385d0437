import { useEffect, useEffectEvent, useRef } from 'react'
import { t } from '@/messages'
import type { ChkobbaMatch } from '../match'

type Options = {
  match: ChkobbaMatch | null
  /** The player's own seat; null for a watcher. */
  seatIndex: number | null
  showNotice: (text: string) => void
}

/** Tells players that their time ran out and the server played for them. What happened before they came is old news. */
export function useTimeoutNotice({ match, seatIndex, showNotice }: Options) {
  const move = match?.lastMove
  const timedOut = move && move.seatIndex === seatIndex && move.events.includes('timeout')
  const key = timedOut ? `${match.id}:${move.timestamp}` : null

  const seen = useRef<string | null | undefined>(undefined)
  const tell = useEffectEvent(() =>
    showNotice(
      move?.kind === 'opening_keep'
        ? 'Time expired, so you kept your first card.'
        : t('chkobba.timerAutoPlayed'),
    ),
  )
  const loaded = match !== null
  useEffect(() => {
    if (!loaded) return
    const isFirst = seen.current === undefined
    if (!isFirst && (key === null || key === seen.current)) return
    seen.current = key
    if (!isFirst) tell()
  }, [loaded, key])
}
