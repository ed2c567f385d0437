import type { KeyValueStore } from './keyValueStore'

/** A device store for tests. Its records can be read and changed directly. */
export function createMemoryStore(records: Record<string, string> = {}): KeyValueStore & {
  records: Map<string, string>
} {
  const map = new Map(Object.entries(records))
  return {
    records: map,
    getItem: async key => map.get(key) ?? null,
    setItem: async (key, value) => void map.set(key, value),
    removeItem: async key => void map.delete(key),
  }
}
