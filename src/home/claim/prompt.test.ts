/*
 * Checks when the daily claim may open by itself, and that a dismissal survives a storage that
 * fails.
 */
import { expect, test, vi } from 'vitest'
import { storage } from '@/platform/storage'
import { rememberDailyClaimDismissed, wasDailyClaimDismissed } from './dismissedDays'
import { type PromptFacts, shouldOpenDailyClaim } from './promptRule'

// Vitest lifts this call above the imports, so the factory has to import the fixture itself.
vi.mock('@/platform/storage', async () => ({
  storage: (await import('@/platform/memoryStoreFixture')).createMemoryStore(),
}))

/**
 * Every condition holds here, so each case below changes at most one fact, and a failure points to
 * the rule that broke.
 */
const restingAtHome: PromptFacts = {
  signedIn: true,
  role: 'player',
  today: '2026-11-13',
  claimedToday: false,
  readThisRun: true,
  promptedDay: null,
  route: '(tabs)/home',
}

test.each<[string, Partial<PromptFacts>, boolean]>([
  ['a player on an unclaimed day', {}, true],
  ['a player who was asked yesterday', { promptedDay: '2026-11-12' }, true],
  ['a player who was asked today', { promptedDay: '2026-11-13' }, false],
  ['a player who has claimed', { claimedToday: true }, false],
  ['points that were only restored', { readThisRun: false }, false],
  ['a profile still on its way', { role: null }, false],
  ["a café's owner", { role: 'owner' }, false],
  ['another tab', { route: '(tabs)/champs' }, false],
])('the sheet opens for %s (%o): %s', (_, facts, opens) => {
  expect(shouldOpenDailyClaim({ ...restingAtHome, ...facts })).toBe(opens)
})

test('on a device whose store fails, a dismissal still holds for the run', async () => {
  vi.spyOn(storage, 'getItem').mockRejectedValue(new Error('locked'))
  vi.spyOn(storage, 'setItem').mockRejectedValue(new Error('full'))
  // Needs no await: the day is in memory before the write starts, and the failed write is
  // swallowed.
  rememberDailyClaimDismissed('2026-11-13')
  expect(await wasDailyClaimDismissed('2026-11-13')).toBe(true)
  // This day is not in memory, so the storage is asked, and its rejection counts as not dismissed.
  expect(await wasDailyClaimDismissed('2026-11-14')).toBe(false)
})
