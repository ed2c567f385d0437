/*
 * Carries a friendship from request to answer to removal, with one row for each pair of players.
 * Each step first looks among the caller's own friendships, so an id that belongs to others is
 * treated as unknown. Changes end by telling both players, and a new request or an acceptance also
 * sends a push to the other one.
 */
import { randomUUID } from 'node:crypto'
import { senderName, sendPush } from '../notifications/pushes'
import { tellPlayer } from '../realtime/appEvents'
import { type Call, Refusal } from '../state/call'
import { type FriendshipRow, friendshipsOf, otherOf } from './friendships'

/** Asking twice is one request, and two who ask each other are friends. */
export function requestFriend(call: Call, otherId: string) {
  const { db, player } = call
  const known = friendshipsOf(db, player.id).find(friendship => otherOf(friendship, player.id) === otherId)
  // If the other player asked first, this accepts. If the caller asked, or they are friends
  // already, `answerFriend` returns false and nothing changes.
  if (known) return void answerFriend(call, known.id, true)
  if (otherId === player.id || !db.get('select 1 from profiles where id = $otherId', { otherId })) {
    throw new Refusal('INVALID_INPUT')
  }
  const request = { id: randomUUID(), requester_id: player.id, addressee_id: otherId }
  // No status is given here; the row has to read back as 'pending' before `answerFriend` will take
  // an answer.
  db.insert('friendships', request)
  sendPush(call, otherId, { kind: 'friend_request', values: { name: senderName(db, player.id) } })
  tellBoth(call, request)
}

/** False when nothing waits for this player's answer. A declined request leaves no trace. */
export function answerFriend(call: Call, id: string, accept: boolean): boolean {
  const request = friendshipsOf(call.db, call.player.id).find(friendship => friendship.id === id)
  // The requester can not accept their own request, and an answered one can not be answered again.
  if (request?.status !== 'pending' || request.addressee_id !== call.player.id) return false
  if (accept) {
    call.db.run(`update friendships set status = 'accepted' where id = $id`, { id })
    const name = senderName(call.db, call.player.id)
    sendPush(call, request.requester_id, { kind: 'friend_accepted', values: { name } })
  } else {
    call.db.run('delete from friendships where id = $id', { id })
  }
  tellBoth(call, request)
  return true
}

/** Either of the two may end it. */
export function removeFriend(call: Call, id: string): boolean {
  const friendship = friendshipsOf(call.db, call.player.id).find(known => known.id === id)
  // A pending request is not removed this way; the addressee declines it through `answerFriend`.
  if (friendship?.status !== 'accepted') return false
  call.db.run('delete from friendships where id = $id', { id })
  // The row is gone by now, so the two ids come from the copy read before.
  tellBoth(call, friendship)
  return true
}

type Pair = Pick<FriendshipRow, 'requester_id' | 'addressee_id'>

function tellBoth(call: Call, { requester_id, addressee_id }: Pair) {
  for (const id of [requester_id, addressee_id]) tellPlayer(call, id, 'social')
}
