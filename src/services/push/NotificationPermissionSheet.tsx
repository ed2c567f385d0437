/*
 * Decides when the player is asked about notifications. Stored choice, permission and present
 * situation go into one rule, and its result passes through `useQuietMoment` before the sheet is
 * shown. Either answer moves the choice away from 'unset', which makes the rule false and so takes
 * the sheet away.
 */
import { useSegments } from 'expo-router'
import { useAuth } from '@/core/auth'
import { useAppActive } from '@/core/foreground'
import { useLeaseHeld } from '@/core/leaseHeld'
import { installedApp } from '@/platform/installedApp'
import { useQuietMoment } from '@/ui/feedback/frontWindow'
import { useUpdatesStore } from '../updates/updates'
import { declineNotifications, enableNotifications, useNotificationPrefs } from './notificationPrefs'
import { NotificationsQuestion } from './NotificationsQuestion'
import { shouldExplainNotifications } from './permissionRules'

const QUIET_MS = 2500

/** Asks once. Either answer is stored, so the question never comes back. */
export function NotificationPermissionSheet() {
  const { firstLaunch, choice, permission } = useNotificationPrefs()
  // The hooks called inside this object must run in the same order on every render, so none of
  // them may become conditional.
  const explain = shouldExplainNotifications({
    platform: installedApp.platform,
    signedIn: useAuth().status === 'signedIn',
    leaseHeld: useLeaseHeld(),
    active: useAppActive(),
    route: useSegments().join('/'),
    otherPrompt: useUpdatesStore(updates => updates.prompting),
    firstLaunch,
    choice,
    permission,
  })
  return (
    <NotificationsQuestion
      visible={useQuietMoment(explain, QUIET_MS)}
      onAllow={() => void enableNotifications()}
      onNotNow={declineNotifications}
    />
  )
}
