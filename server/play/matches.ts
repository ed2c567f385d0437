import type { RoomRow } from '@/model/rooms/roomRecord'
import { tellRoom } from '../realtime/appEvents'
import { seatsOf } from '../rooms/rooms'
import type { Call } from '../state/call'
import type { Database } from '../state/database'
import type { ServedMatch } from './onlineGame'
import { onlineGames } from './onlineGames'

/** How long the players look at a round's result before the server deals for them. */
const RESULT_PAUSE = 15_000

/** A room has one match at most. */
export const readMatch = (db: Database, roomId: string): ServedMatch | undefined =>
  db.get<{ state: ServedMatch }>('select state from matches where room_id = $roomId', { roomId })?.state

/** Stores the match and broadcasts it to everybody at the table, to each as they may see it. */
export function keepMatch(call: Call, room: RoomRow, match: ServedMatch) {
  const { id: roomId, game_key: game } = room
  const { version } = match
  call.db.insert(
    'matches',
    { room_id: roomId, state: match, due_at: dueAt(room, match) },
    '(room_id) do update set state = excluded.state, due_at = excluded.due_at',
  )
  for (const { bot_reason, seat_index, user_id } of seatsOf(call.db, room)) {
    if (!user_id || bot_reason === 'left') continue
    const snapshot = onlineGames[game].wireView(match, seat_index)
    call.broadcast(`notifications:${user_id}`, 'match_snapshot', { game, roomId, version, snapshot })
  }
  tellRoom(call, roomId, { entity: 'match', action: 'update', game, version })
}

/** When the match goes on by itself. */
function dueAt(room: RoomRow, match: ServedMatch): string | null {
  const betweenRounds = onlineGames[room.game_key].stage(match) === 'round_complete'
  return betweenRounds ? later(match.updatedAt, RESULT_PAUSE) : match.turnExpiresAt
}

export const later = (time: string, milliseconds: number): string =>
  new Date(Date.parse(time) + milliseconds).toISOString()
