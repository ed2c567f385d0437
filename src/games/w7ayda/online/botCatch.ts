import type { RoomSummary } from '@/model/roomSummary'
import type { GameActionRequest } from '@/online/actions/gameAction'
import type { UnoPlayerSnapshot } from '../playerSnapshot'
import { w7aydaOnlineRequests } from './requests'

/** Leaves the players a moment to be first. */
export const W7AYDA_BOT_CATCH_DELAY_MS = 700
const RETRY_MS = 300

/** Asks for a bot's catch while a player can be caught and a bot sits there to do it. */
export function w7aydaBotCatchRequest(
  snapshot: UnoPlayerSnapshot,
  { seats }: Pick<RoomSummary, 'seats'>,
): GameActionRequest | null {
  const { status, turnStep, unoWindow } = snapshot
  if (status !== 'playing' || turnStep !== 'w7ayda_window' || !unoWindow) return null
  return seats.some(seat => seat.controlMode !== 'human' && seat.seatIndex !== unoWindow.playerSeat)
    ? w7aydaOnlineRequests.catchAsBot(snapshot)
    : null
}

/** Tries after a moment, and then until the request could start. The returned function ends it. */
export function startBotCatch(send: () => boolean): () => void {
  let timer = setTimeout(function attempt() {
    if (!send()) timer = setTimeout(attempt, RETRY_MS)
  }, W7AYDA_BOT_CATCH_DELAY_MS)
  return () => clearTimeout(timer)
}
