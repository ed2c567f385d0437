import { AppError, type AppErrorCode, normalizeError } from '@/core/errors'
import { callProcedure, firstRow } from '@/core/procedures'
import type { MessageKey } from '@/messages'
import type { GameKey } from '../games'
import type { RoomEndReason, RoomSummary } from '../roomSummary'
import { normalizeRoomCode } from './roomCode'

/** The room as it stands after an operation. */
type RoomState = { code: string; game_key: GameKey }
type RoomExit = { code: string; reason: RoomEndReason | null; status: RoomSummary['status'] }

export const joinRoomByCode = (code: string) => callRoom<RoomState>('join_room_by_code', code)

/** Sits down at a seat. A player who sits there already moves to it. */
export const joinRoomSeat = ({ code, seatIndex }: { code: string; seatIndex: number }) =>
  callRoom<RoomState>('join_room_seat', code, { p_seat_index: seatIndex })

export const startRoomByCode = (code: string) => callRoom<RoomState>('start_room_by_code', code)

export const leaveRoomByCode = (code: string) => exitRoom('leave_room_by_code', code, null)
export const closeRoomByCode = (code: string) => exitRoom('close_room_by_code', code, 'host_closed')

/** Keeps a waiting room open: without its host it closes after a minute. */
export async function heartbeatRoomHost(roomId: string): Promise<void> {
  await callProcedure('heartbeat_room_host', { p_room_id: roomId })
}

async function callRoom<Row>(operation: string, code: string, args: object = {}): Promise<Row> {
  const data = await callProcedure(operation, { p_code: normalizeRoomCode(code), ...args })
  const row = firstRow<Row>(data)
  if (!row) throw new AppError('ROOM_NOT_FOUND', 'That room is unavailable.')
  return row
}

/** Leaving or closing a room that no longer exists counts as a success. So does leaving one that was left already. */
async function exitRoom(operation: string, code: string, reason: RoomEndReason | null): Promise<RoomExit> {
  try {
    return await callRoom<RoomExit>(operation, code)
  } catch (error) {
    const refusal = normalizeError(error).code
    const hasLeft = operation === 'leave_room_by_code' && refusal === 'NOT_ROOM_MEMBER'
    if (refusal !== 'ROOM_NOT_FOUND' && !hasLeft) throw error
    return { code: normalizeRoomCode(code), reason, status: 'finished' }
  }
}

const exitMessages: { [code in AppErrorCode]?: MessageKey } = {
  UNAUTHORIZED: 'common.signInToContinue',
  NOT_ROOM_OWNER: 'table.closeHostOnly',
  ROOM_ALREADY_STARTED: 'table.closeOthersPlaying',
  NOT_ROOM_MEMBER: 'table.leaveNotSeated',
}

export const exitErrorMessageKey = (code: AppErrorCode): MessageKey =>
  exitMessages[code] ?? 'table.exitFailed'

/** What to tell a player who could not leave or close a room. */
export const exitErrorKey = (error: unknown): MessageKey => exitErrorMessageKey(normalizeError(error).code)
