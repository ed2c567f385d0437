import type { MenuItem } from '@/cafes/menuItem'

/** What a diner may pay with loyalty points. */
export type RedeemContext = {
  /** Whether the diner is a signed-in player. */
  signedIn: boolean
  /** The player's points at this café have loaded. */
  known: boolean
  /** The points that the lines paid with points leave. */
  remaining: number
  /** Switches a line between money and points. */
  onToggle: (itemId: string) => void
}

/** Guests see what points could pay for, as a reason to sign in; players once their points are known. */
export const showsRedeem = (item: MenuItem, { signedIn, known }: RedeemContext) =>
  item.fidelityPointsCost > 0 && (!signedIn || known)
