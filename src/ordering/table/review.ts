import type { MenuItem } from '@/cafes/menuItem'
import { t } from '@/messages'
import type { CartLine } from '../cart/cart'
import type { ReviewLine } from '../cart/ReviewLines'
import type { OrderAttempt } from '../placing/orderAttempts'
import type { OrderResult } from '../placing/placeGuestOrder'
import { ORDER_UNCONFIRMED_MESSAGE } from '../refusals'
import type { DinerState } from './diner'

export const reviewLines = (lines: readonly CartLine[], menu: readonly MenuItem[]): ReviewLine[] =>
  lines.flatMap(({ id, quantity, redeem = false }) => {
    const item = menu.find(offered => offered.id === id)
    return item ? [{ item, quantity, redeemed: redeem }] : []
  })

/** What the diner has to pay with, beside money. */
export function reviewPoints(diner: DinerState, pointsCost: number, onToggle: (itemId: string) => void) {
  const signedIn = diner.kind === 'player'
  const balance = signedIn && diner.pointsKnown ? diner.identity.points : null
  const remaining = Math.max(0, (balance ?? 0) - pointsCost)
  return { balance, redeem: { signedIn, known: balance !== null, remaining, onToggle } }
}

/** What the review says of the last sending. An order that can't safely be sent again is told in a toast. */
export function reviewFailure(
  result: OrderResult | undefined,
  faulted: boolean,
  cartAttempt: OrderAttempt | undefined,
  attempts: readonly OrderAttempt[],
) {
  const unconfirmed = cartAttempt?.unconfirmed
  if (unconfirmed?.resendable) return { failure: unconfirmed.message, resend: true }
  if (faulted) return { failure: t('cafe.orderFailed'), resend: false }
  if (result && !result.ok && result.reason !== 'unconfirmed') {
    return { failure: result.message, resend: false }
  }
  // The café may hold the cart as it was before the guest changed it, and would make those things twice.
  const isOtherOpen = attempts.some(attempt => attempt !== cartAttempt && attempt.unconfirmed)
  return { failure: isOtherOpen ? ORDER_UNCONFIRMED_MESSAGE : null, resend: false }
}
