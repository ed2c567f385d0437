import type { OrderStatus, TableOrder } from '@/cafes/tableOrder'

/** An order, and the status that it has just reached. */
export type OrderAnnouncement = Pick<TableOrder, 'id' | 'status'>
export type AnnouncementTone = 'warning' | 'info' | 'success'

/** Of several changes the highest is announced. A return to "pending" never is. */
const ANNOUNCEMENT_PRIORITY: Record<OrderStatus, number> = {
  ready: 5,
  info_requested: 4,
  cancelled: 3,
  confirmed: 2,
  delivered: 1,
  pending: 0,
}

/** Notes every order's status in `seen`, and gives the changes worth telling. A first sight is no change. */
export const collectOrderAnnouncements = (
  seen: Map<string, OrderStatus>,
  orders: readonly OrderAnnouncement[],
) =>
  orders.flatMap(({ id, status }): OrderAnnouncement[] => {
    const before = seen.get(id)
    seen.set(id, status)
    return before && before !== status && status !== 'pending' ? [{ id, status }] : []
  })

export const pickAnnouncement = (
  announcements: readonly OrderAnnouncement[],
): OrderAnnouncement | undefined =>
  announcements.toSorted((a, b) => ANNOUNCEMENT_PRIORITY[b.status] - ANNOUNCEMENT_PRIORITY[a.status])[0]

export function announcementTone(status: OrderStatus): AnnouncementTone {
  if (status === 'cancelled') return 'warning'
  return status === 'info_requested' ? 'info' : 'success'
}

/** A banner that the guest must act on stays longer. */
export const announcementDurationMs = (status: OrderStatus) =>
  announcementTone(status) === 'success' ? 8_000 : 20_000
