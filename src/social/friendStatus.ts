import { t } from '@/messages'
import type { GameKey } from '@/model/games'
import type { Friendship, SocialActiveRoom } from './socialSnapshot'

export const gameName = (game: GameKey): string => t(`game.${game}`)

/** A friend who sits at a table counts as online, whatever presence says. */
export const isFriendOnline = ({ friend, room }: Friendship, online: ReadonlySet<string>): boolean =>
  room !== null || online.has(friend.id)

export function friendActivityText({ friend, room }: Friendship, online: ReadonlySet<string>): string {
  if (!room) return t(online.has(friend.id) ? 'friends.online' : 'friends.offline')
  return t(room.status === 'playing' ? 'friends.inGame' : 'friends.inLobby', { game: gameName(room.game) })
}

/** There is a free chair at the player's table, and the friend could take it. */
export function canInviteFriend({ room }: Friendship, table: SocialActiveRoom | null): boolean {
  if (!table || table.seatedPlayers >= table.targetPlayers) return false
  return room?.status !== 'playing' && room?.id !== table.id
}
