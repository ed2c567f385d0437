/*
 * Opens settings stores over a memory store, with a clock that stands at noon so that the stamps
 * can be foretold. Most of the checks turn on the moment when the device's record has been read:
 * changes made before it are merged into the record, and later ones are written at once.
 */
import { expect, test, vi } from 'vitest'
import { createMemoryStore } from '@/platform/memoryStoreFixture'
import { createSettingsStore } from './settingsStore'
import { defaultSettings } from './settingValues'

const KEY = 'Tarvelo-settings'
const NOON = new Date('2026-01-01T12:00:00Z')

const open = async (storage = createMemoryStore()) => {
  const store = createSettingsStore(storage, () => NOON)
  await vi.waitUntil(() => store.getState().hydrated)
  return { store, storage }
}

test('a change takes effect at once, waits for the account and is there after a restart', async () => {
  const { store, storage } = await open()
  store.getState().update({ felt: 'wood', sound: true })
  expect(store.getState()).toMatchObject({ felt: 'wood', pending: { felt: NOON.toISOString() } })
  const { pending } = store.getState()
  // The value is already 'wood', so the same stamps object comes back, not merely an equal one.
  store.getState().update({ felt: 'wood' })
  expect(store.getState().pending).toBe(pending)
  const next = await open(storage)
  expect(next.store.getState()).toMatchObject({ felt: 'wood', sound: true, pending })
})

test.each([
  { record: '{"state"', why: 'is damaged' },
  { record: '{"state":{"felt":"wood"},"version":2}', why: 'is of another version' },
  { record: '{"state":{"felt":"marble","sound":"yes"},"version":1}', why: 'holds what no setting can be' },
])('a record that $why leaves the defaults', async ({ record }) => {
  const { store, storage } = await open(createMemoryStore({ [KEY]: record }))
  expect(store.getState()).toMatchObject(defaultSettings)
  // Reading alone writes nothing. Only a change made before the record was read leads to a write
  // at this point.
  expect(storage.records.get(KEY)).toBe(record)
})

test('a change made before the record was read is laid over it, not written in its place', async () => {
  const storage = createMemoryStore({ [KEY]: '{"state":{"felt":"wood"},"version":1}' })
  const store = createSettingsStore(storage, () => NOON)
  store.getState().update({ theme: 'dark' })
  // The early change is held in memory: writing it now would replace the stored 'wood' with the
  // default felt.
  expect(storage.records.get(KEY)).toContain('wood')
  await vi.waitUntil(() => store.getState().hydrated)
  expect(store.getState()).toMatchObject({ felt: 'wood', theme: 'dark' })
  // The record lists the settings in the order of their definition, so the theme stands right
  // before the felt.
  expect(storage.records.get(KEY)).toMatch(/"theme":"dark","felt":"wood"/)
})
