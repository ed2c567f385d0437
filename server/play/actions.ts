/*
 * Answers what a seated player asks of their match. The table and the seat are looked up first,
 * then act decides: an outdated request is settled before the rules are consulted, then come the
 * turn's timeout, the deal, and last the moves of the game. Results pass back as a match, a
 * refusal or null, and answerAction turns them into one shape with the server's time. The match
 * goes out as seen from the asker's seat.
 */
import { z } from 'zod'
import { accepted, refused, type StepResult } from '@/games/stepResult'
import type { MessageKey } from '@/messages'
import type { GameKey } from '@/model/games'
import { normalizeRoomCode } from '@/model/rooms/roomCode'
import type { RoomRow, SeatRow } from '@/model/rooms/roomRecord'
import { heldSeat } from '../rooms/rooms'
import { ApiRefusal, type Call } from '../state/call'
import { readMatch } from './matches'
import type { Move, ServedMatch } from './onlineGame'
import { onlineGames } from './onlineGames'
import { forgetMissedTurns } from './seatControl'
import { dealMatch, isTurnOver, playTurnThatIsOver, takeStep } from './turns'

/** Every request names the table, and most of them the match as its sender saw it. */
export const tableRequest = {
  roomCode: z.string().transform(normalizeRoomCode),
  matchVersion: z.coerce.number().optional(),
  roundNumber: z.number().optional(),
}
type TableRequest = z.infer<z.ZodObject<typeof tableRequest>>

/** A match to show, a refusal, or null: then the phone silently reads the match again. */
type Result = StepResult<ServedMatch> | { ok: false; messageKey: MessageKey } | null

/** What a player asks for at their table. A refusal is an answer like any other. */
export function answerAction(call: Call, game: GameKey, action: string, request: TableRequest) {
  const { db, player } = call
  const room = db.get<RoomRow>('select * from rooms where code = $roomCode and game_key = $game', {
    roomCode: request.roomCode,
    game,
  })
  // Without a room there is no seat either, so the two refusals below are told apart by the room.
  const seat = room && heldSeat(db, room, player.id)
  const result = seat
    ? act(call, room, seat, action, request)
    : refusedAs(room ? 'error.sitFirst' : 'error.roomUnavailable')
  const serverNow = Date.now()
  if (!result) return { serverNow }
  // A good result comes only from act, which runs only with a seat; that is why seat! holds here.
  if (result.ok) return { snapshot: onlineGames[game].view(result.match, seat!.seat_index), serverNow }
  const { ok: _refused, ...reason } = result
  return { kind: 'error', ...reason, serverNow }
}

const refusedAs = (messageKey: MessageKey) => ({ ok: false, messageKey }) as const

function act(call: Call, room: RoomRow, seat: SeatRow, action: string, request: TableRequest): Result {
  const game = onlineGames[room.game_key]
  const match = readMatch(call.db, room.id)
  // An initialize on a dealt match ends here too, so it can't deal twice. Standing before the
  // status check, it still shows the match of a table that has stopped playing.
  if (match && (action === 'initialize' || isOutdated(request, match))) {
    if (sharedActions.has(action)) return accepted(match)
    return game.refusesOutdatedMoves ? refusedAs('error.playMove') : null
  }
  if (room.status !== 'playing') return refusedAs('error.roomEnded')

  // Null when no match exists or the time isn't up by the server's clock, so a phone that asks
  // early just reads again.
  if (action === 'timeout') return match && isTurnOver(match) ? playTurnThatIsOver(call, room, match) : null
  // With fill_at set, any seated player may make the first deal; the next round stays with the
  // host in games that have a hostRefusal.
  const needsHost = action === 'next-round' || (action === 'initialize' && !room.fill_at)
  if (game.hostRefusal && needsHost && room.host_id !== seat.user_id) return refused(game.hostRefusal)
  if (action === 'initialize') return dealMatch(call, room)

  if (!match) return refusedAs('error.playMove')
  const move = action === 'next-round' ? null : findMove(game.moves, action)
  // While a bot holds the seat, its player can make only moves marked forBots. For next-round move
  // is null, so that is refused as well.
  if (seat.control_mode !== 'human' && !move?.forBots) return refusedAs('table.botTakeControlFirst')
  forgetMissedTurns(call, seat)
  if (!move) return takeStep(call, room, match, game.dealNextRound)
  const body = move.body.safeParse(request)
  if (!body.success) return refusedAs('error.playMove')
  return takeStep(call, room, match, turn => move.play({ ...turn, seatIndex: seat.seat_index }, body.data))
}

/** Several phones send these at once: the first is applied, and the others get the current match. */
const sharedActions = new Set(['initialize', 'next-round', 'timeout'])

/**
 * A number left out is replaced by the match's own and so never counts as outdated. Version 4
 * against a match at 5 does.
 */
const isOutdated = ({ matchVersion, roundNumber }: TableRequest, match: ServedMatch) =>
  (matchVersion ?? match.version) !== match.version ||
  (roundNumber ?? match.roundNumber) !== match.roundNumber

/**
 * Looks at own keys only, so an inherited name such as "toString" is answered with 404 and not
 * taken for a move.
 */
function findMove(moves: Record<string, Move<ServedMatch>>, action: string) {
  if (!Object.hasOwn(moves, action))
    throw new ApiRefusal('NOT_FOUND', `There is no ${action}.`, undefined, 404)
  return moves[action]
}
