/*
 * Wraps the mutations for taking a seat, starting, leaving and closing in handlers that add the
 * feedback and the navigation. A failed seat or close is kept in state for the screen to show,
 * while a failed start or leave becomes a toast. Leaving and closing share one course: the leaving
 * flag goes up before the request, comes down only on failure, and success leads to the lobby.
 */
import { useState } from 'react'
import { queryClient } from '@/core/queryClient'
import { type MessageKey, t } from '@/messages'
import { roomKeys } from '@/model/rooms/roomKeys'
import { exitErrorKey } from '@/model/rooms/roomOperations'
import { useRoomOperations } from '@/model/rooms/useRoomOperations'
import type { RoomSummary } from '@/model/roomSummary'
import { haptic } from '@/ui/feedback/haptic'
import { requireOnline } from '@/ui/feedback/requireOnline'
import { toast } from '@/ui/feedback/toast'
import { goLobby } from '@/ui/shell/exits'
import { useWhenInFront } from '@/ui/shell/useWhenInFront'
import { joinErrorMessage, startErrorMessage } from '../roomErrors'
import type { RoomExits } from './roomExits'

/** What the viewer does in a waiting room. Outlives the room itself, which may be gone before an answer comes. */
export function useRoomActions(code: string, exits: RoomExits) {
  const { joinSeat, start, leave, close } = useRoomOperations()
  const whenInFront = useWhenInFront()
  const [seatError, setSeatError] = useState<string | null>(null)
  const [closeError, setCloseError] = useState<MessageKey | null>(null)

  return {
    seatError,
    pendingSeatIndex: joinSeat.isPending ? joinSeat.variables.seatIndex : null,
    // The stake is not sent with the request; it only serves the wording of a refusal.
    takeSeat(seatIndex: number, { stakePoints: stake }: RoomSummary) {
      // Cleared before the online check, so a tap while offline also removes the old error.
      setSeatError(null)
      if (!requireOnline()) return
      joinSeat.mutate(
        { code, seatIndex },
        {
          onSuccess: () => haptic('success'),
          onError: error => {
            setSeatError(joinErrorMessage(error, { stake }))
            haptic('error')
          },
        },
      )
    },

    startPending: start.isPending,
    start({ targetPlayers }: RoomSummary) {
      if (!requireOnline()) return
      start.mutate(code, {
        onSuccess: ({ game_key: game, code: table }) => {
          // Until the room has been read again, the table would lead back here.
          queryClient.setQueryData<RoomSummary | null>(
            roomKeys.detail(table),
            room => room && { ...room, status: 'playing' },
          )
          exits.openTable({ game, code: table })
        },
        onError: error => whenInFront(() => toast.error(startErrorMessage(error, targetPlayers))),
      })
    },

    exitPending: leave.isPending || close.isPending,
    leave() {
      // Stays raised after a success, so it still holds while the lobby opens; only the error path
      // lowers it.
      exits.setLeaving(true)
      leave.mutate(code, {
        onSuccess: () => whenInFront(goLobby),
        onError: error => {
          exits.setLeaving(false)
          whenInFront(() => toast.error(t(exitErrorKey(error))))
        },
      })
    },

    closeError,
    forgetCloseError: () => setCloseError(null),
    close(onClosed: () => void) {
      setCloseError(null)
      exits.setLeaving(true)
      close.mutate(code, {
        onSuccess: () => {
          // Called directly, before the navigation: the caller hears of the closing even if
          // `whenInFront` holds the lobby back.
          onClosed()
          whenInFront(goLobby)
        },
        onError: error => {
          exits.setLeaving(false)
          // Kept as a message key, unlike `seatError`, which is finished text because it may need
          // the stake.
          setCloseError(exitErrorKey(error))
          haptic('error')
        },
      })
    },
  }
}

export type RoomActionsState = ReturnType<typeof useRoomActions>
