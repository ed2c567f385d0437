/*
 * Checks when a new measurement replaces a held box, by identity and not by value, because keeping
 * the old object is what avoids a render.
 */
import { expect, test } from 'vitest'
import { settleAvoidBox, settleBox } from './tableBoxes'

const box = { x: 10, y: 20, width: 100, height: 50 }

// A shift of 0.4 is ignored, one of exactly 0.5 counts as a move, and a single changed side is
// enough.
test.each([
  { move: { y: 20.4 }, kept: true },
  { move: { y: 20.5 }, kept: false },
  { move: { width: 99.5 }, kept: false },
])('a box measured again with $move is the old one: $kept', ({ move, kept }) => {
  const next = { ...box, ...move }
  expect(settleBox(next)(box)).toBe(kept ? box : next)
  const held = new Map([['hand', box]])
  expect(settleAvoidBox('hand', next)(held) === held).toBe(kept)
})

test('a box that goes away leaves the others, and going twice changes nothing', () => {
  const held = new Map([
    ['hand', box],
    ['seat', box],
  ])
  const left = settleAvoidBox('hand', null)(held)
  expect([...left.keys()]).toEqual(['seat'])
  expect(settleAvoidBox('hand', null)(left)).toBe(left)
})
