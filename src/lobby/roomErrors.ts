import { NO_CONNECTION } from '@/core/apiError'
import { type AppErrorCode, normalizeError } from '@/core/errors'
import { type MessageKey, t } from '@/messages'

const START_FAILED_MESSAGE = 'The table could not start. Try again.'

/** The server's own sentence, unless it is a bare code that means nothing to a player. */
function readable(message: string, fallback: string): string {
  const text = message.trim()
  return text === '' || /^[A-Z][A-Z_]+$/.test(text) ? fallback : text
}

type JoinAttempt = {
  /** What a seat costs, where the player could read it before. */
  stake?: number
  /** The code that the player typed. */
  code?: string
}

/** Why a player did not get a seat. */
export function joinErrorMessage(error: unknown, { stake, code }: JoinAttempt): string {
  const failure = normalizeError(error, 'Could not join that table.')
  switch (failure.code) {
    case 'INSUFFICIENT_GAME_POINTS':
      return stake === undefined ? t('points.insufficientForTable') : t('points.insufficient', { stake })
    case 'INVITEE_INSUFFICIENT_GAME_POINTS':
      return t('points.inviteeInsufficient')
    case 'SEAT_TAKEN':
      return t('lobby.seatTaken')
    case 'ROOM_NOT_FOUND':
      return code ? t('match.notFound', { code }) : t('match.startRoomNotFound')
    case 'ROOM_FULL':
      return 'Every seat at that table is taken.'
    case 'ROOM_NOT_WAITING':
      return 'That table has already started.'
    case 'ALREADY_IN_ROOM':
      return t('launch.alreadyInRoom')
    case 'UNAUTHORIZED':
      return t('common.signInToContinue')
    case 'NETWORK_ERROR':
      return NO_CONNECTION
    default:
      return readable(failure.message, 'Could not join that table. Try again.')
  }
}

/** The message for a failed room request. */
function roomActionErrorMessage(error: unknown, fallback: string): string {
  const { code, message } = normalizeError(error, fallback)
  return code === 'NETWORK_ERROR' ? NO_CONNECTION : readable(message, fallback)
}

const startMessages: { [code in AppErrorCode]?: MessageKey } = {
  UNAUTHORIZED: 'match.startSignedOut',
  ROOM_NOT_FOUND: 'match.startRoomNotFound',
  NOT_ROOM_OWNER: 'match.startHostOnly',
  ROOM_NOT_WAITING: 'match.startNotWaiting',
  ROOM_NOT_FULL: 'match.startNeedsPlayers',
}

/** Why the host could not start a table of `target` players. */
export function startErrorMessage(error: unknown, target: number): string {
  const key = startMessages[normalizeError(error).code]
  return key ? t(key, { target }) : roomActionErrorMessage(error, START_FAILED_MESSAGE)
}
