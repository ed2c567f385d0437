/*
 * Renders nothing and only watches: it gathers the facts for `shouldOpenDailyClaim`, and once they
 * all hold it waits for `HOME_DWELL_MS`, checks for an earlier dismissal and opens the sheet.
 */
import { router, useSegments } from 'expo-router'
import { useEffect, useState } from 'react'
import { useMyProfile } from '@/account/profile'
import { useAuth } from '@/core/auth'
import { useLeaseHeld } from '@/core/leaseHeld'
import { queryPersister } from '@/core/queryClient'
import { useGamePoints } from '@/model/points/useGamePoints'
import { useInFront } from '@/ui/feedback/frontWindow'
import { wasDailyClaimDismissed } from './dismissedDays'
import { HOME_DWELL_MS, shouldOpenDailyClaim } from './promptRule'

/** Opens the daily claim by itself, once a day, for a player who stays on the home tab. */
export function DailyClaimPrompt() {
  const [promptedDay, setPromptedDay] = useState<string | null>(null)
  const leaseHeld = useLeaseHeld()
  const { data: points, dataUpdatedAt } = useGamePoints()
  const today = points?.today ?? ''
  const facts = {
    signedIn: useAuth().status === 'signedIn',
    role: useMyProfile().data?.role ?? null,
    today,
    claimedToday: points?.claimedToday ?? false,
    readThisRun: queryPersister.readThisRun(dataUpdatedAt),
    promptedDay,
    route: useSegments().join('/'),
  }
  // `useInFront` has to stand first: a hook behind `&&` would be skipped whenever the left side is
  // false.
  const due = useInFront() && leaseHeld && shouldOpenDailyClaim(facts)

  useEffect(() => {
    if (!due) return
    // Clearing the timer cannot stop a callback that is already waiting for the storage, so this
    // flag keeps it from opening the sheet after the player has moved on.
    let cancelled = false
    const timer = setTimeout(async () => {
      const dismissed = await wasDailyClaimDismissed(today)
      if (cancelled) return
      // Set for a dismissed day too, which makes `due` false and ends the checks for that day.
      setPromptedDay(today)
      if (!dismissed) router.push({ pathname: '/daily-claim', params: { auto: '1' } })
    }, HOME_DWELL_MS)
    return () => {
      cancelled = true
      clearTimeout(timer)
    }
  }, [due, today])

  return null
}
