/*
 * Composes the settings screen from groups for the table's look, feel, accessibility,
 * notifications and the app itself. Controls read their values from the shared settings store and
 * write through its `update`, so a change shows wherever that store is read, without local state
 * here. While the screen is mounted it also takes part in the account sync, and the status card on
 * top tells where the settings are kept.
 */
import { useAuth } from '@/core/auth'
import { useSettings } from '@/core/settings'
import { t } from '@/messages'
import type { IconName } from '@/ui/controls/Icon'
import { SwitchRow } from '@/ui/controls/SwitchRow'
import { AppHeader } from '@/ui/shell/AppHeader'
import { Screen } from '@/ui/shell/Screen'
import { AboutSection } from './AboutSection'
import { FeltPicker } from './FeltPicker'
import { NotificationSettings } from './NotificationSettings'
import { NumeralsPicker } from './NumeralsPicker'
import { SettingsDivider, SettingsGroup } from './SettingsGroup'
import { useSettingsSync } from './SettingsSync'
import { SyncStatus } from './SyncStatus'
import { TablePreview } from './TablePreview'
import { ThemePicker } from './ThemePicker'

export function SettingsRoute() {
  const { user, status } = useAuth()
  // The selector returns the whole store, so the screen renders again on any settings change.
  const { theme, felt, cardNumerals, update } = useSettings(settings => settings)
  useSettingsSync()

  // The status card depends on the user's id, while the notification group waits for the status
  // `signedIn`. Each picker passes `update` an object with just its own key.
  return (
    <Screen bottomInset gap={22} header={<AppHeader title={t('settings.title')} />}>
      <SyncStatus userId={user?.id ?? null} />
      <SettingsGroup title={t('settings.table')}>
        <TablePreview />
        <ThemePicker value={theme} onChange={theme => update({ theme })} />
        <SettingsDivider />
        <FeltPicker value={felt} onChange={felt => update({ felt })} />
        <SettingsDivider />
        <NumeralsPicker value={cardNumerals} onChange={cardNumerals => update({ cardNumerals })} />
      </SettingsGroup>
      <SettingsGroup title={t('settings.feel')} layout="list">
        <SettingSwitch setting="sound" icon="volume" />
        <SettingsDivider />
        <SettingSwitch setting="haptics" icon="phone" />
        <SettingsDivider />
        <SettingSwitch setting="emotes" icon="smile" />
      </SettingsGroup>
      <SettingsGroup title={t('settings.accessibility')} layout="list">
        <SettingSwitch setting="largeCards" icon="cards" />
        <SettingsDivider />
        <SettingSwitch setting="highContrastSuits" icon="eye" />
        <SettingsDivider />
        <SettingSwitch setting="reduceMotion" icon="zap" />
      </SettingsGroup>
      {status === 'signedIn' && <NotificationSettings />}
      <SettingsGroup title="About" layout="list">
        <AboutSection />
      </SettingsGroup>
    </Screen>
  )
}

/**
 * Keys are setting names in the store and values are message keys. They can differ:
 * `highContrastSuits` uses `settings.contrast`. Each message key also needs a partner ending in
 * `Description`, here `settings.contrastDescription`, which the switch builds by appending.
 */
const switchLabels = {
  sound: 'settings.sound',
  haptics: 'settings.haptics',
  emotes: 'settings.emotes',
  largeCards: 'settings.largeCards',
  highContrastSuits: 'settings.contrast',
  reduceMotion: 'settings.reduceMotion',
} as const

function SettingSwitch({ setting, icon }: { setting: keyof typeof switchLabels; icon: IconName }) {
  // Selecting the single value, not the whole store, keeps a change to another setting from
  // rendering this switch through its own subscriptions.
  const value = useSettings(settings => settings[setting])
  const update = useSettings(settings => settings.update)
  const label = switchLabels[setting]
  return (
    <SwitchRow
      icon={icon}
      label={t(label)}
      description={t(`${label}Description`)}
      value={value}
      onValueChange={on => update({ [setting]: on })}
    />
  )
}
