import type { Database } from './database'

/** The ids of a player's accepted friends. */
export const friendsOf = (db: Database, playerId: string): string[] =>
  db
    .all<{ id: string }>(
      `select iif(requester_id = $playerId, addressee_id, requester_id) as id from friendships
       where status = 'accepted' and $playerId in (requester_id, addressee_id)`,
      { playerId },
    )
    .map(friend => friend.id)
