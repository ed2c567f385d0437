/*
 * Counts over a snapshot where a single request and a single invitation qualify, and over no
 * snapshot at all.
 */
import { expect, test } from 'vitest'
import { friendsBadgeCount } from './friendsBadge'

test('only what waits for an answer counts', () => {
  const invitation = {
    status: 'pending',
    direction: 'incoming',
    actionable: true,
    expiresAt: '2026-03-01T20:00:00Z',
  }
  // After the first row, each one in either list fails just one condition. 'soon' parses to NaN,
  // and NaN > now is false, so an unreadable expiry is not counted.
  const snapshot = {
    friendships: [
      { status: 'pending', direction: 'incoming' },
      { status: 'pending', direction: 'outgoing' },
      { status: 'accepted', direction: 'incoming' },
    ],
    invitations: [
      invitation,
      { ...invitation, actionable: false },
      { ...invitation, direction: 'outgoing' },
      { ...invitation, expiresAt: '2026-03-01T18:00:00Z' },
      { ...invitation, expiresAt: 'soon' },
    ],
  }
  expect(friendsBadgeCount(snapshot, Date.parse('2026-03-01T19:00:00Z'))).toBe(2)
  expect(friendsBadgeCount(undefined, 0)).toBe(0)
})
