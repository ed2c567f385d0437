/*
 * Gives a table its way out: the confirmation to show, a flag while leaving runs, and the `leave`
 * action. `leave` ends a watch, goes home directly, or closes or leaves the room on the server
 * before navigating.
 */
import { useRef, useState } from 'react'
import { t } from '@/messages'
import { exitErrorKey } from '@/model/rooms/roomOperations'
import { useRoomOperations } from '@/model/rooms/useRoomOperations'
import type { RoomSummary } from '@/model/roomSummary'
import { leaveClosesTable, leaveConfirm } from '@/table/leaveConfirm'
import type { ExitConfirm } from '@/table/LeaveQuestion'
import { toast } from '@/ui/feedback/toast'
import { goFriends, goHome } from '@/ui/shell/exits'
import { useWhenInFront } from '@/ui/shell/useWhenInFront'
import { exitSpectator } from '../spectators/spectatorRequests'

type Options = {
  room: RoomSummary | null
  viewerId: string
  /** Given while the viewer watches. */
  watchId: string | null
  finished: boolean
}

export type TableExit = {
  /** The confirmation to show before leaving. */
  confirm: ExitConfirm | null
  exiting: boolean
  leave: () => void
}

export function useLeaveTable({ room, viewerId, watchId, finished }: Options): TableExit {
  const operations = useRoomOperations()
  const whenInFront = useWhenInFront()
  const [exiting, setExiting] = useState(false)
  // A second tap can come before the next render.
  const leaving = useRef(false)

  // The ref blocks a repeated call at once, while the state redraws the screen. Both must change
  // together.
  const setLeaving = (next: boolean) => {
    leaving.current = next
    setExiting(next)
  }

  function leave() {
    if (leaving.current) return
    if (watchId) {
      setLeaving(true)
      const goBack = () => whenInFront(goFriends)
      // Both outcomes lead to the friends screen, so a failed request doesn't hold a watcher at
      // the table.
      exitSpectator(watchId).then(goBack, goBack)
      return
    }
    // Without a room, or after the match, there is nothing to give up, so no request is sent.
    if (!room || finished) {
      goHome()
      return
    }
    setLeaving(true)
    const closes = room.hostId === viewerId && leaveClosesTable(room, viewerId)
    const operation = closes ? operations.close : operations.leave
    // After success the lock stays on, so further taps do nothing. Only a failure releases it, and
    // the player can try again.
    operation.mutateAsync(room.code).then(
      () => whenInFront(goHome),
      error => {
        setLeaving(false)
        whenInFront(() => toast.error(t(exitErrorKey(error))))
      },
    )
  }

  return { confirm: room && leaveConfirm(room, viewerId), exiting, leave }
}
