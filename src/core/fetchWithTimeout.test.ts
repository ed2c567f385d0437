import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createFetchWithTimeout } from './fetchWithTimeout'

const send = createFetchWithTimeout(5_000)

beforeEach(() => {
  vi.useFakeTimers()
  vi.stubGlobal('fetch', (_input: unknown, { signal }: RequestInit) => {
    return new Promise((_resolve, reject) => {
      // As on a phone, where the error has no name of its own.
      const abort = () => reject(new Error('fetch failed: The operation was aborted.'))
      if (signal?.aborted) abort()
      signal?.addEventListener('abort', abort)
    })
  })
})

afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

test('a silent server is given up on after the time limit', async () => {
  const request = expect(send('https://tarvelo.test')).rejects.toMatchObject({
    name: 'TimeoutError',
    code: 'ABORT_ERR',
    message: 'No answer from the server within 5 s.',
  })
  await vi.advanceTimersByTimeAsync(5_000)
  await request
})

test.each([
  { place: 'in the options', ask: (signal: AbortSignal) => send('https://tarvelo.test', { signal }) },
  {
    place: 'on the request',
    ask: (signal: AbortSignal) => send(new Request('https://tarvelo.test', { signal })),
  },
])('the caller can still cancel, by a signal $place', async ({ ask }) => {
  const controller = new AbortController()
  const failure = expect(ask(controller.signal)).rejects.toMatchObject({ name: 'AbortError' })
  controller.abort()
  await failure
})
