/*
 * Checks how settings on the device and in the account are brought together, and what is left
 * pending after a save. The device starts with felt 'wood' and the account row with 'sidibou', so
 * the felt in the result shows which side won. Pending stamps say when the device changed a
 * setting, and `synced` holds the account values last seen, together with the player they belong
 * to.
 */
import { expect, test } from 'vitest'
import { accountFromRow, reconcileSettings, settingsWrite, settleSave } from './accountSettings'
import { defaultSettings, type DeviceSettings, SETTING_KEYS } from './settingValues'

const now = new Date('2026-01-02T12:00:00Z')
/**
 * Cut to milliseconds this is .500, so SAME ties with it, and a tie goes to the account.
 */
const ROW_TIME = '2026-01-01T12:00:00.500123Z'
const BEFORE = '2026-01-01T12:00:00.499Z'
const SAME = '2026-01-01T12:00:00.500Z'
const AFTER = '2026-01-01T12:00:00.501Z'

const device = (change: Partial<DeviceSettings> = {}): DeviceSettings => ({
  settings: { ...defaultSettings, felt: 'wood' },
  pending: {},
  synced: null,
  ...change,
})

/**
 * created_at differs from updated_at here, which marks the row as written to since it was made.
 */
const row = (change: object = {}) =>
  accountFromRow({ felt: 'sidibou', created_at: '2025', updated_at: ROW_TIME, ...change }, defaultSettings)

const syncedAs = (userId: string) => ({ userId, values: { felt: 'sidibou' as const } })

test.each([
  { why: 'the device changed nothing', given: {}, felt: 'sidibou' },
  { why: 'the device changed it earlier', given: { pending: { felt: BEFORE } }, felt: 'sidibou' },
  { why: 'in the same millisecond', given: { pending: { felt: SAME } }, felt: 'sidibou' },
  { why: 'the device changed it later', given: { pending: { felt: AFTER } }, felt: 'wood' },
  {
    why: 'the account has not changed since',
    given: { pending: { felt: BEFORE }, synced: syncedAs('amel') },
    felt: 'wood',
  },
  {
    why: 'another player saw that account value',
    given: { pending: { felt: BEFORE }, synced: syncedAs('sami') },
    felt: 'sidibou',
  },
])('felt is $felt after a sync: $why', ({ given, felt }) => {
  // With BEFORE the device wins only if 'amel' last saw 'sidibou' in the account: the account has
  // not moved since, so the older stamp does not count against the device.
  const agreed = reconcileSettings({ userId: 'amel', device: device(given), account: row(), now })
  expect(agreed.settings.felt).toBe(felt)
  expect(agreed.pending).toEqual(felt === 'wood' ? given.pending : {})
  expect(agreed.synced).toMatchObject(syncedAs('amel'))
})

test('an account that no phone has written to takes the settings of this one', () => {
  // Equal times mark the row as untouched, so the device's settings win even without a stamp.
  const untouched = row({ created_at: ROW_TIME })
  const fresh = reconcileSettings({ userId: 'amel', device: device(), account: untouched, now })
  expect(fresh.settings.felt).toBe('wood')
  expect(fresh.pending).toEqual({ felt: now.toISOString() })

  const stamped = device({ pending: { sound: BEFORE } })
  const missing = reconcileSettings({ userId: 'amel', device: stamped, account: null, now })
  // Without an account every setting differs from undefined, so each one becomes pending.
  expect(Object.keys(missing.pending)).toHaveLength(SETTING_KEYS.length)
  // The earlier stamp of `sound` is kept; only settings without one get the current time.
  expect(missing.pending).toMatchObject({ sound: BEFORE, felt: now.toISOString() })
})

test('a value that the application does not know keeps the one of the device', () => {
  const account = accountFromRow(
    { theme: 'sepia', largeCards: true, large_cards: true, haptics: null },
    defaultSettings,
  )
  // 'sepia' and null fall back to the given settings. Only column names are read, so large_cards
  // counts and the largeCards key is ignored.
  expect(account?.settings).toEqual({ ...defaultSettings, largeCards: true })
  expect(accountFromRow(undefined, defaultSettings)).toBeNull()
})

test('what changed again during a save is still pending after it', () => {
  const current = device({ pending: { felt: AFTER, sound: BEFORE, theme: BEFORE }, synced: syncedAs('amel') })
  const save = {
    userId: 'amel',
    values: { felt: 'olive', sound: false } as const,
    stamps: { felt: BEFORE, sound: BEFORE },
  }
  const settled = settleSave(current, save)
  // The stamp of `felt` moved on during the save and `theme` was not part of it, so both stay;
  // `sound` has its saved stamp and is dropped.
  expect(settled.pending).toEqual({ felt: AFTER, theme: BEFORE })
  // `synced` takes the saved 'olive' even though a newer felt is still waiting.
  expect(settled.synced).toEqual({ userId: 'amel', values: { felt: 'olive', sound: false } })
  // Values last seen for another player are left alone, so a late save cannot mix two accounts.
  expect(settleSave({ ...current, synced: syncedAs('sami') }, save).synced).toEqual(syncedAs('sami'))
})

test('a save names only the columns that changed', () => {
  expect(settingsWrite('amel', { highContrastSuits: true }, now)).toEqual({
    user_id: 'amel',
    high_contrast_suits: true,
    updated_at: now.toISOString(),
  })
})
