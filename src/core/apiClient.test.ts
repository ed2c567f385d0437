/*
 * Checks how apiGet and apiPost turn answers into data or errors, with the global fetch stubbed
 * and the backend client built by a fixture. A session for amel is put in place before each test,
 * and signIn can replace it, since the mocked module looks its client up in a shared holder.
 * webSite scripts the answers and returns the growing list of what was sent, so a test can check
 * both the outcome and the number of requests.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { apiGet, apiPost } from './apiClient'
import { registerAppBuild } from './appBuild'
import { createTestBackend, json, refusedRenewal, sessionOf, webPage } from './backendFixture'
import { isUpdateRequired } from './updateRequired'

/**
 * Vitest lifts vi.mock above the imports, so the holder that its factory uses has to be hoisted as
 * well.
 */
const backend = vi.hoisted(() => ({ current: null as unknown }))

vi.mock('./backendClient', () => ({
  // A getter is read at each use, so apiClient sees the client that was set last, not the one
  // present at import.
  get backendClient() {
    return backend.current
  },
}))

type Sent = { path: string; headers: Record<string, string>; body?: string }

/** Puts a web site in place that answers in turn, and gives what it was sent. */
function webSite(...answers: ((token?: string) => Response | Promise<Response>)[]) {
  const sent: Sent[] = []
  vi.stubGlobal('fetch', async (url: string, { headers, body }: Sent) => {
    // The last answer repeats: with one answer the index is 0 for each request. The length is read
    // before the push, so the first request gets the first answer.
    const answer = answers[Math.min(sent.length, answers.length - 1)]
    sent.push({ path: url, headers, body })
    // The answer gets the whole header, "Bearer " included, or undefined for a guest.
    return answer(headers.Authorization)
  })
  return sent
}

const signIn = (session: object | null) => {
  const test = createTestBackend(() => json(sessionOf('amel', 2)), session)
  backend.current = test.client
  return test
}

beforeEach(() => void signIn(sessionOf('amel')))
afterEach(() => vi.unstubAllGlobals())

/**
 * Gives a function, so that each request gets a new Response: a body can be read only once.
 */
const refusal = (code: string, status: number) => () =>
  json({ ok: false, error: { code, message: 'No.', messageKey: 'common.retry' } }, status)

test.each([
  { got: 'a refusal', answer: refusal('USERNAME_TAKEN', 409), code: 'USERNAME_TAKEN', status: 409 },
  { got: 'a refusal with 404', answer: refusal('ROOM_GONE', 404), code: 'ROOM_GONE', status: 404 },
  { got: 'a page with 200', answer: () => webPage(200), code: 'NOT_DEPLOYED', status: 200 },
  {
    got: 'an empty 404',
    // An empty body is no JSON, so the bare status decides. The 404 of ROOM_GONE above carries an
    // envelope and keeps its own code.
    answer: () => new Response(null, { status: 404 }),
    code: 'NOT_DEPLOYED',
    status: 404,
  },
  { got: "a gateway's page", answer: () => webPage(502), code: 'BAD_RESPONSE', status: 502 },
  { got: 'a list', answer: () => json([]), code: 'BAD_RESPONSE', status: 200 },
  {
    got: 'nothing at all',
    // An error not named AbortError becomes NETWORK, with status 0 because no answer came.
    answer: () => Promise.reject(new TypeError('Load failed')),
    code: 'NETWORK',
    status: 0,
  },
  { got: '{"ok": false}', answer: () => json({ ok: false }, 500), code: '', status: 500 },
])('an answer that is $got fails as $code', async ({ answer, code, status }) => {
  webSite(answer)
  await expect(apiGet('/app/release', { auth: false })).rejects.toMatchObject({
    name: 'ApiError',
    code,
    status,
  })
})

