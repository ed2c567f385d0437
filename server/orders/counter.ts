import { isActiveStatus } from '@/ordering/orderStatus'
import type { Call } from '../state/call'
import { addComment } from './discussion'
import { pushOrderStatus } from './orderPushes'
import { cancelOrder, changeOrder, deliverOrder, findOrder, type Order } from './orders'

type Step = {
  label: string
  fits: (order: Order) => boolean
  /** `words` is what was typed with the step, and may be empty. */
  take: (call: Call, order: Order, words: string) => void
}

const isOpen = ({ status }: Order) => isActiveStatus(status)

/** What the people behind the counter can do with an order. */
export const counterSteps = {
  write: {
    label: 'Write to the table',
    fits: isOpen,
    take: (call, order, words) => {
      if (!words) return
      // Before the café has begun, a message is a question: the order waits for the answer.
      const asks = order.status === 'pending' && !order.accepted
      addComment(call, asks ? { ...order, status: 'info_requested' } : order, null, words)
    },
  },
  confirm: {
    label: 'Confirm',
    fits: ({ status }) => status === 'pending' || status === 'info_requested',
    take: (call, order) => changeOrder(call, order, { status: 'confirmed', accepted: true }),
  },
  ready: {
    label: 'Ready',
    fits: ({ status }) => status === 'confirmed',
    take: (call, order) => changeOrder(call, order, { status: 'ready' }),
  },
  deliver: { label: 'Delivered', fits: ({ status }) => status === 'ready', take: deliverOrder },
  settle: {
    label: 'Paid',
    fits: ({ settlement }) => settlement === 'unpaid',
    take: (call, order) => changeOrder(call, order, { settlement: 'paid' }),
  },
  cancel: {
    label: 'Cancel',
    fits: isOpen,
    take: (call, order, words) => cancelOrder(call, order, words || null),
  },
} satisfies Record<string, Step>

export type StepName = keyof typeof counterSteps

/** A step that no longer fits is left out: the guest may have been quicker, or a button was pressed twice. */
export function takeStep(call: Call, orderId: string, name: StepName, words = '') {
  const order = findOrder(call.db, orderId)
  const step: Step = counterSteps[name]
  if (!order || !step.fits(order)) return
  step.take(call, order, words)
  const after = findOrder(call.db, orderId)!
  if (after.status !== order.status) pushOrderStatus(call, after)
}
