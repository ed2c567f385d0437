import { type AppErrorCode, normalizeError } from '@/core/errors'
import { type MessageKey, t } from '@/messages'

const messages: { [code in AppErrorCode]?: MessageKey } = {
  SPECTATE_EXPIRED: 'friends.spectateExpiredError',
  INVITE_EXPIRED: 'friends.spectateExpiredError',
  NETWORK_ERROR: 'friends.spectateNetworkError',
  SPECTATING_UNAVAILABLE: 'friends.spectateUnavailable',
  NOT_FRIENDS: 'friends.spectateUnavailable',
}

/** What to tell a player who could not ask for, answer or end a watch. */
export const spectateActionMessage = (error: unknown): string =>
  t(messages[normalizeError(error).code] ?? 'friends.spectateActionError')
