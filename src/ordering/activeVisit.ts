/*
 * Remembers at which table the guest sits and which orders they follow there, in memory and in
 * storage, so that it outlives a restart. The pure functions hold the rules for reading, renewing,
 * extending and dropping a visit; the store applies them. Following and forgetting first wait for
 * the one stored read, then decide on the newest state, then write it back. Failed reads and
 * writes are swallowed, so the visit then lives only in memory.
 */
import { z } from 'zod'
import { create } from 'zustand'
import { ORDER_STATUSES, type TableOrder } from '@/cafes/tableOrder'
import { storage } from '@/platform/storage'
import { parseStoredJson } from '@/platform/storedJson'

export const ACTIVE_VISIT_KEY = 'Tarvelo.cafe.activeVisit'
export const VISIT_TTL_MS = 6 * 3_600_000
/**
 * Half the lifetime. Reopening a followed order two hours in writes nothing; after more than three
 * hours it restarts the six.
 */
export const VISIT_RENEW_MS = 3 * 3_600_000
const ORDER_IDS_KEPT = 20

const filled = z.string().min(1)

/**
 * An unreadable order id becomes an empty string and is then filtered out, so ['a', 7, '', 'b']
 * reads as ['a', 'b'] and one bad entry does not cost the whole visit. A missing token or start
 * time still rejects it.
 */
const activeVisitSchema = z.object({
  qrToken: filled,
  guestToken: filled,
  /** Oldest first. */
  orderIds: z.array(filled.catch('')).transform(ids => ids.filter(Boolean)),
  /** Of the orders, as the guest last saw them. A visit of an earlier version has none. */
  statuses: z.record(z.string(), z.enum(ORDER_STATUSES)).catch({}),
  startedAt: z.number(),
})

/** The table at which the guest sits, and the orders there that they placed or wrote about. */
export type ActiveVisit = z.infer<typeof activeVisitSchema>

export const isVisitFresh = (visit: ActiveVisit, now = Date.now()) => now - visit.startedAt <= VISIT_TTL_MS

export function parseActiveVisit(text: string | null, now = Date.now()): ActiveVisit | null {
  const visit = parseStoredJson(text, activeVisitSchema)
  if (!visit || visit.orderIds.length === 0 || !isVisitFresh(visit, now)) return null
  // The application may have ended before it first read an order.
  const asSent = Object.fromEntries(visit.orderIds.map(id => [id, 'pending' as const]))
  // The stored statuses are spread last, so pending fills only the gaps.
  return { ...visit, statuses: { ...asSent, ...visit.statuses } }
}

export const serializeActiveVisit = (visit: ActiveVisit) => JSON.stringify(visit)

export function shouldFollowOrder(
  visit: ActiveVisit | null,
  qrToken: string,
  guestToken: string,
  orderId: string,
  now = Date.now(),
): boolean {
  if (!qrToken || !guestToken || !orderId) return false
  // A null visit ends here too, since undefined differs from the non-empty token. Below this line
  // the visit is known to exist.
  if (visit?.qrToken !== qrToken || visit.guestToken !== guestToken) return true
  return !visit.orderIds.includes(orderId) || now - visit.startedAt > VISIT_RENEW_MS
}

export function followOrder(
  visit: ActiveVisit | null,
  qrToken: string,
  guestToken: string,
  orderId: string,
  now = Date.now(),
): ActiveVisit {
  const continues = visit?.qrToken === qrToken && visit.guestToken === guestToken
  // An order followed again is taken out and put at the end, so it counts as the newest and is the
  // last to fall off: a, b followed by a gives b, a.
  const earlier = continues ? visit.orderIds.filter(id => id !== orderId) : []
  return {
    qrToken,
    guestToken,
    orderIds: [...earlier, orderId].slice(-ORDER_IDS_KEPT),
    statuses: continues ? visit.statuses : {},
    startedAt: now,
  }
}

export const shouldForgetVisit = (visit: ActiveVisit | null, qrToken: string) => visit?.qrToken === qrToken

/**
 * The result keeps the order of the given list, not that of the visit.
 */
export const followedOrders = <Order extends { id: string }>(orders: readonly Order[], visit: ActiveVisit) =>
  orders.filter(order => visit.orderIds.includes(order.id))

type ActiveVisitStore = {
  visit: ActiveVisit | null
  hydrated: boolean
  /** Reads the stored visit, once in a run. */
  hydrate: () => Promise<void>
  follow: (qrToken: string, guestToken: string, orderId: string) => Promise<void>
  /** Notes the statuses that the guest has seen, of orders that the visit follows. */
  noteStatuses: (orders: readonly Pick<TableOrder, 'id' | 'status'>[]) => void
  forget: (qrToken: string) => Promise<void>
}

export const useActiveVisitStore = create<ActiveVisitStore>()((set, get) => {
  let reading: Promise<void> | undefined
  // The promise is kept, not just its result, so callers that arrive during the read share it and
  // a later call cannot overwrite newer state with the stored text.
  const hydrate = () =>
    (reading ??= storage
      .getItem(ACTIVE_VISIT_KEY)
      .catch(() => null)
      .then(text => set({ visit: parseActiveVisit(text), hydrated: true })))

  const keep = (visit: ActiveVisit) => {
    // Memory is set before the write starts. Two follows that wake from the same read therefore
    // build on each other: the second already sees the first one's order.
    set({ visit })
    return storage.setItem(ACTIVE_VISIT_KEY, serializeActiveVisit(visit)).catch(() => {})
  }

  return {
    visit: null,
    hydrated: false,
    hydrate,
    async follow(qrToken, guestToken, orderId) {
      await hydrate()
      if (!shouldFollowOrder(get().visit, qrToken, guestToken, orderId)) return
      await keep(followOrder(get().visit, qrToken, guestToken, orderId))
    },
    noteStatuses(orders) {
      const { visit } = get()
      // Nothing is written when no status changed. Before the stored visit is read there is no
      // visit, so the call does nothing then.
      if (!visit || orders.every(({ id, status }) => visit.statuses[id] === status)) return
      const seen = Object.fromEntries(orders.map(({ id, status }) => [id, status]))
      // The start time stays as it was: seeing a status does not prolong the visit.
      void keep({ ...visit, statuses: { ...visit.statuses, ...seen } })
    },
    async forget(qrToken) {
      await hydrate()
      if (!shouldForgetVisit(get().visit, qrToken)) return
      set({ visit: null })
      await storage.removeItem(ACTIVE_VISIT_KEY).catch(() => {})
    },
  }
})
