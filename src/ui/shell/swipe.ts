/** The tabs from left to right, in the bar and under the finger alike. */
export const TAB_ORDER = ['home', 'store', 'champs', 'cafes', 'friends'] as const

export type TabName = (typeof TAB_ORDER)[number]

/** Which way a page or tab moves: 1 to the next, -1 to the previous. */
export type SwipeStep = 1 | -1

const SWIPE_DISTANCE = 64
const FLICK_DISTANCE = 24
const FLICK_VELOCITY = 500

export function tabAfter(tab: string, step: number): TabName | undefined {
  const place = TAB_ORDER.indexOf(tab as TabName)
  return place < 0 ? undefined : TAB_ORDER[place + step]
}

/** Reads the end of a drag. A long drag counts at any speed, a short one only when flicked the same way. */
export function swipeStep(translation: number, velocity: number): SwipeStep | undefined {
  const distance = Math.abs(translation)
  const far = distance >= SWIPE_DISTANCE
  const flicked =
    distance >= FLICK_DISTANCE &&
    Math.abs(velocity) >= FLICK_VELOCITY &&
    Math.sign(velocity) === Math.sign(translation)
  if (!far && !flicked) return undefined
  return translation < 0 ? 1 : -1
}

export function pageAt(offset: number, width: number, count: number): number {
  if (!(width > 0 && count > 0 && Number.isFinite(offset))) return 0
  return Math.min(count - 1, Math.max(0, Math.round(offset / width)))
}

export function restsOnPage(offset: number, width: number): boolean {
  if (!(width > 0)) return false
  const past = offset % width
  return past < 0.5 || width - past < 0.5
}

/** The next page to mount ahead of time: nearest first, the one to the right before the one to the left. */
export function nextPageToWarm(
  count: number,
  selected: number,
  mounted: ReadonlySet<number>,
  warm = 1,
): number | undefined {
  for (let distance = 1; distance <= warm; distance++) {
    for (const page of [selected + distance, selected - distance]) {
      if (page >= 0 && page < count && !mounted.has(page)) return page
    }
  }
  return undefined
}
