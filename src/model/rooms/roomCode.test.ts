/*
 * Checks how room codes and game names are read from route parameters and typed text.
 */
import { expect, test } from 'vitest'
import { isRoomCodeLike, parseGameParam, parseRoomParam, sanitizeRoomCodeInput } from './roomCode'

// Hyphens and spaces vanish, a list counts by its first entry, and twelve letters are cut to ten.
// Three characters are too few, and Arabic letters are all removed, which leaves nothing to open.
test.each([
  { param: 'ab-12', code: 'AB12' },
  { param: ' k4 hw4 ', code: 'K4HW4' },
  { param: ['k4hw4', 'other'], code: 'K4HW4' },
  { param: 'abcdefghijkl', code: 'ABCDEFGHIJ' },
  { param: 'abc', code: null },
  { param: 'قهوة', code: null },
  { param: undefined, code: null },
])('the route parameter $param opens the room $code', ({ param, code }) => {
  expect(parseRoomParam(param)).toBe(code)
})

test('typing keeps only what a code can hold, but a code with a hyphen is none', () => {
  expect(sanitizeRoomCodeInput('x y-z 1 2 3 4 5 6 7 8 9')).toBe('XYZ1234567')
  expect([isRoomCodeLike('ab 12'), isRoomCodeLike('ab-12')]).toEqual([true, false])
  expect([parseGameParam('belote'), parseGameParam('Belote')]).toEqual(['belote', null])
})
