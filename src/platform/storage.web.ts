import type { KeyValueStore } from './keyValueStore'

// Asynchronous like its phone twin, so that a browser that forbids storage rejects instead of throwing.
export const storage: KeyValueStore = {
  getItem: async key => localStorage.getItem(key),
  setItem: async (key, value) => localStorage.setItem(key, value),
  removeItem: async key => localStorage.removeItem(key),
}
