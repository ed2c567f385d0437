/*
 * Plays the native half of Apple's sign-in by answering through the script thread; the identity
 * token has three parts joined by dots, and the middle one carries the caller's nonce back.
 */
import type { ScriptThread } from '../scriptThread'

/** `AppleAuthenticationScope.FULL_NAME` */
const FULL_NAME = 0

type AppleRequest = { requestedScopes: number[]; nonce: string }

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url')

/** Apple's sign-in sheet, on which a new player agrees at once. */
export const createAppleModule = ({ answer }: ScriptThread) => ({
  isAvailableAsync: () => answer(true),
  // Without the name scope, as with `[1]`, `fullName` is null.
  requestAsync: ({ requestedScopes, nonce }: AppleRequest) =>
    answer({
      user: 'apple-user',
      authorizationCode: 'code',
      identityToken: `${encode({ alg: 'RS256' })}.${encode({ email: 'x7k2@relay.example.test', nonce })}.signature`,
      fullName: requestedScopes.includes(FULL_NAME) ? { givenName: 'Leila', familyName: 'Trabelsi' } : null,
    }),
})
