/*
 * Compares the Tunisian and English texts by the numbers they contain, so that a rule's value can
 * not differ between them. It also checks that the name of a side depends on who is looking.
 */
import { expect, test } from 'vitest'
import { createPracticeRoom } from '@/practice/practiceRoom'
import { sideName } from './chkobba/table/sides'
import { ramiCopy } from './rami/table/texts'
import { unoCopy } from './w7ayda/table/copy/unoCopy'

/** The numbers in each text. Those that take names and counts are given 7, 8 and 9. */
const valuesTold = (texts: object) =>
  Object.entries(texts).map(([key, text]) => {
    const made: string = typeof text === 'function' ? text(7, 8, 9) : text
    // Digits inside a word are skipped, such as the 7 in "w7ayda".
    const numbers = made.match(/(?<!\w)\d+/g) ?? []
    // Sorted, because the two languages may name the same numbers in a different order.
    return `${key}: ${numbers.toSorted().join()}`
  })

test.each([
  { game: 'rami', records: (locale: string) => Object.values(ramiCopy(locale)) },
  { game: 'w7ayda', records: (locale: string) => [unoCopy(locale)] },
])('both editions of $game tell the same values', ({ records }) => {
  const [tunisian, english] = ['aeb-TN', 'en'].map(locale => records(locale).flatMap(valuesTold).toSorted())
  expect(tunisian).toEqual(english)
})

test('in Tunisian too, everybody’s own side is "us"', () => {
  const player = { id: 'amira', displayName: 'Amira', avatarColor: 'bg-red', avatarUrl: null }
  const room = createPracticeRoom({ game: 'chkobba', player, players: 4, rules: {} })
  // The third argument is the viewer's team, so `houma` is "us" here and `nous` is the other side.
  expect(sideName('houma', room, 'houma', 'aeb-TN')).toBe('أحنا')
  expect(sideName('nous', room, 'houma', 'aeb-TN')).toBe('الحومة')
})
