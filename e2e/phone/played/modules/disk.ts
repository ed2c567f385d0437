/*
 * Plays two native stores over one `Disk`, whose `full` flag decides whether a change is kept. The
 * storage module changes the disk's own map, while the keystore module changes a copy and writes
 * it back, so whatever was not written back is gone when the next module is made from that disk.
 */
import type { System } from '../../../../scripts/phoneBuild'
import type { Callback, ScriptThread } from '../scriptThread'

/** What outlasts a restart. */
export type Disk = { storage: Map<string, string>; keystore: Map<string, string>; full: boolean }

const FULL = 'database or disk is full'

/**
 * Values are kept as JSON text, so `{ name: 'Ali' }` stores `"Ali"` with its quotes.
 */
export const createDisk = (stored: Record<string, unknown> = {}): Disk => ({
  storage: new Map(Object.entries(stored).map(([key, value]) => [key, JSON.stringify(value)])),
  keystore: new Map(),
  full: false,
})

export function createStorageModule({ soon, own }: ScriptThread, disk: Disk) {
  const { storage } = disk
  // A full disk skips `work` altogether, so a `multiSet` of several pairs stores all of them or
  // none.
  const change = (work: () => void, done: Callback) => {
    if (disk.full) return soon(() => done(own({ message: FULL })))
    work()
    soon(done)
  }
  return {
    getAllKeys: (done: Callback) => soon(() => done(null, own([...storage.keys()]))),
    multiGet(keys: string[], done: Callback) {
      const pairs = keys.map(key => [key, storage.get(key) ?? null])
      soon(() => done(null, own(pairs)))
    },
    multiSet: (pairs: [string, string][], done: Callback) =>
      change(() => pairs.forEach(([key, value]) => storage.set(key, value)), done),
    multiRemove: (keys: string[], done: Callback) =>
      change(() => keys.forEach(key => storage.delete(key)), done),
  }
}

/** On a full disk iOS refuses a secret. Android holds it until the next start, and does not tell. */
export function createKeystoreModule({ answer, soon, realm }: ScriptThread, disk: Disk, system: System) {
  const held = new Map(disk.keystore)
  const save = () => {
    // Replaces the whole map, so the first save after space returns also keeps the secrets held
    // meanwhile.
    if (!disk.full) disk.keystore = new Map(held)
  }
  const refuse = () => new realm.Promise((_, reject) => soon(() => reject(new realm.Error(FULL))))
  return {
    getValueWithKeyAsync: (key: string) => answer(held.get(key) ?? null),
    setValueWithKeyAsync(value: string, key: string) {
      if (disk.full && system === 'ios') return refuse()
      held.set(key, value)
      save()
      return answer()
    },
    deleteValueWithKeyAsync(key: string) {
      held.delete(key)
      save()
      return disk.full ? refuse() : answer()
    },
  }
}
