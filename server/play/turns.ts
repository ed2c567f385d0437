import { randomUUID } from 'node:crypto'
import { accepted, refused, type StepResult } from '@/games/stepResult'
import { nextTurnExpiry } from '@/games/turnExpiry'
import type { RoomRow } from '@/model/rooms/roomRecord'
import { findRoom, seatsOf, startRoom } from '../rooms/rooms'
import type { Call } from '../state/call'
import { keepMatch, later, readMatch } from './matches'
import type { ServedMatch, Turn } from './onlineGame'
import { onlineGames } from './onlineGames'
import { playedRoom } from './playedRoom'
import { settleMatch } from './results'
import { countMissedTurn, seatPendingBots } from './seatControl'

/** A bot's delay: long enough for the animation of the move before it. */
const BOT_BEAT = 2_500

/** Extra time for a quick match's first turn: the phones still show who was found when the cards are dealt. */
const INTRODUCTIONS = 9_000

type Served = StepResult<ServedMatch>

export function dealMatch(call: Call, room: RoomRow): Served {
  const id = randomUUID()
  const now = new Date().toISOString()
  const dealt = onlineGames[room.game_key].deal({
    id,
    room: playedRoom(call.db, room),
    random: Math.random,
    now,
  })
  if (!dealt.ok) return dealt
  const match = timeNextTurn(call, room, { ...dealt.match, id, version: 1 })
  const { turnExpiresAt } = match
  return serve(call, room, {
    ...match,
    turnExpiresAt: turnExpiresAt && room.fill_at ? later(turnExpiresAt, INTRODUCTIONS) : turnExpiresAt,
  })
}

/** Starts a full table and deals in one step: no player sees it without its cards. */
export function startMatch(call: Call, room: RoomRow) {
  startRoom(call, room)
  const dealt = dealMatch(call, findRoom(call.db, 'id', room.id))
  if (!dealt.ok) throw new Error(`No cards for a table of ${room.game_key}: ${dealt.message}`)
}

/** Lets the rules judge a step. Unless they refuse it, everybody sees the match after it. */
export function takeStep(
  call: Call,
  room: RoomRow,
  match: ServedMatch,
  step: (turn: Turn<ServedMatch>) => Served | null,
): Served {
  // Players' screens tell two moves apart by their time.
  const now = new Date(Math.max(Date.now(), Date.parse(match.updatedAt) + 1)).toISOString()
  const result = step({ match, room: playedRoom(call.db, room), random: Math.random, now })
  if (!result) return refused('There is nothing to play.')
  if (!result.ok) return result
  seatPendingBots(call, room)
  return serve(call, room, timeNextTurn(call, room, { ...result.match, version: match.version + 1 }))
}

function serve(call: Call, room: RoomRow, match: ServedMatch): Served {
  keepMatch(call, room, match)
  if (onlineGames[room.game_key].stage(match) === 'finished') settleMatch(call, room, match)
  return accepted(match)
}

/** The rules give every seat a player's time. A bot takes its own, at tables without a timer too. */
function timeNextTurn(call: Call, room: RoomRow, match: ServedMatch): ServedMatch {
  const isBot = actingSeat(call, room, match)?.control_mode === 'bot'
  return isBot ? { ...match, turnExpiresAt: later(match.updatedAt, BOT_BEAT) } : match
}

function actingSeat(call: Call, room: RoomRow, match: ServedMatch) {
  const seatIndex = onlineGames[room.game_key].actingSeat(match)
  return seatsOf(call.db, room).find(seat => seat.seat_index === seatIndex)
}

export const isTurnOver = ({ turnExpiresAt }: ServedMatch, time = Date.now()): boolean =>
  turnExpiresAt !== null && time >= Date.parse(turnExpiresAt)

/** Plays a turn that is over: a bot's as it likes, a player's in their place. */
export function playTurnThatIsOver(call: Call, room: RoomRow, match: ServedMatch): Served {
  const game = onlineGames[room.game_key]
  const seat = actingSeat(call, room, match)
  if (!seat) return takeStep(call, room, match, turn => game.endWait?.(turn) ?? null)
  const { seat_index: seatIndex } = seat
  if (seat.control_mode === 'bot') {
    return takeStep(call, room, match, turn => game.playBotTurn({ ...turn, seatIndex }))
  }
  const played = takeStep(call, room, match, turn => game.playExpiredTurn({ ...turn, seatIndex }))
  if (played.ok) countMissedTurn(call, room, seat)
  return played
}

/** Resets the deadline when a seat passes between player and bot during its own turn. */
export function retimeTurnOf(call: Call, playerId: string, roomId: string) {
  const room = findRoom(call.db, 'id', roomId)
  const match = readMatch(call.db, roomId)
  if (!match || room.status !== 'playing') return
  const seat = actingSeat(call, room, match)
  if (seat?.user_id !== playerId) return
  const turnExpiresAt =
    seat.control_mode === 'human'
      ? nextTurnExpiry(match.updatedAt, onlineGames[room.game_key].turnSeconds(match))
      : (match.turnExpiresAt ?? later(new Date().toISOString(), BOT_BEAT))
  if (turnExpiresAt === match.turnExpiresAt) return
  keepMatch(call, room, { ...match, turnExpiresAt, version: match.version + 1 })
}
