/*
 * Checks what becomes of a first read still under way when a table's orders are reread:
 * rereadOrders drops it, rereadOrdersAfterEvent lets it end. A real query client runs against
 * promises resolved by hand, and an observer keeps each query active, since invalidating refetches
 * only active ones.
 */
import { QueryObserver } from '@tanstack/react-query'
import { expect, onTestFinished, test, vi } from 'vitest'
import { cafesKeys } from '@/cafes/cafesKeys'
import { queryClient } from '@/core/queryClient'
import { rereadOrders, rereadOrdersAfterEvent } from './tableData'

// Empty modules are enough here: neither test calls the hooks or reaches the server.
vi.mock('@/core/backendClient', () => ({}))
vi.mock('@/core/realtime', () => ({}))
vi.mock('@/core/auth', () => ({}))
vi.mock('@/core/queryClient', async () => {
  const { QueryClient } = await import('@tanstack/react-query')
  return { queryClient: new QueryClient() }
})

test("a new order is there although the table's first read began before it and comes late", async () => {
  const firstRead = Promise.withResolvers<string[]>()
  const queryKey = cafesKeys.guestOrders('table', 'diner')
  const queryFn = vi.fn().mockReturnValueOnce(firstRead.promise).mockResolvedValue(['express'])
  onTestFinished(new QueryObserver(queryClient, { queryKey, queryFn }).subscribe(() => {}))
  void rereadOrders('table')
  // This answer belongs to the cancelled read. Were it accepted, the empty list would hide the new
  // order.
  firstRead.resolve([])
  await expect.poll(() => queryClient.isFetching()).toBe(0)
  expect(queryClient.getQueryData(queryKey)).toEqual(['express'])
})

test('the orders of a busy table show although events come faster than answers', async () => {
  const reads = [Promise.withResolvers<string[]>(), Promise.withResolvers<string[]>()]
  const queryKey = cafesKeys.guestOrders('busy table', 'diner')
  // The running call is already counted, so call 1 gets reads[0], and call 2 and any later one get
  // reads[1].
  const queryFn = vi.fn(() => reads[Math.min(queryFn.mock.calls.length, reads.length) - 1].promise)
  onTestFinished(new QueryObserver(queryClient, { queryKey, queryFn }).subscribe(() => {}))
  void rereadOrdersAfterEvent('busy table')
  void rereadOrdersAfterEvent('busy table')
  reads[0].resolve(['express'])
  await expect.poll(() => queryClient.getQueryData(queryKey)).toEqual(['express'])
  reads[1].resolve(['express', 'mint tea'])
  await expect.poll(() => queryClient.getQueryData(queryKey)).toEqual(['express', 'mint tea'])
})
