/*
 * Checks the pure list functions, the choice of sorts and the spoken card label against one small
 * set of cafés. The set goes through the real parser and is then located from a fixed point, so
 * the expected orders and texts also depend on how parsing fills in missing fields.
 */
import { expect, test } from 'vitest'
import { parsePartnerCafes } from '../partnerCafe'
import { cafeCardLabel } from './cafeCardLabel'
import { countByGovernorate, filterCafes, locateCafes, nearbyCount, sortCafes } from './cafeList'
import { explorerSort, explorerSorts, pointsSortApplies } from './cafeSorts'

/**
 * All share longitude 10 with the player, so latitude alone sets the distance: 0.04 degrees is
 * about 4.4 km and 0.05 about 5.6 km, one on each side of the 5 km limit.
 */
const at = (latitude: number, governorate: string) => ({ latitude, longitude: 10, governorate })

/**
 * Zohra and Rokn tie on 4.5 stars, so their review counts decide. Étoile has no longitude,
 * governorate or rating, and its 90 points come with loyalty switched off; the order by points
 * still expects it last.
 */
const cafes = parsePartnerCafes(
  [
    { name: 'Zohra', ...at(36.04, 'tunis'), averageStars: 4.5, totalReviews: 2, myPoints: 1234 },
    { name: 'Étoile', latitude: 36, myPoints: 90, loyaltyEnabled: false },
    { name: 'Rokn', ...at(36.05, 'tunis'), averageStars: 4.5, totalReviews: 1, myPoints: 3 },
    { name: 'Bahr', ...at(36, 'sousse'), averageStars: 4, totalReviews: 9, amenities: ['chicha', 'wifi'] },
  ].map(cafe => ({ id: cafe.name, ...cafe })),
)
const located = locateCafes(cafes, { latitude: 36, longitude: 10 })

test.each([
  ['near', 'Bahr Zohra Rokn Étoile'],
  ['points', 'Zohra Rokn Bahr Étoile'],
  ['rating', 'Zohra Rokn Bahr Étoile'],
  ['name', 'Bahr Étoile Rokn Zohra'],
] as const)('sorted by %s: %s', (sort, names) => {
  // The reversed list must give the same result, which shows that ties are settled by the
  // comparison and not by the input order.
  for (const list of [located, located.toReversed()]) {
    expect(sortCafes(list, sort).map(cafe => cafe.name)).toEqual(names.split(' '))
  }
})

test('a café without a place is neither near nor in a governorate', () => {
  // Bahr at 0 km and Zohra at 4.4 km count; Rokn is too far and Étoile has no distance.
  expect(nearbyCount(located)).toBe(2)
  expect(nearbyCount(filterCafes(located, 'tunis'))).toBe(1)
  expect(nearbyCount(locateCafes(cafes, null))).toBe(0)
  expect(Object.fromEntries(countByGovernorate(cafes))).toEqual({ tunis: 2, sousse: 1 })
})

test.each([
  { located: true, withPoints: true, offered: 'near points rating name' },
  { located: true, withPoints: false, offered: 'near rating name' },
  { located: false, withPoints: true, offered: 'points rating name' },
  { located: false, withPoints: false, offered: 'rating name' },
])('located $located, with points $withPoints: $offered', ({ offered, ...known }) => {
  const sorts = offered.split(' ')
  expect(explorerSorts(known)).toEqual(sorts)
  expect(explorerSort(null, known)).toBe(sorts[0])
  // When near is on offer it is also the first sort; when it is not, the fallback is the first.
  // Both cases therefore expect `sorts[0]`.
  expect(explorerSort('near', known)).toBe(sorts[0])
  expect(explorerSort('name', known)).toBe('name')
})

test('points need a player to hold them and a café to give them', () => {
  expect(pointsSortApplies(cafes, true)).toBe(true)
  expect(pointsSortApplies(cafes, false)).toBe(false)
  // The second café is Étoile, which has loyalty switched off.
  expect(pointsSortApplies([cafes[1]], true)).toBe(false)
})

test('a card says aloud what it shows', () => {
  expect(located.map(cafe => cafeCardLabel(cafe, cafe.distanceKm, 'near'))).toEqual([
    'Zohra. 4.4 km away. Tunis. 4.5 stars, 2 reviews. 1,234 points here',
    'Étoile. Location not set. No reviews yet',
    'Rokn. 5.6 km away. Tunis. 4.5 stars, 1 review. 3 points here',
    "Bahr. Nearby. Sousse. What you'll find here: Wi-Fi, Chicha. 4.0 stars, 9 reviews",
  ])
})
