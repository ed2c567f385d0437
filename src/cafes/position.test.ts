/*
 * Checks the distance between two known points, the choice of the nearest governorate and the
 * wording of distances.
 */
import { expect, test } from 'vitest'
import { nearestGovernorate } from './governorates'
import { distanceKm, formatDistance } from './position'

test('from Tunis to Sfax', () => {
  const [tunis, sfax] = [
    { latitude: 36.8, longitude: 10.15 },
    { latitude: 34.74, longitude: 10.72 },
  ]
  expect(distanceKm(tunis, sfax)).toBeCloseTo(234.76, 1)
})

test.each([
  [36.4, 10.61, 'nabeul'],
  [35.8, 10.63, 'sousse'],
  [48.85, 2.35, 'bizerte'],
])('%d, %d is nearest to %s', (latitude, longitude, governorate) => {
  expect(nearestGovernorate({ latitude, longitude })).toBe(governorate)
})

test('a long way is told without a fraction', () => {
  // 0.999 is below 1 and gives the nearby words, 3.46 keeps one digit, and 12.6, being 10 or more,
  // is rounded to 13.
  const told = [0.999, 3.46, 12.6].map(kilometres => formatDistance(kilometres, 'en', 'Close'))
  expect(told).toEqual(['Close', '3.5 km', '13 km'])
})
