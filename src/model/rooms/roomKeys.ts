import { normalizeRoomCode } from './roomCode'

/** Everything that the application keeps of rooms lies under these keys. */
export const roomKeys = {
  all: ['rooms'],
  detail: (code: string) => ['rooms', 'detail', normalizeRoomCode(code)],
}

export const activeRoomKeys = {
  all: ['rooms', 'active'],
  mine: (userId = 'guest') => ['rooms', 'active', userId],
}
