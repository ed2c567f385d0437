import type { ComponentType, ReactNode } from 'react'
import { SessionGuard } from '@/account/SessionGuard'
import { useCrashRoute } from '@/core/crashReporter'
import { SocialRealtimeProvider } from '@/social/live/SocialRealtimeProvider'

function CrashRouteTracker() {
  useCrashRoute()
  return null
}

/** Enclose every screen, outermost first: the session lease, social realtime, the order watch. */
export const screenGuards: ComponentType<{ children: ReactNode }>[] = [SessionGuard, SocialRealtimeProvider]

/**
 * Run beside the screens, in this order: settings sync, the crash route, the daily-claim prompt, push
 * notifications, the update prompt. A lazy one loads after the first screen.
 */
export const companions: ComponentType[] = [CrashRouteTracker]
