import { randomUUID } from 'node:crypto'
import { afterAll, expect, test } from 'vitest'
import { parseGuestMenu } from '@/cafes/guestMenu'
import { parseLoyaltyBalances, pointsAtCafe } from '@/cafes/loyalty'
import { parseGuestOrders } from '@/cafes/tableOrder'
import { cafeIdOf, tableTokenOf } from '../cafes/seedCafes'
import { openPhone, openStandIn, signedInPhone } from '../fixtures/phoneFixture'
import { setCounter } from './cafeTables'
import type { StepName } from './counter'

const standIn = await openStandIn()
afterAll(() => standIn.close())

const amira = await signedInPhone(standIn.origin, 'amira')
const mehdi = await signedInPhone(standIn.origin, 'mehdi')
const guest = openPhone(standIn.origin)
const zohra = cafeIdOf('zohra')
// A fixed count that the tests below rely on: 24 minus 4 gives the 20 of the first test, and a
// wish for 25 is just one too many.
standIn.db.run(`update menu_items set stock_quantity = 24 where name = 'Gazouz'`)

/** A diner with a new token at a table of their own choice. */
async function sit(phone: typeof guest, label: string, cafe = 'zohra') {
  const table = { p_qr_token: tableTokenOf(cafe, label) }
  const token = { p_guest_token: randomUUID() }
  if (phone !== guest) await phone.rpc('link_guest_token_to_account', token)
  // Later spreads win, so args can replace the diner's own token; the test with a borrowed token
  // needs this order.
  const ask = (name: string, args = {}) => phone.rpc(name, { ...table, ...token, ...args })
  const item = async (name: string) =>
    parseGuestMenu((await phone.rpc('read_cafe_menu_by_qr', table)).data)!.menu.find(it => it.name === name)!
  // Makes a new client key each time. Sending one cart object twice is therefore a resend, while
  // two calls for the same item are two separate sendings.
  const cart = async (name: string, quantity = 1, redeem?: true) => ({
    p_items: [{ id: (await item(name)).id, quantity, redeem }],
    p_description: null,
    p_client_key: randomUUID(),
  })
  const send = (args: object) => ask('place_cafe_order_with_description', args)
  const orders = async () => parseGuestOrders((await ask('read_guest_orders')).data)
  return { token, ask, item, cart, send, orders }
}

/**
 * The steps go one after another, and their answers are not looked at: what a step did shows only
 * in what is read afterwards.
 */
async function atCounter(order: string, steps: StepName[], words = '') {
  for (const step of steps) {
    await fetch(`${standIn.origin}/counter/orders`, {
      method: 'POST',
      body: new URLSearchParams({ order, step, words }),
    })
  }
}

const pointsOf = async (phone: typeof guest) =>
  pointsAtCafe(parseLoyaltyBalances((await phone.rpc('read_my_loyalty_balances')).data), zohra)

test('a cart sent twice is taken and charged once, and cancelling gives points and stock back once', async () => {
  const diner = await sit(amira, '1')
  const before = await pointsOf(amira)
  const [coffee, sodas] = [await diner.cart('Express', 2, true), await diner.cart('Gazouz', 4)]
  // Keeps the client key of the coffee cart; the soda cart has another one and so counts as a new
  // sending below.
  const cart = { ...coffee, p_items: [...coffee.p_items, ...sodas.p_items] }

  const { data: id } = await diner.send(cart)
  // During the pause the known key still gets its order id, because a resend is looked up before
  // the pause is checked, while the new key is refused.
  setCounter(standIn.db, zohra, { paused: true, serves_anywhere: true })
  expect((await diner.send(cart)).data).toBe(id)
  expect((await diner.send(sodas)).error?.message).toBe('MENU_PAUSED')
  setCounter(standIn.db, zohra, { paused: false, serves_anywhere: true })

  // The redeemed coffees cost no money, so the 10,000 millimes are four sodas at 2,500 each. The
  // 32 points are two coffees at 16.
  expect(await diner.orders()).toMatchObject([
    { id, totalMillimes: 10_000, items: [{ quantity: 2 }, { quantity: 4 }] },
  ])
  expect([await pointsOf(amira), (await diner.item('Gazouz')).stockQuantity]).toEqual([before - 32, 20])

  const cancel = () => diner.ask('cancel_guest_order', { p_order_id: id, p_reason: 'We must go' })
  expect([(await cancel()).data, (await cancel()).data]).toEqual([true, null])
  expect([await pointsOf(amira), (await diner.item('Gazouz')).stockQuantity]).toEqual([before, 24])
})

// These are refused while a line is taken from the menu, when placeOrder has already inserted the
// order row, so an empty list means that the insert was undone too. Fifty coffees would cost 800
// points.
test.each([
  { phone: guest, name: 'Express', quantity: 1, redeem: true, word: 'REDEEM_NOT_LINKED' },
  { phone: amira, name: 'Express', quantity: 50, redeem: true, word: 'INSUFFICIENT_POINTS' },
  { phone: amira, name: 'Capucin', quantity: 1, redeem: true, word: 'NOT_REDEEMABLE' },
  { phone: guest, name: 'Gazouz', quantity: 25, redeem: undefined, word: 'ITEM_UNAVAILABLE' },
] as const)('$word leaves no order behind', async ({ phone, name, quantity, redeem, word }) => {
  const diner = await sit(phone, '2')
  expect((await diner.send(await diner.cart(name, quantity, redeem))).error?.message).toBe(word)
  expect(await diner.orders()).toEqual([])
})

