import { useIsFocused } from 'expo-router'
import { useEffect, useEffectEvent, useState } from 'react'
import type { ActiveRoom } from '@/model/rooms/activeRoom'
import { forgetRoom } from '@/model/rooms/forgetRoom'
import { roomOnScreen } from '@/model/rooms/roomOnScreen'
import { useActiveRoom } from '@/model/rooms/useActiveRoom'
import { isSeatOf, type QueueJoinInput } from './queueRules'

type AwaitedSeat = {
  input: QueueJoinInput
  /** What was read earlier does not count. */
  since: number
  enter: (seat: ActiveRoom) => void
}

/**
 * Waits for the seat of a join that seemed to fail: any later read of the active room may find it. It is entered when
 * no other join is under way, and no other screen lies over this one.
 */
export function useLateSeat(joining: boolean) {
  const [awaited, setAwaited] = useState<AwaitedSeat | null>(null)
  const { data: room, dataUpdatedAt } = useActiveRoom(awaited !== null)
  const inFront = useIsFocused()
  const seat = awaited && room && dataUpdatedAt > awaited.since && isSeatOf(awaited.input, room) ? room : null
  const canEnter = seat !== null && inFront && !joining

  const enter = useEffectEvent(() => {
    // The search on screen reads its room by itself, and would give up the seat if it had to start anew.
    if (seat!.code !== roomOnScreen()) forgetRoom(seat!.code)
    awaited!.enter(seat!)
  })
  useEffect(() => {
    if (!canEnter) return
    // A screen that has just come back tells only after this effect which room it shows.
    const timer = setTimeout(() => enter())
    return () => clearTimeout(timer)
  }, [canEnter])

  return setAwaited
}
