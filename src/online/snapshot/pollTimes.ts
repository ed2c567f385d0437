import type { RealtimeStatus } from '@/core/topicRegistry'

export const roomPollInterval = (realtime: RealtimeStatus): number => (realtime === 'live' ? 60_000 : 10_000)

/** Without realtime a table depends on polling. With it, polling only catches up on a lost event. */
export function tablePollInterval(realtime: RealtimeStatus, waitingOnOthers: boolean): number {
  if (realtime !== 'live') return 5_000
  return waitingOnOthers ? 10_000 : 30_000
}

type Waiting = {
  /** Null for somebody who watches. */
  viewerSeatIndex: number | null
  match: { finished: boolean; playing: boolean; turnSeat: number | null } | null
}

/** The next change of the match is not the player's own. */
export function waitsOnOthers({ viewerSeatIndex, match }: Waiting): boolean {
  if (viewerSeatIndex === null || match?.finished) return false
  return !match?.playing || match.turnSeat !== viewerSeatIndex
}
