/*
 * Runs createDinerTokens on an in-memory store with a fake link and numbered tokens. The tests
 * compare the tokens handed out, the record left in storage and the number of link calls, since
 * memory and storage differ after a failed read.
 */
import { expect, test, vi } from 'vitest'
import { createMemoryStore } from '@/platform/memoryStoreFixture'
import { createDinerTokens, DINER_TOKEN_KEY } from './dinerToken'

/**
 * Each call of link uses up one refusal, in order; once none are left, linking succeeds.
 */
function phoneWith(stored: object, refusals: string[] = []) {
  const storage = createMemoryStore({ [DINER_TOKEN_KEY]: JSON.stringify(stored) })
  const link = vi.fn(async () => {
    if (refusals.length > 0) throw new Error(refusals.shift())
  })
  let made = 0
  // The number shows how many tokens were made, so an unwanted second rotation would surface as
  // new-token-2.
  const tokens = createDinerTokens({ storage, link, newToken: () => `new-token-${++made}` })
  return { ...tokens, link, storage, stored: () => JSON.parse(storage.records.get(DINER_TOKEN_KEY)!) }
}

const unlinked = { token: 'old-token', linkedUserId: null }
const amiras = { token: 'old-token', linkedUserId: 'amira' }

// The last record lacks linkedUserId, which may be null but not absent, so it is not accepted and
// a new token is made.
test.each([
  { stored: unlinked, viewer: 'youssef', token: 'old-token' },
  { stored: amiras, viewer: 'amira', token: 'old-token' },
  { stored: amiras, viewer: 'youssef', token: 'new-token-1' },
  { stored: amiras, viewer: null, token: 'new-token-1' },
  { stored: { token: 'old-token' }, viewer: null, token: 'new-token-1' },
])('with $stored on the phone, $viewer gets $token', async ({ stored, viewer, token }) => {
  const phone = phoneWith(stored)
  // Two requests at once must share one read and one rotation: the second finds the fresh,
  // unlinked token and takes it.
  expect(await Promise.all([phone.tokenFor(viewer), phone.tokenFor(viewer)])).toEqual([token, token])
  expect(phone.stored().token).toBe(token)
})

test('after a failed read the fresh token lives in memory only, also once it is linked', async () => {
  const phone = phoneWith(amiras)
  // Only the first read fails. stored() looks at the records directly, so it still sees that
  // Amira's old record was not overwritten.
  vi.spyOn(phone.storage, 'getItem').mockRejectedValueOnce(new Error('The disk is busy.'))
  expect([await phone.ensureGuestLinked('amira'), phone.stored()]).toEqual(['new-token-1', amiras])
})

// The two simultaneous calls share one flow, and the later one finds the token already linked to
// Amira and returns early.
test('a token is linked once, however often it is asked for', async () => {
  const phone = phoneWith(unlinked)
  await Promise.all([phone.ensureGuestLinked('amira'), phone.ensureGuestLinked('amira')])
  await phone.ensureGuestLinked('amira')
  expect([phone.link.mock.calls.length, phone.stored()]).toEqual([1, amiras])
})

// The first refusal replaces old-token with new-token-1, and the second makes linking that one
// fail too. The next call finds no refusals left and links the same new-token-1, without another
// rotation.
test("somebody else's token is replaced; a failed link leaves the new one in use until the next try", async () => {
  const phone = phoneWith(unlinked, ['TOKEN_ALREADY_LINKED', 'Out of order.'])
  expect(await phone.ensureGuestLinked('amira')).toBe('new-token-1')
  expect(phone.stored().linkedUserId).toBeNull()
  await phone.ensureGuestLinked('amira')
  expect(phone.stored()).toEqual({ token: 'new-token-1', linkedUserId: 'amira' })
})
