import { z } from 'zod'
import { createStore } from 'zustand/vanilla'
import type { KeyValueStore } from '@/platform/keyValueStore'
import { parseStoredJson } from '@/platform/storedJson'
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

/** Identifies this phone to the cafés, with or without an account. */
type DinerToken = z.infer<typeof recordSchema>

export const parseDinerToken = (text: string | null) => parseStoredJson(text, recordSchema)

/** A linked token earns and spends its player's points, so nobody else who holds the phone may use it. */
export const dinerTokenServes = ({ linkedUserId }: DinerToken, userId: string | null) =>
  linkedUserId === null || linkedUserId === userId

type Parts = {
  storage: KeyValueStore
  newToken: () => string
  /** Ties a token to the signed-in account. */
  link: (token: string) => Promise<unknown>
}

export function createDinerTokens({ storage, newToken, link }: Parts) {
  /** Its token is empty until the stored one has been read. */
  const store = createStore<DinerToken>()(() => ({ token: '', linkedUserId: null }))
  const linking = new Map<string, Promise<string>>()
  let loading: Promise<void> | undefined
  /** The storage may hold a good token, which must not be overwritten. */
  let readFailed = false

  function keep(record: DinerToken) {
    store.setState(record)
    if (!readFailed) storage.setItem(DINER_TOKEN_KEY, JSON.stringify(record)).catch(() => {})
  }

  function rotate() {
    const token = newToken()
    keep({ token, linkedUserId: null })
    return token
  }

  async function read() {
    const stored = await storage.getItem(DINER_TOKEN_KEY).then(parseDinerToken, () => {
      readFailed = true
    })
    if (stored) store.setState(stored)
    else rotate()
  }

  /** Reads the stored token, once in a run. */
  const load = () => (loading ??= read())

  async function tokenFor(userId: string | null) {
    await load()
    const record = store.getState()
    return dinerTokenServes(record, userId) ? record.token : rotate()
  }

  async function linkTo(playerId: string) {
    let token = await tokenFor(playerId)
    if (store.getState().linkedUserId === playerId) return token
    try {
      await link(token)
    } catch (error) {
      if (!/TOKEN_ALREADY_LINKED/i.test(errorMessage(error))) throw error
      token = rotate()
      await link(token)
    }
    if (store.getState().token === token) keep({ token, linkedUserId: playerId })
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

  return { store, load, tokenFor, ensureGuestLinked }
}
