import { useEffect, useEffectEvent, useState } from 'react'
import { queryClient } from '@/core/queryClient'
import { t } from '@/messages'
import { pointsKeys } from '@/model/points/gamePoints'
import { rememberedStake } from '@/model/points/tableStake'
import { exitErrorKey } from '@/model/rooms/roomOperations'
import type { RoomSeat, RoomSummary } from '@/model/roomSummary'
import { useQueueExit } from '../queue/useLeaveQueue'
import { searchDeadline } from './matchmakingPoller'
import { type SearchPhase, searchPhase } from './searchPhase'
import { useDeadlinePassed, useMatchmakingPoll } from './useMatchmakingPoll'
import { useSeatReveal } from './useSeatReveal'

type Options = {
  room: RoomSummary
  userId: string
  onLeft: () => void
  /** Refetches the room. Called when the poll disagrees with its record. */
  onRefresh: () => void
  /** The table has started, and everybody at it has been shown. */
  onSeated: () => void
}

export type SearchTableState = {
  phase: SearchPhase
  visibleSeats: readonly RoomSeat[]
  /** Still known after the seat is gone. */
  stake: number
  seatedHere: boolean
  leave: () => void
  /** The leave request is under way, or has succeeded. */
  leaving: boolean
  leaveError: string | null
}

/** The search for a table, from the seat in the queue to the first cards. */
export function useSearchTable({ room, userId, onLeft, onRefresh, onSeated }: Options): SearchTableState {
  const ownSeat = room.seats.find(seat => seat.userId === userId)
  const seatedHere = ownSeat !== undefined
  const inQueue = room.status === 'matchmaking'
  const stake = useLastStake(room, userId)
  const { evicted, fillAtLocal, poll } = useMatchmakingPoll({
    code: room.code,
    seatedSince: inQueue && ownSeat ? (ownSeat.joinedAt ?? '') : null,
  })
  const fillDue = useDeadlinePassed(inQueue ? searchDeadline(fillAtLocal, room.fillAt) : null)
  const { seated, visibleSeats } = useSeatReveal({
    seats: room.seats,
    started: room.status === 'playing',
    onSeated: () => {
      if (seatedHere) onSeated()
    },
  })

  const refresh = useEffectEvent(onRefresh)
  const shown = `${room.status}, ${room.seats.length} seated`
  const known = poll ? `${poll.status}, ${poll.seated_players} seated` : shown
  const difference = known !== shown && `${known}; shown: ${shown}`
  useEffect(() => {
    if (difference) refresh()
  }, [difference])

  useEffect(() => {
    // The stake has come back with the seat.
    if (evicted) void queryClient.invalidateQueries({ queryKey: pointsKeys.summary(userId), exact: true })
  }, [evicted, userId])

  const exit = useQueueExit()
  // A match that has begun is no exit: once the room is read again, the search leads there.
  const leaving = exit.isPending || exit.data === null
  return {
    phase: searchPhase({ evicted, fillDue, leaving, seated, seatedHere, status: room.status }),
    visibleSeats,
    stake,
    seatedHere,
    leave: () => {
      if (leaving) return
      const { code, status } = room
      exit.mutate({ code, status }, { onSuccess: match => !match && onLeft() })
    },
    leaving,
    leaveError: exit.error && t(exitErrorKey(exit.error)),
  }
}

function useLastStake(room: RoomSummary, userId: string): number {
  const [last, setLast] = useState(room.stakePoints)
  const stake = rememberedStake(last, room, userId)
  if (stake !== last) setLast(stake)
  return stake
}
