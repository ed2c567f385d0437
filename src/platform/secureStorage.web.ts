/*
 * Keeps its pairs in one IndexedDB table. Each call opens the database, sends one request in a
 * transaction of its own and closes the connection again, so calls share no open handle.
 */
import type { KeyValueStore } from './keyValueStore'

const TABLE = 'secrets'

// Browsers have no keystore. A database of its own keeps the keys apart from what they decipher.
function openDatabase(): Promise<IDBDatabase> {
  const opening = indexedDB.open('tarvelo-keys', 1)
  // Fires only when the database is new or its version rises, the one moment when a table may be
  // created.
  opening.addEventListener('upgradeneeded', () => opening.result.createObjectStore(TABLE))
  return answerOf(opening)
}

async function withTable<T>(mode: IDBTransactionMode, ask: (table: IDBObjectStore) => IDBRequest<T>) {
  const database = await openDatabase()
  try {
    return await answerOf(ask(database.transaction(TABLE, mode).objectStore(TABLE)))
  } finally {
    // Runs after a failed request too; a connection left open would block a later upgrade.
    database.close()
  }
}

const answerOf = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.addEventListener('success', () => resolve(request.result))
    request.addEventListener('error', () => reject(request.error))
  })

export const secureStorage: KeyValueStore = {
  getItem: async key => (await withTable('readonly', table => table.get(key))) ?? null,
  // The table has no key path, so the key follows the value.
  setItem: async (key, value) => void (await withTable('readwrite', table => table.put(value, key))),
  removeItem: key => withTable('readwrite', table => table.delete(key)),
}
