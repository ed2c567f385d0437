/*
 * Closes a finished match: each player still in it gets a result and, at a table with a stake, a
 * push message, and then the room is finished with the list of winners. The match itself is only
 * read; serve has stored it before.
 */
import { payoutForStake } from '@/model/points/economy'
import type { RoomRow } from '@/model/rooms/roomRecord'
import { aboutTable, sendPush } from '../notifications/pushes'
import { recordResult } from '../progress/gameResults'
import { finishRoom, seatsOf } from '../rooms/rooms'
import type { Call } from '../state/call'
import type { ServedMatch } from './onlineGame'
import { onlineGames } from './onlineGames'
import { playedRoom } from './playedRoom'

/** Writes a finished match into its players' histories and pays the winners. Who left for good has no part in it. */
export function settleMatch(call: Call, room: RoomRow, match: ServedMatch) {
  const game = onlineGames[room.game_key]
  const played = playedRoom(call.db, room)
  const winnerIds: string[] = []
  for (const { bot_reason, seat_index, user_id } of seatsOf(call.db, room)) {
    // A player whose seat a bot holds for another reason still gets a result.
    if (!user_id || bot_reason === 'left') continue
    const outcome = game.outcome(match, seat_index, played)
    recordResult(call.db, {
      match_id: match.id,
      user_id,
      game_key: room.game_key,
      room_id: room.id,
      room_name: room.name,
      room_code: room.code,
      completed_at: match.updatedAt,
      ...outcome,
    })
    if (outcome.won) winnerIds.push(user_id)
    if (room.stake_points > 0) {
      const points = payoutForStake(room.stake_points)
      sendPush(call, user_id, {
        kind: outcome.won ? 'match_won' : 'match_lost',
        ...aboutTable(room, { points }),
      })
    }
  }
  // Must follow the loop, which fills winnerIds. Teammates can both be in it, and it stays empty
  // when only seats without a user won.
  finishRoom(call, room, winnerIds)
}
