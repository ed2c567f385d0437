import { createStore } from 'zustand/vanilla'
import type { CartLine } from '../cart/cart'
import type { OrderResult, Unconfirmed } from './placeGuestOrder'

/** The same for two carts that would bring the same things to the table. */
export const orderContent = (lines: readonly CartLine[], note: string) =>
  JSON.stringify([
    lines.map(({ id, quantity, redeem }) => `${id}:${quantity}:${redeem ? 1 : 0}`).toSorted(),
    note.trim(),
  ])

export type OrderAttempt = {
  content: string
  /** By this key the café knows an order that is sent twice. */
  clientKey: string
  /** The café may hold the order: it is under way, unconfirmed or placed. */
  mayBePlaced: boolean
  /** Set by a lost answer, and kept until the café itself answers a resend. */
  unconfirmed: Unconfirmed | null
}

type OrderAttempts = {
  /** One for each content that was sent since the cart was last empty. */
  attempts: readonly OrderAttempt[]
  /** Starts sending a cart. The same content gets the same key until the attempts end. */
  keyFor: (lines: readonly CartLine[], note: string) => string
  settle: (clientKey: string, result: OrderResult) => void
  /** What is ordered from now on is a new order, even with the same content. */
  end: () => void
}

/** The attempt that sent just this cart and note. */
export const attemptOf = (attempts: readonly OrderAttempt[], lines: readonly CartLine[], note: string) =>
  attempts.find(({ content }) => content === orderContent(lines, note))

/** Remembers the carts that were sent from a table's screen, and what is known of their outcome. */
export const createOrderAttempts = (newKey: () => string) =>
  createStore<OrderAttempts>()((set, get) => {
    const keep = (attempt: OrderAttempt) =>
      set(({ attempts }) => ({
        attempts: [...attempts.filter(({ clientKey }) => clientKey !== attempt.clientKey), attempt],
      }))

    return {
      attempts: [],
      keyFor(lines, note) {
        const attempt = attemptOf(get().attempts, lines, note) ?? {
          content: orderContent(lines, note),
          clientKey: newKey(),
          unconfirmed: null,
        }
        keep({ ...attempt, mayBePlaced: true })
        return attempt.clientKey
      },
      settle(clientKey, result) {
        const attempt = get().attempts.find(sent => sent.clientKey === clientKey)
        if (!attempt) return
        const unconfirmed = stillUnconfirmed(attempt, result)
        keep({ ...attempt, unconfirmed, mayBePlaced: result.ok || unconfirmed !== null })
      },
      end: () => set({ attempts: [] }),
    }
  })

function stillUnconfirmed(attempt: OrderAttempt, result: OrderResult): Unconfirmed | null {
  if (result.ok || result.byCafe) return null
  // A resend that never reached the café says nothing about the request before it.
  return result.reason === 'unconfirmed' ? result : attempt.unconfirmed
}
