/*
 * Presets a `Field` for one-time codes and passes each edit through `codeDigits` before the parent
 * sees it.
 */
import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { t } from '@/messages'
import { Field } from '@/ui/controls/Field'
import { fonts } from '@/ui/theme/fonts'
import { codeDigits } from './accountForms'

type Props = ComponentProps<typeof Field> & { onChangeText: (digits: string) => void }

/** Takes the code out of a mail, however it was copied. */
export function CodeField({ onChangeText, ...field }: Props) {
  // The caller's props may replace the defaults above the spread, but `onChangeText` and `style`
  // come after it, so a passed `style` has no effect.
  return (
    <Field
      label={t('auth.otpCode')}
      inputMode="numeric"
      autoComplete="one-time-code"
      autoCorrect={false}
      {...field}
      onChangeText={text => onChangeText(codeDigits(text))}
      style={styles.digits}
    />
  )
}

const styles = StyleSheet.create({
  digits: { fontFamily: fonts.heading, fontSize: 22, letterSpacing: 6, textAlign: 'center' },
})
