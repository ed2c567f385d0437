import { announce } from '@/ui/feedback/announce'
import { haptic } from '@/ui/feedback/haptic'
import { useChange } from '../../useChange'
import type { RamiMatch } from '../match'

type Options = {
  isMyTurn: boolean
  localSeatIndex: number | null
  match: RamiMatch | null
  /** Of the match. Whoever stays alone at a table wins it, whatever the points say. */
  winnerSeat: number | null
  recentMove: string | null
}

/** What is felt and read aloud as the match goes on. What happened before the player came is old news. */
export function useRamiFeedback({ isMyTurn, localSeatIndex, match, recentMove, winnerSeat }: Options) {
  const move = match?.lastMove
  useChange(isMyTurn, () => {
    if (isMyTurn) haptic('light')
  })
  useChange(
    move ? [match.id, match.roundNumber, move.timestamp, move.kind, move.seatIndex].join(':') : null,
    () => {
      if (recentMove) announce(recentMove)
    },
  )
  useChange(match && `${match.roundNumber}:${match.status}`, (_now, before) => {
    if (!match || match.status === 'playing' || before !== `${match.roundNumber}:playing`) return
    const winner = match.status === 'finished' ? winnerSeat : match.roundResult?.winnerSeat
    haptic(winner === localSeatIndex ? 'success' : 'warning')
  })
}
