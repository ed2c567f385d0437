import type { OrderStatus, TableOrder } from '@/cafes/tableOrder'
import { backendNow } from '@/core/backendTime'
import type { MessageKey } from '@/messages'

export const ACTIVE_ORDER_STATUSES: readonly OrderStatus[] = [
  'pending',
  'info_requested',
  'confirmed',
  'ready',
]
export const FINISHED_ORDER_VISIBILITY_MS = 2 * 3_600_000

export const ORDER_STATUS_LABEL: Record<OrderStatus, MessageKey> = {
  pending: 'cafe.statusPending',
  info_requested: 'cafe.statusInfo',
  confirmed: 'cafe.statusConfirmed',
  ready: 'cafe.statusReady',
  delivered: 'cafe.statusDelivered',
  cancelled: 'cafe.statusCancelled',
}

export const ORDER_STATUS_HINT: Record<OrderStatus, MessageKey> = {
  pending: 'cafe.hintPending',
  info_requested: 'cafe.hintInfo',
  confirmed: 'cafe.hintConfirmed',
  ready: 'cafe.hintReady',
  delivered: 'cafe.hintDelivered',
  cancelled: 'cafe.hintCancelled',
}

export const ORDER_BADGE_TONE: Record<OrderStatus, 'gold' | 'olive' | 'outline'> = {
  pending: 'gold',
  info_requested: 'gold',
  confirmed: 'olive',
  ready: 'olive',
  delivered: 'outline',
  cancelled: 'outline',
}

export const isActiveStatus = (status: OrderStatus) => ACTIVE_ORDER_STATUSES.includes(status)

/** Its discussion is open, and what a guest orders now is added to it. */
export const canJoinOrder = ({ canComment, status }: TableOrder) => canComment && isActiveStatus(status)

/** Whether some order is active or delivered. */
export const hasLiveOrder = (orders: readonly TableOrder[]) =>
  orders.some(({ status }) => status !== 'cancelled')

/** Within the last two hours, or at a time that can't be read. */
export function hasChangedLately({ updatedAt }: Pick<TableOrder, 'updatedAt'>, now = backendNow()) {
  const age = now - Date.parse(updatedAt)
  return Number.isNaN(age) || age < FINISHED_ORDER_VISIBILITY_MS
}

/** A finished order stays for a while. */
export const visibleGuestOrders = (orders: readonly TableOrder[], now = backendNow()) =>
  orders.filter(order => isActiveStatus(order.status) || hasChangedLately(order, now))

export const isVisitSpent = (orders: readonly TableOrder[], now = backendNow()) =>
  visibleGuestOrders(orders, now).length === 0

export const orderHints = ({ status, settlement }: TableOrder): MessageKey[] =>
  status === 'delivered' && settlement === 'paid'
    ? [ORDER_STATUS_HINT[status], 'cafe.hintPaid']
    : [ORDER_STATUS_HINT[status]]

export const ORDER_TIMELINE_STEPS: readonly OrderStatus[] = ['pending', 'confirmed', 'ready', 'delivered']

export type StepState = 'done' | 'current' | 'upcoming' | 'attention'
export type StatusStep = { status: OrderStatus; label: MessageKey; state: StepState }

/** The steps of an order's timeline. A question from the café holds it at the first; a cancelled order has none. */
export function orderTimeline(status: OrderStatus): StatusStep[] | null {
  if (status === 'cancelled') return null
  const asked = status === 'info_requested'
  const reached = asked ? 0 : ORDER_TIMELINE_STEPS.indexOf(status)

  const stateAt = (position: number): StepState => {
    if (position < reached || status === 'delivered') return 'done'
    if (position > reached) return 'upcoming'
    return asked ? 'attention' : 'current'
  }
  return ORDER_TIMELINE_STEPS.map((usual, position) => {
    const step = position === reached ? status : usual
    return { status: step, label: ORDER_STATUS_LABEL[step], state: stateAt(position) }
  })
}
