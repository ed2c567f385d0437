import { useEffect, useEffectEvent, useState } from 'react'
import type { MenuItem } from '@/cafes/menuItem'
import {
  type Cart,
  type CartChange,
  cartChanges,
  cartItemCount,
  cartLines,
  cartPointsCost,
  cartTotalMillimes,
  pruneRedeem,
  reconcileCart,
  type Redeemed,
  toggledRedeem,
  withDelta,
} from './cart'

/** With the name the guest knew the item by, empty when it was never on the menu. */
export type NamedCartChange = CartChange & { name: string }

type Options = {
  initial?: { cart: Cart; redeem: readonly string[] }
  /** Told whenever the menu forced lines to change. */
  onChange?: (changes: NamedCartChange[]) => void
}

type Choice = { cart: Cart; redeem: Redeemed; menu: readonly MenuItem[] }

/** What a new menu leaves of the guest's choice, and what it took away. */
export function underMenu({ cart, redeem, menu: former }: Choice, menu: readonly MenuItem[]) {
  const nameOf = (id: string) => [...menu, ...former].find(item => item.id === id)?.name ?? ''
  const allowed = reconcileCart(cart, menu)
  const changes = cartChanges(cart, menu).map(change => ({ ...change, name: nameOf(change.id) }))
  return { cart: allowed, redeem: pruneRedeem(redeem, allowed, menu), menu, changes }
}

export type GuestCart = ReturnType<typeof useGuestCart>

/** The cart of a guest at a table, kept within what the café still has. */
export function useGuestCart(menu: readonly MenuItem[], { initial, onChange }: Options = {}) {
  const [choice, setChoice] = useState(() =>
    underMenu({ cart: initial?.cart ?? new Map(), redeem: new Set(initial?.redeem), menu }, menu),
  )
  if (choice.menu !== menu) setChoice(underMenu(choice, menu))
  const { cart, redeem, changes } = choice

  const report = useEffectEvent((forced: NamedCartChange[]) => onChange?.(forced))
  useEffect(() => {
    if (changes.length > 0) report(changes)
  }, [changes])

  return {
    cart,
    redeem,
    lines: cartLines(cart, redeem),
    /** What is left to pay with money, in millimes. */
    total: cartTotalMillimes(cart, menu, redeem),
    pointsCost: cartPointsCost(cart, menu, redeem),
    count: cartItemCount(cart),
    adjust: (item: MenuItem, delta: number) =>
      setChoice(latest => {
        const next = withDelta(latest.cart, item, delta)
        if (next === latest.cart) return latest
        return { ...latest, cart: next, redeem: pruneRedeem(latest.redeem, next, latest.menu) }
      }),
    toggleRedeem: (id: string) =>
      setChoice(latest => ({ ...latest, redeem: toggledRedeem(latest.redeem, id) })),
    clear: () => setChoice(latest => ({ ...latest, cart: new Map(), redeem: new Set() })),
  }
}
