import { z } from 'zod'
import { createStore } from 'zustand/vanilla'
import type { KeyValueStore } from '@/platform/keyValueStore'
import { parseStoredJson } from '@/platform/storedJson'
import {
  defaultSettings,
  type DeviceSettings,
  markPending,
  pendingKeys,
  pickValues,
  readSettings,
  type Settings,
} from './settingValues'

const SETTINGS_KEY = 'Tarvelo-settings'
const VERSION = 1

export type SettingsState = Settings &
  Omit<DeviceSettings, 'settings'> & {
    /** False until the device's record has been read, or could not be. */
    hydrated: boolean
    /** Takes effect at once, and is remembered for the player's account. */
    update: (change: Partial<Settings>) => void
    /** Takes over what the account and the device agreed on. */
    commitSync: (agreed: DeviceSettings) => void
  }

const isRecord = (value: unknown) => typeof value === 'object' && value !== null

export const pickDeviceSettings = (state: SettingsState): DeviceSettings => ({
  settings: readSettings(key => state[key], defaultSettings),
  pending: isRecord(state.pending) ? state.pending : {},
  synced: isRecord(state.synced) ? state.synced : null,
})

/** The settings of this device. They work without an account and without a network. */
export function createSettingsStore(storage: KeyValueStore, now = () => new Date()) {
  const store = createStore<SettingsState>()((set, get) => ({
    ...defaultSettings,
    pending: {},
    synced: null,
    hydrated: false,
    update: change => {
      set(state => ({ ...change, pending: markPending(state.pending, state, change, now()) }))
      save(get())
    },
    commitSync: ({ settings, pending, synced }) => {
      set({ ...settings, pending, synced })
      save(get())
    },
  }))

  const save = (state: SettingsState) => {
    // A write before the record has been read would put the defaults in its place.
    if (!state.hydrated) return
    const { settings, pending, synced } = pickDeviceSettings(state)
    const record = JSON.stringify({ state: { ...settings, pending, synced }, version: VERSION })
    // The next change writes the whole record again.
    storage.setItem(SETTINGS_KEY, record).catch(() => {})
  }

  // What the player changed while the record was being read stays changed.
  const hydrate = (stored: DeviceSettings | null) => {
    const early = store.getState()
    const changed = pendingKeys(early.pending)
    store.setState({
      ...stored?.settings,
      ...pickValues(early, changed),
      pending: { ...stored?.pending, ...early.pending },
      synced: early.synced ?? stored?.synced ?? null,
      hydrated: true,
    })
    if (changed.length > 0) save(store.getState())
  }

  storage
    .getItem(SETTINGS_KEY)
    .then(readRecord)
    .catch(() => null)
    .then(hydrate)
  return store
}

const recordSchema = z.object({ version: z.literal(VERSION), state: z.custom<SettingsState>(isRecord) })

function readRecord(text: string | null): DeviceSettings | null {
  const record = parseStoredJson(text, recordSchema)
  return record && pickDeviceSettings({ ...defaultSettings, ...record.state })
}
