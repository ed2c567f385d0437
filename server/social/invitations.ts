/*
 * Lets a seated player call friends to a waiting room, and lets the friend accept or decline. A
 * row lives from the invitation until it is answered or cleaned up after its time. Whether it
 * still counts is worked out on each read from the friendship and the seats, so leaving the table
 * or ending the friendship withdraws it without touching the row.
 */
import { randomUUID } from 'node:crypto'
import { isRoomOver } from '@/model/rooms/roomLife'
import type { RoomRow } from '@/model/rooms/roomRecord'
import { aboutTable, senderName, sendPush } from '../notifications/pushes'
import { readGamePoints } from '../progress/gamePoints'
import { tellPlayer } from '../realtime/appEvents'
import { findRoom, freeSeats, heldSeat, liveRoomOf, takeSeat } from '../rooms/rooms'
import { type Call, Refusal } from '../state/call'
import type { Database } from '../state/database'
import { friendsOf } from './friendships'

type Invitation = {
  id: string
  room_id: string
  inviter_id: string
  invitee_id: string
  created_at: string
  expires_at: string
}

const ANSWER_TIME = 10 * 60_000

/**
 * ISO strings in UTC have a fixed width, so comparing them as text, here and in SQL, compares the
 * times.
 */
const now = () => new Date().toISOString()

/** Invites a friend to the player's waiting room. Inviting again extends the invitation. */
export function inviteFriend(call: Call, inviteeId: string, roomId: string) {
  const { db, player } = call
  const room = findRoom(db, 'id', roomId)
  if (!friendsOf(db, player.id).includes(inviteeId)) throw new Refusal('NOT_FRIENDS')
  if (!heldSeat(db, room, player.id)) throw new Refusal('NOT_ROOM_MEMBER')
  if (isRoomOver(room.status)) throw new Refusal('ROOM_NOT_FOUND')
  if (!isWaitingForFriends(room)) throw new Refusal('ROOM_NOT_WAITING')
  // A friend who waits at another table may still be invited; one who sits at this table or is in
  // a running game may not.
  const friendsRoom = liveRoomOf(db, inviteeId)
  if (friendsRoom?.id === roomId || friendsRoom?.status === 'playing') throw new Refusal('ALREADY_IN_ROOM')
  if (freeSeats(db, room).length === 0) throw new Refusal('ROOM_FULL')
  if (!canAfford(db, inviteeId, room)) throw new Refusal('INVITEE_INSUFFICIENT_GAME_POINTS')

  // Clears overdue rows of all rooms, not just this one. An overdue invitation to the same friend
  // is thus replaced by a new row with a new id.
  db.run('delete from room_invitations where expires_at <= $now', { now: now() })
  const invitation = { room_id: roomId, inviter_id: player.id, invitee_id: inviteeId }
  // A conflict on room and invitee updates the existing row, which keeps its id, so a client that
  // already shows it can still answer. If another player at the table invites the same friend,
  // that player becomes the inviter.
  db.insert(
    'room_invitations',
    { id: randomUUID(), ...invitation, expires_at: new Date(Date.now() + ANSWER_TIME).toISOString() },
    '(room_id, invitee_id) do update set inviter_id = excluded.inviter_id, expires_at = excluded.expires_at',
  )
  tellBoth(call, invitation)
  sendPush(call, inviteeId, { kind: 'room_invite', ...aboutTable(room, { name: senderName(db, player.id) }) })
}

/** Accepting takes a seat at the table and pays the stake. */
export function answerInvitation(call: Call, id: string, accept: boolean) {
  const { db, player } = call
  // Matching the invitee as well keeps the inviter from answering; for them the invitation is not
  // found.
  const invitation = db.get<Invitation>(
    'select * from room_invitations where id = $id and invitee_id = $playerId',
    { id, playerId: player.id },
  )
  if (!invitation) throw new Refusal('INVITE_NOT_FOUND')
  // Declining skips these checks, so an invitation that is overdue or whose table has started can
  // still be cleared away.
  if (accept) {
    const stands = standingInvitations(db, player.id).some(standing => standing.id === id)
    if (!stands || invitation.expires_at <= now()) throw new Refusal('INVITE_EXPIRED')
    // Seating comes before the delete: if `takeSeat` throws, the delete is not reached by this
    // call.
    takeSeat(call, findRoom(db, 'id', invitation.room_id), player.id)
  }
  db.run('delete from room_invitations where id = $id', { id })
  tellBoth(call, invitation)
}

/** An invitation stands for as long as the friend who sent it sits at the table, though its time may be over. */
export function standingInvitations(db: Database, playerId: string): Invitation[] {
  const friends = friendsOf(db, playerId)
  return db
    .all<Invitation>(
      `select * from room_invitations where $playerId in (inviter_id, invitee_id) order by created_at desc`,
      { playerId },
    )
    .filter(({ inviter_id, invitee_id, room_id }) => {
      const room = findRoom(db, 'id', room_id)
      // The list holds invitations sent as well as received, so the friend to check may be on
      // either side.
      const other = playerId === inviter_id ? invitee_id : inviter_id
      return friends.includes(other) && heldSeat(db, room, inviter_id) && !heldSeat(db, room, invitee_id)
    })
}

/**
 * Points are left out here. `canAfford` answers that separately, so a client can tell a full table
 * from a stake that is too high.
 */
export const isActionable = (db: Database, room: RoomRow): boolean =>
  isWaitingForFriends(room) && freeSeats(db, room).length > 0

/**
 * A balance equal to the stake is enough: 200 points pay for a stake of 200.
 */
export const canAfford = (db: Database, playerId: string, { stake_points }: RoomRow): boolean =>
  readGamePoints(db, playerId).balance >= stake_points

/** Nobody can be invited to a quick match. */
const isWaitingForFriends = ({ status, fill_at }: RoomRow) => status === 'waiting' && !fill_at

function tellBoth(call: Call, { inviter_id, invitee_id }: Pick<Invitation, 'inviter_id' | 'invitee_id'>) {
  for (const id of [inviter_id, invitee_id]) tellPlayer(call, id, 'social')
}
