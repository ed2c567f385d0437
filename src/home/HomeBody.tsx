/*
 * Chooses between a guest's welcome, a plain question and the points view, each set within the
 * same decoration.
 */
import { StyleSheet, View } from 'react-native'
import { goToSignIn } from '@/core/returnPath'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { Text } from '@/ui/controls/Text'
import { BalanceBlock } from './BalanceBlock'
import { HomeStrip } from './HomeStrip'
import type { HomeTop } from './homeTop'
import { StillLife } from './StillLife'

export function HomeBody(top: HomeTop) {
  if (!top.signedIn) return <GuestWelcome />
  // Guests have already been turned away above, so this case is a signed-in viewer for whom points
  // are not shown.
  if (!top.showPoints) {
    return (
      <StillLife>
        <Text variant="heading" tone="cream" align="center" style={styles.words}>
          {t('home.question')}
        </Text>
      </StillLife>
    )
  }
  // Both parts get the same data and pick what they need, so the balance and the claim cell can't
  // disagree about the points.
  return (
    <>
      <StillLife>
        <BalanceBlock {...top} />
      </StillLife>
      <HomeStrip {...top} />
    </>
  )
}

function GuestWelcome() {
  return (
    <View style={styles.guest}>
      <StillLife>
        <Text variant="bodyStrong" tone="cream" align="center" style={styles.words}>
          {t('home.guestDescription')}
        </Text>
      </StillLife>
      <Button
        size="lg"
        icon="user"
        label={t('lobby.signIn')}
        onPress={() => goToSignIn()}
        style={styles.signIn}
      />
    </View>
  )
}

/**
 * The wide side padding leaves room for the drawings that StillLife places at both edges.
 */
const styles = StyleSheet.create({
  words: { paddingHorizontal: 58 },
  guest: { gap: 8 },
  signIn: { alignSelf: 'center' },
})
