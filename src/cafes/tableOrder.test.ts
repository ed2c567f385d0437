/*
 * Checks that unknown words in one order neither throw nor drop any order from the list.
 */
import { expect, test } from 'vitest'
import { parseGuestOrders } from './tableOrder'

test('an order that a later server describes in new words still shows, beside the others', () => {
  const texts = { ownerNote: null, cancellationReason: null, guestDescription: null, guestReply: null }
  const times = { createdAt: '2026-03-05T10:00:00Z', updatedAt: '2026-03-05T10:00:00Z' }
  const order = { ...texts, ...times, id: 'tea', status: 'ready', totalMillimes: 2000, items: [] }
  // 'roasting' falls back to 'pending' and 'by_card' to null, while the bare string does not fit
  // the comment schema.
  const later = { ...order, id: 'juice', status: 'roasting', settlement: 'by_card', comments: ['Short?'] }
  expect(parseGuestOrders([order, later])).toMatchObject([
    { id: 'tea', status: 'ready' },
    { id: 'juice', status: 'pending', settlement: null, comments: [] },
  ])
})
