import { z } from 'zod'
import { answerFriend, removeFriend, requestFriend } from '../social/friendRequests'
import { answerInvitation, inviteFriend } from '../social/invitations'
import { describeCircle } from '../social/socialSnapshot'
import { procedure } from '../state/call'

/** Players find each other, become friends and call each other to their tables. */
export const socialProcedures = {
  social_snapshot: procedure({}, ({ db, player }) => describeCircle(db, player.id)),

  search_profile_exact: procedure(
    { p_username: z.string() },
    (call, { p_username }) =>
      call.player &&
      call.db.all(
        'select id, username, display_name, avatar_color from profiles where username = $p_username',
        { p_username },
      ),
  ),

  request_friend: procedure({ p_addressee_id: z.string() }, (call, { p_addressee_id }) =>
    requestFriend(call, p_addressee_id),
  ),

  respond_friend: procedure(
    { p_friendship_id: z.string(), p_accept: z.boolean() },
    (call, { p_accept, p_friendship_id }) => answerFriend(call, p_friendship_id, p_accept),
  ),

  remove_friend: procedure({ p_friendship_id: z.string() }, (call, { p_friendship_id }) =>
    removeFriend(call, p_friendship_id),
  ),

  send_room_invitation: procedure(
    { p_invitee_id: z.string(), p_room_id: z.string() },
    (call, { p_invitee_id, p_room_id }) => inviteFriend(call, p_invitee_id, p_room_id),
  ),

  respond_room_invitation: procedure(
    { p_invitation_id: z.string(), p_accept: z.boolean() },
    (call, { p_accept, p_invitation_id }) => answerInvitation(call, p_invitation_id, p_accept),
  ),
}
