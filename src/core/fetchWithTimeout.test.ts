import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createFetchWithTimeout } from './fetchWithTimeout'

const send = createFetchWithTimeout(5_000)

const untilAborted = ({ signal }: RequestInit) =>
  new Promise<never>((_resolve, reject) => {
    // As on a phone, where the error has no name of its own.
    const abort = () => reject(new Error('fetch failed: The operation was aborted.'))
    if (signal?.aborted) abort()
    signal?.addEventListener('abort', abort)
  })

const answerWith = (answer: (init: RequestInit) => unknown) =>
  vi.stubGlobal('fetch', async (_input: unknown, init: RequestInit) => answer(init))

beforeEach(() => {
  vi.useFakeTimers()
  answerWith(untilAborted)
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

test('a body that stalls is given up on after a time limit of its own, or when the caller cancels', async () => {
  answerWith(async init => {
    await new Promise(resolve => setTimeout(resolve, 4_000))
    return { status: 200, headers: {}, text: () => untilAborted(init) }
  })
  const failed = vi.fn()
  void send('https://tarvelo.test').catch(failed)
  const controller = new AbortController()
  const cancelled = expect(send('https://tarvelo.test', { signal: controller.signal })).rejects.toMatchObject(
    {
      name: 'AbortError',
    },
  )
  await vi.advanceTimersByTimeAsync(8_999)
  expect(failed).not.toHaveBeenCalled()
  controller.abort()
  await cancelled
  await vi.advanceTimersByTimeAsync(1)
  expect(failed).toHaveBeenCalledWith(expect.objectContaining({ name: 'TimeoutError' }))
})

test.each([
  { status: 400, type: 'application/json', body: '{"code":"P0001"}' },
  { status: 201, type: null, body: '' },
  { status: 204, type: null, body: '' },
])('an answer $status with the body "$body" is handed on as it came', async ({ status, type, body }) => {
  answerWith(() => new Response(body || null, { status, headers: type ? { 'Content-Type': type } : {} }))
  const answer = await send('https://tarvelo.test')
  expect([answer.status, answer.headers.get('content-type'), await answer.text()]).toEqual([
    status,
    type,
    body,
  ])
})
