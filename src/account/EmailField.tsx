/*
 * Presets a `Field` for e-mail addresses; the caller's props are spread last and so override the
 * defaults.
 */
import type { ComponentProps } from 'react'
import { t } from '@/messages'
import { Field } from '@/ui/controls/Field'

export function EmailField(field: ComponentProps<typeof Field>) {
  return (
    <Field
      label={t('auth.email')}
      icon="mail"
      inputMode="email"
      autoComplete="email"
      autoCapitalize="none"
      autoCorrect={false}
      {...field}
    />
  )
}
