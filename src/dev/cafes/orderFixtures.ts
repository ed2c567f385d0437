/*
 * Builds four guest orders for the café previews, one each in the statuses ready, info_requested,
 * delivered and cancelled. Order lines take their ids and unit prices from the demo menu, and the
 * finished list goes through `parseGuestOrders`, so the scenes get what that function returns and
 * not the raw literals. Ages are worked out once, when the module loads, and do not move while a
 * preview stays open.
 */
import { parseGuestOrders } from '@/cafes/tableOrder'
import type { DinerIdentity } from '@/ordering/table/diner'
import { fixtureId, minutesAgo } from './fixtureBasics'
import { demoItem } from './menuFixtures'

export const fixtureIdentity: DinerIdentity = {
  id: 'user-preview',
  displayName: 'Meriem',
  avatarUrl: null,
  avatarColor: 'bg-olive',
  points: 120,
}

function line(id: string, quantity: number, name: string) {
  const item = demoItem(name)
  return { id, name, quantity, menuItemId: item.id, unitPriceMillimes: item.priceMillimes }
}

/**
 * `said` is spread last, so a comment can replace the defaults: comment 1 turns the author into
 * 'guest' and likeCount into 1. Its number gives `fixtureId(2001)`, so numbers must not repeat.
 */
const comment = (number: number, minutes: number, said: object) => ({
  id: fixtureId(2000 + number),
  author: 'owner',
  createdAt: minutesAgo(minutes),
  likeCount: 0,
  likedByViewer: false,
  ...said,
})

/**
 * Spread first in each order, so that an order names just the texts it has, and those win over the
 * nulls.
 */
const unspoken = { ownerNote: null, guestReply: null, guestDescription: null, cancellationReason: null }

/**
 * Totals are typed by hand and not summed from the lines, so a changed menu price must be carried
 * over here.
 */
export const fixtureOrders = parseGuestOrders([
  {
    ...unspoken,
    id: 'order-ready',
    status: 'ready',
    items: [line('line-1', 2, 'Express'), line('line-2', 1, 'Capucin')],
    totalMillimes: 3900,
    guestDescription: 'One express without sugar.',
    comments: [
      comment(1, 12, { author: 'guest', isMine: true, body: 'And a jug of water, please.', likeCount: 1 }),
      comment(2, 1, { body: 'On the tray already.', likeCount: 1, likedByViewer: true }),
    ],
    createdAt: minutesAgo(18),
    updatedAt: minutesAgo(1),
  },
  {
    ...unspoken,
    id: 'order-info',
    status: 'info_requested',
    canCancel: true,
    items: [line('line-3', 1, 'Citronnade')],
    totalMillimes: 2000,
    comments: [comment(3, 3, { body: 'The lemons are gone. Will an orange juice do?' })],
    createdAt: minutesAgo(6),
    updatedAt: minutesAgo(3),
  },
  {
    ...unspoken,
    id: 'order-delivered',
    status: 'delivered',
    canComment: false,
    items: [line('line-4', 1, 'Bambalouni')],
    totalMillimes: 1500,
    settlement: 'paid',
    createdAt: minutesAgo(70),
    updatedAt: minutesAgo(55),
  },
  {
    ...unspoken,
    id: 'order-cancelled',
    status: 'cancelled',
    canComment: false,
    items: [line('line-5', 1, 'Capucin')],
    totalMillimes: 1500,
    cancellationReason: 'The machine is being cleaned.',
    createdAt: minutesAgo(40),
    updatedAt: minutesAgo(38),
  },
])
