/*
 * Connects the device's settings store to the player's row in `user_settings`. Mounted callers
 * register as holders of one module-wide sync: the first starts it and the last to leave stops it.
 * The sync gets functions to load and save the row and to read, commit and watch the store, and it
 * is refreshed when the app returns to the foreground.
 */
import { useEffect } from 'react'
import { SETTINGS_COLUMNS } from '@/core/accountSettings'
import { backendClient } from '@/core/backendClient'
import { throwIfError } from '@/core/errors'
import { onForeground } from '@/core/foreground'
import { useSettings } from '@/core/settings'
import { pickDeviceSettings } from '@/core/settingsStore'
import { toast } from '@/ui/feedback/toast'
import { useLiveUserId } from '../useLiveUserId'
import { createSettingsSync } from './syncRuns'

export function SettingsSync() {
  useSettingsSync()
  return null
}

/** Syncs the settings with the account while the caller is mounted. All callers share one sync. */
export function useSettingsSync() {
  const userId = useLiveUserId()
  // Before the device's record is read, the store holds defaults that must not reach an account.
  const hydrated = useSettings(settings => settings.hydrated)
  useEffect(() => {
    // The release function returned by `holdSync` becomes the effect's cleanup, so it runs on
    // unmount and before a change of user takes hold.
    if (userId && hydrated) return holdSync(userId)
  }, [userId, hydrated])
}

let shared: { userId: string; holders: number; stop: () => void } | null = null

function holdSync(userId: string) {
  // A different player replaces the running sync at once, even if holders of the old one remain.
  // For the same player, two callers raise `holders` from 0 to 2 and share one sync.
  if (shared?.userId !== userId) {
    shared?.stop()
    shared = { userId, holders: 0, stop: startSync(userId) }
  }
  const held = shared
  held.holders++
  return () => {
    // With two holders the first release leaves 1 and nothing stops; the second leaves 0 and ends
    // the sync. A release from an already replaced sync fails the identity check, so it cannot
    // stop its successor.
    if (--held.holders > 0 || held !== shared) return
    held.stop()
    shared = null
  }
}

function startSync(userId: string) {
  const sync = createSettingsSync({
    userId,
    load: async () => {
      await requireSession(userId)
      // `maybeSingle` gives null data without an error when the player has no row yet, so null
      // means "nothing saved" and a failure is thrown.
      const { data, error } = await backendClient
        .from('user_settings')
        .select(SETTINGS_COLUMNS)
        .eq('user_id', userId)
        .maybeSingle()
      throwIfError(error)
      return data
    },
    save: async row => {
      await requireSession(userId)
      // The conflict target makes this an update when the player's row exists and an insert
      // otherwise.
      const { error } = await backendClient.from('user_settings').upsert(row, { onConflict: 'user_id' })
      throwIfError(error)
    },
    read: () => pickDeviceSettings(useSettings.getState()),
    commit: useSettings.getState().commitSync,
    subscribe: useSettings.subscribe,
    onSaveError: () =>
      toast.error('Your settings could not be saved to your account. This phone keeps them.'),
  })
  const stopWatching = onForeground(() => void sync.refresh())
  return () => {
    stopWatching()
    sync.stop()
  }
}

/** Asked as a guest, the backend would answer that the player has no row. */
async function requireSession(userId: string) {
  const { data } = await backendClient.auth.getSession()
  if (data.session?.user.id !== userId) throw new Error('SESSION_UNAVAILABLE')
}
