/*
 * Presets a `Field` for passwords and makes the caller state whether a current or a new one is
 * wanted.
 */
import type { ComponentProps } from 'react'
import { t } from '@/messages'
import { Field } from '@/ui/controls/Field'

type Props = ComponentProps<typeof Field> & { autoComplete: 'current-password' | 'new-password' }

export function PasswordField(field: Props) {
  return <Field label={t('auth.password')} icon="lock" revealable autoCapitalize="none" {...field} />
}
