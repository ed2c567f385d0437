/*
 * Shows Google's button at all times and Apple's once the device has reported that it is
 * available. A tap runs the provider's function, whose result decides the haptic and the notice
 * passed up to the parent. Success brings no navigation here; that is left to the screen around
 * it.
 */
import {
  AppleAuthenticationButton,
  AppleAuthenticationButtonStyle,
  AppleAuthenticationButtonType,
} from 'expo-apple-authentication'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { haptic } from '@/ui/feedback/haptic'
import { useTheme } from '@/ui/theme/theme'
import { isAppleSignInAvailable, signInWithApple } from './appleSignIn'
import { signInWithGoogle } from './googleSignIn'
import type { AuthNotice } from './Notice'
import { useSingleFlight } from './singleFlight'

/**
 * The keys serve as the `Provider` type, as the value of `busy` and as the argument of
 * `signInWith`.
 */
const providers = { google: signInWithGoogle, apple: signInWithApple }

type Provider = keyof typeof providers

/** Signing in with an account that the player has elsewhere. */
export function OAuthButtons({ onNotice }: { onNotice: (notice: AuthNotice | null) => void }) {
  const { name: theme } = useTheme()
  const [appleOffered, setAppleOffered] = useState(false)
  const [busy, setBusy] = useState<Provider | null>(null)
  const run = useSingleFlight()

  // The answer comes later than the first render, so Apple's button starts hidden. `shown` keeps
  // an answer that arrives after unmounting from setting state.
  useEffect(() => {
    let shown = true
    void isAppleSignInAvailable().then(available => shown && setAppleOffered(available))
    return () => {
      shown = false
    }
  }, [])

  // Called while rendering with a provider, it returns the press handler for that button.
  const signInWith = (provider: Provider) => () =>
    void run(async () => {
      // Takes an earlier failure off the screen before the new attempt begins.
      onNotice(null)
      setBusy(provider)
      const result = await providers[provider]()
      setBusy(null)
      if (result === 'signedIn') haptic('success')
      // A result other than these two ends quietly, with neither haptic nor notice.
      if (result === 'failed') {
        haptic('error')
        onNotice({ tone: 'danger', message: t('auth.oauthFailed') })
      }
    })

  return (
    <View style={styles.column}>
      {appleOffered && (
        <AppleAuthenticationButton
          buttonType={AppleAuthenticationButtonType.CONTINUE}
          buttonStyle={
            theme === 'dark' ? AppleAuthenticationButtonStyle.WHITE : AppleAuthenticationButtonStyle.BLACK
          }
          cornerRadius={26}
          style={styles.apple}
          onPress={signInWith('apple')}
        />
      )}
      <Button
        block
        size="lg"
        variant="outline"
        icon="google"
        label={t(busy === 'google' ? 'auth.redirecting' : 'auth.continueGoogle')}
        loading={busy === 'google'}
        disabled={busy === 'apple'}
        onPress={signInWith('google')}
      />
    </View>
  )
}

/**
 * The height of 52 is twice the corner radius of 26 given to Apple's button, which makes its ends
 * fully round.
 */
const styles = StyleSheet.create({ column: { gap: 10 }, apple: { width: '100%', height: 52 } })
