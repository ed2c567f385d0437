/*
 * Runs the encrypted store over two memory stores, one for the cipher text and one for the key,
 * and looks at what each holds. A second store opened over the same two plays the application
 * after a restart, since it shares the records but none of the remembered values. The later tests
 * make reads overlap with writes, or make one of the stores fail, to see which text survives.
 */
import { expect, test, vi } from 'vitest'
import { createMemoryStore } from '@/platform/memoryStoreFixture'
import { LargeSecureStore } from './sessionStore'

const KEY = 'sb-localhost-auth-token'
/**
 * The Arabic name and the symbol take more than one byte per character in UTF-8, so the round trip
 * also covers the encoding.
 */
const session = JSON.stringify({ access_token: 'eyJ', user: { name: 'أمل ♦' }, padding: 'x'.repeat(4_000) })

function device() {
  const plain = createMemoryStore()
  const secure = createMemoryStore()
  return { plain, secure, open: () => new LargeSecureStore(plain, secure) }
}

test('a session survives a restart as cipher text, with its key apart', async () => {
  const { plain, secure, open } = device()
  await open().setItem(KEY, session)
  const firstText = plain.records.get(KEY)
  expect(firstText).toMatch(/^[\da-f]+$/)
  expect(Buffer.from(firstText!, 'hex').toString()).not.toContain('access_token')
  expect(secure.records.get(KEY)).toMatch(/^[\da-f]{64}$/)
  expect(await open().getItem(KEY)).toBe(session)

  await open().setItem(KEY, session)
  // Each write draws a new key, so even the same text gives another cipher text.
  expect(plain.records.get(KEY)).not.toBe(firstText)
})

test('the cipher is AES-256 in counter mode from 1, as other versions of the application wrote it', async () => {
  const { plain, secure, open } = device()
  secure.records.set(KEY, '00'.repeat(32))
  // printf 'marhba' | openssl enc -aes-256-ctr -K 00…00 -iv 00…01 | xxd -p
  plain.records.set(KEY, '3e6ef893a524')
  expect(await open().getItem(KEY)).toBe('marhba')
})

// Both halves are needed to read a text. 'zz' is no hexadecimal text, so decoding it throws, and
// this counts as a missing record.
test.each([
  { half: 'the key is missing', spoil: (d: ReturnType<typeof device>) => d.secure.records.delete(KEY) },
  { half: 'the text is missing', spoil: (d: ReturnType<typeof device>) => d.plain.records.delete(KEY) },
  { half: 'the text is damaged', spoil: (d: ReturnType<typeof device>) => d.plain.records.set(KEY, 'zz') },
])('when $half there is no session', async ({ spoil }) => {
  const phone = device()
  await phone.open().setItem(KEY, session)
  spoil(phone)
  expect(await phone.open().getItem(KEY)).toBeNull()
})

test('a write counts at once, and a slow read cannot bring the older text back', async () => {
  const phone = device()
  await phone.open().setItem(KEY, 'older')
  const store = phone.open()
  // The first write drops this read from the reads under way. Its answer still reaches the caller
  // that waits for it, but no longer becomes the remembered value.
  const slowRead = store.getItem(KEY)
  const first = store.setItem(KEY, 'newer')
  const second = store.setItem(KEY, 'newest')
  expect(await store.getItem(KEY)).toBe('newest')
  expect(await slowRead).toBe('older')
  expect(await store.getItem(KEY)).toBe('newest')
  // The writes of one key run in the order of the calls, so 'newest' is also the last to reach the
  // device.
  await Promise.all([first, second])
  expect(await phone.open().getItem(KEY)).toBe('newest')
  await store.removeItem(KEY)
  expect(phone.plain.records.size + phone.secure.records.size).toBe(0)
})

test('a keystore that fails once is asked again, one that keeps failing is no missing session', async () => {
  const phone = device()
  await phone.open().setItem(KEY, session)
  const { getItem } = phone.secure
  let failures = 1
  // One read asks the keystore at most twice. With one failure the second attempt succeeds.
  phone.secure.getItem = key => (failures-- > 0 ? Promise.reject(new Error('locked')) : getItem(key))
  expect(await phone.open().getItem(KEY)).toBe(session)

  // Two failures use up both attempts, so the read rejects instead of giving null, which would
  // look like a signed-out player. The failed read is not kept, so the next call asks the device
  // again.
  failures = 2
  const store = phone.open()
  await expect(store.getItem(KEY)).rejects.toThrow('locked')
  expect(await store.getItem(KEY)).toBe(session)
})

const full = () => Promise.reject(new Error('full'))

test.each([
  { where: 'the text', stores: ['plain'] as const },
  { where: 'text and key', stores: ['plain', 'secure'] as const },
])(
  'without room for $where, a text serves until the next start, which finds the one before',
  async ({ stores }) => {
    const phone = device()
    await phone.open().setItem(KEY, 'before')
    const writes = stores.map(name => vi.spyOn(phone[name], 'setItem').mockImplementation(full))
    const store = phone.open()
    await store.setItem(KEY, 'renewed')
    expect(await store.getItem(KEY)).toBe('renewed')
    // When only the text finds no room, the new key has already replaced the old one and must be
    // put back, or 'before' could not be deciphered. When the key finds no room either, the old
    // pair was never touched.
    expect(await phone.open().getItem(KEY)).toBe('before')
    for (const write of writes) write.mockRestore()
    await store.setItem(KEY, 'kept')
    expect(await phone.open().getItem(KEY)).toBe('kept')
  },
)

test.each(['plain', 'secure'] as const)('a text is gone although the %s store keeps its half', async name => {
  const phone = device()
  const store = phone.open()
  await store.setItem(KEY, session)
  // The key and the text are removed in separate steps, and a failure of the first does not stop
  // the second. One half that stays behind is unreadable without the other.
  phone[name].removeItem = full
  await store.removeItem(KEY)
  expect(await phone.open().getItem(KEY)).toBeNull()
})
