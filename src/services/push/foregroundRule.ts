import { normalizeRoomOnScreen } from '@/model/rooms/roomOnScreen'
import type { Behavior } from '@/platform/notifications'
import { readPushData } from './pushKinds'

export type ForegroundContext = { roomCode: string | null; updatePrompt: boolean }

export function isAboutWhatIsOnScreen(data: unknown, screen: ForegroundContext): boolean {
  const { kind, roomCode } = readPushData(data)
  if (kind === 'app_update') return screen.updatePrompt
  if (!screen.roomCode) return false
  const room = normalizeRoomOnScreen(roomCode)
  if (kind === 'match_ready' || kind === 'seat_taken') return room === screen.roomCode
  // A result that names no table is that of the table at which the player sits.
  if (kind === 'match_won' || kind === 'match_lost') return room === null || room === screen.roomCode
  return false
}

/** A notification about what is on screen shows no banner and plays no sound. */
export function foregroundBehavior(data: unknown, screen: ForegroundContext): Behavior {
  const shown = !isAboutWhatIsOnScreen(data, screen)
  return { shouldShowBanner: shown, shouldShowList: shown, shouldPlaySound: shown, shouldSetBadge: false }
}
