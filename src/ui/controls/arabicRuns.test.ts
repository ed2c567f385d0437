/*
 * Checks where a line of mixed scripts is cut into Arabic and other pieces, and when it counts as
 * Arabic altogether.
 */
import { expect, test } from 'vitest'
import { isAllArabic, splitAtArabic } from './arabicRuns'

const name = 'محمد علي'
const room = 'قهوة 7 نجوم'

// Arabic pieces stand at the odd positions, so a line that begins or ends with one gets an empty
// string there. The 7 inside the room's name stays in its run because Arabic follows it.
test.each([
  { text: 'Amira wins', pieces: ['Amira wins'], why: 'nothing Arabic' },
  { text: `${name} wins`, pieces: ['', name, ' wins'], why: 'the words of a name stay together' },
  { text: `${name}’s game`, pieces: ['', name, '’s game'], why: 'the apostrophe is English' },
  { text: `Lead: ${name} 12`, pieces: ['Lead: ', name, ' 12'], why: 'a score is no part of the name' },
  { text: `${name} · ${room}`, pieces: ['', name, ' · ', room, ''], why: 'two facts keep their order' },
])('a line that runs left to right: $why', ({ text, pieces }) => {
  expect(splitAtArabic(text)).toEqual(pieces)
  expect(isAllArabic(text)).toBe(false)
})

test('a name that stands alone is Arabic with its digits and signs', () => {
  expect(isAllArabic(`${name} 99!`)).toBe(true)
})
