import { z } from 'zod'
import { isExpired, type PlayerSession } from '@/core/authState'
import type { KeyValueStore } from '@/platform/keyValueStore'
import { readStoredJson } from '@/platform/storedJson'

const WITHDRAWALS_KEY = 'Tarvelo-push-withdrawals'

export const WITHDRAWAL_RETRY_MS = 30_000

const withdrawalSchema = z.object({
  token: z.string(),
  userId: z.string(),
  /** Only its owner can withdraw a push token: after a sign-out, with their access token. Null once that has expired. */
  access: z.object({ access_token: z.string(), expires_at: z.number().optional() }).nullable(),
})

type Withdrawal = z.infer<typeof withdrawalSchema>

export type WithdrawalOptions = {
  unregister: (token: string, call: { accessToken: string; signal?: AbortSignal }) => Promise<unknown>
  readSession: () => Promise<PlayerSession | null>
  encryptedStore: KeyValueStore
  now?: () => number
}

/** The push tokens that are still to be unregistered. Each is stored, and retried until the backend confirms it. */
export function createWithdrawals({
  unregister,
  readSession,
  encryptedStore,
  now = Date.now,
}: WithdrawalOptions) {
  let owed: Withdrawal[] = []
  let queue: Promise<unknown> = Promise.resolve()
  let loading: Promise<unknown> | null = null
  let retry: ReturnType<typeof setTimeout> | undefined

  const load = () =>
    (loading ??= readStoredJson(encryptedStore, WITHDRAWALS_KEY, z.array(withdrawalSchema)).then(
      stored => (owed = stored ?? []),
    ))

  const owedWithout = (token: string, userId: string) =>
    owed.filter(other => other.token !== token || other.userId !== userId)

  function keep(next: Withdrawal[]) {
    owed = next
    const write =
      next.length > 0
        ? encryptedStore.setItem(WITHDRAWALS_KEY, JSON.stringify(next))
        : encryptedStore.removeItem(WITHDRAWALS_KEY)
    return write.catch(() => {})
  }

  async function send(withdrawal: Withdrawal, signal?: AbortSignal) {
    const session = await readSession()
    const access = session?.user.id === withdrawal.userId ? session : withdrawal.access
    // Nothing more can be done before the player signs in here again.
    if (!access) return
    if (access !== session && isExpired(access, now()))
      return keep(owed.map(other => (other === withdrawal ? { ...other, access: null } : other)))
    try {
      await unregister(withdrawal.token, { accessToken: access.access_token, signal })
      await keep(owed.filter(other => other !== withdrawal))
    } catch {
      clearTimeout(retry)
      retry = setTimeout(() => void sendOwed(), WITHDRAWAL_RETRY_MS)
    }
  }

  /** Sends every owed withdrawal, after those already under way. Never fails. */
  const sendOwed = (signal?: AbortSignal) =>
    (queue = queue.then(load).then(() => Promise.all(owed.map(withdrawal => send(withdrawal, signal)))))

  return {
    sendOwed,

    async withdraw(token: string, { user, access_token, expires_at }: PlayerSession, signal?: AbortSignal) {
      await load()
      const others = owedWithout(token, user.id)
      await keep([...others, { token, userId: user.id, access: { access_token, expires_at } }])
      await sendOwed(signal)
    },

    /** For a player who is about to register the token again. Completes when no withdrawal is under way any more. */
    async cancel(token: string, userId: string) {
      await load()
      const others = owedWithout(token, userId)
      if (others.length < owed.length) await keep(others)
      await queue
    },
  }
}
