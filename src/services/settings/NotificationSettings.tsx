/*
 * Shows one switch for all notifications and a row that opens the phone's own settings for the
 * finer choices. The switch reflects what is allowed in effect, while the stored choice and the
 * phone's permission decide its description and whether it can be used.
 */
import { useState } from 'react'
import { openAppSettings } from '@/platform/appSettings'
import { SwitchRow } from '@/ui/controls/SwitchRow'
import {
  disableNotifications,
  enableNotifications,
  useNotificationPrefs,
  useNotificationsAllowed,
} from '../push/notificationPrefs'
import { enableStep } from '../push/permissionRules'
import { LinkRow } from './LinkRow'
import { SettingsDivider, SettingsGroup } from './SettingsGroup'

export function NotificationSettings() {
  const { choice, permission, firstLaunch } = useNotificationPrefs()
  const allowed = useNotificationsAllowed()
  const [busy, setBusy] = useState(false)
  // True when the player has not chosen "off" but the next step to enable leads to the phone's
  // settings; the switch description then says so.
  const blockedByPhone = choice !== 'off' && enableStep(permission) === 'open-settings'

  // The switch stays disabled until the request settles, so a second tap cannot start an opposite
  // one meanwhile. `finally` frees it after a failure too.
  function toggle(on: boolean) {
    setBusy(true)
    void (on ? enableNotifications() : disableNotifications()).finally(() => setBusy(false))
  }

  return (
    <SettingsGroup title="Notifications" layout="list">
      <SwitchRow
        icon="bell"
        label="Notifications"
        description={
          blockedByPhone
            ? "Off in your phone's settings. Turn this on to open them."
            : 'Your table, friends, daily points and café orders.'
        }
        value={allowed}
        onValueChange={toggle}
        disabled={busy || firstLaunch === null || permission === null}
      />
      <SettingsDivider />
      <LinkRow
        icon="settings"
        title="Choose which kinds"
        subtitle="Games, friends, points, café orders and app updates can each be muted in your phone's settings."
        subtitleLines={4}
        accessibilityLabel="Choose which kinds, opens your phone's settings"
        onPress={openAppSettings}
      />
    </SettingsGroup>
  )
}
