import type { KeyValueStore } from '@/platform/keyValueStore'
import { createMemoryStore } from '@/platform/memoryStoreFixture'

/** A device store for tests that can refuse, or make its callers wait. */
export function createUnsteadyStore(records?: Record<string, string>) {
  const memory = createMemoryStore(records)
  const refused = { getItem: false, setItem: false, removeItem: false }
  let gate: Promise<void> = Promise.resolve()

  async function pass(operation: keyof KeyValueStore) {
    await gate
    if (refused[operation]) throw new Error('The device store does not answer.')
  }

  return {
    records: memory.records,
    refused,
    /** Everything asked for from now on waits until the returned function is called. */
    hold() {
      const { promise, resolve } = Promise.withResolvers<void>()
      gate = promise
      return resolve
    },
    getItem: async (key: string) => {
      await pass('getItem')
      return memory.getItem(key)
    },
    setItem: async (key: string, value: string) => {
      await pass('setItem')
      return memory.setItem(key, value)
    },
    removeItem: async (key: string) => {
      await pass('removeItem')
      return memory.removeItem(key)
    },
  }
}
