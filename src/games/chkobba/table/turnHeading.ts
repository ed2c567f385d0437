import { t } from '@/messages'
import type { RoomSummary } from '@/model/roomSummary'
import { isAwaitingOpeningDecision, type ChkobbaMatch } from '../match'
import { sideName } from './sides'

/** Says where the match stands, as the given player sees it. */
export function chkobbaTurnHeading(match: ChkobbaMatch, room: RoomSummary, viewerId: string): string {
  if (match.status === 'finished') {
    const viewerTeam = room.seats.find(seat => seat.userId === viewerId)?.team ?? 'nous'
    return t('chkobba.wins', {
      team: match.winnerTeam ? sideName(match.winnerTeam, room, viewerTeam) : '-',
    })
  }
  if (match.status !== 'playing') return t('chkobba.roundScored')
  const active = room.seats.find(seat => seat.seatIndex === match.turnSeat)
  if (!active) return t('chkobba.turnProgress')
  const own = active.userId === viewerId
  if (isAwaitingOpeningDecision(match)) return openingText(own, active.displayName)
  return own ? t('chkobba.yourTurn') : t('chkobba.playerTurn', { name: active.displayName })
}

/** The table is bare until the first card is decided on; this also stands in its middle. */
export const openingText = (own: boolean, name: string) =>
  own ? t('chkobba.openingYourChoice') : t('chkobba.openingDeciding', { name })
