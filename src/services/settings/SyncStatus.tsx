/*
 * Tells the player whether the settings are kept with the account or only on this phone. The user
 * id and the store's saved state select one of three fixed texts, and the matching icon and color
 * come with it. Guests also get a login button that passes `/settings` as the path to return to.
 */
import { StyleSheet, View } from 'react-native'
import { isSavedToAccount } from '@/core/accountSettings'
import { goToSignIn } from '@/core/returnPath'
import { useSettings } from '@/core/settings'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { Icon } from '@/ui/controls/Icon'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'

const onAccount = {
  icon: 'checkCircle',
  color: 'success',
  title: 'Saved to your Tarvelo account',
  text: 'Every change applies at once and is kept with your account.',
} as const

const onPhone = {
  icon: 'phone',
  color: 'subtle',
  title: 'Saved on this phone',
  text: 'Every change applies at once. Log in to keep your settings with your account.',
} as const

/**
 * Takes the icon, color and title from `onPhone` and replaces only the text, since a player who is
 * already logged in should not be told to log in.
 */
const notOnAccountYet = {
  ...onPhone,
  text: 'Every change applies at once, but is not in your account yet.',
} as const

export function SyncStatus({ userId }: { userId: string | null }) {
  // The null check comes first, so a guest counts as not saved and `isSavedToAccount` only
  // receives a real id.
  const saved = useSettings(settings => userId !== null && isSavedToAccount(settings, userId))
  const { colors } = useTheme()
  // Saved gives `onAccount`; an id without a completed save gives `notOnAccountYet`; no id gives
  // `onPhone`. The login button tests the same id, so it appears only beside the text that invites
  // to log in.
  const { icon, color, title, text } = saved ? onAccount : userId ? notOnAccountYet : onPhone
  return (
    <Surface tone="soft" padding={14} style={styles.row}>
      <Icon name={icon} size={22} color={colors[color]} />
      <View style={styles.texts}>
        <Text variant="bodyStrong">{title}</Text>
        <Text variant="small" tone="subtle">
          {text}
        </Text>
        {!userId && (
          <Button
            size="sm"
            variant="outline"
            icon="user"
            label={t('auth.login')}
            onPress={() => goToSignIn('/settings')}
            style={styles.login}
          />
        )}
      </View>
    </Surface>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 2 },
  login: { alignSelf: 'flex-start', marginTop: 8 },
})
