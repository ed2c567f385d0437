/*
 * Checks how a status maps onto the four timeline steps, and when finished orders stop counting
 * towards a visit.
 */
import { expect, test } from 'vitest'
import type { TableOrder } from '@/cafes/tableOrder'
import { isVisitSpent, orderTimeline } from './orderStatus'

test.each([
  { status: 'pending', steps: 'current upcoming upcoming upcoming' },
  { status: 'info_requested', steps: 'attention upcoming upcoming upcoming' },
  { status: 'ready', steps: 'done done current upcoming' },
  { status: 'delivered', steps: 'done done done done' },
  { status: 'cancelled', steps: undefined },
] as const)('the timeline of $status', ({ status, steps }) => {
  // A cancelled order has no timeline, so the chain gives `undefined`.
  expect(
    orderTimeline(status)
      ?.map(step => step.state)
      .join(' '),
  ).toBe(steps)
})

// At exactly two hours a finished order is over, a second less and it still shows. An active order
// stays at any age, and an unreadable time counts as recent.
test.each([
  { status: 'delivered', updatedAt: '2026-03-05T10:00:01Z', spent: false },
  { status: 'cancelled', updatedAt: '2026-03-05T10:00:00Z', spent: true },
  { status: 'ready', updatedAt: '2026-03-01T10:00:00Z', spent: false },
  { status: 'delivered', updatedAt: 'a while ago', spent: false },
])('at noon, an order $status at $updatedAt is over: $spent', ({ spent, ...order }) => {
  expect(isVisitSpent([order as TableOrder], Date.parse('2026-03-05T12:00:00Z'))).toBe(spent)
})
