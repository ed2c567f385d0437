/*
 * Works out where an update is opened: the Play listing for that distribution, otherwise a file on
 * our own site, with a second link where there is one.
 */
import { type Distribution, env } from '@/core/env'
import type { LatestRelease } from './release'

export const PLAY_PACKAGE = 'tn.tarvelon.app'
export const APK_FALLBACK_URL = `${env.siteUrl}/downloads/android/Tarvelo.apk`

export type UpdateLinks = { primary: string; fallback: string | null }

export function releaseFileName(url: string | null | undefined): string | null {
  // Query and fragment are cut off first, as they may hold slashes of their own.
  const name = url?.split(/[?#]/)[0].split('/').at(-1)
  // The whole name must match, with two to four version numbers and a build, as in 1.4.0-45.
  return name && /^Tarvelo-\d+(\.\d+){1,3}-\d+\.apk$/.test(name) ? name : null
}

/** A release's own address is never opened: only its file name counts, and only on our web site. */
export function updateUrls(distribution: Distribution, latest: LatestRelease | null): UpdateLinks {
  if (distribution === 'play') {
    return {
      primary: `market://details?id=${PLAY_PACKAGE}`,
      fallback: `https://play.google.com/store/apps/details?id=${PLAY_PACKAGE}`,
    }
  }
  const name = releaseFileName(latest?.url)
  return name
    ? { primary: `${env.siteUrl}/download/android/${name}`, fallback: APK_FALLBACK_URL }
    : { primary: APK_FALLBACK_URL, fallback: null }
}
