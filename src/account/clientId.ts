import type { KeyValueStore } from '@/platform/keyValueStore'

const KEY = 'Tarvelo-game-client-id'

/** This installation's id for the device lease. It is made once and outlives every sign-out. */
export async function readClientId(store: KeyValueStore): Promise<string> {
  const known = await store.getItem(KEY)
  if (known) return known
  const id = crypto.randomUUID()
  await store.setItem(KEY, id)
  return id
}
