import { z } from 'zod'
import type { GameKey } from '@/model/games'
import type { RoomRow } from '@/model/rooms/roomRecord'
import { readMatch } from '../play/matches'
import { onlineGames } from '../play/onlineGames'
import { heldSeat } from '../rooms/rooms'
import { procedure } from '../state/call'

/** The room's match with the caller's own cards; null while it has none, and for whoever has no seat there. */
const readOwnView = (game: GameKey) =>
  procedure({ p_room_id: z.string() }, ({ db, player }, { p_room_id }) => {
    const room = db.get<RoomRow>('select * from rooms where id = $p_room_id and game_key = $game', {
      p_room_id,
      game,
    })
    const seat = room && heldSeat(db, room, player.id)
    const match = seat && readMatch(db, room.id)
    return match ? onlineGames[game].wireView(match, seat.seat_index) : null
  })

export const matchProcedures = {
  read_player_belote: readOwnView('belote'),
  read_player_chkobba: readOwnView('chkobba'),
  read_player_rami: readOwnView('rami'),
  read_player_w7ayda: readOwnView('w7ayda'),
}
