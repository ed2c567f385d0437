import { useStore } from 'zustand'
import { storage } from '@/platform/storage'
import { createSettingsStore, type SettingsState } from './settingsStore'

export type { Settings } from './settingValues'

const store = createSettingsStore(storage)

/** The player's settings: `useSettings(state => state.sound)` in a screen, `useSettings.getState()` elsewhere. */
export const useSettings = Object.assign(
  <Part>(select: (state: SettingsState) => Part) => useStore(store, select),
  store,
)
