import { useNavigation } from 'expo-router'
import { useEffect, useState } from 'react'
import type { MenuItem } from '@/cafes/menuItem'
import { t } from '@/messages'
import { haptic } from '@/ui/feedback/haptic'
import { toast } from '@/ui/feedback/toast'
import { type NamedCartChange, useGuestCart } from '../cart/useGuestCart'
import { cartChangeMessage } from '../menu/menuLabels'
import { attemptOf } from '../placing/orderAttempts'
import { type OrderSender, usePlaceOrder } from '../placing/usePlaceOrder'
import type { Presence } from '../presence/presence'
import { ORDER_UNCONFIRMED_MESSAGE } from '../refusals'
import type { DinerState } from './diner'
import type { OrderSheet } from './OrderSheets'
import { reviewFailure, reviewLines, reviewPoints } from './review'

type Table = {
  menu: readonly MenuItem[]
  sender: OrderSender
  diner: DinerState
  /** An order was turned down for where the guest is. */
  onAbsent: (presence: Presence) => void
}

const announceCartChanges = (changes: NamedCartChange[]) =>
  toast.info(changes.map(cartChangeMessage).join(' '))

/** The cart, its review and the sending of the order. */
export function useCheckout({ menu, sender, diner, onAbsent }: Table) {
  const { place, placeOrder, attempts, endAttempts } = usePlaceOrder(sender)
  const { isPending: pending, reset: forgetResult } = place
  const navigation = useNavigation()
  const [sheet, setSheet] = useState<OrderSheet>('closed')
  const [note, setNote] = useState('')
  const { adjust, toggleRedeem, clear, ...cart } = useGuestCart(menu, {
    onChange: announceCartChanges,
    // The guest's own order may be what used up the stock, and a cart cut to that would go out as a second order.
    isFrozen: lines => attemptOf(attempts, lines, note)?.mayBePlaced ?? false,
  })
  const cartAttempt = attemptOf(attempts, cart.lines, note)

  const empty = cart.count === 0
  useEffect(() => {
    if (empty) endAttempts()
  }, [empty, endAttempts])

  /** An order on its way stays as it is: changed, it could be sent once more under a new key. */
  function edit(change: () => void) {
    if (pending) return
    forgetResult()
    change()
  }

  async function submit() {
    if (empty || !sender.guestToken) return
    const result = await placeOrder(cart.lines, note).catch(() => null)
    if (result?.ok) {
      clear()
      setNote('')
      return setSheet('sent')
    }
    haptic('error')
    if (result?.reason === 'presence') onAbsent(result.presence)
    const closes = result?.reason === 'presence' || (result?.reason === 'unconfirmed' && !result.resendable)
    if (closes) setSheet('closed')
    // A guest who is at a card table by now does not see the review, and would wait for a coffee that nobody makes.
    if (closes || !navigation.isFocused()) {
      // The cart may be gone by the time they are back, and only the very same one is safe to send again.
      const isUnconfirmed = result?.reason === 'unconfirmed'
      toast.info(isUnconfirmed ? ORDER_UNCONFIRMED_MESSAGE : (result?.message ?? t('cafe.orderFailed')))
    }
  }

  return {
    cart,
    step: (item: MenuItem, by: number) => edit(() => adjust(item, by)),
    sheet,
    showSheet: setSheet,
    summary: {
      lines: reviewLines(cart.lines, cart.menu),
      total: cart.total,
      pointsCost: cart.pointsCost,
      ...reviewPoints(diner, cart.pointsCost, id => edit(() => toggleRedeem(id))),
      mayBePaid: cartAttempt?.mayBePlaced,
      description: note,
      onDescriptionChange: (text: string) => edit(() => setNote(text)),
    },
    sending: {
      empty,
      ...reviewFailure(place.data, place.isError, cartAttempt, attempts),
      pending,
      onSubmit: () => void submit(),
    },
  }
}
