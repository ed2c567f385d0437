/*
 * Checks the rules of a stored café visit: what survives reading, when following an order renews
 * it, and which orders it keeps. The pure functions get fixed times, while the last test drives
 * the store against an in-memory storage.
 */
import { expect, test, vi } from 'vitest'
import { storage } from '@/platform/storage'
import {
  ACTIVE_VISIT_KEY,
  type ActiveVisit,
  followOrder,
  parseActiveVisit,
  shouldFollowOrder,
  useActiveVisitStore,
  VISIT_RENEW_MS,
  VISIT_TTL_MS,
} from './activeVisit'

// Vitest lifts this call above the imports, so the factory loads its fixture itself instead of
// using an imported name.
vi.mock('@/platform/storage', async () => ({
  storage: (await import('@/platform/memoryStoreFixture')).createMemoryStore(),
}))

/**
 * It starts at time 0, so each now below is also the visit's age.
 */
const visit: ActiveVisit = {
  qrToken: 'table',
  guestToken: 'diner',
  orderIds: ['a', 'b'],
  statuses: { a: 'ready', b: 'pending' },
  startedAt: 0,
}

// A bad order id is dropped alone and a missing status becomes pending. The age limit is
// inclusive: exactly VISIT_TTL_MS is still read, one millisecond more is not.
test.each([
  { stored: { ...visit, orderIds: ['a', 7, '', 'b'] }, now: VISIT_TTL_MS, read: visit },
  { stored: { ...visit, statuses: { a: 'ready' } }, now: 0, read: visit },
  { stored: visit, now: VISIT_TTL_MS + 1, read: null },
  { stored: { ...visit, orderIds: [''] }, now: 0, read: null },
  { stored: 'a visit', now: 0, read: null },
])('$stored, read at $now', ({ stored, now, read }) => {
  expect(parseActiveVisit(JSON.stringify(stored), now)).toEqual(read)
})

test('an order that is followed already renews the visit only after three hours', () => {
  expect(shouldFollowOrder(visit, 'table', 'diner', 'a', VISIT_RENEW_MS)).toBe(false)
  expect(shouldFollowOrder(visit, 'table', 'diner', 'a', VISIT_RENEW_MS + 1)).toBe(true)
  expect(shouldFollowOrder(visit, 'table', 'new diner', 'a', 0)).toBe(true)
})

test('a visit keeps the last twenty orders of one diner at one table', () => {
  expect(followOrder(visit, 'table', 'diner', 'a')).toMatchObject({
    orderIds: ['b', 'a'],
    statuses: visit.statuses,
  })
  expect(followOrder(visit, 'table', 'new diner', 'c').orderIds).toEqual(['c'])
  expect(followOrder(visit, 'other table', 'diner', 'a')).toMatchObject({ orderIds: ['a'], statuses: {} })
  // Twenty ids, a to t, are already the limit, so adding u pushes out a, the oldest.
  const full = { ...visit, orderIds: [...'abcdefghijklmnopqrst'] }
  expect(followOrder(full, 'table', 'diner', 'u').orderIds.join('')).toBe('bcdefghijklmnopqrstu')
})

test('orders followed while the stored visit is still being read are added to it', async () => {
  // The store reads with the real clock, so a start of 0 would have expired long ago.
  await storage.setItem(ACTIVE_VISIT_KEY, JSON.stringify({ ...visit, startedAt: Date.now() }))
  const { follow, forget } = useActiveVisitStore.getState()
  await Promise.all([follow('table', 'diner', 'c'), follow('table', 'diner', 'd'), forget('other table')])
  expect(parseActiveVisit(await storage.getItem(ACTIVE_VISIT_KEY))?.orderIds).toEqual(['a', 'b', 'c', 'd'])
  await forget('table')
  expect([useActiveVisitStore.getState().visit, await storage.getItem(ACTIVE_VISIT_KEY)]).toEqual([
    null,
    null,
  ])
})
