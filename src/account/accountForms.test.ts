/*
 * Pins down what the form schemas accept, change and refuse. Each refused form goes through the
 * schema and then through the field errors, so a row checks the rule, the field it is reported on
 * and the translated text together. The rows spoil one field of a valid form, which is why exactly
 * one message is expected.
 */
import { expect, test } from 'vitest'
import { codeDigits, fieldErrors, loginSchema, passwordResetSchema, signupSchema } from './accountForms'

/**
 * The blanks around the username are there on purpose: the first test expects them gone after
 * parsing.
 */
const newcomer = { username: ' leila ', email: 'leila@example.test', password: 'kahwa-arbi' }
const reset = {
  email: newcomer.email,
  token: ' 123456 ',
  password: 'kahwa-arbi',
  confirmPassword: 'kahwa-arbi',
}

test('blanks around a name and a code go, those in a password stay', () => {
  expect(signupSchema.parse(newcomer)).toEqual({ ...newcomer, username: 'leila' })
  expect(passwordResetSchema.parse(reset)).toEqual({ ...reset, token: '123456' })
  expect(loginSchema.parse({ email: newcomer.email, password: ' a ' }).password).toBe(' a ')
})

// Several rows sit just past a limit: "l " has two characters but one after trimming, "7 chars" is
// one short of eight, and the codes have five and nine digits where six to eight are allowed.
test.each([
  {
    schema: signupSchema,
    form: { ...newcomer, username: 'l ' },
    says: 'Username must be at least 2 characters.',
  },
  {
    schema: signupSchema,
    form: { ...newcomer, email: 'staff@Tarvelo.TN' },
    says: 'This email domain is reserved.',
  },
  {
    schema: signupSchema,
    form: { ...newcomer, password: '7 chars' },
    says: 'Password must be at least 8 characters.',
  },
  { schema: loginSchema, form: { email: 'leila', password: 'x' }, says: 'Enter a valid email.' },
  {
    schema: passwordResetSchema,
    form: { ...reset, token: '12345' },
    says: 'Enter the valid 6 to 8 digit code from your email.',
  },
  {
    schema: passwordResetSchema,
    form: { ...reset, token: '123456789' },
    says: 'Enter the valid 6 to 8 digit code from your email.',
  },
  {
    schema: passwordResetSchema,
    form: { ...reset, confirmPassword: 'kahwa-arb' },
    says: 'The passwords do not match.',
  },
])('a refused form says "$says"', ({ schema, form, says }) => {
  const { error } = schema.safeParse(form)
  // Names the fields of all three schemas. An issue on a field missing from this list would be
  // dropped, and the row would see no message.
  const fields = ['username', 'email', 'token', 'password', 'confirmPassword'] as const
  expect(Object.values(fieldErrors(error!.issues, fields))).toEqual([says])
})

// The first text holds ten digits and is cut to eight. The second loses its blank and keeps seven.
test.each([
  ['as the mail spells it', 'Code: 12-34 56 78 90', '12345678'],
  ['in Arabic digits', '٠١٢٣٤٥ ٩', '0123459'],
])('a code may be given %s', (_, text, digits) => {
  expect(codeDigits(text)).toBe(digits)
})
