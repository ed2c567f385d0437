import { NO_CONNECTION } from '@/core/apiError'
import type { ApiError } from '@/core/apiError'
import { isMessageKey, t } from '@/messages'
import type { GameKey } from '@/model/games'
import type { MatchSnapshot, OnlineAdapter } from '../adapter'

/** Something that a player, or a phone for its player, asks the server to do at the table. */
export type GameActionRequest = { action: string; body: Record<string, unknown> }

export const initializeRequest: GameActionRequest = { action: 'initialize', body: {} }

/** Asks the server to play the timeout of the turn that the snapshot shows. */
export const timeoutRequest = (
  game: GameKey,
  { version }: Pick<MatchSnapshot, 'version'>,
): GameActionRequest => ({
  action: 'timeout',
  // For chkobba the server expects a text here.
  body: { matchVersion: game === 'chkobba' ? String(version) : version },
})

/** What came of a request. `serverNow` is the server's clock at its answer, in milliseconds. */
export type ActionState<Snapshot extends MatchSnapshot = MatchSnapshot> = { serverNow?: number } &
  /** Without a snapshot the move went through, but the match in the answer can't be read. */
  (
    | { kind: 'applied'; snapshot: Snapshot | null }
    | { kind: 'refused'; message: string }
    /** The server says nothing of the match, so it has to be read again. */
    | { kind: 'refetch' }
  )

export const gameActionPath = (game: GameKey, action: string): string => `/games/${game}/${action}`

/** How a game reads the answers to its requests. */
export type AnswerReader<Snapshot extends MatchSnapshot> = Pick<
  OnlineAdapter<Snapshot>,
  'localizeMessage' | 'readSnapshot'
>

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null

export function readActionState<Snapshot extends MatchSnapshot>(
  answer: unknown,
  { localizeMessage, readSnapshot }: AnswerReader<Snapshot>,
): ActionState<Snapshot> {
  if (!isRecord(answer)) return { kind: 'refetch' }
  const clock = Number.isFinite(answer.serverNow) ? { serverNow: answer.serverNow as number } : {}
  if (answer.kind === 'error')
    return { kind: 'refused', message: refusalText(answer, localizeMessage), ...clock }
  return isRecord(answer.snapshot)
    ? { kind: 'applied', snapshot: readSnapshot(answer.snapshot), ...clock }
    : { kind: 'refetch', ...clock }
}

function refusalText(
  { messageKey, message }: Record<string, unknown>,
  localize: (message: string) => string | null,
): string {
  if (typeof messageKey === 'string' && isMessageKey(messageKey)) return t(messageKey)
  if (typeof message === 'string' && message !== '') return localize(message) ?? message
  return t('error.playMove')
}

const needsServerUpdate = 'Online play needs the next Tarvelo server update. Try again later.'

const failures: Record<string, string> = {
  NETWORK: NO_CONNECTION,
  NOT_DEPLOYED: needsServerUpdate,
  NOT_FOUND: needsServerUpdate,
  UNAUTHENTICATED: t('common.signInToContinue'),
  INVALID_REQUEST: t('error.playMove'),
  BAD_RESPONSE: 'The server sent an unexpected answer. Try again.',
}

/** The error text for a request that failed; null for one that was aborted. */
export function actionErrorMessage(error: unknown): string | null {
  if (error instanceof Error && error.name === 'AbortError') return null
  const { code, messageKey } = (error ?? {}) as Partial<ApiError>
  if (messageKey && isMessageKey(messageKey)) return t(messageKey)
  return failures[code ?? ''] ?? t('error.generic')
}
