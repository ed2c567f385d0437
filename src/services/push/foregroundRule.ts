import { normalizeRoomOnScreen } from '@/model/rooms/roomOnScreen'
import type { Behavior } from '@/platform/notifications'
import { type PushKind, readPushData } from './pushKinds'

export type ForegroundContext = { roomCode: string | null; updatePrompt: boolean }

function isAboutWhatIsOnScreen(data: unknown, screen: ForegroundContext): boolean {
  const { kind, roomCode } = readPushData(data)
  if (kind === 'app_update') return screen.updatePrompt
  if (!screen.roomCode) return false
  const room = normalizeRoomOnScreen(roomCode)
  if (kind === 'match_ready' || kind === 'seat_taken') return room === screen.roomCode
  // A result that names no table is that of the table at which the player sits.
  if (kind === 'match_won' || kind === 'match_lost') return room === null || room === screen.roomCode
  return false
}

/** A touch on most other banners leads to a tab, and would close the player's table. */
const kindsForTables: (PushKind | undefined)[] = ['match_ready', 'seat_taken', 'order_status', 'app_update']

/** A notification about what is on screen is not shown. At a table, most wait in the system's list without a sound. */
export function foregroundBehavior(data: unknown, screen: ForegroundContext): Behavior {
  const shown = !isAboutWhatIsOnScreen(data, screen)
  const loud = shown && (!screen.roomCode || kindsForTables.includes(readPushData(data).kind))
  return { shouldShowBanner: loud, shouldShowList: shown, shouldPlaySound: loud, shouldSetBadge: false }
}
