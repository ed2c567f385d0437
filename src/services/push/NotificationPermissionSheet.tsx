import { useSegments } from 'expo-router'
import { useEffect, useState } from 'react'
import { useAuth } from '@/core/auth'
import { useAppActive } from '@/core/foreground'
import { useLeaseHeld } from '@/core/leaseHeld'
import { installedApp } from '@/platform/installedApp'
import { useUpdatesStore } from '../updates/updates'
import { declineNotifications, enableNotifications, useNotificationPrefs } from './notificationPrefs'
import { NotificationsQuestion } from './NotificationsQuestion'
import { shouldExplainNotifications } from './permissionRules'

const QUIET_MS = 2500

/** Asks once. Either answer is stored, so the question never comes back. */
export function NotificationPermissionSheet() {
  const { firstLaunch, choice, permission } = useNotificationPrefs()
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
  const [waited, setWaited] = useState(false)

  useEffect(() => {
    if (!explain) return
    const timer = setTimeout(() => setWaited(true), QUIET_MS)
    return () => {
      clearTimeout(timer)
      setWaited(false)
    }
  }, [explain])

  return (
    <NotificationsQuestion
      visible={explain && waited}
      onAllow={() => void enableNotifications()}
      onNotNow={declineNotifications}
    />
  )
}
