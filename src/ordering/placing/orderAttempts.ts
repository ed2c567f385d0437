import type { CartLine } from '../cart/cart'

/** The same for two carts that would bring the same things to the table. */
export const orderContent = (lines: readonly CartLine[], note: string) =>
  JSON.stringify([
    lines.map(({ id, quantity, redeem }) => `${id}:${quantity}:${redeem ? 1 : 0}`).toSorted(),
    note.trim(),
  ])

/** Gives a cart one key for as long as it has not been placed: by that key the café knows an order sent twice. */
export function createOrderAttempts(newKey: () => string) {
  let attempt: { content: string; clientKey: string } | null = null
  return {
    keyFor(lines: readonly CartLine[], note: string) {
      const content = orderContent(lines, note)
      if (attempt?.content !== content) attempt = { content, clientKey: newKey() }
      return attempt.clientKey
    },
    placed(clientKey: string) {
      if (attempt?.clientKey === clientKey) attempt = null
    },
  }
}
