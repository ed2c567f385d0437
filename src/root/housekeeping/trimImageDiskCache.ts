/*
 * Runs trimImageCache on the real device; version code 57 without a version name becomes
 * 'unnamed+57', and a null build stays null and is skipped.
 */
import { currentAppBuild } from '@/core/appBuild'
import { clearImageDiskCache, measureImageDiskCache } from '@/platform/imageDiskCache'
import { storage } from '@/platform/storage'
import { trimImageCache } from './imageCache'

export function trimImageDiskCache() {
  const build = currentAppBuild()
  return trimImageCache({
    build: build && `${build.version ?? 'unnamed'}+${build.versionCode}`,
    now: Date.now(),
    store: storage,
    measure: measureImageDiskCache,
    clear: clearImageDiskCache,
  })
}
