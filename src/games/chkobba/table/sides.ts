import type { RoomSummary } from '@/model/roomSummary'
import { otherTeam, type Team, teamLabel } from '@/model/teams'

/** At a table of two the sides go by their players' names. */
export function sideName(team: Team, room: RoomSummary, viewerTeam: Team, locale = 'en'): string {
  const player = room.targetPlayers === 2 && room.seats.find(seat => seat.team === team)
  if (player) return player.displayName
  if (locale === 'aeb-TN') return team === viewerTeam ? 'أحنا' : 'الحومة'
  return teamLabel(team, viewerTeam)
}

/** Both sides, the viewer's own first. */
export const sidesSeenBy = (viewerTeam: Team): [Team, Team] => [viewerTeam, otherTeam(viewerTeam)]
