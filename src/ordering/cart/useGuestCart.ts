import { useEffect, useEffectEvent, useState } from 'react'
import type { MenuItem } from '@/cafes/menuItem'
import {
  type Cart,
  type CartChange,
  cartChanges,
  cartItemCount,
  type CartLine,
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
  /** While this holds for its lines, the cart goes by the menu that it last saw. */
  isFrozen?: (lines: CartLine[]) => boolean
}

type Choice = {
  cart: Cart
  redeem: Redeemed
  /** By id, also of items that have left the menu. */
  names: ReadonlyMap<string, string>
}

/** What a new menu leaves of the guest's choice, and what it took away. */
export function underMenu({ cart, redeem, names: known }: Choice, menu: readonly MenuItem[]) {
  const names = new Map([...known, ...menu.map(({ id, name }) => [id, name] as const)])
  const allowed = reconcileCart(cart, menu)
  const changes = cartChanges(cart, menu).map(change => ({ ...change, name: names.get(change.id) ?? '' }))
  return { cart: allowed, redeem: pruneRedeem(redeem, allowed, menu), names, menu, changes }
}

export type GuestCart = ReturnType<typeof useGuestCart>

/** The cart of a guest at a table, kept within what the café still has. */
export function useGuestCart(latestMenu: readonly MenuItem[], { initial, onChange, isFrozen }: Options = {}) {
  const [choice, setChoice] = useState(() =>
    underMenu(
      { cart: initial?.cart ?? new Map(), redeem: new Set(initial?.redeem), names: new Map() },
      latestMenu,
    ),
  )
  const { cart, redeem, menu, changes } = choice
  const lines = cartLines(cart, redeem)
  const outdated = menu !== latestMenu || cartChanges(cart, menu).length > 0
  if (outdated && !isFrozen?.(lines)) setChoice(underMenu(choice, latestMenu))

  const report = useEffectEvent((forced: NamedCartChange[]) => onChange?.(forced))
  useEffect(() => {
    if (changes.length > 0) report(changes)
  }, [changes])

  return {
    cart,
    redeem,
    lines,
    /** The menu by which the lines are priced. */
    menu,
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
