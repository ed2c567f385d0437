/*
 * Lets a signed-in player type a room code and join, and shows a guest a sign-in prompt in the
 * same place. The form holds no state: the owner passes in the text, error and pending flag, and
 * gets edits and submissions back through callbacks. The raw text stays in the field, while a
 * cleaned copy of it decides whether joining is possible and is what gets sent.
 */
import { Platform, StyleSheet, View } from 'react-native'
import { SignInPrompt } from '@/account/SignInPrompt'
import { t } from '@/messages'
import { isRoomCodeLike, sanitizeRoomCodeInput } from '@/model/rooms/roomCode'
import { Button } from '@/ui/controls/Button'
import { Field } from '@/ui/controls/Field'
import { Icon } from '@/ui/controls/Icon'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { fonts } from '@/ui/theme/fonts'
import { useTheme } from '@/ui/theme/theme'
import { StepSection } from '../rules/StepSection'

type Props = CodeFormProps & {
  signedIn: boolean
  /** Where a guest comes back to after signing in. */
  returnTo?: string
}

/** The form for joining a private table by its room code. */
export function JoinByCode({ signedIn, returnTo, ...form }: Props) {
  const { colors } = useTheme()
  return (
    <Surface>
      <StepSection icon="key" title={t('lobby.privateTable')} description={t('lobby.privateDescription')}>
        {signedIn ? (
          <CodeForm {...form} />
        ) : (
          <SignInPrompt
            title={t('lobby.signIn')}
            description={t('lobby.signInCreateDescription')}
            returnTo={returnTo}
          />
        )}
        <View style={styles.tip}>
          <Icon name="users" size={15} color={colors.subtle} />
          <Text variant="small" tone="subtle" style={styles.tipText}>
            {t('lobby.invite')}
          </Text>
        </View>
      </StepSection>
    </Surface>
  )
}

type CodeFormProps = {
  /** The text in the field. */
  code: string
  /**
   * Gets cleaned text on iOS and the text exactly as typed elsewhere, so the owner can't assume
   * the stored code is clean.
   */
  onChangeCode: (code: string) => void
  /**
   * Called with the cleaned code, and only once it looks like a full room code.
   */
  onSubmit: (code: string) => void
  /**
   * Shows the button as loading and keeps the keyboard's go key from sending a second request.
   */
  pending: boolean
  error?: string
}

// Android's keyboards compose words, also in a browser: where the text is rewritten beneath them, letters double
// themselves.
const keptText = Platform.OS === 'ios' ? sanitizeRoomCodeInput : (typed: string) => typed

function CodeForm({ code: text, onChangeCode, onSubmit, pending, error }: CodeFormProps) {
  // Cleaned again on each render because the field may hold raw text. Using the raw text for the
  // check or the submission would make the result depend on the platform.
  const code = sanitizeRoomCodeInput(text)
  const complete = isRoomCodeLike(code)
  return (
    <View style={styles.form}>
      <Field
        label={t('lobby.roomCode')}
        placeholder="KAHWA"
        icon="key"
        value={text}
        onChangeText={typed => onChangeCode(keptText(typed))}
        onSubmitEditing={() => {
          // The go key doesn't pass through the button, so its disabled and loading states have to
          // be checked again here.
          if (complete && !pending) onSubmit(code)
        }}
        error={error}
        autoCapitalize="characters"
        autoCorrect={false}
        autoComplete="off"
        spellCheck={false}
        returnKeyType="go"
        style={styles.code}
      />
      <Button
        block
        size="lg"
        icon="door"
        label={t('lobby.join')}
        loading={pending}
        disabled={!complete}
        onPress={() => onSubmit(code)}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  form: { gap: 12 },
  code: { fontFamily: fonts.bodyBold, letterSpacing: 2 },
  tip: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tipText: { flex: 1 },
})
