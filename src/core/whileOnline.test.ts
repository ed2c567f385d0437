/*
 * Checks that the wait ends once the device is offline, although the refetch itself stays pending.
 */
import { onlineManager, QueryClient, QueryObserver } from '@tanstack/react-query'
import { afterEach, expect, test } from 'vitest'
import { whileOnline } from './whileOnline'

afterEach(() => onlineManager.setOnline(true))

/**
 * Going offline before the throw makes the one retry pause instead of run, so the refetch does not
 * settle.
 */
async function queryFn() {
  onlineManager.setOnline(false)
  throw new Error('Failed to fetch')
}

test.each([
  { when: 'before a read', leaveFirst: true },
  { when: 'during a read', leaveFirst: false },
])('who waits for reads is let go when the network is lost $when', async ({ leaveFirst }) => {
  const options = { queryKey: ['profile'], queryFn, retry: 1, retryDelay: 0 }
  const profile = new QueryObserver(new QueryClient(), options)
  onlineManager.setOnline(!leaveFirst)
  await whileOnline(profile.refetch())
  // Not idle means the read is still paused, so the wait did not end because the read had
  // finished.
  expect(profile.getCurrentQuery().state.fetchStatus).not.toBe('idle')
})
