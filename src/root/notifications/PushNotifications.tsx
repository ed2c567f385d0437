/*
 * Keeps the phone's push set-up in step with the app while it is mounted. Coming to the foreground
 * refreshes the permission, and a live user with the lease and the permission gets the token
 * registered. The sheet and the tray are rendered here, while taps are left to their own hook.
 */
import { useEffect, useEffectEvent } from 'react'
import { useAppActive } from '@/core/foreground'
import { useLeaseHeld } from '@/core/leaseHeld'
import { afterStartup } from '@/core/startupGate'
import { roomOnScreen } from '@/model/rooms/roomOnScreen'
import { onPushTokenChange } from '@/platform/notifications'
import { NotificationPermissionSheet } from '@/services/push/NotificationPermissionSheet'
import { refreshNotificationPermission, useNotificationsAllowed } from '@/services/push/notificationPrefs'
import { ensureNotificationChannels, installForegroundHandler } from '@/services/push/notificationService'
import { pushRegistration } from '@/services/push/pushDevice'
import { SystemTray } from '@/services/push/SystemTray'
import { useUpdatesStore } from '@/services/updates/updates'
import { useLiveUserId } from '@/services/useLiveUserId'
import { useNotificationTaps } from './useNotificationTaps'

// Takes a function and not values, so that the room and the update prompt can be read afresh each
// time the handler asks.
installForegroundHandler(() => ({
  roomCode: roomOnScreen(),
  updatePrompt: useUpdatesStore.getState().prompting,
}))

/** Sets up push notifications: channels, permission, the token's registration and taps. Mounted once. */
export function PushNotifications() {
  const active = useAppActive()

  useEffect(() => void ensureNotificationChannels(), [])

  // The player may come back from the phone's settings.
  useEffect(() => {
    if (active) void refreshNotificationPermission()
  }, [active])

  usePushRegistration(active)
  useNotificationTaps()

  return (
    <>
      <NotificationPermissionSheet />
      <SystemTray />
    </>
  )
}

function usePushRegistration(active: boolean) {
  const userId = useLiveUserId()
  const leaseHeld = useLeaseHeld()
  const allowed = useNotificationsAllowed()
  // An effect event sees the values of the latest render. The user or the lease may change while a
  // sync waits for the startup to finish, and it then goes out with the new ones.
  const sync = useEffectEvent(() => pushRegistration.sync({ userId, leaseHeld, allowed }))

  useEffect(() => {
    if (active && userId && leaseHeld && allowed) void afterStartup().then(() => sync())
  }, [active, userId, leaseHeld, allowed])

  useEffect(() => {
    if (active) void pushRegistration.repeatWithdrawals()
  }, [active])

  // Separate from the effect above, so that a change of user repeats the withdrawals even when the
  // app stays in the foreground.
  useEffect(() => {
    if (userId) void pushRegistration.repeatWithdrawals()
  }, [userId])

  useEffect(
    () =>
      onPushTokenChange(() => {
        // The registration learns of the new token before the sync that follows. This sync doesn't
        // check the conditions itself but hands them over as they are.
        pushRegistration.tokenChanged()
        void sync()
      }),
    [],
  )
}
