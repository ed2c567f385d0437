import { useEffect, useState } from 'react'
import { SearchTable } from '@/matchmaking/search/SearchTable'
import { isMatchmade } from '@/model/rooms/roomLife'
import { isSeatedAt } from '@/model/rooms/roomSeats'
import { useLiveRoom } from '@/model/rooms/useLiveRoom'
import type { RoomSummary } from '@/model/roomSummary'
import type { OnlineViewer } from '@/online/adapter'
import { toast } from '@/ui/feedback/toast'
import { goLobby } from '@/ui/shell/exits'
import { useOpenOwnTable } from '@/ui/shell/useOpenOwnTable'
import { useWhenInFront } from '@/ui/shell/useWhenInFront'
import { FormingTable } from './FormingTable'
import { createRoomExits } from './roomExits'
import { type RoomLink, RoomNotFound, RoomPlaceholder, RoomUnreachable } from './RoomNotices'
import { useHostHeartbeat } from './useHostHeartbeat'
import { useRoomActions } from './useRoomActions'
import { useRulesNotice } from './useRulesNotice'

const openExits = (
  toTable: ReturnType<typeof useOpenOwnTable>,
  whenInFront: ReturnType<typeof useWhenInFront>,
) =>
  createRoomExits({
    toTable,
    // The end waits until the player looks at the room again: another screen may hold a half-written order.
    toLobby: message =>
      whenInFront(() => {
        toast.info(message)
        goLobby()
      }),
  })

/** Whatever room lies behind the code: a private table that forms, or a quick match that looks for players. */
export function PlayerWaitingRoom({ viewer, ...link }: RoomLink & { viewer: OnlineViewer }) {
  const whenInFront = useWhenInFront()
  const openOwnTable = useOpenOwnTable()
  const [exits] = useState(() => openExits(openOwnTable, whenInFront))
  const actions = useRoomActions(link.code, exits)
  const { query, realtime } = useLiveRoom({
    code: link.code,
    userId: viewer.id,
    displayName: viewer.displayName,
    onRoomDeleted: reason => {
      if (quickMatch) refresh()
      else exits.showOut(reason)
    },
  })
  const { data: room = null, isSuccess } = query
  const quickMatch = useQuickMatch(room, isSuccess)
  const showsSearch = useShowsSearch(quickMatch, viewer.id)
  const seated = room !== null && isSeatedAt(room, viewer.id)
  const hosting = room?.hostId === viewer.id
  const refresh = () => void query.refetch()

  useEffect(() => {
    if (isSuccess && !quickMatch) exits.follow({ room, seated })
  }, [exits, isSuccess, quickMatch, room, seated])
  useRulesNotice(room, seated && !hosting)
  useHostHeartbeat(hosting && room.status === 'waiting' ? room.id : null)

  if (query.isPending) return <RoomPlaceholder {...link} />
  if (quickMatch && showsSearch) {
    return <SearchTable key={quickMatch.id} room={quickMatch} userId={viewer.id} onRefresh={refresh} />
  }
  if (room) {
    return (
      <FormingTable
        room={room}
        viewerId={viewer.id}
        presence={realtime}
        actions={actions}
        onRefresh={query.refetch}
      />
    )
  }
  return query.isError ? <RoomUnreachable {...link} onRetry={refresh} /> : <RoomNotFound {...link} />
}

/** A quick match stays on screen when its room is gone: the search tells the player why. */
function useQuickMatch(room: RoomSummary | null, known: boolean): RoomSummary | null {
  const [last, setLast] = useState<RoomSummary | null>(null)
  // One that starts before it has a time to be filled is still the same quick match.
  const current = room && (isMatchmade(room) || room.id === last?.id) ? room : null
  if (current && current !== last) setLast(current)
  return room || !known ? current : last
}

/** A search that was shown stays, also when the match begins without the player: it tells them of the lost seat. */
function useShowsSearch(quickMatch: RoomSummary | null, viewerId: string): boolean {
  const [shownFor, setShownFor] = useState<string | null>(null)
  if (!quickMatch) return false
  const shows =
    quickMatch.id === shownFor || quickMatch.status !== 'playing' || isSeatedAt(quickMatch, viewerId)
  if (shows && quickMatch.id !== shownFor) setShownFor(quickMatch.id)
  return shows
}
