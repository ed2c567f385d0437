/*
 * Keeps the script thread busy for 5 ms, so that a 1 ms timer is overdue before the queued answer
 * runs, and expects the answer first.
 */
import { expect, test } from 'vitest'
import { ScriptThread } from './scriptThread'

test('on a busy machine, an answer still comes before a timer that ran out after it', async () => {
  const thread = new ScriptThread(() => {})
  const first = await new Promise(resolve => {
    thread.soon(() => {
      thread.soon(() => resolve('the answer'))
      thread.after(1, () => resolve('the timer'))
      const end = performance.now() + 5
      while (performance.now() < end);
    })
  })
  expect(first).toBe('the answer')
})
