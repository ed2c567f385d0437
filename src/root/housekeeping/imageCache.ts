import { z } from 'zod'
import type { KeyValueStore } from '@/platform/keyValueStore'
import { parseStoredJson } from '@/platform/storedJson'

export const IMAGE_CACHE_MARK = 'Tarvelo:image-cache'
export const IMAGE_CACHE_LIMIT_BYTES = 50 * 1024 * 1024
export const IMAGE_CACHE_CHECK_MS = 24 * 60 * 60 * 1000

/** The build whose pictures the cache holds, and when its size was last seen to be fine. */
const markSchema = z.object({ build: z.string(), checkedAt: z.number() })

type Mark = z.infer<typeof markSchema>

type TrimResult = 'skipped' | 'waiting' | 'kept' | 'cleared'

type Sources = {
  build: string | null
  now: number
  store: KeyValueStore
  /** Bytes on disk, or null where the platform can't tell. */
  measure: () => number | null
  clear: () => Promise<boolean>
}

/** Empties the disk cache of pictures after an update, and whenever a daily look finds it too large. */
export async function trimImageCache({ build, now, store, measure, clear }: Sources): Promise<TrimResult> {
  if (!build) return 'skipped'
  try {
    const step = imageCacheStep(readImageCacheMark(await store.getItem(IMAGE_CACHE_MARK)), build, now)
    if (step === 'wait') return 'waiting'
    const fits = step === 'measure' && (measure() ?? 0) <= IMAGE_CACHE_LIMIT_BYTES
    if (!fits && !(await clear())) return 'skipped'
    await store.setItem(IMAGE_CACHE_MARK, JSON.stringify({ build, checkedAt: now } satisfies Mark))
    return fits ? 'kept' : 'cleared'
  } catch {
    return 'skipped'
  }
}

export function imageCacheStep(mark: Mark | null, build: string, now: number) {
  if (mark?.build !== build) return 'clear'
  const elapsed = now - mark.checkedAt
  const clockWasSetBack = elapsed < 0
  return clockWasSetBack || elapsed >= IMAGE_CACHE_CHECK_MS ? 'measure' : 'wait'
}

export const readImageCacheMark = (text: string | null) => parseStoredJson(text, markSchema)
