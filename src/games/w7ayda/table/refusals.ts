import { type MessageKey, t } from '@/messages'
import type { UnoPlayerSnapshot } from '../playerSnapshot'
import { UnoRuleError } from '../ruleError'
import { w7aydaCopy as copy } from './copy/unoCopy'

/** The server and the engine refuse with these sentences; players read the catalogue's. */
const refusals = new Map<string, MessageKey>([
  ['Choose a color.', 'w7ayda.error.chooseColor'],
  ['Choose a Draw Four response.', 'w7ayda.error.drawFourResponse'],
  ['Choose a valid W7ayda card.', 'w7ayda.error.invalidCard'],
  ['Choose another player.', 'w7ayda.error.choosePlayer'],
  ['Could not start W7ayda.', 'w7ayda.error.startFailed'],
  ['Could not update the W7ayda table.', 'error.playMove'],
  ['Invalid room code.', 'error.invalidCode'],
  ['Invalid W7ayda turn.', 'w7ayda.error.invalidTurn'],
  ['It is not your turn.', 'w7ayda.error.notYourTurn'],
  ['Only the host can deal W7ayda.', 'w7ayda.error.hostOnlyDeal'],
  ['Start the W7ayda match first.', 'w7ayda.error.startFirst'],
  ['That card cannot be played now.', 'w7ayda.error.cardNotPlayable'],
  ['That card is not in your hand.', 'w7ayda.error.cardMissing'],
  ['That W7ayda move could not be applied.', 'w7ayda.error.moveFailed'],
  ['The bot is holding your seat. Take control first.', 'table.botTakeControlFirst'],
  ['The game server is not configured.', 'error.configuration'],
  ['The W7ayda table is not full yet.', 'w7ayda.error.tableNotFull'],
  ['This drawn card must be played.', 'w7ayda.error.mustPlayDrawn'],
  ['This is not a W7ayda room.', 'w7ayda.error.wrongGame'],
  ['This room is not playing.', 'w7ayda.error.notPlaying'],
  ['W7ayda room not found.', 'w7ayda.error.roomMissing'],
  ['You are not seated here.', 'error.sitFirst'],
  ['You cannot draw now.', 'w7ayda.error.cannotDraw'],
])

/** What the player reads of a refusal. A sentence that is not known is shown as it came. */
export function w7aydaRefusalText(message: string): string {
  const key = refusals.get(message)
  return key ? t(key) : message || t('w7ayda.error.moveFailed')
}

/** The same for what the engine throws on this phone. */
export const w7aydaRefusal = (error: unknown): string =>
  w7aydaRefusalText(error instanceof UnoRuleError ? error.message : '')

/** Why a card of the hand does nothing when it is tapped. */
export function w7aydaTapRefusal(snapshot: UnoPlayerSnapshot, seat: number, busy: boolean): string {
  const { pendingDraw, turnSeat, turnStep } = snapshot
  if (busy || turnStep === 'w7ayda_window') return copy.illegalBusy
  if (seat !== turnSeat) return t('w7ayda.error.notYourTurn')
  if (turnStep === 'draw4_response') return copy.coachChallenge
  if (turnStep !== 'act') return copy.illegalDrawn
  return pendingDraw > 0 ? copy.illegalPenalty : copy.illegalMatch
}
