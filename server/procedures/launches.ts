/*
 * Opens a private table from the choices made in the wizard. The request id is looked up first, so
 * a retry ends there; otherwise the input is checked as a whole before a room is opened. The
 * launch is then recorded under its request id, the café is credited if one was given, and the
 * player count and rules are kept as the player's preference for that game.
 */
import { z } from 'zod'
import { getPlayerCountOptions } from '@/model/launchDefaults'
import { isStakeTier } from '@/model/points/economy'
import { isValidRoomName, normalizeRoomName } from '@/model/roomName'
import { gameKey } from '../progress/gameResults'
import { checkRules } from '../rooms/houseRules'
import { findRoom, openRoom } from '../rooms/rooms'
import { procedure, Refusal } from '../state/call'
import type { Database } from '../state/database'
import { describeRoom } from './rooms'

/** What the wizard chose. Each choice has a refusal of its own. */
function readTable(input: Record<string, unknown>) {
  // The input is an untyped record, so each field is proved here, and the first that fails decides
  // the refusal. The game comes first because the player counts and the rules depend on it.
  const game = gameKey.safeParse(input.game).data
  if (!game) throw new Refusal('GAME_UNAVAILABLE')
  if (typeof input.name !== 'string' || !isValidRoomName(input.name)) throw new Refusal('INVALID_ROOM_NAME')
  const players = getPlayerCountOptions(game).find(count => count === input.targetPlayers)
  if (!players) throw new Refusal('INVALID_PLAYER_COUNT')
  // Comparing with undefined and null, instead of testing for a falsy value, lets a stake of 0
  // reach the tier check rather than count as missing.
  if (input.stake === undefined || input.stake === null) throw new Refusal('STAKE_REQUIRED')
  if (typeof input.stake !== 'number' || !isStakeTier(input.stake)) throw new Refusal('INVALID_STAKE')
  return {
    game_key: game,
    name: normalizeRoomName(input.name),
    target_players: players,
    rules: checkRules(game, input.rules, players),
    stake_points: input.stake,
  }
}

/** Games at a café's tables count for its champions. The id comes from a link: one that is unknown is ignored. */
function creditCafe(db: Database, roomId: string, cafeId: unknown) {
  // For an unknown id the select below yields no row, so nothing is inserted and nothing fails.
  if (typeof cafeId !== 'string') return
  db.run('insert into cafe_rooms (room_id, cafe_id) select $roomId, id from cafes where id = $cafeId', {
    roomId,
    cafeId,
  })
}

export const launchProcedures = {
  /** Opens a private table. A retry with the same id gets the same table. */
  launch_room: procedure(
    { p_input: z.record(z.string(), z.unknown()), p_request_id: z.uuid() },
    (call, args) => {
      const { db } = call
      const { id: user_id } = call.player
      const request = { user_id, request_id: args.p_request_id }
      // The player is part of the key, so the same request id from another account is a different
      // launch.
      const launched = db.get<{ room_id: string }>(
        'select room_id from room_launches where user_id = $user_id and request_id = $request_id',
        request,
      )
      // The input of a retry is not looked at: even with other choices it returns the first table.
      if (launched) return describeRoom(findRoom(db, 'id', launched.room_id))

      const table = readTable(args.p_input)
      const room = openRoom(call, user_id, table)
      db.insert('room_launches', { ...request, room_id: room.id })
      creditCafe(db, room.id, args.p_input.cafeId)
      const { game_key, target_players, rules } = table
      // There is one row for each player and game, and a later launch overwrites it. The name and
      // the stake are not kept in it.
      db.insert(
        'game_launch_preferences',
        { user_id, game_key, target_players, rules },
        '(user_id, game_key) do update set target_players = excluded.target_players, rules = excluded.rules',
      )
      return describeRoom(room)
    },
  ),
}
