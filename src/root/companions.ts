import { type ComponentType, lazy, type ReactNode } from 'react'
import { SessionGuard } from '@/account/SessionGuard'
import { useCrashRoute } from '@/core/crashReporter'
import { PlaySheetHost } from '@/matchmaking/playSheet/PlaySheetHost'
import { OrderWatchProvider } from '@/ordering/watch/OrderWatchProvider'
import { SocialRealtimeProvider } from '@/social/live/SocialRealtimeProvider'

const Nothing = () => null

/** A browser that can't load a companion goes on without it. */
const later = (load: () => Promise<ComponentType>) =>
  lazy(async () => ({ default: await load().catch(() => Nothing) }))

const SettingsSync = later(async () => (await import('@/services/settings/SettingsSync')).SettingsSync)
const HostHeartbeat = later(async () => (await import('@/lobby/waiting/HostHeartbeat')).HostHeartbeat)
const DailyClaimPrompt = later(async () => (await import('@/home/claim/DailyClaimPrompt')).DailyClaimPrompt)
const PushNotifications = later(
  async () => (await import('./notifications/PushNotifications')).PushNotifications,
)
const UpdatePrompt = later(async () => (await import('@/services/updates/UpdatePrompt')).UpdatePrompt)

function CrashRouteTracker() {
  useCrashRoute()
  return null
}

/** Enclose every screen, outermost first: the session lease, social realtime, the order watch. */
export const screenGuards: ComponentType<{ children: ReactNode }>[] = [
  SessionGuard,
  SocialRealtimeProvider,
  OrderWatchProvider,
]

/**
 * Run beside the screens, in this order: settings sync, the crash route, the host's heartbeat, the daily-claim prompt,
 * push notifications, the update prompt, the play sheet. A lazy one loads after the first screen.
 */
export const companions: ComponentType[] = [
  SettingsSync,
  CrashRouteTracker,
  HostHeartbeat,
  DailyClaimPrompt,
  PushNotifications,
  UpdatePrompt,
  PlaySheetHost,
]
