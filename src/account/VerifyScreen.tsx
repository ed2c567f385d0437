/*
 * Takes the mailed sign-up code for the address in the route params, or has another code sent to
 * it. The code form and the resend part each keep their own busy flag, notice and runner, so the
 * outcome of one does not wipe the message of the other. The form does not navigate on success:
 * the new session changes the auth status, and the redirect hook then leaves the screen.
 */
import { Redirect, router } from 'expo-router'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { Text } from '@/ui/controls/Text'
import { haptic } from '@/ui/feedback/haptic'
import { AppHeader } from '@/ui/shell/AppHeader'
import { otpSchema } from './accountForms'
import { useSignedInRedirect } from './afterSignIn'
import { AuthIntro } from './AuthIntro'
import { AuthScreen } from './AuthScreen'
import { CodeField } from './CodeField'
import { useCooldown } from './cooldown'
import { signInFailureText, verifyEmailCode } from './credentials'
import { useEmailParam } from './emailParam'
import { authMailErrorMessage, isThrottled } from './mailFailures'
import { resendSignupCode } from './mailRequests'
import { Notice } from './Notice'
import { useSingleFlight } from './singleFlight'
import { TextLink } from './TextLink'
import { useFormCheck } from './useFormCheck'
import { useNotice } from './useNotice'

/** Takes the code that was mailed at sign-up. */
export function VerifyScreen() {
  const email = useEmailParam()
  useSignedInRedirect()
  // Both parts of the screen need an address, so without a valid one the player goes back to
  // sign-up. The check stands below the hooks because they must run on every render.
  if (!email) return <Redirect href="/sign-up" />

  return (
    <AuthScreen header={<AppHeader title={t('auth.otpTitle')} />}>
      <AuthIntro icon="mail" description={t('auth.otpDescription', { email })} />
      <CodeForm email={email} />
      <Resend email={email} />
      <TextLink label={t('auth.backToLogin')} tone="subtle" onPress={() => router.dismissTo('/sign-in')} />
    </AuthScreen>
  )
}

function CodeForm({ email }: { email: string }) {
  const [code, setCode] = useState('')
  const [busy, setBusy] = useState(false)
  // Kept apart from the notice, which is cleared at each try. The hint about a confirmed address
  // therefore stays until the server gives another answer.
  const [refused, setRefused] = useState(false)
  const { errors, check } = useFormCheck(otpSchema, ['token'])
  const { notice, clear, fail } = useNotice()
  const run = useSingleFlight()

  const checkCode = async () => {
    clear()
    // The address was already checked when it was read from the route, so only an error of the
    // token is shown. Parsing also trims the token.
    const form = check({ email, token: code })
    if (!form) return
    setBusy(true)
    // No try block is needed: failures come back as a result, not as a thrown error.
    const result = await verifyEmailCode(form.email, form.token)
    setBusy(false)
    // Only a refusal brings up the hint. A lost connection on the next try takes it away again.
    setRefused(result === 'refused')
    if (result === 'signedIn') haptic('success')
    else fail(signInFailureText(result, 'auth.otpInvalid'))
  }

  return (
    <View style={styles.form}>
      <Notice notice={notice} />
      {refused && <AlreadyConfirmed />}
      <CodeField
        autoFocus
        value={code}
        onChangeText={setCode}
        error={errors.token}
        returnKeyType="go"
        onSubmitEditing={() => void run(checkCode)}
      />
      <Button
        block
        size="lg"
        label={t(busy ? 'auth.verifyingOtp' : 'auth.verifyOtp')}
        loading={busy}
        onPress={() => void run(checkCode)}
      />
    </View>
  )
}

/** A code works once. If the answer to it was lost, the next try is refused, and no other code comes. */
const AlreadyConfirmed = () => (
  <View style={styles.confirmed}>
    <Text variant="small" tone="subtle">
      Your email may already be confirmed.
    </Text>
    <TextLink label={t('auth.login')} onPress={() => router.dismissTo('/sign-in')} />
  </View>
)

function Resend({ email }: { email: string }) {
  const [busy, setBusy] = useState(false)
  // The countdown starts as this part mounts, so the button is disabled for the first 60 seconds.
  const { secondsLeft, restart } = useCooldown()
  const { notice, clear, succeed, fail } = useNotice()
  const run = useSingleFlight()

  const sendAnotherCode = async () => {
    clear()
    setBusy(true)
    try {
      await resendSignupCode(email)
      succeed(t('auth.codeResent'))
      restart()
    } catch (error) {
      // A throttled answer starts the countdown again, since another try at once would likely be
      // turned down too. After any other failure the button is free for an immediate retry.
      const throttled = isThrottled(error)
      if (throttled) restart()
      fail(throttled ? t('auth.resendFailed') : authMailErrorMessage('resend', error))
    }
    setBusy(false)
  }

  // With 42 seconds left the label ends in " (42s)"; at zero nothing is added.
  const waiting = secondsLeft > 0 ? ` (${secondsLeft}s)` : ''
  return (
    <View style={styles.resend}>
      <Text variant="small" tone="subtle" align="center">
        {t('auth.didNotReceiveCode')}
      </Text>
      <Button
        variant="ghost"
        icon="send"
        label={busy ? t('auth.resendingCode') : t('auth.resendCode') + waiting}
        disabled={busy || secondsLeft > 0}
        onPress={() => void run(sendAnotherCode)}
      />
      <Notice notice={notice} />
    </View>
  )
}

const styles = StyleSheet.create({
  form: { gap: 12 },
  confirmed: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
  resend: { alignItems: 'center', gap: 6 },
})
