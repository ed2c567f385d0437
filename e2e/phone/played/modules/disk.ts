import type { Callback, ScriptThread } from '../scriptThread'

/** What outlasts a restart. */
export type Disk = { storage: Map<string, string>; keystore: Map<string, string> }

export const createDisk = (stored: Record<string, unknown> = {}): Disk => ({
  storage: new Map(Object.entries(stored).map(([key, value]) => [key, JSON.stringify(value)])),
  keystore: new Map(),
})

export const createStorageModule = ({ soon, own }: ScriptThread, { storage }: Disk) => ({
  getAllKeys: (done: Callback) => soon(() => done(null, own([...storage.keys()]))),
  multiGet(keys: string[], done: Callback) {
    const pairs = keys.map(key => [key, storage.get(key) ?? null])
    soon(() => done(null, own(pairs)))
  },
  multiSet(pairs: [string, string][], done: Callback) {
    for (const [key, value] of pairs) storage.set(key, value)
    soon(done)
  },
  multiRemove(keys: string[], done: Callback) {
    for (const key of keys) storage.delete(key)
    soon(done)
  },
})

export const createKeystoreModule = ({ answer }: ScriptThread, { keystore }: Disk) => ({
  getValueWithKeyAsync: (key: string) => answer(keystore.get(key) ?? null),
  setValueWithKeyAsync: (value: string, key: string) => answer(void keystore.set(key, value)),
  deleteValueWithKeyAsync: (key: string) => answer(void keystore.delete(key)),
})
