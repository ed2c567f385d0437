/*
 * Exercises placeGuestOrder against a scripted server, and then the keys that an order attempt
 * keeps across resends. The send helper builds a phone that is online and located, hands out one
 * scripted error per call, and returns the recorded calls beside the result, so that a test can
 * check what was sent as well as what the guest gets back. The last tests take the keys from
 * createOrderAttempts and feed real results of placeGuestOrder into its settle.
 */
import { expect, test } from 'vitest'
import { throwIfError } from '@/core/errors'
import { createOrderAttempts } from './orderAttempts'
import { type OrderOperations, type OrderRequest, placeGuestOrder } from './placeGuestOrder'

const tea = { id: crypto.randomUUID(), quantity: 2 }
const cake = { id: crypto.randomUUID(), quantity: 1 }

const request: OrderRequest = {
  qrToken: crypto.randomUUID(),
  guestToken: 'screen-token',
  items: [tea],
  description: '  ',
  clientKey: 'the-client-key',
  located: true,
}

/** Sends to a server that answers with these errors in turn, and then takes the order. */
async function send(errors: object[], changes: Partial<OrderRequest & OrderOperations> = {}) {
  // Doubles as the position in the script: errors[calls.length] is read before the push, so the
  // first call meets errors[0]. Calls beyond the end of the list find no error and succeed.
  const calls: Record<string, unknown>[] = []
  const operations: OrderOperations = {
    async callProcedure(procedure, args) {
      const error = errors[calls.length]
      calls.push({ procedure, ...args })
      throwIfError(error)
      return 'order-id'
    },
    locate: async () => ({ ok: true, fix: { latitude: 36.8, longitude: 10.2, accuracy: 12 } }),
    isOnline: () => true,
    // Differs from the request's 'screen-token', so the first test can tell which of the two
    // tokens was sent.
    orderToken: async () => 'linked-token',
    ...changes,
  }
  // The changes go into both the operations and the request, so one object can replace either a
  // cart field or a phone function.
  return { calls, result: await placeGuestOrder(operations, { ...request, ...changes }) }
}

const missing = { code: 'PGRST202', message: 'No such procedure' }
const lost = { code: '', message: 'Network request failed.' }
const refusal = (message: string) => ({ code: 'P0001', message })

test('an order goes out with the place, the key and the linked token', async () => {
  const { calls, result } = await send([])
  expect(calls).toMatchObject([
    { p_guest_token: 'linked-token', p_description: null, p_client_key: 'the-client-key', p_accuracy_m: 12 },
  ])
  expect(result).toEqual({ ok: true, orderId: 'order-id', guestToken: 'linked-token' })
})

test('an older server gets it without the place, and then without the key', async () => {
  const { calls, result } = await send([missing, missing])
  // The three calls show the order of the fallbacks: the place is dropped first, the key only
  // after a second unknown call.
  expect(calls.map(call => [call.procedure, 'p_latitude' in call, 'p_client_key' in call])).toEqual([
    ['place_cafe_order_here', true, true],
    ['place_cafe_order_with_description', false, true],
    ['place_cafe_order_with_description', false, false],
  ])
  expect(result.ok).toBe(true)
})

test.each([
  { errors: [lost], result: { reason: 'unconfirmed', resendable: true } },
  { errors: [missing, missing, lost], result: { reason: 'unconfirmed', resendable: false } },
  { errors: [refusal('NOT_AT_CAFE')], result: { reason: 'presence', presence: { kind: 'outside' } } },
  { errors: [refusal('rate_limited, menu_paused')], result: { reason: 'menu_paused' } },
  {
    errors: [refusal('')],
    result: { reason: 'unavailable', message: 'Could not place the order. Try again.' },
  },
])('the answers can end in $result', async ({ errors, result }) => {
  // Matching the number of calls to the number of errors shows that no further attempt follows the
  // last error. A lost first call, for instance, is not retried through the older procedure.
  expect(await send(errors)).toMatchObject({ result, calls: { length: errors.length } })
})

test.each<[Partial<OrderRequest & OrderOperations>, RegExp]>([
  [{ items: [] }, /Choose at least one item/],
  [{ items: [], description: 'x'.repeat(301) }, /under 300 characters/],
  [{ items: [{ ...tea, quantity: 51 }] }, /Could not place/],
  [{ isOnline: () => false }, /You are offline/],
  [{ locate: async () => ({ ok: false, reason: 'services_off' }) }, /Turn on location/],
])('%#: nothing is sent, and the guest reads why', async (changes, message) => {
  // The row with 51 pieces gets the general text because no issue of that input carries a message
  // key, so orderInputError falls back to 'cafe.orderFailed'.
  expect(await send([], changes)).toMatchObject({
    calls: [],
    result: { message: expect.stringMatching(message) },
  })
})

function newAttempts() {
  // Numbers the keys as they are made, so an expected 'key 3' also proves that only two were made
  // before it.
  let made = 0
  return createOrderAttempts(() => `key ${++made}`)
}

test('a cart keeps its key until its attempts end, also while others are sent', () => {
  const { keyFor, end } = newAttempts().getState()
  // The order of the lines and the spaces around the description make no difference to the key,
  // whereas redeeming the tea below does.
  expect([keyFor([tea, cake], 'hot'), keyFor([cake, tea], ' hot ')]).toEqual(['key 1', 'key 1'])
  expect(keyFor([{ ...tea, redeem: true }, cake], 'hot')).toBe('key 2')
  expect(keyFor([tea], '')).toBe('key 3')
  expect(keyFor([tea, cake], 'hot')).toBe('key 1')
  end()
  expect(keyFor([tea], '')).toBe('key 4')
})

test.each([
  { meets: 'no network', errors: [], isOnline: () => false, open: true },
  { meets: 'a backend that is down', errors: [{ code: 'XX000', message: 'Out of order.' }], open: true },
  { meets: "the café's refusal", errors: [refusal('ITEM_UNAVAILABLE')], open: false },
])('the resend of a lost order meets $meets; it stays unconfirmed: $open', async row => {
  const { errors, isOnline = () => true, open } = row
  const attempts = newAttempts()
  const { keyFor, settle } = attempts.getState()
  // Only the result of the send matters here. The call itself carries the fixed 'the-client-key',
  // while settle files the outcome under 'key 1'.
  settle(keyFor([tea], ''), (await send([lost])).result)
  // The unchanged cart gets 'key 1' again, so this settles the same attempt. Only a refusal by the
  // order procedure closes it; being offline or a backend error says nothing about the first, lost
  // sending.
  settle(keyFor([tea], ''), (await send(errors, { isOnline })).result)
  expect(attempts.getState().attempts).toMatchObject([
    { clientKey: 'key 1', mayBePlaced: open, unconfirmed: open ? { resendable: true } : null },
  ])
})
