/*
 * Lets seated players send reactions and gifts to everyone on the room's channel. Both operations
 * find the table first and answer expected failures as a `refused` result with a reason, not as an
 * error. A gift also costs points: it is checked, paid, recorded in `sent_gifts` and then
 * broadcast, and that record serves both to recognize retries and to space gifts out.
 */
import { z } from 'zod'
import {
  ALL_REACTION_KEYS,
  type GiftKey,
  giftPrice,
  isPremiumReaction,
  TABLE_GIFT_EVENT,
  TABLE_GIFT_KEYS,
  TABLE_REACTION_EVENT,
} from '@/reactions/catalogue'
import type { GiftRefusal, ReactionRefusal } from '@/reactions/refusals'
import { ownsCharacter } from '../procedures/characters'
import { movePoints, readGamePoints } from '../progress/gamePoints'
import { findRoom, heldSeat, seatsOf } from '../rooms/rooms'
import { type Call, operation, Refusal } from '../state/call'
import type { Database } from '../state/database'

/**
 * Milliseconds that must pass between two gifts of one sender, at whatever table.
 */
const GIFT_GAP = 2_000

/**
 * Trimming and capitals come before the length check, so " ab1 " becomes "AB1" and passes with
 * three characters.
 */
const roomCode = z.string().trim().toUpperCase().min(3).max(12)

const refused = <Reason extends GiftRefusal | ReactionRefusal>(reason: Reason) => ({
  kind: 'refused',
  reason,
})

/** The room under that code, if it is a table of this game, and the caller's seat there. */
function findTable({ db, player }: Call, code: string, game?: string) {
  const room = findRoom(db, 'code', code)
  // The two failures stay apart: an empty object means the wrong game and becomes `invalid`, while
  // a room without a seat becomes `not_seated`.
  return room.game_key === game ? { room, seat: heldSeat(db, room, player.id) } : {}
}

type SentGift = { id: string; room_id: string; from_seat: number; to_seat: number; gift: GiftKey }

/**
 * The sender is part of the lookup, so an id used by another player does not count as a retry.
 */
const sentGift = (db: Database, playerId: string, id: string) =>
  db.get<SentGift>('select * from sent_gifts where sender_id = $playerId and id = $id', { playerId, id })

/**
 * ISO times in UTC sort as text in order of time. After a gift at 12:00:00.000, one at
 * 12:00:01.500 is too early, and one at 12:00:02.000 goes through.
 */
const sentLately = (db: Database, playerId: string) =>
  db.get('select 1 from sent_gifts where sender_id = $playerId and sent_at > $limit', {
    playerId,
    limit: new Date(Date.now() - GIFT_GAP).toISOString(),
  }) !== undefined

/** Takes the price from the sender's balance, or tells that it is too low. */
function pay(call: Call, price: number): boolean {
  try {
    movePoints(call, call.player.id, -price)
    return true
  } catch (error) {
    // Any `Refusal` from `movePoints` is read as too low a balance. Other errors go on up, so that
    // a real failure is not shown as an empty purse.
    if (error instanceof Refusal) return false
    throw error
  }
}

/** What players at a table show each other. Everybody there hears of it, the sender included. */
export const reactionOperations = {
  'POST /games/:game/react': operation(
    { emoji: z.enum(ALL_REACTION_KEYS), id: z.string().min(6).max(40), roomCode },
    (call, { emoji, id, roomCode: code }, { game }) => {
      const { room, seat } = findTable(call, code, game)
      if (!room) return refused('invalid')
      if (!seat) return refused('not_seated')
      if (isPremiumReaction(emoji) && !ownsCharacter(call.db, call.player.id, emoji)) {
        return refused('not_owned')
      }
      call.broadcast(`room:${room.id}`, TABLE_REACTION_EVENT, { emoji, id, seatIndex: seat.seat_index })
      return { kind: 'sent' }
    },
  ),

  'POST /games/:game/gift': operation(
    { gift: z.enum(TABLE_GIFT_KEYS), id: z.uuid(), roomCode, toSeat: z.coerce.number().int().min(0).max(9) },
    (call, { gift, id, roomCode: code, toSeat }, { game }) => {
      const { db, player } = call
      // The balance is read when this is called, so a new gift shows what is left after paying,
      // and a retry shows the balance of that moment.
      const sent = (fromSeat: number) => ({
        kind: 'sent',
        balance: readGamePoints(db, player.id).balance,
        fromSeat,
        relayed: true,
      })
      // A retry carries the same id, and is paid only once.
      const earlier = sentGift(db, player.id, id)
      // This comes before the other checks, so a retry succeeds within the gap or after the sender
      // has left the seat, and is not broadcast again.
      if (earlier) return sent(earlier.from_seat)

      const { room, seat } = findTable(call, code, game)
      if (!room) return refused('invalid')
      if (!seat) return refused('not_seated')
      const recipient = seatsOf(db, room).find(({ seat_index }) => seat_index === toSeat)
      if (!recipient || toSeat === seat.seat_index) return refused('invalid')
      if (sentLately(db, player.id)) return refused('throttled')
      // Paying is the last check: a gift refused for its seat or its timing has cost nothing by
      // then.
      if (!pay(call, giftPrice(gift))) return refused('insufficient')

      const fromSeat = seat.seat_index
      db.insert('sent_gifts', {
        id,
        sender_id: player.id,
        room_id: room.id,
        from_seat: fromSeat,
        to_seat: toSeat,
        gift,
        sent_at: new Date().toISOString(),
      })
      call.broadcast(`room:${room.id}`, TABLE_GIFT_EVENT, { fromSeat, gift, id, toSeat })
      return sent(fromSeat)
    },
  ),
}
