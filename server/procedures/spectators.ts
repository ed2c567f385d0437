/*
 * Carries a watch request from asking through approval to its end, and serves the game to the
 * watcher. Lists are read here from watch_requests and described for the calling player, while
 * asking, answering and ending are handed on to the social module. The watcher names the request,
 * not the room, when reading a game, so the room follows from the watch that was found.
 */
import { z } from 'zod'
import type { ChkobbaMatch } from '@/games/chkobba/match'
import { watchedChkobba } from '../play/chkobba'
import { readMatch } from '../play/matches'
import { findRoom, heldSeat } from '../rooms/rooms'
import {
  answerWatchRequest,
  describeWatch,
  endWatch,
  findWatch,
  hearWatcher,
  requestWatch,
  type WatchRequest,
} from '../social/spectators'
import { procedure } from '../state/call'

const byRequest = { p_request_id: z.string() }

/** Requests that are over stay listed for an hour, so that both sides read how they ended. */
const recent = `requested_at > strftime('%Y-%m-%dT%H:%M:%f', 'now', '-1 hour') or status = 'approved'`

/** Friends ask a player to watch the game, and look on without seeing any hand. */
export const spectatorProcedures = {
  my_spectate_requests: procedure({}, ({ db, player }) =>
    db
      .all<WatchRequest>(
        `select * from watch_requests where $id in (spectator_id, target_id) and (${recent})
         order by requested_at desc`,
        player,
      )
      .map(request => describeWatch(db, request, player.id)),
  ),

  /** Players at the table read every request for it, a watcher their own. */
  room_spectator_snapshot: procedure({ p_room_id: z.string() }, ({ db, player }, { p_room_id }) => {
    // Decides for the whole list: with a seat, all requests for the room pass the filter below,
    // without one only the caller's own.
    const isSeated = heldSeat(db, findRoom(db, 'id', p_room_id), player.id) !== undefined
    return db
      .all<WatchRequest>(`select * from watch_requests where room_id = $p_room_id and (${recent})`, {
        p_room_id,
      })
      .filter(request => isSeated || request.spectator_id === player.id)
      .map(request => describeWatch(db, request, player.id))
  }),

  request_spectate: procedure(
    { p_target_user_id: z.string(), p_room_id: z.string() },
    (call, { p_room_id, p_target_user_id }) => requestWatch(call, p_target_user_id, p_room_id),
  ),

  respond_spectate: procedure({ ...byRequest, p_approve: z.boolean() }, (call, { p_approve, p_request_id }) =>
    answerWatchRequest(call, p_request_id, p_approve),
  ),

  heartbeat_spectator: procedure(byRequest, ({ db, player }, { p_request_id }) =>
    hearWatcher(db, p_request_id, player.id),
  ),

  exit_spectator: procedure(byRequest, (call, { p_request_id }) => {
    // Matching the spectator as well as the id means that the watched player can't end a watch
    // this way.
    const request = call.db.get<WatchRequest>(
      'select * from watch_requests where id = $p_request_id and spectator_id = $id',
      { p_request_id, id: call.player.id },
    )
    if (request) endWatch(call, request)
    // False tells the caller that no such request of theirs exists. The row was read before
    // endWatch, so ending it doesn't alter the answer.
    return request !== undefined
  }),

  read_spectator_chkobba: procedure(byRequest, ({ db, player }, { p_request_id }) => {
    const watch = findWatch(db, p_request_id, player.id)
    // Without a watch the match isn't read at all.
    const match = watch && readMatch(db, watch.room_id)
    // Null covers both cases, no watch and no match. The match itself never leaves here, only the
    // view that watchedChkobba makes of it.
    return match ? watchedChkobba(match as ChkobbaMatch) : null
  }),
}
