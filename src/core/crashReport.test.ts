import { expect, test } from 'vitest'
import { describeError, megabytes, scrubCrashText } from './crashReport'

const JWT = 'eyJhbGciOiJIUzI1NiJ9.eyJzdWIiOiJhbWVsIn0.c2lnbmF0dXJl'
const UUID = '0B9C6F1e-7a1d-4c55-8a53-1f2e3d4c5b6a'

test.each([
  [`token ${JWT} expired`, 'token <jwt> expired'],
  ['sent bearer abc.DEF~1+/=- twice', 'sent Bearer <token> twice'],
  ['no account amel.b+1@mail.tarvelo.tn here', 'no account <email> here'],
  [`room ${UUID} is gone`, 'room <id> is gone'],
  ['{"refresh_token":"v1.MjQ-x_Y","expires_in":3600}', '{"refresh_token":"<secret>","expires_in":3600}'],
  ['tarvelo://auth/callback?code=4f3a-77&next=/store', 'tarvelo://auth/callback?code=<secret>&next=/store'],
  ['Code 482913 is not valid', 'Code <code> is not valid'],
  ['at play (index.android.bundle:1:482913)', 'at play (index.android.bundle:1:482913)'],
  ['code: PGRST202', 'code: PGRST202'],
])('%s leaves the device as %s', (text, scrubbed) => {
  expect(scrubCrashText(text)).toBe(scrubbed)
})

const cyclic: Record<string, unknown> = {}
cyclic.self = cyclic

test.each([
  { thrown: 'Out of cards', message: 'Out of cards', name: null },
  { thrown: { seat: 2 }, message: '{"seat":2}', name: null },
  { thrown: cyclic, message: 'Unknown error', name: null },
  { thrown: undefined, message: 'undefined', name: null },
  { thrown: new RangeError(''), message: 'RangeError', name: 'RangeError' },
])('$message is what is told of a thrown value', ({ thrown, message, name }) => {
  expect(describeError(thrown)).toMatchObject({ message, name })
})

test('a long message is cut after it was scrubbed, so that no half token slips through', () => {
  const { message } = describeError(new Error(`${'x'.repeat(990)} ${JWT}`))
  expect(message).toBe(`${'x'.repeat(990)} <jwt>`)
  expect(describeError('x'.repeat(5_000)).message).toHaveLength(1_000)
})

test('memory is told in whole megabytes, or not at all', () => {
  expect([1_048_576, 1_572_864, 1, 0, null].map(megabytes)).toEqual([1, 2, 0, null, null])
})