test('a request names the build and the player, and gives the data of its answer', async () => {
  registerAppBuild({ platform: 'android', versionCode: 45, version: null })
  const sent = webSite(() => json({ ok: true, data: [1] }))
  // The null body goes out as "{}", as the record below shows.
  expect(await apiPost('/games/rami/draw', null)).toEqual([1])
  expect(sent).toMatchObject([
    {
      path: expect.stringMatching(/\/api\/mobile\/v1\/games\/rami\/draw$/),
      headers: { Authorization: `Bearer ${sessionOf('amel').access_token}`, 'X-Tarvelo-Build': 'android/45' },
      body: '{}',
    },
  ])
})

test('"ok" under a status outside 2xx serves a read, but never confirms a change', async () => {
  // One answer serves both calls: status 500 with "ok" gives the GET its data, while the POST
  // fails.
  webSite(() => json({ ok: true, data: [1] }, 500))
  expect(await apiGet('/app/release')).toEqual([1])
  await expect(apiPost('/games/rami/draw')).rejects.toMatchObject({ code: 'BAD_RESPONSE', status: 500 })
})

test('two refused tokens at once cost one renewal, and both actions go through', async () => {
  const { requests } = signIn(sessionOf('amel'))
  let late = 0
  const sent = webSite(async token => {
    if (token?.includes('amel-2')) return json({ ok: true, data: 'played' })
    // The second refusal arrives when the first has been dealt with already.
    await new Promise(resolve => setTimeout(resolve, 20 * late++))
    // The wait is 0 ms for the first refusal and 20 ms for the second, because late++ gives the
    // old value.
    return json({ ok: false, error: { code: 'UNAUTHENTICATED', message: 'Expired.' } }, 401)
  })
  expect(await Promise.all([apiPost('/games/rami/draw'), apiPost('/games/rami/meld')])).toEqual([
    'played',
    'played',
  ])
  expect(requests).toHaveLength(1)
  // Two refused requests and two repeats with the new token.
  expect(sent).toHaveLength(4)
})

test('a refused request is not sent again for another player', async () => {
  const { client } = createTestBackend(
    path => (path.includes('password') ? json(sessionOf('sami')) : refusedRenewal()),
    sessionOf('amel'),
  )
  backend.current = client
  const sent = webSite(async () => {
    // The player changes while the request is under way, after amel's token was taken. Repeating
    // the draw with the new session would play it for sami.
    await client.auth.signOut({ scope: 'local' })
    await client.auth.signInWithPassword({ email: 'sami@tarvelo.test', password: 'couscous' })
    return refusal('UNAUTHENTICATED', 401)()
  })
  await expect(apiPost('/games/rami/draw')).rejects.toMatchObject({ code: 'UNAUTHENTICATED' })
  expect(sent).toHaveLength(1)
})

test('a guest is told to sign in before anything is sent', async () => {
  // Replaces the session that beforeEach put in place.
  signIn(null)
  const sent = webSite(() => json({ ok: true }))
  await expect(apiPost('/games/rami/draw')).rejects.toMatchObject({
    code: 'UNAUTHENTICATED',
    messageKey: 'common.signInToContinue',
  })
  expect(sent).toEqual([])
})

test('a request that its caller cancels fails as an AbortError', async () => {
  const controller = new AbortController()
  // The stub rejects by itself without looking at the signal. What counts is that the error keeps
  // its name and isn't turned into NETWORK.
  webSite(() => Promise.reject(new DOMException('Aborted', 'AbortError')))
  controller.abort()
  await expect(apiGet('/app/release', { auth: false, signal: controller.signal })).rejects.toMatchObject({
    name: 'AbortError',
  })
})

test('only a 426 that says so blocks this build', async () => {
  // Each answer has half of the condition: the code without the status, then the status without
  // the code.
  for (const answer of [refusal('UPDATE_REQUIRED', 400), refusal('OTHER', 426)]) {
    webSite(answer)
    await expect(apiPost('/games/rami/draw')).rejects.toThrow('No.')
    expect(isUpdateRequired()).toBe(false)
  }
  // Comes last because the flag isn't reset between these steps.
  webSite(refusal('UPDATE_REQUIRED', 426))
  await expect(apiPost('/games/rami/draw')).rejects.toThrow('No.')
  expect(isUpdateRequired()).toBe(true)
})
