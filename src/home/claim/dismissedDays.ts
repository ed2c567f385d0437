import { storage } from '@/platform/storage'

const DISMISSED = 'dismissed'

/** An in-memory copy: it is read before the storage, and still holds when writing to that fails. */
const dismissedThisRun = new Set<string>()

const dailyClaimStorageKey = (day: string) => `Tarvelo-daily-claim:${day}`

/** Whether the sheet was closed without a claim on this server day. It is kept per device, not per player. */
export async function wasDailyClaimDismissed(day: string): Promise<boolean> {
  if (dismissedThisRun.has(day)) return true
  return (await storage.getItem(dailyClaimStorageKey(day)).catch(() => null)) === DISMISSED
}

export function rememberDailyClaimDismissed(day: string) {
  if (!day || dismissedThisRun.has(day)) return
  dismissedThisRun.add(day)
  storage.setItem(dailyClaimStorageKey(day), DISMISSED).catch(() => {})
}
