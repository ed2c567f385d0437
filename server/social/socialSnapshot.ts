/*
 * Puts together one player's social view from the friendship, invitation and room tables. Rows
 * become client objects seen from that player's side: the other person is looked up, and the
 * direction says who asked. Nothing is written here, and whether an invitation can be used is
 * worked out at the time of reading.
 */
import type { RoomRow, SeatProfile } from '@/model/rooms/roomRecord'
import type { SocialProfile, SocialSnapshot } from '@/social/socialSnapshot'
import { findRoom, liveRoomOf, seatsOf } from '../rooms/rooms'
import type { Database } from '../state/database'
import { friendshipsOf, otherOf } from './friendships'
import { canAfford, isActionable, standingInvitations } from './invitations'

/** Everything about a player's friends, as the application reads it in one go. */
export function describeCircle(db: Database, playerId: string): SocialSnapshot {
  const activeRoom = liveRoomOf(db, playerId)
  return {
    friendships: friendshipsOf(db, playerId)
      .map(friendship => {
        const friendId = otherOf(friendship, playerId)
        // A friend's room is shown once the friendship is accepted. While a request is pending,
        // this is false and the room is given as null, so a stranger who asks does not learn where
        // the player sits.
        const room = friendship.status === 'accepted' && liveRoomOf(db, friendId)
        return {
          id: friendship.id,
          status: friendship.status,
          direction: directionOf(friendship.requester_id, playerId),
          createdAt: friendship.created_at,
          friend: findPlayer(db, friendId),
          room: room ? describeRoom(room) : null,
        }
      })
      .toSorted((a, b) => a.friend.displayName.localeCompare(b.friend.displayName)),

    invitations: standingInvitations(db, playerId).map(invitation => {
      const room = findRoom(db, 'id', invitation.room_id)
      const { stake_points: stakePoints, target_players: targetPlayers } = room
      // The status is fixed because an answered invitation is deleted, so one that can still be
      // read is unanswered.
      return {
        id: invitation.id,
        status: 'pending',
        direction: directionOf(invitation.inviter_id, playerId),
        createdAt: invitation.created_at,
        expiresAt: invitation.expires_at,
        actionable: isActionable(db, room),
        affordable: canAfford(db, playerId, room),
        inviter: findPlayer(db, invitation.inviter_id),
        room: { ...describeRoom(room), stakePoints, targetPlayers },
      }
    }),

    activeRoom: activeRoom
      ? {
          ...describeRoom(activeRoom),
          targetPlayers: activeRoom.target_players,
          seatedPlayers: seatsOf(db, activeRoom).length,
        }
      : null,
  }
}

/**
 * The asker is the requester of a friendship or the inviter of an invitation.
 */
const directionOf = (askerId: string, playerId: string) =>
  askerId === playerId ? ('outgoing' as const) : ('incoming' as const)

/**
 * Passes on just these fields of the room row; callers add stake or seat numbers where they are
 * wanted.
 */
const describeRoom = ({ id, code, name, game_key, status }: RoomRow) => ({
  id,
  code,
  name,
  game: game_key,
  status,
})

/**
 * The id must belong to an existing profile, otherwise `describePlayer` throws and the whole
 * snapshot fails.
 */
const findPlayer = (db: Database, id: string) =>
  describePlayer(db.get<SeatProfile>('select * from profiles where id = $id', { id })!)

/** A player as friends and watchers see them. */
export const describePlayer = ({ id, username, display_name, avatar_color }: SeatProfile): SocialProfile => ({
  id,
  username: username!,
  displayName: display_name ?? username!,
  avatarColor: avatar_color ?? 'bg-red',
})
