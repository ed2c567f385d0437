import { z } from 'zod'
import { create } from 'zustand'
import type { KeyValueStore } from '@/platform/keyValueStore'
import type { PermissionSnapshot } from '@/platform/notifications'
import { readStoredJson } from '@/platform/storedJson'
import type { NotificationChoice } from './permissionRules'

const PREFS_KEY = 'Tarvelo-notifications'

const recordSchema = z.object({
  version: z.literal(1),
  state: z.object({ choice: z.enum(['unset', 'on', 'off']), launched: z.boolean() }),
})

type NotificationPrefs = {
  choice: NotificationChoice
  /** Null until the device's record has been read. */
  firstLaunch: boolean | null
  /** As the phone last told it. Never stored: the player can change it while the application is closed. */
  permission: PermissionSnapshot | null
  setChoice: (choice: NotificationChoice) => void
  setPermission: (permission: PermissionSnapshot | null) => void
}

export function createNotificationPrefs(storage: KeyValueStore) {
  const store = create<NotificationPrefs>()(set => ({
    choice: 'unset',
    firstLaunch: null,
    permission: null,
    setChoice: choice => {
      set({ choice })
      save()
    },
    setPermission: permission => set({ permission }),
  }))

  function save() {
    const { choice, firstLaunch } = store.getState()
    if (firstLaunch === null) return
    storage
      .setItem(PREFS_KEY, JSON.stringify({ state: { choice, launched: true }, version: 1 }))
      .catch(() => {})
  }

  async function hydrate() {
    const stored = (await readStoredJson(storage, PREFS_KEY, recordSchema))?.state
    // An answer given while the record was being read is the newer one.
    store.setState(({ choice }) => ({
      choice: choice === 'unset' && stored ? stored.choice : choice,
      firstLaunch: !stored?.launched,
    }))
    save()
  }

  void hydrate()
  return store
}
