/*
 * Asks for an e-mail address, requests a recovery mail for it and opens the reset screen with that
 * address as a route parameter. The keyboard's send key and the button start the same `sendCode`
 * through one shared `run`.
 */
import { router, useNavigation } from 'expo-router'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { haptic } from '@/ui/feedback/haptic'
import { AppHeader } from '@/ui/shell/AppHeader'
import { emailSchema } from './accountForms'
import { AuthIntro } from './AuthIntro'
import { AuthScreen } from './AuthScreen'
import { EmailField } from './EmailField'
import { authMailErrorMessage, isThrottled } from './mailFailures'
import { requestPasswordRecovery } from './mailRequests'
import { Notice } from './Notice'
import { useSingleFlight } from './singleFlight'
import { TextLink } from './TextLink'
import { useFormCheck } from './useFormCheck'
import { useNotice } from './useNotice'

/** Has a recovery code mailed. */
export function ForgotPasswordScreen() {
  const [email, setEmail] = useState('')
  const [busy, setBusy] = useState(false)
  const { errors, check } = useFormCheck(emailSchema, ['email'])
  const { notice, clear, fail } = useNotice()
  const run = useSingleFlight()
  const navigation = useNavigation()

  const sendCode = async () => {
    clear()
    // Only the checked copy is trimmed, the field keeps what was typed. The steps below read
    // `form.email`, so the mail and the next screen get the same address.
    const form = check({ email: email.trim() })
    if (!form) return
    setBusy(true)
    // Turns both outcomes into a value, null for success and the error for a rejection, so that
    // `busy` is reset on either path.
    const failure = await requestPasswordRecovery(form.email).then(
      () => null,
      error => error,
    )
    setBusy(false)
    // A throttled request is treated like a success and leads on to the code screen without a
    // message.
    if (failure && !isThrottled(failure)) return fail(authMailErrorMessage('recover', failure))
    // The player may have left during the request; without this check the reset screen would open
    // over whatever they went to.
    if (!navigation.isFocused()) return
    haptic('success')
    router.push({ pathname: '/reset-password', params: { email: form.email } })
  }

  return (
    <AuthScreen header={<AppHeader title={t('auth.forgotTitle')} />}>
      <AuthIntro icon="key" description={t('auth.forgotDescription')} />
      <View style={styles.form}>
        <Notice notice={notice} />
        <EmailField
          autoFocus
          value={email}
          onChangeText={setEmail}
          error={errors.email}
          returnKeyType="send"
          onSubmitEditing={() => void run(sendCode)}
        />
        <Button
          block
          size="lg"
          label={t(busy ? 'auth.sendingResetCode' : 'auth.sendResetCode')}
          loading={busy}
          onPress={() => void run(sendCode)}
        />
      </View>
      <TextLink label={t('auth.backToLogin')} tone="subtle" onPress={() => router.dismissTo('/sign-in')} />
    </AuthScreen>
  )
}

const styles = StyleSheet.create({ form: { gap: 12 } })
