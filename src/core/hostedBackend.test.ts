/*
 * Drives the backend client with scripted answers instead of a network, and judges it by what the
 * caller gets, which requests went out and which session is still stored. Answers can depend on
 * path and headers, so one client may meet a refused read, a renewal and a sign-in in turn. Some
 * tests move fake timers by hand, while others run in real time.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createTestBackend, json, refusedRenewal, sessionOf, webPage } from './backendFixture'
import { backendNow } from './backendTime'
import { normalizeError } from './errors'
import { renewToken, startRenewal } from './sessionRenewal'

// The client warns of every renewal that fails.
beforeEach(() => void vi.spyOn(console, 'warn').mockImplementation(() => {}))
// The last test waits on a real setTimeout, which would never fire if fake timers from an earlier
// test stayed in place.
afterEach(() => vi.useRealTimers())

const noConnection = () => Promise.reject(new TypeError('Load failed'))

test.each([
  {
    met: 'a refusal',
    // P0001 is PostgreSQL's code for a plain raised exception, so the expected code has to come
    // from the message.
    answer: () => json({ code: 'P0001', message: 'ROOM_FULL' }, 400),
    code: 'ROOM_FULL',
    answered: true,
  },
  { met: 'a lost connection', answer: noConnection, code: 'NETWORK_ERROR', answered: false },
  { met: "a gateway's page", answer: () => webPage(502), code: 'NETWORK_ERROR', answered: false },
  { met: "a hotel's sign-in page", answer: () => webPage(200), code: 'NETWORK_ERROR', answered: false },
  {
    met: 'an empty 404',
    // Without a body there is no error to read. The list and the null below are valid JSON but
    // hold no error either.
    answer: () => new Response(null, { status: 404 }),
    code: 'NETWORK_ERROR',
    answered: false,
  },
  { met: 'a 404 with a list', answer: () => json([], 404), code: 'NETWORK_ERROR', answered: false },
  { met: 'a 500 with null', answer: () => json(null, 500), code: 'NETWORK_ERROR', answered: false },
])('a procedure that met $met fails as $code', async ({ answer, code, answered }) => {
  const { client, requests } = createTestBackend(answer)
  // Sent as GET, a method that can be repeated without harm, so the single request counted at the
  // end shows that even this is not retried.
  const { data, error } = await client.rpc('join_room_by_code', { p_code: 'AB12' }, { get: true })
  expect(data).toBeNull()
  expect(normalizeError(error).code).toBe(code)
  // An empty code is how an order knows that it may have been placed.
  expect(Boolean(error?.code)).toBe(answered)
  expect(requests).toHaveLength(1)
})

test.each([
  { met: 'an outage', answer: () => json({ message: 'Try later' }, 503), stays: true },
  { met: "a gateway's page", answer: () => webPage(404), stays: true },
  { met: 'too many requests', answer: () => json({ code: 'over_request_rate_limit' }, 429), stays: true },
  { met: 'another renewal under way', answer: () => json({ code: 'conflict' }, 409), stays: true },
  { met: 'a refusal', answer: refusedRenewal, stays: false },
])('a session that has run out and meets $met stays: $stays', async ({ answer, stays }) => {
  vi.useFakeTimers()
  const { client, readStored } = createTestBackend(answer, sessionOf('amel', 1, -60))
  // Not awaited yet: pauses between attempts at renewal run on the fake timers, so waiting here
  // could hang.
  const asked = client.auth.getSession()
  await vi.advanceTimersByTimeAsync(30_000)
  expect((await asked).data.session).toBeNull()
  // The client gives null in each row, so only the store tells a session that awaits renewal from
  // one that has ended.
  expect((await readStored()) !== null).toBe(stays)
})

test('when the network returns, the session is renewed at once', async () => {
  vi.useFakeTimers()
  let online = false
  const { client } = createTestBackend(
    () => (online ? json(sessionOf('amel', 2)) : noConnection()),
    sessionOf('amel', 1, -60),
  )
  const asked = client.auth.getSession()
  await vi.advanceTimersByTimeAsync(30_000)
  await asked
  online = true
  startRenewal(client)
  // The clock stands still and only what is already due runs, so the renewal can't lean on a later
  // tick.
  await vi.advanceTimersByTimeAsync(0)
  expect((await client.auth.getSession()).data.session?.refresh_token).toBe('refresh-amel-2')
})

test('a player whose session is not renewed yet is not answered as a guest', async () => {
  vi.useFakeTimers()
  let renewal: () => Promise<Response> = noConnection
  // Other paths get an empty list, so a read sent as a guest would pass for a player without rooms
  // instead of failing.
  const { client, requests } = createTestBackend(
    path => (path.includes('/token') ? renewal() : json([])),
    sessionOf('amel', 1, -60),
  )
  const readRooms = async () => {
    // The request builder sends nothing before its then is called, so this also starts the read
    // before the clock moves.
    const answer = client
      .from('rooms')
      .select('id')
      .then(({ error }) => error)
    await vi.advanceTimersByTimeAsync(30_000)
    return answer
  }
  expect(normalizeError(await readRooms()).code).toBe('NETWORK_ERROR')
  // The read was held back: sendAsPlayer met a stored session and a request with only the client
  // key, started a renewal and threw.
  expect(requests.join()).not.toContain('/rooms')
  renewal = async () => json(sessionOf('amel', 2))
  expect(await readRooms()).toBeNull()
})

test('a damaged session counts as none: a guest can read', async () => {
  const { client } = createTestBackend(() => json([]), '{"access_token":"eyJ')
  expect((await client.from('cafes').select('id')).error).toBeNull()
})

test('an answer tells the time, however wrong the clock of the phone is', async () => {
  vi.useFakeTimers({ toFake: ['Date'] })
  const sentAt = Date.parse('2026-12-27T20:00:00Z')
  const date = new Date(sentAt).toUTCString()
  const { client } = createTestBackend(() => Response.json([], { headers: { date } }))
  // The date header stays at 20:00:00. With 39 seconds on the way and a phone one hour ahead, the
  // phone shows 21:00:39. This answer alone would give 0, so a result of 39 means that the offset
  // learnt from the quick answer was kept.
  const readAfter = async (wayInSeconds: number, phoneIsAhead: number) => {
    vi.setSystemTime(sentAt + (wayInSeconds + phoneIsAhead) * 1_000)
    await client.rpc('social_snapshot')
    return (backendNow() - sentAt) / 1_000
  }
  expect(await readAfter(0, 3_600)).toBe(0)
  // A slow answer takes nothing back.
  expect(await readAfter(39, 3_600)).toBe(39)
  // The phone's clock is set, twice.
  expect(await readAfter(0, -3_600)).toBe(0)
  // By the offset learnt just before, this answer would seem an hour late. Unlike the 39 seconds,
  // that must count as a changed clock and give 0.
  expect(await readAfter(0, 0)).toBe(0)
})

test('a token that both servers refuse ends the session, whatever the clock says', async () => {
  const session = sessionOf('amel')
  const { client, readStored } = createTestBackend(
    path => (path.includes('/logout') ? json({ message: 'no session' }, 401) : refusedRenewal()),
    session,
  )
  const events: string[] = []
  client.auth.onAuthStateChange(event => void events.push(event))
  expect(await renewToken(client, session.access_token)).toBeNull()
  expect(await readStored()).toBeNull()
  expect(events).toContain('SIGNED_OUT')
})

test('a refused renewal does not end the session of whoever has signed in meanwhile', async () => {
  const session = sessionOf('amel')
  const { client, readStored } = createTestBackend(async path => {
    if (path.includes('password')) return json(sessionOf('sami'))
    if (path.includes('refresh_token')) {
      // Signing in from within the answer puts it between the sending of the first player's
      // renewal and its refusal.
      await client.auth.signInWithPassword({ email: 'sami@tarvelo.test', password: 'couscous' })
    }
    return refusedRenewal()
  }, session)
  await renewToken(client, session.access_token)
  expect(await readStored()).toContain('refresh-sami')
})

test.each([
  { met: 'a token that the clock of a late phone gives more time', served: 'amel-2', renewals: 1 },
  { met: 'a refusal that a new token does not end', served: 'none', renewals: 1 },
  { met: 'a refused guest', player: false, served: 'none', renewals: 0 },
])('reads that meet $met cost $renewals renewals', async ({ player = true, served, renewals }) => {
  const { client, requests } = createTestBackend(
    (path, headers) => {
      if (path.includes('/token')) return json(sessionOf('amel', 2))
      const isServed = headers.get('Authorization')?.includes(served)
      return isServed ? json([]) : json({ code: '28000', message: 'JWT expired' }, 401)
    },
    player ? sessionOf('amel') : null,
  )
  // Three reads are refused together, but renewRefused notes the time before it awaits, so the
  // first starts a renewal and the others return.
  const readAll = () => Promise.all([1, 2, 3].map(() => client.from('profiles').select('id')))
  await readAll()
  // No read waits for the renewal it sets off, so it gets time to finish before the second round.
  await new Promise(resolve => setTimeout(resolve, 20))
  const answers = await readAll()
  await new Promise(resolve => setTimeout(resolve, 20))
  expect(answers.every(({ error }) => !error)).toBe(served !== 'none')
  // With a new token that is refused too, the second round falls within the pause of 60 seconds
  // and the count stays at 1. A guest's token is the client key, which is not renewed.
  expect(requests.filter(path => path.includes('/token'))).toHaveLength(renewals)
})
