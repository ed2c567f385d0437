import { normalizeRoomCode } from './roomCode'

/** The query cache's keys for rooms. */
export const roomKeys = {
  all: ['rooms'],
  detail: (code: string) => ['rooms', 'detail', normalizeRoomCode(code)],
}

export const activeRoomKeys = {
  all: ['rooms', 'active'],
  mine: (userId = 'guest') => ['rooms', 'active', userId],
}
