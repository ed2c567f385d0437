/*
 * Checks what a purchase leaves in the query cache, with the backend call replaced by a mock and a
 * real QueryClient. The cases cover a good answer, a read that was already running, and answers
 * that must not be believed. All tests share one client, so each begins by seeding it again.
 */
import { QueryObserver } from '@tanstack/react-query'
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { queryClient } from '@/core/queryClient'
import { pointsKeys } from '@/model/points/gamePoints'
import { reactionKeys } from '@/reactions/reactionCollection'
import { purchaseReaction } from './purchaseReaction'

/**
 * Hoisted because vitest moves vi.mock calls above the imports, and the factory below needs this
 * function by then.
 */
const rpc = vi.hoisted(() => vi.fn<() => Promise<object>>())
vi.mock('@/core/backendClient', () => ({ backendClient: { rpc } }))
vi.mock('@/core/auth', () => ({}))
vi.mock('@/core/queryClient', async () => {
  const { QueryClient } = await import('@tanstack/react-query')
  return { queryClient: new QueryClient() }
})

/**
 * The order matters: index 0 is the collection and 1 the points, in the seeds as in the expected
 * arrays.
 */
const keys = [reactionKeys.collection('nour'), pointsKeys.summary('nour')]
const cached = () => keys.map(key => queryClient.getQueryState(key))

// Writing data also clears the invalidated mark that an earlier test may have left on these keys.
beforeEach(() => {
  queryClient.setQueryData(keys[0], ['aslema'])
  queryClient.setQueryData(keys[1], { balance: 12_000, streak: 3 })
})

// The streak is still 3 afterwards, so the new balance must be merged into the summary and not
// replace it.
test('the character and the balance are there without another read', async () => {
  rpc.mockResolvedValue({ data: { reaction: 'yala', balance: 7000 } })
  await purchaseReaction('nour', 'yala')
  expect(cached()).toMatchObject([
    { data: ['yala', 'aslema'], isInvalidated: false },
    { data: { balance: 7000, streak: 3 }, isInvalidated: false },
  ])
})

test.each([
  { what: 'the character for sale', key: keys[0], before: ['aslema'], after: ['yala', 'aslema'] },
  { what: 'the old balance', key: keys[1], before: { balance: 12_000 }, after: { balance: 7000 } },
])('a read that began before the purchase does not bring back $what', async ({ key, before, after }) => {
  // Stays open until the purchase is done, to play the slow read that left before it.
  const earlyRead = Promise.withResolvers<object>()
  // The first read gets the old data late; every later one gets the new data at once.
  const queryFn = vi.fn().mockReturnValueOnce(earlyRead.promise).mockResolvedValue(after)
  // Subscribing starts the first read, as seeded data counts as stale by default. It has to come
  // before the purchase.
  onTestFinished(new QueryObserver(queryClient, { queryKey: key, queryFn }).subscribe(() => {}))
  rpc.mockResolvedValue({ data: { reaction: 'yala', balance: 7000 } })
  await purchaseReaction('nour', 'yala')
  earlyRead.resolve(before)
  await expect.poll(() => queryClient.isFetching()).toBe(0)
  expect(queryClient.getQueryData(key)).toEqual(after)
})

// Two of these are answers without an error: -1 and an unknown name must fail the schema. Each
// time the seeded data stays and is only marked as invalid.
test.each([
  { why: 'a refusal', answer: { error: { message: 'INSUFFICIENT_GAME_POINTS' } } },
  { why: 'a balance that can not be', answer: { data: { reaction: 'yala', balance: -1 } } },
  { why: 'an unknown character', answer: { data: { reaction: 'dragon', balance: 7000 } } },
])('after $why nothing is assumed, and both are read again', async ({ answer }) => {
  rpc.mockResolvedValue(answer)
  await expect(purchaseReaction('nour', 'yala')).rejects.toBeDefined()
  expect(cached()).toMatchObject([
    { data: ['aslema'], isInvalidated: true },
    { data: { balance: 12_000 }, isInvalidated: true },
  ])
})
