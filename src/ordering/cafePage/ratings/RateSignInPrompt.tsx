/*
 * Invites a signed-out viewer to sign in before rating, leaving the navigation to the caller's
 * onSignIn. The row may wrap, so the button can move below the note when space is short.
 */
import { StyleSheet } from 'react-native'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'

export const RateSignInPrompt = ({ onSignIn }: { onSignIn: () => void }) => (
  <Surface tone="soft" padding={14} radius={14} style={styles.row}>
    <Text variant="small" tone="subtle" style={styles.note}>
      {t('cafes.rateSignIn')}
    </Text>
    <Button size="sm" icon="user" label={t('cafes.signInCta')} onPress={onSignIn} />
  </Surface>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
  note: { flexGrow: 1, flexShrink: 1 },
})
