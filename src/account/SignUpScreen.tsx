/*
 * Renders the account creation screen: provider buttons on top, a form for username, email and
 * password below, and a link back to sign-in. A submitted form is checked, sent as a sign-up
 * request and followed by a push to the code screen, which gets the address as a route param. A
 * session that begins while the screen is focused is handled by the redirect hook instead. The
 * provider buttons and the form keep separate notices, so a message from one does not replace a
 * message from the other.
 */
import { router, useNavigation } from 'expo-router'
import { useRef, useState } from 'react'
import { StyleSheet, type TextInputInstance, View } from 'react-native'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { Field } from '@/ui/controls/Field'
import { Text } from '@/ui/controls/Text'
import { haptic } from '@/ui/feedback/haptic'
import { AppHeader } from '@/ui/shell/AppHeader'
import { signupSchema, USERNAME_MAX_LENGTH } from './accountForms'
import { useSignedInRedirect } from './afterSignIn'
import { AuthIntro } from './AuthIntro'
import { AuthScreen } from './AuthScreen'
import { EmailField } from './EmailField'
import { LegalLine } from './LegalLine'
import { authMailErrorMessage, isThrottled } from './mailFailures'
import { requestSignup } from './mailRequests'
import { type AuthNotice, Notice } from './Notice'
import { OAuthButtons } from './OAuthButtons'
import { OrDivider } from './OrDivider'
import { PasswordField } from './PasswordField'
import { useSingleFlight } from './singleFlight'
import { TextLink } from './TextLink'
import { useFormCheck } from './useFormCheck'
import { useNotice } from './useNotice'

export function SignUpScreen() {
  const [providerNotice, setProviderNotice] = useState<AuthNotice | null>(null)
  // The provider buttons get no success callback from this screen. Once the auth status turns to
  // signed in while the screen is focused, this hook leaves it.
  useSignedInRedirect()

  return (
    <AuthScreen header={<AppHeader title={t('auth.signup')} />}>
      <AuthIntro icon="userAdd" title={t('auth.create')} description={t('auth.createDescription')} />
      <View style={styles.group}>
        <OAuthButtons onNotice={setProviderNotice} />
        <Notice notice={providerNotice} />
      </View>
      <OrDivider />
      <NewAccountForm />
      <LegalLine />
      <View style={styles.haveAccount}>
        <Text variant="small" tone="subtle">
          Already have an account?
        </Text>
        <TextLink label={t('auth.login')} onPress={() => router.dismissTo('/sign-in')} />
      </View>
    </AuthScreen>
  )
}

function NewAccountForm() {
  const [username, setUsername] = useState('')
  const [email, setEmail] = useState('')
  const [password, setPassword] = useState('')
  const [busy, setBusy] = useState(false)
  const { errors, check } = useFormCheck(signupSchema, ['username', 'email', 'password'])
  const { notice, clear, fail } = useNotice()
  // The two refs let the keyboard's next key walk from username to email to password.
  const emailInput = useRef<TextInputInstance>(null)
  const passwordInput = useRef<TextInputInstance>(null)
  // The keyboard's go key and the button both submit through this one runner, so neither way goes
  // around it.
  const run = useSingleFlight()
  const navigation = useNavigation()

  const createAccount = async () => {
    clear()
    // The email is trimmed here because its schema does not trim, while the username schema does
    // so itself. The password goes in as typed, since blanks in it count. What follows uses the
    // parsed values, not the state.
    const account = check({ username, email: email.trim(), password })
    if (!account) return
    setBusy(true)
    // Both outcomes become a plain value, null or the error, so the busy state below is reset
    // either way without a try block.
    const failure = await requestSignup(account).then(
      () => null,
      error => error,
    )
    setBusy(false)
    // A throttled request is not reported here. It goes on to the code screen as a success does,
    // and another code can be asked for there. Any other failure keeps the player on the form with
    // its text.
    if (failure && !isThrottled(failure)) return fail(authMailErrorMessage('signup', failure))
    // The player may have left while the request ran. A push would then lay the code screen over
    // wherever they went.
    if (!navigation.isFocused()) return
    haptic('success')
    router.push({ pathname: '/verify', params: { email: account.email } })
  }

  return (
    <View style={styles.group}>
      <Field
        label={t('auth.username')}
        icon="user"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="username-new"
        maxLength={USERNAME_MAX_LENGTH}
        value={username}
        onChangeText={setUsername}
        error={errors.username}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => emailInput.current?.focus()}
      />
      <EmailField
        ref={emailInput}
        value={email}
        onChangeText={setEmail}
        error={errors.email}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => passwordInput.current?.focus()}
      />
      <PasswordField
        ref={passwordInput}
        autoComplete="new-password"
        value={password}
        onChangeText={setPassword}
        error={errors.password}
        returnKeyType="go"
        onSubmitEditing={() => void run(createAccount)}
      />
      <Notice notice={notice} />
      <Button
        block
        size="lg"
        label={t(busy ? 'auth.creating' : 'auth.signup')}
        loading={busy}
        onPress={() => void run(createAccount)}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  group: { gap: 12 },
  haveAccount: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
})
