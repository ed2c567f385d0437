/*
 * Puts a player into the queue for a game and lets the phone follow it by room code. Both
 * procedures hand the work to the queue functions and shape the resulting room into a list of
 * exactly one row. Each row carries the server's time beside fill_at, so the remaining wait can be
 * worked out without the phone's clock.
 */
import { z } from 'zod'
import type { MatchmakingJoinRow, MatchmakingPollRow } from '@/matchmaking/queue/queueRequests'
import { matchmakingSizes } from '@/matchmaking/queue/queueRules'
import { isStakeTier } from '@/model/points/economy'
import { normalizeRoomCode } from '@/model/rooms/roomCode'
import { gameKey } from '../progress/gameResults'
import { followQueue, joinQueue } from '../rooms/matchmaking'
import { heldSeat, seatsOf } from '../rooms/rooms'
import { procedure, Refusal } from '../state/call'

const serverNow = () => new Date().toISOString()

export const matchmakingProcedures = {
  join_matchmaking: procedure(
    { p_game: z.string(), p_players: z.int(), p_stake: z.int() },
    (call, { p_game, p_players: players, p_stake: stake }): [MatchmakingJoinRow] => {
      const { id: playerId } = call.player
      // The argument is a plain string, so an unknown game gets this refusal instead of failing
      // the schema.
      const game = gameKey.safeParse(p_game).data
      if (!game) throw new Refusal('GAME_UNAVAILABLE')
      // The sizes depend on the game, so this check has to follow the one above.
      if (!matchmakingSizes(game).includes(players)) throw new Refusal('INVALID_PLAYER_COUNT')
      if (!isStakeTier(stake)) throw new Refusal('INVALID_STAKE')

      const room = joinQueue(call, { game, players, stake })
      const { code, fill_at, id: room_id, status } = room
      // This relies on joinQueue having seated the caller in the room it returns; without a seat
      // the destructuring would throw.
      const { seat_index } = heldSeat(call.db, room, playerId)!
      return [{ code, fill_at, room_id, seat_index, server_now: serverNow(), status }]
    },
  ),

  poll_matchmaking: procedure(
    { p_code: z.string().transform(normalizeRoomCode) },
    (call, { p_code }): [MatchmakingPollRow] => {
      const room = followQueue(call, p_code)
      const { code, fill_at, id: room_id, status, target_players } = room
      // The seats are counted after followQueue, so the number includes whatever that call
      // changed.
      const seated_players = seatsOf(call.db, room).length
      return [{ code, fill_at, room_id, seated_players, server_now: serverNow(), status, target_players }]
    },
  ),
}
