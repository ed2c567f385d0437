/*
 * Gives a table's screen its order mutation and keeps the attempts behind it. placeOrder asks the
 * attempts store for the cart's key and passes the request to placeGuestOrder; the result then
 * settles that key, starts following the visit and refreshes the queries it may have changed.
 */
import { onlineManager, useMutation } from '@tanstack/react-query'
import { useState } from 'react'
import { useStore } from 'zustand'
import { callProcedure } from '@/core/procedures'
import { useActiveVisitStore } from '../activeVisit'
import type { CartLine } from '../cart/cart'
import type { LocateOutcome } from '../presence/presence'
import { rereadMenu, rereadOrders, rereadPoints } from '../tableData'
import { createOrderAttempts } from './orderAttempts'
import { type OrderOperations, type OrderRequest, placeGuestOrder } from './placeGuestOrder'
import { ensureGuestLinked } from './useGuestToken'

/** Who orders, and at which table. */
export type OrderSender = {
  qrToken: string
  guestToken: string
  /** Null for a guest without an account, and for a café's own people. */
  playerId: string | null
  presence: { located: boolean; fresh: () => Promise<LocateOutcome> }
}

/** Places the orders of one table's screen, and invalidates the queries that an order changes. */
export function usePlaceOrder({ qrToken, guestToken, playerId, presence }: OrderSender) {
  // The initializer runs once per mount, so the keys survive re-renders. A store made on each
  // render would give a resent cart a new key.
  const [store] = useState(() => createOrderAttempts(() => crypto.randomUUID()))
  const { attempts, keyFor, settle, end: endAttempts } = useStore(store)
  const operations: OrderOperations = {
    callProcedure,
    locate: presence.fresh,
    isOnline: () => onlineManager.isOnline(),
    // Linking may change a player's token, so it is awaited at sending time. Without a player the
    // screen's own token is used.
    orderToken: async () => (playerId ? ensureGuestLinked(playerId) : guestToken),
  }

  const place = useMutation({
    mutationKey: ['cafes', 'place-order', qrToken],
    mutationFn: (request: OrderRequest) => placeGuestOrder(operations, request),
    // Refusals arrive here too, because placeGuestOrder resolves with them. Callers of placeOrder
    // must likewise look at result.ok.
    onSuccess: (result, { clientKey }) => {
      settle(clientKey, result)
      // A visit can only be followed by an order id, and with the token that the order was really
      // sent with.
      if (result.ok && result.orderId) {
        void useActiveVisitStore.getState().follow(qrToken, result.guestToken, result.orderId)
      }
      // An unconfirmed order may have been placed, so orders and points are reread as after a
      // success.
      if (result.ok || result.reason === 'unconfirmed') {
        void rereadOrders(qrToken)
        rereadPoints()
      } else if (result.reason === 'unavailable' || result.reason === 'menu_paused') void rereadMenu(qrToken)
    },
  })

  const placeOrder = (items: readonly CartLine[], description: string) =>
    place.mutateAsync({
      qrToken,
      guestToken,
      items,
      description,
      clientKey: keyFor(items, description),
      located: presence.located,
    })

  return { place, placeOrder, attempts, endAttempts }
}
