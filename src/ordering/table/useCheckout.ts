import { useState } from 'react'
import type { MenuItem } from '@/cafes/menuItem'
import { haptic } from '@/ui/feedback/haptic'
import { toast } from '@/ui/feedback/toast'
import { type NamedCartChange, useGuestCart } from '../cart/useGuestCart'
import { cartChangeMessage } from '../menu/menuLabels'
import { type Seat, usePlaceOrder } from '../placing/usePlaceOrder'
import type { Presence } from '../presence/presence'
import type { DinerState } from './diner'
import type { OrderSheet } from './OrderSheets'
import { reviewFailure, reviewLines, reviewPoints } from './review'

type Table = {
  menu: readonly MenuItem[]
  seat: Seat
  diner: DinerState
  /** An order was turned down for where the guest is. */
  onAbsent: (presence: Presence) => void
}

const announceCartChanges = (changes: NamedCartChange[]) =>
  toast.info(changes.map(cartChangeMessage).join(' '))

/** The way of an order from the first plus in the menu, through the review, to the café. */
export function useCheckout({ menu, seat, diner, onAbsent }: Table) {
  const cart = useGuestCart(menu, { onChange: announceCartChanges })
  const { place, placeOrder } = usePlaceOrder(seat)
  const [sheet, setSheet] = useState<OrderSheet>('closed')
  const [note, setNote] = useState('')

  /** An order on its way stays as it is: changed, it could be sent once more under a new key. */
  function edit(change: () => void) {
    if (place.isPending) return
    place.reset()
    change()
  }

  async function submit() {
    if (cart.count === 0 || !seat.guestToken) return
    const result = await placeOrder(cart.lines, note).catch(() => null)
    if (result?.ok) {
      cart.clear()
      setNote('')
      return setSheet('sent')
    }
    haptic('error')
    if (result?.reason === 'presence') onAbsent(result.presence)
    if (result?.reason === 'presence' || (result?.reason === 'unconfirmed' && !result.resendable)) {
      setSheet('closed')
      toast.info(result.message)
    }
  }

  return {
    cart,
    step: (item: MenuItem, by: number) => edit(() => cart.adjust(item, by)),
    sheet,
    // The review stays until the café has answered, or a refusal would go unseen.
    showSheet: (next: OrderSheet) => {
      if (!place.isPending) setSheet(next)
    },
    summary: {
      lines: reviewLines(cart.lines, menu),
      total: cart.total,
      pointsCost: cart.pointsCost,
      ...reviewPoints(diner, cart.pointsCost, id => edit(() => cart.toggleRedeem(id))),
      description: note,
      onDescriptionChange: (text: string) => edit(() => setNote(text)),
      ...reviewFailure(place.data, place.isError),
      pending: place.isPending,
      onSubmit: () => void submit(),
    },
  }
}
