/** A device store of texts by key. A missing key reads as null; a store that can't be reached rejects. */
export type KeyValueStore = {
  getItem: (key: string) => Promise<string | null>
  setItem: (key: string, value: string) => Promise<void>
  removeItem: (key: string) => Promise<void>
}
