/*
 * Lets the player choose between following the clock, light and dark, with a line below that
 * explains the choice in force.
 */
import type { Settings } from '@/core/settings'
import { t } from '@/messages'
import { type Segment, Segmented } from '@/ui/controls/Segmented'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'
import { Picker, type PickerProps } from './Picker'

const options: Segment<Settings['theme']>[] = [
  { value: 'auto', label: t('theme.auto'), icon: 'clock' },
  { value: 'light', label: t('theme.light'), icon: 'sun' },
  { value: 'dark', label: t('theme.dark'), icon: 'moon' },
]

export function ThemePicker({ value, onChange }: PickerProps<Settings['theme']>) {
  // This is the theme on screen now, not the chosen value: under 'auto' the caption needs it to
  // say which one the clock has picked. Any name other than 'dark' reads as Cream.
  const current = useTheme().name === 'dark' ? 'Dark' : 'Cream'
  return (
    <Picker label={t('settings.theme')}>
      <Segmented
        accessibilityLabel={t('settings.theme')}
        options={options}
        value={value}
        onChange={onChange}
      />
      <Text variant="caption" tone="subtle" aria-live="polite">
        {value === 'auto'
          ? `Follows the clock: dark from 18:00 to 06:00, cream the rest of the day. ${current} right now.`
          : t(`settings.${value}`)}
      </Text>
    </Picker>
  )
}
