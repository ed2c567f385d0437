/*
 * Takes the mailed code and a new password for the address in the route, and sends the player back
 * to request a code when there is no address. Submitting verifies the code, which signs the player
 * in, then stores the password and goes home. The order is fixed: the password is updated only
 * after the code has been accepted.
 */
import { Redirect, useNavigation } from 'expo-router'
import { useRef, useState } from 'react'
import { StyleSheet, type TextInputInstance, View } from 'react-native'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { haptic } from '@/ui/feedback/haptic'
import { AppHeader } from '@/ui/shell/AppHeader'
import { passwordResetSchema } from './accountForms'
import { goHomeAfterSignIn } from './afterSignIn'
import { AuthIntro } from './AuthIntro'
import { AuthScreen } from './AuthScreen'
import { CodeField } from './CodeField'
import { signInFailureText, updatePassword, verifyRecoveryCode } from './credentials'
import { useEmailParam } from './emailParam'
import { Notice } from './Notice'
import { PasswordField } from './PasswordField'
import { useSingleFlight } from './singleFlight'
import { useFormCheck } from './useFormCheck'
import { useNotice } from './useNotice'

/** Sets a new password with the code that was mailed. */
export function ResetPasswordScreen() {
  const email = useEmailParam()
  if (!email) return <Redirect href="/forgot-password" />

  return (
    <AuthScreen header={<AppHeader title={t('auth.resetTitle')} />}>
      <AuthIntro icon="lock" description={t('auth.resetDescription', { email })} />
      <NewPasswordForm email={email} />
    </AuthScreen>
  )
}

/**
 * Being a separate component, it mounts only with an address at hand, and its hooks are not
 * affected by the early return above.
 */
function NewPasswordForm({ email }: { email: string }) {
  const [code, setCode] = useState('')
  const [password, setPassword] = useState('')
  const [confirmPassword, setConfirmPassword] = useState('')
  const [busy, setBusy] = useState(false)
  const { errors, check } = useFormCheck(passwordResetSchema, ['token', 'password', 'confirmPassword'])
  const { notice, clear, fail } = useNotice()
  const passwordInput = useRef<TextInputInstance>(null)
  const confirmationInput = useRef<TextInputInstance>(null)
  // A code works once: when only the password was refused, the next try needs no new one.
  const acceptedCode = useRef<string>(null)
  const run = useSingleFlight()
  const navigation = useNavigation()

  const resetPassword = async () => {
    clear()
    const form = check({ email, token: code, password, confirmPassword })
    if (!form) return
    setBusy(true)
    // Say 123456 was accepted but the password was refused: the next press finds 123456 in
    // `acceptedCode` and goes straight to the password. If another code has been typed by then, it
    // is verified afresh.
    const result =
      form.token === acceptedCode.current ? 'signedIn' : await verifyRecoveryCode(form.email, form.token)
    // Stored before the password is tried, so that it outlasts a refusal there.
    if (result === 'signedIn') acceptedCode.current = form.token
    const updated = result === 'signedIn' && (await updatePassword(form.password))
    setBusy(false)
    // Must be tested before `updated`, which is false after a refused code too and would then
    // blame the password.
    if (result !== 'signedIn') return fail(signInFailureText(result, 'auth.resetCodeInvalid'))
    if (!updated) return fail(t('auth.passwordUpdateFailed'))
    // If the player has left by now, the new password still stands; only the haptic and the way
    // home are skipped.
    if (!navigation.isFocused()) return
    haptic('success')
    goHomeAfterSignIn(navigation)
  }

  // The return key leads from the code to the password, then to the confirmation, and submits
  // there. `submitBehavior="submit"` raises the event without blurring the field, so the keyboard
  // stays up while the focus moves.
  return (
    <View style={styles.form}>
      <Notice notice={notice} />
      <CodeField
        autoFocus
        value={code}
        onChangeText={setCode}
        error={errors.token}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => passwordInput.current?.focus()}
      />
      <PasswordField
        ref={passwordInput}
        label={t('auth.newPassword')}
        autoComplete="new-password"
        value={password}
        onChangeText={setPassword}
        error={errors.password}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => confirmationInput.current?.focus()}
      />
      <PasswordField
        ref={confirmationInput}
        label={t('auth.confirmPassword')}
        autoComplete="new-password"
        value={confirmPassword}
        onChangeText={setConfirmPassword}
        error={errors.confirmPassword}
        returnKeyType="go"
        onSubmitEditing={() => void run(resetPassword)}
      />
      <Button
        block
        size="lg"
        label={t(busy ? 'auth.resettingPassword' : 'auth.resetPassword')}
        loading={busy}
        onPress={() => void run(resetPassword)}
      />
    </View>
  )
}

const styles = StyleSheet.create({ form: { gap: 12 } })
