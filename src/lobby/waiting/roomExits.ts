import { closedRoomMessage, isRoomOver } from '@/model/rooms/roomLife'
import type { RoomEndReason, RoomSummary } from '@/model/roomSummary'

type Table = Pick<RoomSummary, 'game' | 'code'>
type Navigation = {
  toTable: (table: Table, isLeaving: boolean) => void
  toLobby: (message: string) => void
}

type RoomUpdate = {
  /** Null when there is no such room any more. */
  room: Pick<RoomSummary, 'game' | 'code' | 'status' | 'endReason'> | null
  seated: boolean
}

/**
 * The ways out of a waiting room. An event, a poll and the player's own press may all tell of the same end or the
 * same start: each way is taken once.
 */
export function createRoomExits({ toTable, toLobby }: Navigation) {
  let wasSeated = false
  let leaving = false
  let shownOut = false
  let atTable = false

  const openTable = (table: Table) => {
    if (atTable) return
    atTable = true
    toTable(table, leaving)
  }
  const showOut = (reason: RoomEndReason | null) => {
    if (leaving || shownOut) return
    shownOut = true
    toLobby(closedRoomMessage(reason))
  }

  return {
    openTable,
    showOut,
    /** While the player is leaving, the room's end shows no toast. */
    setLeaving: (value: boolean) => {
      leaving = value
    },
    /** Called whenever the room record changes. */
    follow: ({ room, seated }: RoomUpdate) => {
      wasSeated ||= seated
      // A visitor who never sat down may go on reading how it ended.
      if (wasSeated && (!room || isRoomOver(room.status))) showOut(room && room.endReason)
      else if (seated && room?.status === 'playing') openTable(room)
    },
  }
}

export type RoomExits = ReturnType<typeof createRoomExits>
