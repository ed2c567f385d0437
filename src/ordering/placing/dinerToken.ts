import { z } from 'zod'
import { createStore } from 'zustand/vanilla'
import type { KeyValueStore } from '@/platform/keyValueStore'
import { dinerTokenSchema } from '../guestInputs'
import { errorMessage } from '../refusals'

export const DINER_TOKEN_KEY = 'Tarvelo.cafe.dinerToken'

const recordSchema = z.object({
  token: dinerTokenSchema,
  linkedUserId: z
    .string()
    .nullable()
    .transform(id => id || null),
})

/** Who this phone is to the cafés, with or without an account. */
type DinerToken = z.infer<typeof recordSchema>

export function parseDinerToken(text: string | null): DinerToken | null {
  try {
    return recordSchema.parse(JSON.parse(text ?? ''))
  } catch {
    return null
  }
}

/** A linked token earns and spends its player's points, so nobody else who holds the phone may use it. */
export const dinerTokenServes = ({ linkedUserId }: DinerToken, userId: string | null) =>
  linkedUserId === null || linkedUserId === userId

type Parts = {
  storage: KeyValueStore
  newToken: () => string
  /** Ties a token to the signed-in account. */
  link: (token: string) => PromiseLike<{ error: unknown }>
}

export function createDinerTokens({ storage, newToken, link }: Parts) {
  /** Its token is empty until the stored one has been read. */
  const store = createStore<DinerToken>()(() => ({ token: '', linkedUserId: null }))
  const linking = new Map<string, Promise<string>>()
  let loading: Promise<void> | undefined

  function keep(record: DinerToken) {
    store.setState(record)
    storage.setItem(DINER_TOKEN_KEY, JSON.stringify(record)).catch(() => {})
  }

  function rotate() {
    const token = newToken()
    keep({ token, linkedUserId: null })
    return token
  }

  async function load() {
    const stored = parseDinerToken(await storage.getItem(DINER_TOKEN_KEY).catch(() => null))
    if (stored) store.setState(stored)
    else rotate()
  }

  async function tokenFor(userId: string | null) {
    await (loading ??= load())
    const record = store.getState()
    return dinerTokenServes(record, userId) ? record.token : rotate()
  }

  async function linkTo(playerId: string) {
    let token = await tokenFor(playerId)
    if (store.getState().linkedUserId === playerId) return token
    let answer = await link(token)
    if (/TOKEN_ALREADY_LINKED/i.test(errorMessage(answer.error))) {
      token = rotate()
      answer = await link(token)
    }
    if (!answer.error && store.getState().token === token) keep({ token, linkedUserId: playerId })
    return token
  }

  /** The player's token: linked if that could be done, and good for an order either way. */
  function ensureGuestLinked(playerId: string): Promise<string> {
    const flow =
      linking.get(playerId) ??
      linkTo(playerId)
        .catch(() => store.getState().token)
        .finally(() => linking.delete(playerId))
    linking.set(playerId, flow)
    return flow
  }

  return { store, tokenFor, ensureGuestLinked }
}
