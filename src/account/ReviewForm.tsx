/*
 * Collects a written explanation, sends it and then gives way to a confirmation. `progress` drives
 * what is shown: the loading button, the help or failure line, and finally the confirmation in
 * place of the form. The text stays in state after a failure, so the player can send it again
 * without retyping.
 */
import { useState } from 'react'
import { StyleSheet, TextInput, View } from 'react-native'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { Text } from '@/ui/controls/Text'
import { fonts } from '@/ui/theme/fonts'
import { useTheme } from '@/ui/theme/theme'
import { isReviewLongEnough, requestSessionReview, REVIEW_MAX_LENGTH } from './sessionReview'
import { useSingleFlight } from './singleFlight'

/**
 * Runs from writing to sending, then to sent or failed; a new try leads from failed to sending
 * again. Nothing returns it to writing, so the failure line stays while the text is edited.
 */
type Progress = 'writing' | 'sending' | 'failed' | 'sent'

/** Lets the player of a blocked account say what happened. */
export function ReviewForm({ alreadySent }: { alreadySent: boolean }) {
  const { colors } = useTheme()
  const [text, setText] = useState('')
  const [progress, setProgress] = useState<Progress>('writing')
  const run = useSingleFlight()

  const send = async () => {
    setProgress('sending')
    // A rejection is folded into false, so a refused and a broken request end alike in `failed`.
    const taken = await requestSessionReview(text).catch(() => false)
    setProgress(taken ? 'sent' : 'failed')
  }

  // `alreadySent` covers a request known before this form was mounted, `progress` one sent just
  // now, without waiting for the parent to learn of it.
  if (alreadySent || progress === 'sent') {
    return (
      <Text variant="bodyStrong" tone="success" align="center" accessibilityLiveRegion="polite">
        {t('auth.sessionReviewSent')}
      </Text>
    )
  }
  // The length is bounded from two sides: the input stops at `REVIEW_MAX_LENGTH`, and the button
  // stays disabled until `isReviewLongEnough` agrees.
  return (
    <View style={styles.form}>
      <Text variant="smallStrong">{t('auth.sessionReviewLabel')}</Text>
      <TextInput
        multiline
        // As in `Field`: iOS would leave it beneath the keyboard.
        scrollEnabled={false}
        value={text}
        onChangeText={setText}
        maxLength={REVIEW_MAX_LENGTH}
        accessibilityLabel={t('auth.sessionReviewLabel')}
        placeholder={t('auth.sessionReviewPlaceholder')}
        placeholderTextColor={colors.mutedForeground}
        style={[
          styles.input,
          {
            color: colors.foreground,
            backgroundColor: colors.card,
            borderColor: colors.line,
            outlineColor: colors.ring,
          },
        ]}
      />
      {progress === 'failed' ? (
        <Text variant="caption" tone="danger" accessibilityLiveRegion="polite">
          {t('auth.sessionReviewFailed')}
        </Text>
      ) : (
        <Text variant="caption" tone="subtle">
          {t('auth.sessionReviewHelp')}
        </Text>
      )}
      <Button
        block
        label={t('auth.sessionReviewSubmit')}
        loading={progress === 'sending'}
        disabled={!isReviewLongEnough(text)}
        onPress={() => void run(send)}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  form: { alignSelf: 'stretch', gap: 8 },
  input: {
    minHeight: 110,
    padding: 12,
    borderWidth: 1,
    borderRadius: 14,
    fontFamily: fonts.body,
    fontSize: 15,
    textAlignVertical: 'top',
  },
})
