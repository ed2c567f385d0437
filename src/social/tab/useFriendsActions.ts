/*
 * Gathers the actions of the friends tab over two sources, the social mutation and the pair of
 * spectate mutations, and turns their pending variables into keys that the buttons compare with
 * their own. Most actions just send a mutation. Accepting an invitation goes further: once it has
 * succeeded, it works out whether the player still belongs at that table before it opens the
 * match.
 */
import { router, useNavigation } from 'expo-router'
import { useEffect, useRef } from 'react'
import { useAuth } from '@/core/auth'
import { readSeat } from '@/model/rooms/findSeat'
import { forgetRoom } from '@/model/rooms/forgetRoom'
import { isScreenOfRoom } from '@/model/rooms/roomOnScreen'
import { toast } from '@/ui/feedback/toast'
import { socialActionKey } from '../socialActions'
import type { Friendship, RoomInvitation, SocialActiveRoom } from '../socialSnapshot'
import { useSocialMutation } from '../useSocialMutation'
import { useSpectateActions } from '../useSpectateActions'
import { watchHref } from '../watchHref'
import type { SpectateRequest } from '../watchRequests'

/** An accepted invitation leads to its table also while the seat can't be read. */
const SEAT_READ_MS = 3_000

type Options = { activeRoom: SocialActiveRoom | null; friends: Friendship[] }

/** What the buttons of the friends tab do, and which of them is pending. */
export function useFriendsActions({ activeRoom, friends }: Options) {
  const { user } = useAuth()
  const navigation = useNavigation()
  const stack = navigation.getParent()
  // Counts how often the screen has lost focus. A ref lets the callback of an answer read the
  // latest number after a wait, and counting causes no render.
  const timesLeft = useRef(0)
  // addListener returns its own unsubscribe function, which the effect hands back as its cleanup.
  useEffect(() => navigation.addListener('blur', () => void timesLeft.current++), [navigation])
  const social = useSocialMutation()
  const { respond, cancel } = useSpectateActions()
  return {
    pendingKey: social.isPending ? socialActionKey(social.variables) : null,
    removing: social.isPending && social.variables.kind === 'remove-friend',
    respondingKey: respond.isPending ? `${respond.variables.requestId}:${respond.variables.approve}` : null,
    cancellingId: cancel.isPending ? cancel.variables : null,

    requestFriend: (profileId: string) => social.mutate({ kind: 'request-friend', profileId }),

    answerFriend: ({ id }: Friendship, accept: boolean) =>
      social.mutate({ kind: 'respond-friend', friendshipId: id, accept }),

    // onSettled runs after success and failure alike, so the sheet closes either way.
    removeFriend: ({ id }: Friendship, onEnd: () => void) =>
      social.mutate({ kind: 'remove-friend', friendshipId: id }, { onSettled: onEnd }),

    invite: ({ friend }: Friendship) => {
      if (!activeRoom) return
      social.mutate(
        { kind: 'send-invitation', inviteeId: friend.id, roomId: activeRoom.id },
        { onSuccess: () => toast.success(`Invitation sent to ${friend.displayName}.`) },
      )
    },

    answerInvitation: ({ id, room: { code } }: RoomInvitation, accept: boolean) => {
      // Taken before sending: if it is 2 here and 3 when the answer arrives, the player has left
      // the screen in between.
      const before = timesLeft.current
      social.mutate(
        { kind: 'respond-invitation', invitationId: id, accept, code },
        {
          onSuccess: async () => {
            if (!accept) return
            // Who was elsewhere meanwhile may have come to the table by "Resume", and left it again.
            const wasAway = timesLeft.current > before
            const seat = wasAway && user ? await readSeat(user.id, SEAT_READ_MS) : undefined
            // An undefined seat, not looked up or not readable, goes on to the table. Null or a
            // seat with another code stops here, so that nobody is pulled back to a table they
            // have left.
            if (seat !== undefined && seat?.code !== code) return
            // Or they are still there.
            if (stack?.getState().routes.some(route => isScreenOfRoom(route, code))) return
            forgetRoom(code)
            // Wherever the player is by now: the stake is paid.
            router.push({ pathname: '/match/[code]', params: { code } })
          },
        },
      )
    },

    // Does nothing for a friend who is at no table.
    watch: ({ friend, room }: Friendship) => {
      if (room) social.mutate({ kind: 'request-spectate', targetUserId: friend.id, roomId: room.id })
    },
    answerWatch: ({ id }: SpectateRequest, approve: boolean) => respond.mutate({ requestId: id, approve }),
    cancelWatch: ({ id }: SpectateRequest) => cancel.mutate(id),
    // The friends are needed to find the game at that table, as the request itself doesn't name
    // it.
    openWatch: (request: SpectateRequest) => router.navigate(watchHref(request, friends)),
  }
}
