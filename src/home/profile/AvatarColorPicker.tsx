/*
 * Draws a labelled row of round colour swatches that acts as one radio group, with an error line
 * under it. The chosen token belongs to the caller: a press gives a haptic tick and reports the
 * token through onChange, and the ring and check mark move once the caller passes the new value
 * back. A value that matches no entry of avatarColorNames leaves the whole row unchecked.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { ariaState } from '@/ui/controls/ariaState'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { haptic } from '@/ui/feedback/haptic'
import { avatarColor } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import { avatarColorNames } from './profileSchema'

type Props = { value: string; error?: string; onChange: (token: string) => void }

export function AvatarColorPicker({ value, error, onChange }: Props) {
  const { colors } = useTheme()
  return (
    <View style={styles.column}>
      <Text variant="eyebrow" tone="subtle">
        {t('profile.avatarColor')}
      </Text>
      <View accessibilityRole="radiogroup" accessibilityLabel={t('profile.avatarColor')} style={styles.row}>
        {Object.entries(avatarColorNames).map(([token, name]) => (
          <Pressable
            key={token}
            accessibilityRole="radio"
            accessibilityLabel={name}
            {...ariaState({ checked: token === value })}
            onPress={() => {
              // Runs for the swatch that is already chosen too, so onChange has to accept the same
              // token twice.
              haptic('selection')
              onChange(token)
            }}
            style={[styles.ring, { borderColor: token === value ? colors.foreground : 'transparent' }]}
          >
            <View style={[styles.disc, { backgroundColor: avatarColor(token) }]}>
              {token === value && <Icon name="check" size={18} color={colors.cream} />}
            </View>
          </Pressable>
        ))}
      </View>
      {error && (
        <Text variant="small" tone="danger">
          {error}
        </Text>
      )}
    </View>
  )
}

/**
 * A 40 disc with 4 of padding and 2 of border on each side makes a ring 52 wide, so a radius of 26
 * is a full circle. The border keeps its width while transparent, so choosing a swatch shifts
 * nothing.
 */
const styles = StyleSheet.create({
  column: { gap: 8 },
  row: { flexDirection: 'row', gap: 8 },
  ring: { padding: 4, borderWidth: 2, borderRadius: 26 },
  disc: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
})
