/*
 * Finds the text for a failed action by its kind and then by the code that normalizeError gives.
 * Requests to watch take a separate path through spectateActionMessage, and a code without a text
 * for its kind falls back to a general one.
 */
import { type AppErrorCode, normalizeError } from '@/core/errors'
import { t } from '@/messages'
import type { SocialAction } from './socialActions'
import { spectateActionMessage } from './spectateFailures'

type Messages = { [code in AppErrorCode]?: string }

const pointsMessages: Messages = {
  INVITEE_INSUFFICIENT_GAME_POINTS: t('points.inviteeInsufficient'),
  INSUFFICIENT_GAME_POINTS: t('points.insufficientForTable'),
}

/**
 * ALREADY_IN_ROOM is left out because its meaning depends on who is seated, so both invitation
 * kinds add their own.
 */
const tableMessages: Messages = {
  ...pointsMessages,
  INVITE_EXPIRED: 'That invitation is no longer open.',
  INVITE_NOT_FOUND: 'That invitation is no longer open.',
  ROOM_FULL: 'Every seat at that table is taken.',
  ROOM_NOT_FOUND: 'That table is gone.',
  ROOM_NOT_WAITING: 'That table has already started.',
  SEAT_TAKEN: t('lobby.seatTaken'),
}

/**
 * Leaving out a kind of action here is a type error, apart from the excluded one.
 */
const messages: { [kind in Exclude<SocialAction['kind'], 'request-spectate'>]: Messages } = {
  'request-friend': pointsMessages,
  'respond-friend': pointsMessages,
  'remove-friend': pointsMessages,
  'send-invitation': { ...tableMessages, ALREADY_IN_ROOM: 'That friend is already sitting at a table.' },
  'respond-invitation': { ...tableMessages, ALREADY_IN_ROOM: t('launch.alreadyInRoom') },
}

/** What to tell a player whose action failed. */
export function socialErrorMessage(error: unknown, kind: SocialAction['kind']): string {
  // This return also narrows kind, without which messages[kind] would not compile.
  if (kind === 'request-spectate') return spectateActionMessage(error)
  return messages[kind][normalizeError(error).code] ?? t('friends.actionError')
}
