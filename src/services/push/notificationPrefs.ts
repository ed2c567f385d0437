/*
 * Brings the player's choice and the phone's permission together in one store. Turning on or off
 * records the choice first and then deals with the phone or the backend.
 */
import { openAppSettings } from '@/platform/appSettings'
import { storage } from '@/platform/storage'
import {
  ensureNotificationChannels,
  readNotificationPermission,
  requestNotificationPermission,
} from './notificationService'
import { enableStep, notificationsAllowed } from './permissionRules'
import { createNotificationPrefs } from './prefsStore'
import { unregisterPushDevice } from './pushDevice'

export const useNotificationPrefs = createNotificationPrefs(storage)

const { setChoice, setPermission } = useNotificationPrefs.getState()

/** False until the player's stored choice is known. */
export const useNotificationsAllowed = () =>
  useNotificationPrefs(
    prefs => prefs.firstLaunch !== null && notificationsAllowed(prefs.choice, prefs.permission),
  )

/** Registers nothing itself: `PushNotifications` does, as soon as choice and permission agree. */
export async function enableNotifications() {
  // Set before the first wait, so the answer counts even while the phone's own question is open.
  setChoice('on')
  await ensureNotificationChannels()
  const permission = await readNotificationPermission()
  // Only 'request' asks the phone. With 'open-settings' the phone would not ask again, so the
  // refused permission is kept and the settings are opened.
  const step = enableStep(permission)
  setPermission(step === 'request' ? await requestNotificationPermission() : permission)
  if (step === 'open-settings') openAppSettings()
}

export async function disableNotifications() {
  // With the choice off, notifications already count as not allowed while the token is being
  // withdrawn.
  setChoice('off')
  await unregisterPushDevice()
}

export const declineNotifications = () => setChoice('off')

export const refreshNotificationPermission = async () => setPermission(await readNotificationPermission())