test("a player's token serves nobody else", async () => {
  const { token } = await sit(amira, '2')
  expect((await amira.rpc('link_guest_token_to_account', token)).error).toBeNull()
  expect((await mehdi.rpc('link_guest_token_to_account', token)).error?.message).toBe('TOKEN_ALREADY_LINKED')
  const thief = await sit(guest, '2')
  // The token is linked to an account, but the phone that sends it is signed out, so the account's
  // points stay out of reach.
  const { error } = await thief.send({ ...(await thief.cart('Express', 1, true)), ...token })
  expect(error?.message).toBe('REDEEM_NOT_LINKED')
})

test('a table shares one order, and who joined it earns their own points and may rate the café', async () => {
  const [first, second] = [await sit(guest, '3'), await sit(mehdi, '3')]
  const { data: id } = await first.send(await first.cart('Direct'))
  await atCounter(id, ['confirm'])
  // The addition sets the confirmed order back to pending, but accepted stays true, which is why
  // canCancel is false.
  expect((await second.send(await second.cart('Cappuccino', 2))).data).toBe(id)
  expect(await first.orders()).toMatchObject([
    { status: 'pending', canCancel: false, items: [{ isNewAddition: false }, { isNewAddition: true }] },
  ])

  // The second deliver must not give points again: two cappuccinos at 4 points make exactly 8.
  await atCounter(id, ['confirm', 'ready', 'deliver', 'deliver', 'settle'])
  expect(await first.orders()).toMatchObject([{ status: 'delivered', settlement: 'paid', canComment: false }])
  expect(await pointsOf(mehdi)).toBe(8)
  expect((await mehdi.rpc('read_partner_cafe', { p_cafe_id: zohra })).data.canRate).toBe(true)
})

test('a discussion belongs to its table, and each diner has one like', async () => {
  const [diner, friend, stranger] = [await sit(guest, '4'), await sit(guest, '4'), await sit(guest, '2')]
  const { data: id } = await diner.send(await diner.cart('Direct'))
  await atCounter(id, ['write'], 'With <b>sugar</b>?')
  const reply = { p_order_id: id, p_body: 'Two, please' }
  await diner.ask('add_guest_cafe_order_comment', reply)
  const like = { p_comment_id: (await diner.orders())[0].comments[0].id }
  // The friend's second toggle takes their like back and leaves the diner's. The answer is true
  // each time, so it does not tell whether the comment is now liked.
  for (const who of [diner, friend, friend]) {
    expect((await who.ask('toggle_guest_order_comment_like', like)).data).toBe(true)
  }

  const intrusions = await Promise.all([
    stranger.ask('add_guest_cafe_order_comment', reply),
    stranger.ask('toggle_guest_order_comment_like', like),
    stranger.ask('cancel_guest_order', { p_order_id: id, p_reason: null }),
  ])
  expect(intrusions.map(({ error }) => error?.message)).toEqual(Array(3).fill('ORDER_NOT_FOUND'))
  expect(await friend.orders()).toMatchObject([
    {
      status: 'info_requested',
      comments: [
        { author: 'owner', likeCount: 1, likedByViewer: false },
        { author: 'guest', isMine: false },
      ],
    },
  ])
  expect(await (await fetch(`${standIn.origin}/counter/orders`)).json()).not.toContain('<b>')
})

// An uncertain answer lets the order through: 140 m with an accuracy of 60 can mean 80 m, while
// with 20 it means at least 120 m.
test.each([
  { north: 50, accuracy: 20, answer: 'inside', refusal: undefined },
  { north: 140, accuracy: 60, answer: 'uncertain', refusal: undefined },
  { north: 140, accuracy: 20, answer: 'outside', refusal: 'NOT_AT_CAFE' },
  { north: 0, accuracy: 400, answer: 'imprecise', refusal: 'LOCATION_IMPRECISE' },
  { north: 0, accuracy: null, answer: 'unknown', refusal: 'LOCATION_REQUIRED' },
])('$north m away, give or take $accuracy, is $answer for check and order alike', async row => {
  const diner = await sit(guest, '1', 'rokn')
  const place = {
    p_latitude: 36.8631 + row.north / 111_195,
    p_longitude: 10.1934,
    p_accuracy_m: row.accuracy,
  }
  const check = await guest.rpc('check_cafe_presence', { p_qr_token: tableTokenOf('rokn', '1'), ...place })
  const order = await diner.ask('place_cafe_order_here', { ...(await diner.cart('Express')), ...place })
  expect([check.data, order.error?.message]).toEqual([row.answer, row.refusal])
})

test('the seventh cart in a minute must wait', async () => {
  const diner = await sit(guest, '1', 'essaha')
  const refusals = []
  // Every cart has a new client key, so none passes as a resend. Index 6 is the seventh sending,
  // the first to meet the limit.
  for (let sent = 0; sent < 7; sent++)
    refusals.push((await diner.send(await diner.cart('Express'))).error?.message)
  expect(refusals.indexOf('RATE_LIMITED')).toBe(6)
})
