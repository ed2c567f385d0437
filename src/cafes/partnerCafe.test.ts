/*
 * Feeds raw payloads to the parsers of cafés, table menus, balances and orders, and checks which
 * faults are repaired and which throw. The café tests spread small changes over one shared café
 * and one shared menu item. Loyalty is followed through both the café page and the table menu, as
 * each clears points in its own parser.
 */
import { expect, test } from 'vitest'
import { parseGuestMenu } from './guestMenu'
import { parseLoyaltyBalances, pointsAtCafe } from './loyalty'
import { parsePartnerCafe, parsePartnerCafes } from './partnerCafe'
import { parseGuestOrders } from './tableOrder'

const cafe = { id: 'zohra', name: 'Kahwet Zohra' }
const tea = {
  id: 'tea',
  name: 'Thé',
  arabicName: '',
  description: '',
  category: '',
  priceMillimes: 1000,
  fidelityPoints: 2,
  fidelityPointsCost: 20,
}
/**
 * Without a second argument loyaltyEnabled is undefined, which the schema reads as true. The `!`
 * relies on the payload being an object, since only null or undefined gives null.
 */
const tableMenu = (item: object, loyaltyEnabled?: boolean) =>
  parseGuestMenu({
    cafe: { ...cafe, arabicName: '', loyaltyEnabled },
    table: { id: 'table', label: '4', qrToken: 'token' },
    menu: [item],
  })!.menu[0]

test.each([
  { sent: { averageStars: '4.25' }, read: { averageStars: 4.25 } },
  { sent: { averageStars: null }, read: { averageStars: null } },
  { sent: {}, read: { averageStars: null, loyaltyEnabled: true, photoUrls: [], myPoints: 0 } },
  { sent: { loyaltyEnabled: null, myPoints: 40 }, read: { loyaltyEnabled: true, myPoints: 40 } },
  { sent: { loyaltyEnabled: false, myPoints: 40 }, read: { myPoints: 0 } },
  { sent: { amenities: ['parking', 'wifi', 'wifi', 'sauna'] }, read: { amenities: ['wifi', 'parking'] } },
  { sent: { amenities: ['wifi', 3] }, read: { amenities: [] } },
  { sent: { governorate: 'Tunis', kind: 'bar' }, read: { governorate: null, kind: null } },
  { sent: { opensAt: ' 07:30:15.5', closesAt: '24:00' }, read: { opensAt: '07:30', closesAt: null } },
])('a listed café with $sent', ({ sent, read }) => {
  // toMatchObject compares only the fields named in `read`, so a row can leave out the other
  // defaults.
  expect(parsePartnerCafes([{ ...cafe, ...sent }])).toMatchObject([read])
})

test.each([{ myPoints: -1 }, { averageStars: 'good' }, { closesAt: 1730 }, { name: null }])(
  'one café with %o spoils the list',
  fault => {
    // Zod's message contains the path of the faulty field, so matching the key shows that this
    // field caused the throw.
    expect(() => parsePartnerCafes([cafe, { ...cafe, ...fault }])).toThrow(Object.keys(fault)[0])
  },
)

test('no answer is no failure', () => {
  expect(
    [parsePartnerCafes, parsePartnerCafe, parseGuestMenu, parseGuestOrders].map(read => read(null)),
  ).toEqual([[], null, null, []])
})

test('a café without a loyalty programme shows no points, on its page or at its tables', () => {
  const none = { fidelityPoints: 0, fidelityPointsCost: 0 }
  const page = { ...cafe, ratings: {}, myPoints: 40, menu: [tea] }
  // The page sends no loyaltyEnabled, which counts as on, so the 40 points and the item's 2 and 20
  // survive.
  expect(parsePartnerCafe(page)).toMatchObject({ myPoints: 40, menu: [tea] })
  expect(parsePartnerCafe({ ...page, loyaltyEnabled: false })).toMatchObject({ myPoints: 0, menu: [none] })
  expect(tableMenu(tea)).toMatchObject(tea)
  expect(tableMenu(tea, false)).toMatchObject(none)
})

test('only the menu of a table may leave points open', () => {
  const item = { ...tea, fidelityPoints: null }
  expect(tableMenu(item).fidelityPoints).toBe(0)
  // On the café page a default fills in for a missing value only, so null is refused.
  expect(() => parsePartnerCafe({ ...cafe, ratings: {}, menu: [item] })).toThrow('fidelityPoints')
})

test('ratings are counted for exactly five stars', () => {
  expect(parsePartnerCafe({ ...cafe, ratings: {} })?.ratings.counts).toEqual([0, 0, 0, 0, 0])
  expect(() => parsePartnerCafe({ ...cafe, ratings: { counts: [1, 2, 3, 4] } })).toThrow('counts')
})

test('balances that make no sense are an empty purse', () => {
  const entry = { cafeId: 'zohra', cafeName: 'Zohra', points: 12 }
  const purse = parseLoyaltyBalances({ totalPoints: '120', cafes: [entry] })
  // The text '120' is no number and gives 0, yet the entry beside it keeps its 12 points.
  expect([purse.totalPoints, pointsAtCafe(purse, 'zohra'), pointsAtCafe(purse, 'rokn')]).toEqual([0, 12, 0])
  // The empty object has no cafeId, and that costs the good entry too, while the total of 5 stays.
  expect(parseLoyaltyBalances({ totalPoints: 5, cafes: [entry, {}] })).toEqual({ totalPoints: 5, cafes: [] })
  expect(parseLoyaltyBalances([entry])).toEqual({ totalPoints: 0, cafes: [] })
})
