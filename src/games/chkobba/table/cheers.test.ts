/*
 * Checks which points `queueCheers` lets through, by feeding it one queue after another as a table
 * would. `toBe` is used where nothing changes, because the very same queue object must come back
 * then.
 */
import { expect, test } from 'vitest'
import type { ChkobbaPointEvent } from '../matchSchema'
import { type CheerQueue, queueCheers } from './cheers'

const point = (id: string, timestamp = '2026-03-20T12:00:00.000Z'): ChkobbaPointEvent => ({
  id,
  kind: 'karta',
  team: 'nous',
  scorerSeat: null,
  cardIds: [],
  timestamp,
})
const waiting = (queue: CheerQueue) => queue.waiting.map(({ id }) => id)
const there = { away: false, since: 0 }

test('only points made while the player looks on are cheered, each once and in order', () => {
  const nothing: CheerQueue = { matchId: null, seen: new Set(), waiting: [] }
  expect(queueCheers(nothing, null, [], there)).toBe(nothing)

  // The queue has no match yet, so `old` is marked as seen without being cheered. In the next call
  // only `a` and `b` are new.
  const opened = queueCheers(nothing, 'match', [point('old')], there)
  expect(waiting(opened)).toEqual([])
  const scored = queueCheers(opened, 'match', [point('old'), point('a'), point('b')], there)
  expect(waiting(scored)).toEqual(['a', 'b'])
  expect(queueCheers(scored, 'match', [point('old'), point('a'), point('b')], there)).toBe(scored)
  expect(waiting(queueCheers(scored, 'another match', [point('c')], there))).toEqual([])
})

test('a player who comes back is not cheered what was made meanwhile', () => {
  const points = [point('a'), point('b')]
  const watched = { matchId: 'match', seen: new Set(['a']), waiting: [points[0]] }
  // Being away empties the queue, so `a` is dropped although it was waiting, and `b` goes straight
  // to the seen ones.
  const left = queueCheers(watched, 'match', points, { away: true, since: 0 })
  expect(waiting(left)).toEqual([])

  const back = { away: false, since: Date.parse('2026-03-20T12:30:00Z') }
  // `a` and `b` are already seen. `c` is new but was made a minute before the return at 12:30, so
  // only `d`, made a minute after it, is cheered.
  const heardLate = [...points, point('c', '2026-03-20T12:29:00Z'), point('d', '2026-03-20T12:31:00Z')]
  expect(waiting(queueCheers(left, 'match', heardLate, back))).toEqual(['d'])
})
