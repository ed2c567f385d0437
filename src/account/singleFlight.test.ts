/*
 * Settles the first task by hand, so the second call surely comes while it is under way.
 */
import { expect, test } from 'vitest'
import { createSingleFlight } from './singleFlight'

test('a second press starts nothing, until the first has come to its end', async () => {
  const run = createSingleFlight()
  const { promise, reject } = Promise.withResolvers<void>()
  const first = run(() => promise)
  expect(await run(() => expect.unreachable())).toBe(false)
  // A failure reaches the caller and still frees the runner for the next task.
  reject(new Error('No answer.'))
  await expect(first).rejects.toThrow('No answer.')
  expect(await run(async () => {})).toBe(true)
})
