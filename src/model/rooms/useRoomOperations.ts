import { useAuth } from '@/core/auth'
import { useSingleMutation } from '@/core/hooks/useSingleMutation'
import { rereadRoomsAndPoints } from './rereadRoomsAndPoints'
import {
  closeRoomByCode,
  joinRoomByCode,
  joinRoomSeat,
  leaveRoomByCode,
  startRoomByCode,
} from './roomOperations'

/** What a player can do with a room. Afterwards the rooms and, since stakes have moved, the points are read again. */
export const useRoomOperations = () => ({
  join: useRoomOperation('join', joinRoomByCode),
  joinSeat: useRoomOperation('join-seat', joinRoomSeat),
  start: useRoomOperation('start', startRoomByCode),
  leave: useRoomOperation('leave', leaveRoomByCode),
  close: useRoomOperation('close', closeRoomByCode),
})

function useRoomOperation<Input, Result>(name: string, run: (input: Input) => Promise<Result>) {
  const { user } = useAuth()
  return useSingleMutation({
    mutationKey: ['rooms', name, user?.id ?? null],
    mutationFn: run,
    onSettled: () => rereadRoomsAndPoints(user?.id),
  })
}
