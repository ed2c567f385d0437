import { ctr } from '@noble/ciphers/aes.js'
import { bytesToHex, bytesToUtf8, hexToBytes, utf8ToBytes } from '@noble/ciphers/utils.js'
import type { KeyValueStore } from '@/platform/keyValueStore'

/**
 * Encrypts texts of any length: the plain store holds the cipher text, and the secure store, which takes
 * only short values, its key. On a full device a text serves until the next start, which finds the one before.
 */
export class LargeSecureStore implements KeyValueStore {
  private readonly values = new Map<string, string | null>()
  private readonly reads = new Map<string, Promise<string | null>>()
  private readonly writes = new Map<string, Promise<void>>()

  constructor(
    private readonly plain: KeyValueStore,
    private readonly secure: KeyValueStore,
  ) {}

  async getItem(key: string): Promise<string | null> {
    const known = this.values.get(key)
    return known === undefined ? (this.reads.get(key) ?? this.startRead(key)) : known
  }

  setItem(key: string, text: string): Promise<void> {
    this.remember(key, text)
    return this.queue(key, async () => {
      // A new key for every text: in counter mode, two texts under one key give both away.
      const cipherKey = crypto.getRandomValues(new Uint8Array(32))
      const cipherText = ctr(cipherKey, firstCounter()).encrypt(utf8ToBytes(text))
      const formerKey = await this.secure.getItem(key).catch(() => null)
      try {
        await this.secure.setItem(key, bytesToHex(cipherKey))
        await this.plain.setItem(key, bytesToHex(cipherText))
      } catch {
        if (formerKey) await this.secure.setItem(key, formerKey)
      }
    })
  }

  removeItem(key: string): Promise<void> {
    this.remember(key, null)
    return this.queue(key, async () => {
      await this.secure.removeItem(key).catch(() => {})
      await this.plain.removeItem(key)
    })
  }

  /** From now on this is the value, whatever a read that is under way brings. */
  remember(key: string, value: string | null) {
    this.values.set(key, value)
    this.reads.delete(key)
  }

  /** The device's record was changed by somebody else: the next read brings it. */
  forget(key: string) {
    this.values.delete(key)
    this.reads.delete(key)
  }

  /** Runs the writes of one key one after the other. A failed one is not reported, and stops none that follow. */
  queue(key: string, task: () => Promise<void>): Promise<void> {
    const settled = (this.writes.get(key) ?? Promise.resolve())
      .then(task)
      .catch(() => {})
      .finally(() => {
        if (this.writes.get(key) === settled) this.writes.delete(key)
      })
    this.writes.set(key, settled)
    return settled
  }

  private startRead(key: string) {
    const read: Promise<string | null> = this.readDevice(key).then(
      value => {
        if (this.reads.get(key) === read) this.remember(key, value)
        return value
      },
      error => {
        if (this.reads.get(key) === read) this.reads.delete(key)
        throw error
      },
    )
    this.reads.set(key, read)
    return read
  }

  private async readDevice(key: string) {
    const [cipherText, cipherKey] = await Promise.all([
      this.plain.getItem(key),
      // Keystores fail now and then while the device is being unlocked.
      this.secure.getItem(key).catch(() => this.secure.getItem(key)),
    ])
    return cipherText && cipherKey ? decipher(cipherText, cipherKey) : null
  }
}

/** A record that was damaged on the device can never be read again: it counts as missing. */
function decipher(cipherText: string, cipherKey: string) {
  try {
    return bytesToUtf8(ctr(hexToBytes(cipherKey), firstCounter()).decrypt(hexToBytes(cipherText)))
  } catch {
    return null
  }
}

function firstCounter() {
  const counter = new Uint8Array(16)
  counter[15] = 1
  return counter
}
