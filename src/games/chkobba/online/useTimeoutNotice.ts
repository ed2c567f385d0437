import { useChange } from '@/core/hooks/useChange'
import { t } from '@/messages'
import type { ChkobbaMatch } from '../match'

type Options = {
  match: ChkobbaMatch | null
  /** The player's own seat; null for a watcher. */
  seatIndex: number | null
  showNotice: (text: string) => void
}

/** Tells players that their time ran out and the server played for them, unless that was before the table opened. */
export function useTimeoutNotice({ match, seatIndex, showNotice }: Options) {
  const move = match?.lastMove
  const timedOut = move && move.seatIndex === seatIndex && move.events.includes('timeout')

  useChange(match && `${match.id}:${move?.timestamp}:${timedOut}`, () => {
    if (!timedOut) return
    showNotice(
      move.kind === 'opening_keep'
        ? 'Time expired, so you kept your first card.'
        : t('chkobba.timerAutoPlayed'),
    )
  })
}
