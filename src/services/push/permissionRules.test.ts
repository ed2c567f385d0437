/*
 * Checks when the question may be put, and how the preferences behave from one launch to the next.
 * The first test breaks one condition at a time; the second runs two stores over the same storage.
 */
import { expect, test, vi } from 'vitest'
import { createMemoryStore } from '@/platform/memoryStoreFixture'
import { type ExplainInput, shouldExplainNotifications } from './permissionRules'
import { createNotificationPrefs } from './prefsStore'

/**
 * Meets every condition, so a row below needs to name only what it changes.
 */
const backAtHome: ExplainInput = {
  platform: 'android',
  signedIn: true,
  leaseHeld: true,
  active: true,
  firstLaunch: false,
  choice: 'unset',
  permission: { status: 'undetermined', canAskAgain: true },
  route: '(tabs)/home',
  otherPrompt: false,
}

test.each<Partial<ExplainInput>>([
  { firstLaunch: true },
  { firstLaunch: null },
  { choice: 'off' },
  { permission: null },
  { permission: { status: 'granted', canAskAgain: true } },
  { permission: { status: 'denied', canAskAgain: false } },
  { route: 'daily-claim' },
  { otherPrompt: true },
])('a player who is back at home is asked, but not with %o', change => {
  // Shown to be true first, so that the false below can come only from the change.
  expect(shouldExplainNotifications(backAtHome)).toBe(true)
  expect(shouldExplainNotifications({ ...backAtHome, ...change })).toBe(false)
})

test('only the first launch is the first, and an answer given early is kept for the next', async () => {
  const storage = createMemoryStore()
  const first = createNotificationPrefs(storage)
  // Given before the record has been read, when `setChoice` does not save yet; the save at the end
  // of hydration stores it.
  first.getState().setChoice('off')
  await vi.waitFor(() => expect(first.getState().firstLaunch).toBe(true))
  const second = createNotificationPrefs(storage)
  await vi.waitFor(() => expect(second.getState()).toMatchObject({ firstLaunch: false, choice: 'off' }))
})
