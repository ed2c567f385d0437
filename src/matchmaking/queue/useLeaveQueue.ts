import { onlineManager } from '@tanstack/react-query'
import { router } from 'expo-router'
import { useEffect, useEffectEvent } from 'react'
import { useAuth } from '@/core/auth'
import { TIMED_OUT, withDeadline } from '@/core/deadline'
import { useSingleMutation } from '@/core/hooks/useSingleMutation'
import { queryClient } from '@/core/queryClient'
import { t } from '@/messages'
import { type ActiveRoom, fetchActiveRoom } from '@/model/rooms/activeRoom'
import { forgetRoom } from '@/model/rooms/forgetRoom'
import { rereadRoomsAndPoints } from '@/model/rooms/rereadRoomsAndPoints'
import { roomKeys } from '@/model/rooms/roomKeys'
import { roomOnScreen } from '@/model/rooms/roomOnScreen'
import { exitErrorKey, leaveRoomByCode } from '@/model/rooms/roomOperations'
import { isSeatedAt } from '@/model/rooms/roomSeats'
import type { RoomSummary } from '@/model/roomSummary'
import { toast } from '@/ui/feedback/toast'

/** The room as the player knows it. */
type QueuedRoom = Pick<RoomSummary, 'code' | 'status'>
type StartedMatch = Pick<RoomSummary, 'code' | 'game'>

/** Joins and exits run one after another: on a slow line a late exit would give up the next seat. */
export const queueScope = { id: 'queue' }

/** A phone needs up to 10 s to notice that its connection is dead. Further looks keep nobody in the queue. */
const SEAT_LOOKS = 3
const SEAT_LOOK_MS = 4_000

/** Undefined when no look got an answer. */
async function lookAtSeat(userId: string): Promise<ActiveRoom | null | undefined> {
  const looks: Promise<ActiveRoom | null | undefined>[] = []
  do {
    const look = fetchActiveRoom(userId, new AbortController().signal)
    // Without a network no other look gets an answer either.
    looks.unshift(look.catch(() => (onlineManager.isOnline() ? new Promise<never>(() => {}) : undefined)))
    const seat = await withDeadline(Promise.race(looks), SEAT_LOOK_MS)
    if (seat === TIMED_OUT) continue
    // After a standstill all answers come at once, and the newest knows best.
    const newest = await withDeadline(looks[0], 500)
    return newest === TIMED_OUT ? seat : newest
  } while (looks.length < SEAT_LOOKS && onlineManager.isOnline())
}

/** Gives up a seat in the queue. A match that has begun there unnoticed is kept: it is the answer, otherwise null. */
export function useQueueExit() {
  const { user } = useAuth()
  return useSingleMutation({
    scope: queueScope,
    mutationFn: async ({ code, status }: QueuedRoom): Promise<StartedMatch | null> => {
      if (user && status !== 'playing') {
        const seat = await lookAtSeat(user.id)
        if (seat?.code === code && seat.status === 'playing') return seat
        // Meanwhile an event may have told of the match, and the player may sit at its table.
        const room = queryClient.getQueryData<RoomSummary | null>(roomKeys.detail(code))
        if (seat === undefined && room?.status === 'playing' && isSeatedAt(room, user.id)) return room
      }
      await leaveRoomByCode(code)
      return null
    },
    onSettled: () => rereadRoomsAndPoints(user?.id),
  })
}

/** Gives up a seat in the queue that no screen shows any more. A failure is told by a toast. */
export function useLeaveQueue() {
  const exit = useQueueExit()
  return (code: string) =>
    void exit
      .mutateAsync({ code, status: 'matchmaking' })
      .then(goToMatch, (error: unknown) => toast.error(t(exitErrorKey(error))))
}

function goToMatch(match: StartedMatch | null) {
  if (!match || match.code === roomOnScreen()) return
  const { code, game } = match
  forgetRoom(code)
  router.push({ pathname: '/table/[game]/[code]', params: { game, code } })
}

/**
 * A search that goes away, for whatever reason, leaves the queue: its table would start without the player.
 * `queuedRoom` gives the code of the room in which the player still waits.
 */
export function useLeaveQueueOnUnmount(queuedRoom: () => string | null) {
  const leaveQueue = useLeaveQueue()
  const onUnmount = useEffectEvent(() => {
    const code = queuedRoom()
    if (!code) return
    // A search that only starts anew still shows its room, which the screens tell after this cleanup.
    setTimeout(() => {
      if (code !== roomOnScreen()) leaveQueue(code)
    })
  })
  useEffect(() => () => onUnmount(), [])
}
