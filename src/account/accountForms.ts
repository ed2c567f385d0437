import { z } from 'zod'
import { isMessageKey, t } from '@/messages'

/** Addresses there belong to the people who run the game. */
export const PRODUCT_DOMAIN = 'tarvelo.tn'

export const USERNAME_MAX_LENGTH = 24

const email = z.email('auth.invalidEmail')
const newPassword = z.string().min(8, 'auth.passwordShort')
const givenPassword = z.string().min(1, 'auth.passwordRequired')

export const emailSchema = z.object({ email })

export const loginSchema = z.object({ email, password: givenPassword })

export const signupSchema = z.object({
  username: z.string().trim().min(2, 'auth.usernameShort').max(USERNAME_MAX_LENGTH),
  email: email.refine(
    address => !address.toLowerCase().endsWith(`@${PRODUCT_DOMAIN}`),
    'auth.reservedDomain',
  ),
  password: newPassword,
})

export const otpSchema = z.object({
  email,
  token: z
    .string()
    .trim()
    .regex(/^[0-9]{6,8}$/, 'auth.otpInvalid'),
})

/** What a one-time code keeps of a text that was typed or pasted. Some Arabic keyboards type ٠ to ٩. */
export const codeDigits = (text: string) =>
  text
    .replace(/[٠-٩]/g, digit => String('٠١٢٣٤٥٦٧٨٩'.indexOf(digit)))
    .replace(/[^0-9]/g, '')
    .slice(0, 8)

const passwordUpdateSchema = z
  .object({ password: newPassword, confirmPassword: givenPassword })
  .refine(({ password, confirmPassword }) => password === confirmPassword, {
    path: ['confirmPassword'],
    error: 'auth.passwordMismatch',
  })

export const passwordResetSchema = otpSchema.and(passwordUpdateSchema)

type Issue = Pick<z.core.$ZodIssue, 'path' | 'message'>

export type FieldErrors<Field extends string> = Partial<Record<Field, string>>

/** The first refusal of each field that the screen shows. */
export function fieldErrors<Field extends string>(issues: Issue[], fields: readonly Field[]) {
  const errors: FieldErrors<Field> = {}
  for (const { path, message } of issues) {
    const field = fields.find(name => name === path[0])
    if (field) errors[field] ??= isMessageKey(message) ? t(message) : message
  }
  return errors
}
