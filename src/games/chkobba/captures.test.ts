/*
 * Runs analyzeCapture on half-made selections and checks which cards may join next and whether the
 * selection already captures. The rows cover a matching rank, which rules out sums, and sums built
 * up card by card.
 */
import { expect, test } from 'vitest'
import { analyzeCapture } from './captures'
import { cards } from './testPosition'

// With a king on 3h 7c 5s 5c and 3h chosen, 7 is missing: 7c fills it, while a five leaves 2,
// which no other card makes.
test.each([
  {
    played: '5d',
    table: '5h 2c 3s',
    chosen: [],
    next: ['5h'],
    complete: false,
    why: 'the same rank comes first',
  },
  {
    played: '5d',
    table: '5h 5c',
    chosen: ['5h'],
    next: [],
    complete: true,
    why: 'only one of the same rank',
  },
  {
    played: '5d',
    table: '5h 2c 3s',
    chosen: ['2c', '3s'],
    next: [],
    complete: false,
    why: 'no sum beside it',
  },
  {
    played: 'Kd',
    table: '3h 7c 5s 5c',
    chosen: ['3h'],
    next: ['7c'],
    complete: false,
    why: 'a three needs a seven',
  },
  {
    played: 'Kd',
    table: '3h 7c 5s 5c',
    chosen: ['5s'],
    next: ['5c'],
    complete: false,
    why: 'a five needs a five',
  },
  {
    played: 'Jd',
    table: 'Ah Qc 2s',
    chosen: ['Ah', 'Qc'],
    next: [],
    complete: true,
    why: 'a queen is worth eight',
  },
  { played: '4d', table: 'Kh Qc', chosen: [], next: [], complete: false, why: 'nothing small enough' },
])('$played on $table after $chosen: $why', ({ played, table, chosen, next, complete }) => {
  const analysis = analyzeCapture(cards(played)[0], cards(table), chosen)
  // Spreading the set keeps its insertion order, so `next` must be written in table order.
  expect([...analysis.selectableIds]).toEqual(next)
  expect(analysis.complete).toBe(complete)
})
