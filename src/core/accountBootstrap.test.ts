/*
 * Drives the account bootstrap with sign-in states and checks the calls it makes, in order. Each
 * test builds its own instance through `start`, whose fake parts write to a log. `done` waits for
 * the deferred work and then hands over that log.
 */
import { expect, test, vi } from 'vitest'
import { bootstrapChangedProfile, createAccountBootstrap } from './accountBootstrap'
import { authStateAfterEvent, authStateAfterWait, initialAuthState } from './authState'

// Importing the module also builds the real accountBootstrap from these dependencies, so they are
// replaced before anything touches them.
vi.mock('./apiClient', () => ({ apiPost: vi.fn() }))
vi.mock('./queryClient', () => ({ queryClient: {} }))
vi.mock('@/platform/storage', () => ({ storage: {} }))

const sessionOf = (id: string) => ({ access_token: 'a', refresh_token: 'r', user: { id } })
const signedIn = (id: string) => authStateAfterEvent(initialAuthState, 'SIGNED_IN', sessionOf(id))
const signedOut = authStateAfterEvent(initialAuthState, 'SIGNED_OUT', null)
const profile = { displayName: 'Amel', avatarUrl: null }

function start({ answer = profile, doneToday = false }: { answer?: unknown; doneToday?: boolean } = {}) {
  const log: string[] = []
  const work: Promise<void>[] = []
  const bootstrap = createAccountBootstrap({
    // Runs the task at once and keeps its promise, so `done` has to be called after the states
    // were sent.
    defer: task => void work.push(task()),
    doneToday: async () => doneToday,
    post: async body => {
      log.push(`post ${JSON.stringify(body)}`)
      return answer
    },
    onAnswered: userId => log.push(`answered ${userId}`),
    remember: async userId => void log.push(`remember ${userId}`),
  })
  return { ...bootstrap, done: () => Promise.all(work).then(() => log) }
}

test('a confirmed player is bootstrapped once, however often the state comes', async () => {
  const { onAuthState, done } = start()
  onAuthState(authStateAfterWait(initialAuthState, sessionOf('amel')))
  onAuthState(signedIn('amel'))
  onAuthState(signedIn('amel'))
  // The set of handled ids lets 'amel' through once, so three states give one post.
  expect(await done()).toEqual(['post {}', 'answered amel', 'remember amel'])
})

test('once a day is enough for who was signed in at start, not for a new sign-in', async () => {
  const { onAuthState, done } = start({ doneToday: true })
  onAuthState(signedIn('amel'))
  // No sign-out was seen, so the daily marker counts and nothing is posted.
  expect(await done()).toEqual([])
  onAuthState(signedOut)
  onAuthState(signedIn('amel'))
  // The sign-out emptied the handled ids and ended the daily limit, so post, answered and remember
  // all run.
  expect(await done()).toHaveLength(3)
})

test("Apple's name goes out with the next call alone, unless it was released", async () => {
  const { onAuthState, holdAppleName, done } = start({ doneToday: true })
  const release = holdAppleName('Amel Ben Salah')
  // A held name also overrides the daily marker, which is why this posts although doneToday is
  // true.
  onAuthState(signedIn('amel'))
  // Too late to matter: the name was taken into the request body when the state came in.
  release()
  onAuthState(signedOut)
  holdAppleName('Sami')()
  onAuthState(signedIn('sami'))
  expect((await done()).filter(line => line.startsWith('post'))).toEqual([
    'post {"fullName":"Amel Ben Salah"}',
    'post {}',
  ])
})

test('an answer without a picture field counts as none', async () => {
  const { onAuthState, done } = start({ answer: { displayName: 'Amel' } })
  onAuthState(signedIn('amel'))
  // avatarUrl may be null but not absent, so parsing throws after the post, and the day is not
  // remembered as done.
  expect(await done()).toEqual(['post {}'])
})

// A cached profile without avatarUrl equals one with null, so the first row counts as unchanged.
test.each([
  { cached: { displayName: 'Amel' }, changed: false },
  { cached: { displayName: 'Amel', avatarUrl: 'https://tarvelo.test/a.png' }, changed: true },
  { cached: { displayName: 'Amoula' }, changed: true },
  { cached: undefined, changed: true },
])('the profile $cached is read again: $changed', ({ cached, changed }) => {
  expect(bootstrapChangedProfile(cached, profile)).toBe(changed)
})
