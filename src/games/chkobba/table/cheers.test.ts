import { expect, test } from 'vitest'
import type { ChkobbaPointEvent } from '../matchSchema'
import { type CheerQueue, queueCheers } from './cheers'

const point = (id: string): ChkobbaPointEvent => ({
  id,
  kind: 'karta',
  team: 'nous',
  scorerSeat: null,
  cardIds: [],
  timestamp: '',
})
const waiting = (queue: CheerQueue) => queue.waiting.map(({ id }) => id)

test('only points made while the player looks on are cheered, each once and in order', () => {
  const nothing: CheerQueue = { matchId: null, seen: new Set(), waiting: [] }
  expect(queueCheers(nothing, null, [])).toBe(nothing)

  const opened = queueCheers(nothing, 'match', [point('old')])
  expect(waiting(opened)).toEqual([])
  const scored = queueCheers(opened, 'match', [point('old'), point('a'), point('b')])
  expect(waiting(scored)).toEqual(['a', 'b'])
  expect(queueCheers(scored, 'match', [point('old'), point('a'), point('b')])).toBe(scored)
  expect(waiting(queueCheers(scored, 'another match', [point('c')]))).toEqual([])
})
