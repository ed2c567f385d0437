/*
 * Gathers the ways into the application: a provider account, e-mail and password, links to sign-up
 * and recovery, and going on as a guest. The `next` parameter is remembered as the path to return
 * to, and `useSignedInRedirect` leaves the screen once the player is signed in. For that reason
 * neither the provider buttons nor the password form navigates after a success. Each of the two
 * has its own notice, shown beside the controls it belongs to.
 */
import { router, useLocalSearchParams, useNavigation } from 'expo-router'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, type TextInputInstance, View } from 'react-native'
import { rememberReturnTo } from '@/core/returnPath'
import { firstParam } from '@/core/routeParam'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { Text } from '@/ui/controls/Text'
import { haptic } from '@/ui/feedback/haptic'
import { brandLogo } from '@/ui/images/cardPictures'
import { Image } from '@/ui/images/Image'
import { useTheme } from '@/ui/theme/theme'
import { loginSchema } from './accountForms'
import { useSignedInRedirect } from './afterSignIn'
import { AuthScreen } from './AuthScreen'
import { signInFailureText, signInWithPassword } from './credentials'
import { EmailField } from './EmailField'
import { LegalLine } from './LegalLine'
import { type AuthNotice, Notice } from './Notice'
import { OAuthButtons } from './OAuthButtons'
import { OrDivider } from './OrDivider'
import { PasswordField } from './PasswordField'
import { useSingleFlight } from './singleFlight'
import { TextLink } from './TextLink'
import { useFormCheck } from './useFormCheck'
import { useNotice } from './useNotice'

export function SignInScreen() {
  const { next, error } = useLocalSearchParams()
  const returnTo = firstParam(next)
  // `AuthCallbackScreen` comes here with `error=callback` when it could not finish a sign-in. The
  // initializer reads the parameter on the first render only, so once a new provider attempt has
  // cleared the notice, it does not return although the parameter is still in the route.
  const [providerNotice, setProviderNotice] = useState<AuthNotice | null>(() =>
    firstParam(error) === 'callback' ? { tone: 'danger', message: t('routeError.authDescription') } : null,
  )
  useEffect(() => {
    // Without a `next` parameter, a path remembered earlier is left as it is.
    if (returnTo !== undefined) rememberReturnTo(returnTo)
  }, [returnTo])
  // Must follow the effect above: a player who is signed in already is sent at once to the path just remembered.
  useSignedInRedirect()

  // For a guest, `dismissTo` unwinds the stack to a home screen that is already there instead of
  // laying a second one on top.
  return (
    <AuthScreen>
      <Welcome />
      <View style={styles.group}>
        <OAuthButtons onNotice={setProviderNotice} />
        <Notice notice={providerNotice} />
      </View>
      <OrDivider />
      <PasswordForm />
      <LegalLine />
      <View style={styles.guest}>
        <Text variant="small" tone="subtle" align="center">
          No account yet? Practice against the bots offline.
        </Text>
        <Button
          variant="ghost"
          icon="cards"
          label="Continue as guest"
          onPress={() => router.dismissTo('/home')}
        />
      </View>
    </AuthScreen>
  )
}

function Welcome() {
  const { colors } = useTheme()
  // The tint paints the logo in the theme's red, so one picture serves light and dark.
  return (
    <View style={styles.welcome}>
      <Image source={brandLogo} style={styles.logo} contentFit="contain" tintColor={colors.red} />
      <Text variant="display" align="center" accessibilityRole="header" style={styles.greeting}>
        {t('auth.welcome')}
      </Text>
      <Text tone="subtle" align="center">
        {t('auth.welcomeDescription')}
      </Text>
    </View>
  )
}

/**
 * Holds its fields in its own state, so typing re-renders this form and not the provider buttons
 * above it.
 */
function PasswordForm() {
  const [email, setEmail] = useState('')
  const [password, setPassword] = useState('')
  const [busy, setBusy] = useState(false)
  const { errors, check } = useFormCheck(loginSchema, ['email', 'password'])
  const { notice, clear, fail } = useNotice()
  const passwordInput = useRef<TextInputInstance>(null)
  const run = useSingleFlight()
  const navigation = useNavigation()

  const logIn = async () => {
    clear()
    // Only the address is trimmed; spaces in a password count and are sent as typed.
    const form = check({ email: email.trim(), password })
    if (!form) return
    setBusy(true)
    const result = await signInWithPassword(form.email, form.password)
    setBusy(false)
    // Success gives just a haptic, since the redirect hook in `SignInScreen` moves on. An
    // unconfirmed address is no error but leads to `/verify`, and only if the player is still on
    // this screen. The remaining results become a notice.
    if (result === 'signedIn') haptic('success')
    else if (result !== 'unconfirmed') fail(signInFailureText(result, 'auth.invalidCredentials'))
    else if (navigation.isFocused()) router.push({ pathname: '/verify', params: { email: form.email } })
  }

  // The return key moves from the address to the password and logs in from there, through the same
  // `run` as the button, so both share one guard.
  return (
    <View style={styles.group}>
      <EmailField
        value={email}
        onChangeText={setEmail}
        error={errors.email}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => passwordInput.current?.focus()}
      />
      <View>
        <PasswordField
          ref={passwordInput}
          autoComplete="current-password"
          value={password}
          onChangeText={setPassword}
          error={errors.password}
          returnKeyType="go"
          onSubmitEditing={() => void run(logIn)}
        />
        <TextLink
          label={t('auth.forgot')}
          align="flex-end"
          onPress={() => router.navigate('/forgot-password')}
        />
      </View>
      <Notice notice={notice} />
      <Button
        block
        size="lg"
        label={t(busy ? 'auth.loggingIn' : 'auth.login')}
        loading={busy}
        onPress={() => void run(logIn)}
      />
      <Button
        block
        size="lg"
        variant="outline"
        label={t('auth.signup')}
        onPress={() => router.navigate('/sign-up')}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  welcome: { alignItems: 'center', gap: 6, paddingTop: 16 },
  logo: { width: 80, height: 80, marginBottom: 6 },
  // Breaks the greeting into two lines of one length.
  greeting: { maxWidth: 270 },
  group: { gap: 12 },
  guest: { alignItems: 'center', gap: 4 },
})
