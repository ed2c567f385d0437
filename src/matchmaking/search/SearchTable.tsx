import { router, Stack } from 'expo-router'
import type { RoomSummary } from '@/model/roomSummary'
import { leaveConfirm } from '@/table/leaveConfirm'
import { goHome } from '@/ui/shell/exits'
import { screenStatusBar } from '@/ui/shell/screenStatusBar'
import { useOpenOwnTable } from '@/ui/shell/useOpenOwnTable'
import { useWhenInFront } from '@/ui/shell/useWhenInFront'
import { searchAgainInput } from '../queue/queueRules'
import { useJoinQueue } from '../queue/useJoinQueue'
import { useLeaveQueueOnUnmount } from '../queue/useLeaveQueue'
import { leaveQueueConfirm } from './searchPhase'
import { SearchTableView } from './SearchTableView'
import { useSearchTable } from './useSearchTable'

type Props = { room: RoomSummary; userId: string; onRefresh: () => void }

/** A quick match that is still looking for its players. Another room needs a fresh one: give it the room as key. */
export function SearchTable({ room, userId, onRefresh }: Props) {
  const { code, game } = room
  const whenInFront = useWhenInFront()
  const openOwnTable = useOpenOwnTable()
  const search = useSearchTable({
    room,
    userId,
    onRefresh,
    onLeft: () => whenInFront(goHome),
    onSeated: () => openOwnTable(room),
  })
  const queue = useJoinQueue()
  const { phase, visibleSeats, stake, leave, leaving, leaveError } = search
  // Once the table is being seated, leaving could cost the stake: the seat is kept, and home leads back to it.
  // "Search again" remounts this screen when its answer arrives, which must not give the new seat up.
  useLeaveQueueOnUnmount(() => (phase === 'searching' && !leaving && !queue.pending ? code : null))
  const lost = phase === 'lost'
  const leaveTexts = room.status === 'playing' ? leaveConfirm(room, userId) : leaveQueueConfirm()
  return (
    <>
      {/* A seat must not be lost by a swipe. */}
      <Stack.Screen options={{ animation: 'fade', gestureEnabled: lost, ...screenStatusBar('light') }} />
      <SearchTableView
        room={room}
        currentUserId={userId}
        phase={phase}
        visibleSeats={visibleSeats}
        stake={stake}
        onExit={lost ? goHome : leave}
        exitConfirm={lost ? undefined : leaveTexts}
        onRules={() => router.navigate({ pathname: '/rules/[game]', params: { game } })}
        onLeave={leave}
        leaving={leaving}
        leaveError={leaveError}
        onSearchAgain={() => queue.join(searchAgainInput(room, stake), { replace: true })}
        searchingAgain={queue.pending}
        searchAgainError={queue.error}
      />
    </>
  )
}
