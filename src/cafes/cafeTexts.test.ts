/*
 * Pins the texts that describe a café, and the cloth and initial that stand in for its photo. The
 * expected words are in English, so rewording a message can fail these tests too.
 */
import { expect, test } from 'vitest'
import {
  formatDistanceKm,
  formatPhone,
  formatPrice,
  formatShortDateTime,
  reviewCountLabel,
  telHref,
  usualHoursLabel,
} from './cafeTexts'
import { cafeInitial, coverFelt } from './coverFelt'

// Fractions of a millime are cut, not rounded: 999.9 counts as 999, and -0.4 becomes zero without
// a minus sign.
test.each([
  [2050, '2.050 TND'],
  [999.9, '0.999 TND'],
  [-0.4, '0.000 TND'],
  [-250, '-0.250 TND'],
  [1_234_567, '1234.567 TND'],
])('%d millimes are %s', (amount, text) => {
  expect(formatPrice(amount)).toBe(text)
})

// The unrounded distance picks the precision: 9.95 is below 10, so it is rounded to tenths and
// reads 10.
test.each([
  [0.999, 'Nearby'],
  [1.25, '1.3 km'],
  [2.04, '2 km'],
  [9.95, '10 km'],
  [12.5, '13 km'],
  [1234, '1,234 km'],
])('%d kilometres read %s', (kilometres, text) => {
  expect(formatDistanceKm(kilometres)).toBe(text)
})

test('a grouped count still picks its plural', () => {
  expect([1, 0, 1001].map(reviewCountLabel)).toEqual(['1 review', '0 reviews', '1,001 reviews'])
})

// The date is built from local parts, so the test holds in any time zone; month 2 is March.
test('a time is told by the clock of the phone, or not at all', () => {
  expect(formatShortDateTime(new Date(2026, 2, 5, 9, 7).toISOString())).toBe('5 Mar, 09:07')
  expect(formatShortDateTime('')).toBe('')
})

test.each([
  ['08:00:00', '02:00', 'Usually open 08:00 to 02:00'],
  ['08:00:00', '08:00', null],
  ['08:00', null, null],
])('hours from %s to %s', (opensAt, closesAt, label) => {
  expect(usualHoursLabel({ opensAt, closesAt })).toBe(label)
})

test.each([
  { phone: '+21671234567', link: 'tel:+21671234567', shown: '+216 71 234 567' },
  { phone: '+21681234567', link: 'tel:+21681234567', shown: '+21681234567' },
  { phone: '+216 71 234 567', link: null, shown: '+216 71 234 567' },
  { phone: '+21671234567,,*21#', link: null, shown: '+21671234567,,*21#' },
])('the number $phone', ({ phone, link, shown }) => {
  expect([telHref(phone), formatPhone(phone)]).toEqual([link, shown])
})

// The code units of "abc" hash to 96354, which leaves 2 when divided by 4: the third cloth,
// sidibou. Reordering the cloths would recolour existing cafés.
test.each([
  ['abc', 'sidibou'],
  ['tunis-01', 'wood'],
  ['cafe-1', 'terracotta'],
  ['😀', 'terracotta'],
])('café %s keeps the cloth %s', (id, felt) => {
  expect(coverFelt(id)).toBe(felt)
})

test('an initial is a letter or a digit', () => {
  expect(['« étoile »', '7 Portes', '* *'].map(cafeInitial)).toEqual(['É', '7', null])
})
