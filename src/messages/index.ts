import { en } from './en'
import type { MessageKey } from './en'
import { formatMessage } from './formatMessage'
import type { MessageValues } from './formatMessage'

export { formatMessage } from './formatMessage'
export type { Locale, MessageValues } from './formatMessage'
export type { MessageKey } from './en'

/** The text under a key, as players read it. */
export const t = (key: MessageKey, values?: MessageValues): string => formatMessage(en[key], values)

/** Keys from outside (a server's answer, a validator's issue) pass here before they reach `t`. */
export const isMessageKey = (key: string): key is MessageKey => Object.hasOwn(en, key)

/** For an outside key that may be absent or unknown: the fallback is then shown as it is. */
export const tOr = (key: string | null | undefined, fallback: string, values?: MessageValues): string =>
  key && isMessageKey(key) ? t(key, values) : fallback
