import type { KeyValueStore } from '@/platform/keyValueStore'

export const RETIRED_STORAGE_MARKER = 'Tarvelo:retired-storage'

/** What the app kept for kharbga, a game that it no longer offers. */
const retiredKeys = ['Tarvelo:practice:kharbga', 'Tarvelo:practice-setup:kharbga']

/** Once per installation, and quietly: a failed attempt is made again at the next start. */
export async function clearRetiredStorage(store: KeyValueStore): Promise<number> {
  try {
    if ((await store.getItem(RETIRED_STORAGE_MARKER)) === '1') return 0
    const kept = await Promise.all(retiredKeys.map(key => store.getItem(key)))
    const left = retiredKeys.filter((_, place) => kept[place] !== null)
    await Promise.all(left.map(key => store.removeItem(key)))
    await store.setItem(RETIRED_STORAGE_MARKER, '1')
    return left.length
  } catch {
    return 0
  }
}
