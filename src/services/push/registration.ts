import { z } from 'zod'
import { withDeadline } from '@/core/deadline'
import type { KeyValueStore } from '@/platform/keyValueStore'
import { readStoredJson } from '@/platform/storedJson'
import { isPhonePlatform } from './permissionRules'
import { createWithdrawals, type WithdrawalOptions } from './withdrawals'

export const PUSH_TOKEN_KEY = 'Tarvelo:push-token'
export const PUSH_REGISTERED_KEY = 'Tarvelo:push-registered'

const RENEW_MS = 24 * 3_600_000
/** The library's own request for the token has no time limit. */
const TOKEN_TIMEOUT_MS = 30_000

const savedSchema = z.object({ userId: z.string(), token: z.string().min(1), at: z.number() })

type SavedPushRegistration = z.infer<typeof savedSchema>

export type PushRegistrationState = { userId: string | null; leaseHeld: boolean; allowed: boolean }

type Options = WithdrawalOptions & {
  platform: string
  getToken: () => Promise<unknown>
  register: (token: string, platform: string) => Promise<unknown>
  storage: KeyValueStore
}

const keyOf = (userId: string, token: string) => `${userId}:${token}`
const ignore = () => null

/** Registers this phone's push token with the backend. Nothing here fails: the next `sync` tries again. */
export function createPushRegistration({ platform, storage, now = Date.now, ...service }: Options) {
  /** When each pair of player and token was last sent. */
  const sentAt = new Map<string, number>()
  let heldToken: string | null = null
  let asking: Promise<string | null> | null = null
  let loading: Promise<void> | null = null
  let tokenHasChanged = false
  const withdrawals = createWithdrawals({ ...service, now })
  /** Counts the calls of `unregister`: a registration that one of them has overtaken is void. */
  let unregistrations = 0
  /** True when `sync` was called after the last `unregister`. */
  let wanted = false

  const isFresh = (at: number | undefined) => at !== undefined && now() - at < RENEW_MS

  async function loadSaved() {
    const saved = await readStoredJson(storage, PUSH_REGISTERED_KEY, savedSchema)
    if (!saved || heldToken || !isFresh(saved.at)) return
    sentAt.set(keyOf(saved.userId, saved.token), saved.at)
    if (!tokenHasChanged) heldToken = saved.token
  }

  async function askForToken() {
    const answer = await withDeadline(service.getToken(), TOKEN_TIMEOUT_MS).catch(ignore)
    asking = null
    heldToken = (typeof answer === 'string' && answer.trim()) || null
    return heldToken
  }

  async function save(registration: SavedPushRegistration) {
    await storage.setItem(PUSH_TOKEN_KEY, registration.token).catch(ignore)
    await storage.setItem(PUSH_REGISTERED_KEY, JSON.stringify(registration)).catch(ignore)
  }

  return {
    async sync({ userId, leaseHeld, allowed }: PushRegistrationState) {
      if (!isPhonePlatform(platform) || !userId || !leaseHeld || !allowed) return
      const before = unregistrations
      const isVoid = () => unregistrations !== before
      wanted = true
      await (loading ??= loadSaved())
      const token = heldToken ?? (await (asking ??= askForToken()))
      if (!token || isVoid()) return
      const key = keyOf(userId, token)
      if (isFresh(sentAt.get(key))) return

      // Noted before it is sent, so that a second call meanwhile sends nothing.
      sentAt.set(key, now())
      const session = await service.readSession()
      if (!isVoid()) await withdrawals.cancel(token, userId)
      if (isVoid()) return
      const registered = await service.register(token, platform).then(() => true, ignore)
      if (isVoid()) {
        // The withdrawal may have reached the backend before this registration, so it is sent again.
        if (session && !wanted) await withdrawals.withdraw(token, session)
      } else if (registered) await save({ userId, token, at: sentAt.get(key) ?? now() })
      else sentAt.delete(key)
    },

    repeatWithdrawals: () => withdrawals.sendOwed(),

    tokenChanged() {
      heldToken = null
      tokenHasChanged = true
    },

    /** The token stays known, for whoever signs in on this phone next. */
    async unregister(signal?: AbortSignal) {
      unregistrations++
      wanted = false
      sentAt.clear()
      const session = await service.readSession()
      await storage.removeItem(PUSH_REGISTERED_KEY).catch(ignore)
      const token = heldToken ?? (await storage.getItem(PUSH_TOKEN_KEY).catch(ignore))
      if (token && session && !wanted && isPhonePlatform(platform))
        await withdrawals.withdraw(token, session, signal)
    },
  }
}
