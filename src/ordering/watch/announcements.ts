import type { OrderStatus, TableOrder } from '@/cafes/tableOrder'
import { hasChangedLately } from '../orderStatus'

/** An order, and the status that it has just reached. */
export type OrderAnnouncement = Pick<TableOrder, 'id' | 'status' | 'updatedAt'>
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

/** The changes worth telling since the guest saw these statuses. A first sight is no change, and an old one no news. */
export const collectOrderAnnouncements = (
  seen: Readonly<Record<string, OrderStatus>>,
  orders: readonly OrderAnnouncement[],
) =>
  orders.filter(order => {
    const before = seen[order.id]
    return before && before !== order.status && order.status !== 'pending' && hasChangedLately(order)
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
