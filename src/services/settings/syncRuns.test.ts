/*
 * Tests the settings sync with a real settings store in memory and a backend of mock functions.
 * startSync wires the two together, so that a test changes settings through update and reads from
 * written what reached the backend. Timers are faked, so the save delay passes only when a test
 * advances it.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { settingsWrite } from '@/core/accountSettings'
import { createSettingsStore, pickDeviceSettings } from '@/core/settingsStore'
import { defaultSettings } from '@/core/settingValues'
import { createMemoryStore } from '@/platform/memoryStoreFixture'
import { createSettingsSync, SETTINGS_SAVE_DEBOUNCE_MS } from './syncRuns'

beforeEach(() => vi.useFakeTimers())
afterEach(() => vi.useRealTimers())

const pause = () => vi.advanceTimersByTimeAsync(SETTINGS_SAVE_DEBOUNCE_MS)
const savedElsewhere = settingsWrite('amel', { ...defaultSettings, felt: 'wood' }, new Date('2020-01-01'))
const offline = new Error('offline')

/**
 * firstRead answers the first load only; later ones give savedElsewhere unless a test overrides
 * them.
 */
function startSync(firstRead: () => Promise<unknown> = async () => savedElsewhere) {
  const store = createSettingsStore(createMemoryStore())
  const backend = {
    load: vi.fn(async (): Promise<unknown> => savedElsewhere).mockImplementationOnce(firstRead),
    save: vi.fn(async (_row: object) => {}),
    onSaveError: vi.fn(),
  }
  const sync = createSettingsSync({
    userId: 'amel',
    read: () => pickDeviceSettings(store.getState()),
    commit: store.getState().commitSync,
    subscribe: store.subscribe,
    ...backend,
  })
  // toEqual treats undefined as absent, so only the setting values of each row are compared.
  const written = () =>
    backend.save.mock.calls.map(([row]) => ({ ...row, user_id: undefined, updated_at: undefined }))
  return { ...backend, sync, written, store, update: store.getState().update }
}

test("the account's settings arrive unanswered, and a burst of changes is one write of those alone", async () => {
  const { sync, store, update, written } = startSync()
  await sync.ready
  expect(store.getState().felt).toBe('wood')
  update({ theme: 'dark' })
  // One millisecond before the save is due, the next change starts the delay anew, so a single
  // write carries both.
  await vi.advanceTimersByTimeAsync(SETTINGS_SAVE_DEBOUNCE_MS - 1)
  update({ largeCards: true })
  await pause()
  expect(written()).toEqual([{ theme: 'dark', large_cards: true }])
  expect(store.getState().pending).toEqual({})
})

test('a change during a save is the one saved next', async () => {
  const { sync, update, save, written } = startSync()
  await sync.ready
  // This change arrives while 'dark' is being saved. It must stay pending and start a delay of its
  // own, which the second pause lets run out.
  save.mockImplementationOnce(async () => update({ theme: 'light' }))
  update({ theme: 'dark' })
  await pause()
  await pause()
  expect(written()).toEqual([{ theme: 'dark' }, { theme: 'light' }])
})

test('nothing is written to an account that was never read, and only the player hears of failures', async () => {
  const { sync, update, load, save, onSaveError, written } = startSync(() => Promise.reject(offline))
  await sync.ready
  expect(onSaveError).not.toHaveBeenCalled()

  // The account is still unread, so the player's change makes the sync load again. This failure is
  // the one onSaveError hears of.
  load.mockRejectedValueOnce(offline)
  update({ sound: false })
  await pause()
  expect(save).not.toHaveBeenCalled()

  save.mockRejectedValueOnce(offline)
  // The first refresh reads the row but its save fails, silently, as no change by the player set
  // it off. The second runs after it and sends the same value again.
  void sync.refresh()
  void sync.refresh()
  await sync.idle()
  expect(written()).toEqual([{ sound: false }, { sound: false }])
  expect(onSaveError).toHaveBeenCalledOnce()
})

test('stopping sends the change that was waiting, and no later one', async () => {
  const { sync, update, written } = startSync()
  await sync.ready
  update({ sound: false })
  sync.stop()
  await sync.idle()
  update({ haptics: false })
  await sync.refresh()
  await pause()
  expect(written()).toEqual([{ sound: false }])
})

test('a row that arrives after the stop is dropped', async () => {
  // The first read is queued as a promise callback, so sync is already assigned when this runs.
  const { sync, store } = startSync(async () => {
    sync.stop()
    return savedElsewhere
  })
  await sync.ready
  expect(store.getState().felt).toBe('olive')
})
