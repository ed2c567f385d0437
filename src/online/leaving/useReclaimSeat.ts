/*
 * Asks the server to return a seat to the viewer, then refreshes the room and, if there is one,
 * the match snapshot. Success gives a haptic signal and failure a toast.
 */
import { type QueryKey, useMutation } from '@tanstack/react-query'
import { AppError } from '@/core/errors'
import { callProcedure, firstRow } from '@/core/procedures'
import { queryClient } from '@/core/queryClient'
import { t } from '@/messages'
import { normalizeRoomCode } from '@/model/rooms/roomCode'
import { roomKeys } from '@/model/rooms/roomKeys'
import { haptic } from '@/ui/feedback/haptic'
import { toast } from '@/ui/feedback/toast'

async function reclaimSeatControl(code: string): Promise<void> {
  const data = await callProcedure(
    'reclaim_room_seat_control',
    {
      p_code: normalizeRoomCode(code),
    },
    { failure: 'Could not restore your seat.' },
  )
  // An answer without a row counts as a failure, so the cached data is left alone and the error
  // toast appears.
  if (!firstRow(data)) throw new AppError('ROOM_NOT_FOUND', 'That room is unavailable.')
}

/** Takes the viewer's seat back from the bot that holds it. Pending until the table shows it. */
export const useReclaimSeat = ({ code, snapshotKey }: { code: string; snapshotKey: QueryKey | null }) =>
  useMutation({
    mutationKey: ['rooms', 'reclaim', normalizeRoomCode(code)],
    mutationFn: () => reclaimSeatControl(code),
    onSuccess: () => {
      haptic('success')
      const stale = [roomKeys.detail(code), ...(snapshotKey ? [snapshotKey] : [])]
      // Returning this promise keeps the mutation pending until the active queries have been
      // fetched again. `exact` spares other queries whose keys merely begin the same way.
      return Promise.all(stale.map(queryKey => queryClient.invalidateQueries({ queryKey, exact: true })))
    },
    onError: () => toast.error(t('table.takeControlFailed')),
  })
