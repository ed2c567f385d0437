import { closedRoomMessage, isRoomOver } from '@/model/rooms/roomLife'
import type { RoomEndReason, RoomSummary } from '@/model/roomSummary'

type Table = Pick<RoomSummary, 'game' | 'code'>
type Ways = { toTable: (table: Table) => void; toLobby: (message: string) => void }

type Sight = {
  /** Null when there is no such room any more. */
  room: Pick<RoomSummary, 'game' | 'code' | 'status' | 'endReason'> | null
  seated: boolean
}

/**
 * The ways out of a waiting room. An event, a poll and the player's own press may all tell of the same end or the
 * same start: each way is taken once.
 */
export function createRoomExits({ toTable, toLobby }: Ways) {
  let wasSeated = false
  let leaving = false
  let shownOut = false
  let atTable = false

  const openTable = (table: Table) => {
    if (atTable) return
    atTable = true
    toTable(table)
  }
  const showOut = (reason: RoomEndReason | null) => {
    if (leaving || shownOut) return
    shownOut = true
    toLobby(closedRoomMessage(reason))
  }

  return {
    openTable,
    showOut,
    /** Whoever leaves by themselves need not be told that it is over. */
    setLeaving: (value: boolean) => {
      leaving = value
    },
    /** Called with every new sight of the room. */
    follow: ({ room, seated }: Sight) => {
      wasSeated ||= seated
      // A visitor who never sat down may go on reading how it ended.
      if (wasSeated && (!room || isRoomOver(room.status))) showOut(room && room.endReason)
      else if (seated && room?.status === 'playing') openTable(room)
    },
  }
}

export type RoomExits = ReturnType<typeof createRoomExits>
