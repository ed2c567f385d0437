import type { RoomRow } from '@/model/rooms/roomRecord'
import { endRoom, seatsOf } from '../rooms/rooms'
import type { Call } from '../state/call'
import { readMatch } from './matches'
import { onlineGames } from './onlineGames'
import { playTurnThatIsOver, takeStep } from './turns'

/** How long the server waits for a phone's timeout request before it plays an expired turn itself. */
const PATIENCE = 2_000

/** Whoever is to deal the next round may be gone, and the others can only wait behind the result. */
const DEALER_PATIENCE = 75_000

/** The bots don't play for longer than this at a table that has no player left. */
const LONGEST_ABSENCE = 30 * 60_000

const ago = (milliseconds: number) => new Date(Date.now() - milliseconds).toISOString()

export function playUnattendedMatches(call: Call) {
  const due = call.db.all<RoomRow & { due_at: string }>(
    `select rooms.*, due_at from matches join rooms on rooms.id = room_id
     where status = 'playing' and due_at <= $now`,
    { now: ago(0) },
  )
  for (const { due_at, ...room } of due) {
    const match = readMatch(call.db, room.id)!
    const game = onlineGames[room.game_key]
    const isPlaying = game.stage(match) === 'playing'
    const seats = seatsOf(call.db, room)
    if (seats.some(seat => seat.control_mode === 'human')) {
      if (due_at >= ago(isPlaying ? PATIENCE : DEALER_PATIENCE)) continue
    } else if (seats.every(seat => (seat.control_changed_at ?? '') < ago(LONGEST_ABSENCE))) {
      endRoom(call, room, 'abandoned')
      continue
    }
    if (isPlaying) playTurnThatIsOver(call, room, match)
    else takeStep(call, room, match, game.dealNextRound)
  }
}
