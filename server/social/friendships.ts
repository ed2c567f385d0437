import type { Database } from '../state/database'

export type FriendshipRow = {
  id: string
  requester_id: string
  addressee_id: string
  status: 'pending' | 'accepted'
  created_at: string
}

/** A player's friends, and the requests that are not answered yet. */
export const friendshipsOf = (db: Database, playerId: string): FriendshipRow[] =>
  db.all('select * from friendships where $playerId in (requester_id, addressee_id)', { playerId })

/** The one of the two who is not the player. */
export const otherOf = ({ requester_id, addressee_id }: FriendshipRow, playerId: string): string =>
  requester_id === playerId ? addressee_id : requester_id

/** The ids of a player's accepted friends. */
export const friendsOf = (db: Database, playerId: string): string[] =>
  friendshipsOf(db, playerId)
    .filter(({ status }) => status === 'accepted')
    .map(friendship => otherOf(friendship, playerId))
