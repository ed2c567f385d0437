import { z } from 'zod'
import type { KeyValueStore } from '@/platform/keyValueStore'
import { readStoredJson } from '@/platform/storedJson'
import { type AppRelease, appReleaseSchema, parseAppRelease, versionCodeSchema } from './release'

export const RELEASE_STORAGE_KEY = 'Tarvelo:app-release'
export const UPDATE_LATER_KEY = 'Tarvelo:update-later'
export const RELEASE_CHECK_INTERVAL_MS = 6 * 3_600_000

const savedSchema = z.object({ checkedAt: z.number(), release: appReleaseSchema })

/** A check that lies in the future means that the clock was set back. */
export const isReleaseCheckDue = (checkedAt: number | null, now: number) =>
  checkedAt === null || now < checkedAt || now - checkedAt >= RELEASE_CHECK_INTERVAL_MS

type Options = {
  platform: string
  fetchRelease: () => Promise<unknown>
  storage: KeyValueStore
  onRelease: (release: AppRelease) => void
  onLater: (versionCode: number | null) => void
  now?: () => number
}

/** Fetches and caches the web site's record of the Android releases. Nothing here fails: the next check asks again. */
export function createReleaseChecker(options: Options) {
  const { platform, fetchRelease, storage, onRelease, onLater, now = Date.now } = options
  const active = platform === 'android'
  let checkedAt: number | null = null
  let restoring: Promise<void> | null = null
  let asking: Promise<boolean> | null = null

  async function readDevice() {
    const [saved, postponed] = await Promise.all([
      readStoredJson(storage, RELEASE_STORAGE_KEY, savedSchema),
      readStoredJson(storage, UPDATE_LATER_KEY, versionCodeSchema),
    ])
    // The postponement comes first, or the sheet of a postponed version would flash up.
    onLater(postponed)
    if (!saved) return
    checkedAt = saved.checkedAt
    onRelease(saved.release)
  }

  async function ask() {
    const release = await fetchRelease().then(parseAppRelease, () => null)
    if (!release) return false
    checkedAt = now()
    onRelease(release)
    await storage.setItem(RELEASE_STORAGE_KEY, JSON.stringify({ checkedAt, release })).catch(() => {})
    return true
  }

  async function restore() {
    if (active) await (restoring ??= readDevice())
  }

  return {
    restore,

    /** True when a release was read from the web site. */
    async check({ force = false } = {}): Promise<boolean> {
      if (!active) return false
      await restore()
      if (force || isReleaseCheckDue(checkedAt, now())) asking ??= ask().finally(() => (asking = null))
      return asking ?? false
    },

    async later(versionCode: number) {
      if (!active) return
      onLater(versionCode)
      await storage.setItem(UPDATE_LATER_KEY, String(versionCode)).catch(() => {})
    },
  }
}
