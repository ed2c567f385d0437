/*
 * Checks the cart's pure functions and `underMenu` without rendering anything. The tests share one
 * menu and one cart; this works because the functions return new maps and sets rather than change
 * those they are given.
 */
import { expect, test } from 'vitest'
import { type MenuItem, tableMenuItemSchema } from '@/cafes/menuItem'
import {
  canRedeemLine,
  type Cart,
  cartLines,
  cartPointsCost,
  cartTotalMillimes,
  withDelta,
  withQuantity,
} from './cart'
import { underMenu } from './useGuestCart'

/**
 * Parsing through the schema fills in the fields that a test leaves out; `more` comes last, so it
 * overrides the defaults here.
 */
const item = (name: string, more: Partial<MenuItem> = {}): MenuItem =>
  tableMenuItemSchema.parse({
    id: name,
    name,
    arabicName: '',
    description: '',
    category: '',
    priceMillimes: 2000,
    ...more,
  })

const tea = item('tea', { fidelityPointsCost: 40 })
const juice = item('juice', { stockQuantity: 7 })
const cake = item('cake')
const menu = [cake, juice, tea]
/**
 * The cart's order, tea, juice, cake, is the reverse of the menu's, so an expected order shows
 * which of the two a function follows.
 */
const cart: Cart = new Map(Object.entries({ tea: 2, juice: 3, cake: 1 }))

// In turn: the cap of 50 per line, the stock of 7, a fraction cut to 4, and NaN, which counts as 0
// and so removes the line.
test.each([
  { of: tea, wanted: 51, held: 50 },
  { of: juice, wanted: 8, held: 7 },
  { of: tea, wanted: 4.9, held: 4 },
  { of: tea, wanted: NaN, held: undefined },
])('$wanted of $of.name make $held', ({ of, wanted, held }) => {
  expect(withQuantity(cart, of, wanted).get(of.id)).toBe(held)
})

test('a line keeps its place until it is taken out', () => {
  expect([...withDelta(cart, tea, 1).keys()]).toEqual(['tea', 'juice', 'cake'])
  // Taking 2 from 2 deletes the key, so adding tea again puts it last.
  expect([...withDelta(withDelta(cart, tea, -2), tea, 1).keys()]).toEqual(['juice', 'cake', 'tea'])
})

test('a line is paid with money or with points, never both', () => {
  const redeem = new Set(['tea'])
  // Juice and cake cost (3 + 1) × 2000 = 8000 millimes; tea costs 2 × 40 = 80 points and adds
  // nothing to the money.
  expect([cartTotalMillimes(cart, menu, redeem), cartPointsCost(cart, menu, redeem)]).toEqual([8000, 80])
  expect(cartLines(cart, redeem).slice(0, 2)).toStrictEqual([
    { id: 'tea', quantity: 2, redeem: true },
    { id: 'juice', quantity: 3 },
  ])
})

test('points pay for a whole line or not at all', () => {
  expect([80, 79].map(points => canRedeemLine(tea, 2, points))).toEqual([true, false])
})

test('a line for an item that has left the menu since is taken out by its name', () => {
  const withoutCake = underMenu(underMenu({ cart: new Map(), redeem: new Set(), names: new Map() }, menu), [
    tea,
  ])
  // Cake goes into the cart after the menu has dropped it; its name comes from the names kept
  // since the first menu.
  const after = underMenu({ ...withoutCake, cart: withDelta(withoutCake.cart, cake, 1) }, [tea])
  expect([after.cart.size, after.changes]).toMatchObject([0, [{ name: 'cake', to: 0 }]])
})

test('a new menu cuts the cart, names what is gone, and lets money pay where points no longer do', () => {
  const choice = underMenu({ cart, redeem: new Set(['tea']), names: new Map() }, menu)
  // Stock cuts juice from 3 to 2, cake is gone, and tea comes without its points cost, so it loses
  // its redeem mark but keeps its quantity.
  const after = underMenu(choice, [{ ...juice, stockQuantity: 2 }, item('tea')])
  expect(cartLines(after.cart, after.redeem)).toEqual([
    { id: 'juice', quantity: 2 },
    { id: 'tea', quantity: 2 },
  ])
  expect(after.changes).toMatchObject([
    { name: 'juice', from: 3, to: 2 },
    { name: 'cake', from: 1, to: 0 },
  ])
  // `toBe` compares identity: a new array with the same items must hand back the very same cart.
  expect(underMenu(choice, [...menu]).cart).toBe(cart)
})
