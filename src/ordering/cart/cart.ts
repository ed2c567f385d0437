import type { MenuItem } from '@/cafes/menuItem'

/** The most that one order may hold of an item, however much the café has. */
export const MAX_LINE_QUANTITY = 50

/** How many of each menu item, by its id, in the order in which they were first added. */
export type Cart = ReadonlyMap<string, number>

/** The ids of the lines that are paid with loyalty points. */
export type Redeemed = ReadonlySet<string>

/** As the order is sent; a line paid with money has no `redeem`. */
export type CartLine = { id: string; quantity: number; redeem?: true }

/** A line that the menu no longer allows as it was; `to` is 0 when the item is gone. */
export type CartChange = { id: string; from: number; to: number }

type Menu = readonly MenuItem[]

const noneRedeemed: Redeemed = new Set()

export const maxLineQuantity = ({ stockQuantity }: MenuItem) =>
  Math.max(0, Math.min(MAX_LINE_QUANTITY, stockQuantity ?? MAX_LINE_QUANTITY))

export const clampQuantity = (item: MenuItem, quantity: number) =>
  Number.isFinite(quantity) ? Math.max(0, Math.min(maxLineQuantity(item), Math.trunc(quantity))) : 0

// The functions below return the same cart or set when nothing changes, which spares a render.

export function withQuantity(cart: Cart, item: MenuItem, quantity: number): Cart {
  const next = clampQuantity(item, quantity)
  if (next === (cart.get(item.id) ?? 0)) return cart
  return new Map([...new Map(cart).set(item.id, next)].filter(([, held]) => held > 0))
}

export const withDelta = (cart: Cart, item: MenuItem, delta: number) =>
  withQuantity(cart, item, (cart.get(item.id) ?? 0) + Math.trunc(delta))

/** The cart as the menu now allows it, in the menu's order. */
export function reconcileCart(cart: Cart, menu: Menu): Cart {
  const allowed = new Map<string, number>()
  for (const item of menu) {
    const quantity = clampQuantity(item, cart.get(item.id) ?? 0)
    if (quantity > 0) allowed.set(item.id, quantity)
  }
  const same = allowed.size === cart.size && [...allowed].every(([id, held]) => cart.get(id) === held)
  return same ? cart : allowed
}

export function cartChanges(cart: Cart, menu: Menu): CartChange[] {
  const items = new Map(menu.map(item => [item.id, item]))
  return [...cart].flatMap(([id, from]) => {
    const item = items.get(id)
    const to = item ? clampQuantity(item, from) : 0
    return from > 0 && to !== from ? [{ id, from, to }] : []
  })
}

export const cartLines = (cart: Cart, redeemed = noneRedeemed): CartLine[] =>
  [...cart]
    .filter(([, quantity]) => quantity > 0)
    .map(([id, quantity]) => (redeemed.has(id) ? { id, quantity, redeem: true } : { id, quantity }))

/** Units, not lines. */
export const cartItemCount = (cart: Cart) =>
  [...cart.values()].reduce((count, quantity) => count + Math.max(0, quantity), 0)

export const cartTotalMillimes = (cart: Cart, menu: Menu, redeemed = noneRedeemed) =>
  sumOf(menu, item => (redeemed.has(item.id) ? 0 : (cart.get(item.id) ?? 0) * item.priceMillimes))

export const cartPointsCost = (cart: Cart, menu: Menu, redeemed: Redeemed) =>
  sumOf(menu, item => (redeemed.has(item.id) ? (cart.get(item.id) ?? 0) * item.fidelityPointsCost : 0))

const sumOf = (menu: Menu, cost: (item: MenuItem) => number) =>
  menu.reduce((sum, item) => sum + cost(item), 0)

/** Drops lines that have left the cart or can no longer be paid with points. */
export function pruneRedeem(redeemed: Redeemed, cart: Cart, menu: Menu): Redeemed {
  const payable = menu.filter(item => item.fidelityPointsCost > 0 && (cart.get(item.id) ?? 0) > 0)
  const kept = payable.map(item => item.id).filter(id => redeemed.has(id))
  return kept.length === redeemed.size ? redeemed : new Set(kept)
}

export function toggledRedeem(redeemed: Redeemed, id: string): Redeemed {
  const next = new Set(redeemed)
  if (!next.delete(id)) next.add(id)
  return next
}

export const canRedeemLine = ({ fidelityPointsCost: cost }: MenuItem, quantity: number, points: number) =>
  cost > 0 && quantity > 0 && cost * quantity <= points
