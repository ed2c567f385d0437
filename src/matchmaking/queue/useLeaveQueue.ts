import { useEffect, useEffectEvent } from 'react'
import { t } from '@/messages'
import { exitErrorKey } from '@/model/rooms/roomOperations'
import { useRoomOperations } from '@/model/rooms/useRoomOperations'
import { toast } from '@/ui/feedback/toast'
import { isSeatGone } from '../search/matchmakingPoller'

/** Gives up a seat in the queue that no screen shows any more. A failure is told by a toast. */
export function useLeaveQueue() {
  const { leave } = useRoomOperations()
  return (code: string) =>
    void leave.mutateAsync(code).catch((error: unknown) => {
      if (!isSeatGone(error)) toast.error(t(exitErrorKey(error)))
    })
}

/**
 * A search that goes away, for whatever reason, leaves the queue: its table would start without the player.
 * `queuedRoom` gives the code of the room in which the player still waits.
 */
export function useLeaveQueueOnUnmount(queuedRoom: () => string | null) {
  const leaveQueue = useLeaveQueue()
  const onUnmount = useEffectEvent(() => {
    const code = queuedRoom()
    if (code) leaveQueue(code)
  })
  useEffect(() => () => onUnmount(), [])
}
