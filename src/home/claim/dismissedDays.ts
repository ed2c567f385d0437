import { storage } from '@/platform/storage'

const DISMISSED = 'dismissed'

/** Answers before the device does, and in its place when it can't be written. */
const dismissedThisRun = new Set<string>()

const dailyClaimStorageKey = (day: string) => `Tarvelo-daily-claim:${day}`

/** Whether the sheet was closed without a claim on this day of the server's, by whoever held the phone. */
export async function wasDailyClaimDismissed(day: string): Promise<boolean> {
  if (dismissedThisRun.has(day)) return true
  return (await storage.getItem(dailyClaimStorageKey(day)).catch(() => null)) === DISMISSED
}

export function rememberDailyClaimDismissed(day: string) {
  if (!day || dismissedThisRun.has(day)) return
  dismissedThisRun.add(day)
  storage.setItem(dailyClaimStorageKey(day), DISMISSED).catch(() => {})
}
