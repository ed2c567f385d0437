/*
 * Shows a form's message as a tinted box, or nothing while there is none. The tone selects an icon
 * and a palette key, and that single colour paints the text and icon and, at lower alpha, the
 * background and border.
 */
import { StyleSheet, View } from 'react-native'
import { Icon, type IconName } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { useSaidOnIos } from '@/ui/feedback/announce'
import { withAlpha } from '@/ui/theme/colors'
import type { Palette } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'

/** A message in a form, in the words that the player reads. */
export type AuthNotice = { tone: keyof typeof tones; message: string }

/**
 * The keys are the permitted tones of `AuthNotice`, so an entry added here widens that type too.
 * `satisfies` checks the names without losing the literal keys.
 */
const tones = {
  danger: { color: 'destructive', icon: 'alertCircle' },
  success: { color: 'success', icon: 'checkCircle' },
  info: { color: 'gold', icon: 'info' },
} as const satisfies Record<string, { color: keyof Palette; icon: IconName }>

export function Notice({ notice }: { notice: AuthNotice | null }) {
  const { colors } = useTheme()
  // Has to stay above the early return, because hooks must run in the same order on every render.
  useSaidOnIos(notice?.message)
  if (!notice) return null
  const { icon, ...tone } = tones[notice.tone]
  const color = colors[tone.color]
  return (
    <View
      accessibilityLiveRegion="polite"
      accessibilityRole={notice.tone === 'danger' ? 'alert' : 'text'}
      style={[styles.row, { backgroundColor: withAlpha(color, 0.1), borderColor: withAlpha(color, 0.35) }]}
    >
      <Icon name={icon} size={18} color={color} />
      <Text variant="smallStrong" style={[styles.message, { color }]}>
        {notice.message}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    gap: 10,
    paddingHorizontal: 14,
    paddingVertical: 12,
    borderWidth: 1,
    borderRadius: 14,
  },
  message: { flex: 1 },
})
