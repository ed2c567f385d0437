/*
 * Holds what is known about updates and carries out what the player chooses. releaseChecker passes
 * releases and postponements into the store through its callbacks, and the functions here set the
 * flags that decide whether a prompt may show. The store lasts for one run; the checker's storage
 * keeps the release and the postponement beyond it.
 */
import { create } from 'zustand'
import { apiGet } from '@/core/apiClient'
import { currentAppBuild } from '@/core/appBuild'
import { env } from '@/core/env'
import { installedApp, openUpdateLink } from '@/platform/installedApp'
import { storage } from '@/platform/storage'
import { toast } from '@/ui/feedback/toast'
import { siteHost } from '../siteHost'
import { type AppRelease, type LatestRelease, updateVerdict } from './release'
import { createReleaseChecker } from './releaseChecker'
import { updateUrls } from './updateLinks'

type Updates = {
  release: AppRelease | null
  /** The version that the player has postponed. */
  laterVersionCode: number | null
  /** The version whose download was opened in this run. */
  openedVersionCode: number | null
  /** The player has tapped the news of an update, and wants to see even a postponed one. */
  requested: boolean
  prompting: boolean
}

export const useUpdatesStore = create<Updates>()(() => ({
  release: null,
  laterVersionCode: null,
  openedVersionCode: null,
  requested: false,
  prompting: false,
}))

const set = useUpdatesStore.setState

export const releaseChecker = createReleaseChecker({
  platform: installedApp.platform,
  storage,
  fetchRelease: () => apiGet('/app/release', { auth: false }),
  onRelease: release => set({ release }),
  onLater: laterVersionCode => set({ laterVersionCode }),
})

/**
 * When the installed build is unknown, the verdict is 'none'.
 */
export const verdictOnThisBuild = (release: AppRelease | null) =>
  updateVerdict(release, currentAppBuild()?.versionCode ?? null)

export async function checkForUpdateNow() {
  // Set before the check, so that even a postponed release can show as soon as it is known.
  set({ requested: true })
  await releaseChecker.check({ force: true })
  // With no optional update to show, the request is dropped, so that it can't bring up a postponed
  // version later.
  if (verdictOnThisBuild(useUpdatesStore.getState().release).kind !== 'available') set({ requested: false })
}

export function postponeUpdate(versionCode: number) {
  set({ requested: false })
  // On Android the store changes before the write to storage begins, so the sheet need not wait
  // for it.
  void releaseChecker.later(versionCode)
}

export async function openUpdate(latest: LatestRelease | null) {
  if (latest) set({ openedVersionCode: latest.versionCode, requested: false })
  const { primary, fallback } = updateUrls(env.distribution, latest)
  if ((await opens(primary)) || (fallback && (await opens(fallback)))) return
  toast.error(`The update could not be opened. Download the new version from ${siteHost}.`)
}

/**
 * Turns a failed opening into false, so that openUpdate can go on to the fallback.
 */
const opens = (link: string) =>
  openUpdateLink(link).then(
    () => true,
    () => false,
  )
