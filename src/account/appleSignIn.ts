/*
 * Signs in with Apple, from the system sheet to a backend session. One nonce is used in two forms:
 * Apple gets the hash and the backend the raw value, which ties the identity token to this
 * request. Thrown errors end as a result too, so callers need not catch.
 */
import { AppleAuthenticationScope, isAvailableAsync, signInAsync } from 'expo-apple-authentication'
import { CryptoDigestAlgorithm, digestStringAsync, getRandomBytes } from 'expo-crypto'
import { accountBootstrap } from '@/core/accountBootstrap'
import { backendClient } from '@/core/backendClient'
import type { OAuthResult } from './googleSignIn'
import { createNonce } from './nonce'

/** Only Apple's own devices offer it. */
export const isAppleSignInAvailable = (): Promise<boolean> => isAvailableAsync().catch(() => false)

export async function signInWithApple(): Promise<OAuthResult> {
  try {
    // The await is needed: without it a rejection would pass by the catch below.
    return await askApple()
  } catch (error) {
    return isRequestCancelled(error) ? 'cancelled' : 'failed'
  }
}

async function askApple(): Promise<OAuthResult> {
  const nonce = await createNonce({
    randomBytes: getRandomBytes,
    sha256: text => digestStringAsync(CryptoDigestAlgorithm.SHA256, text),
  })
  const { identityToken, fullName } = await signInAsync({
    requestedScopes: [AppleAuthenticationScope.FULL_NAME, AppleAuthenticationScope.EMAIL],
    nonce: nonce.hashed,
  })
  if (!identityToken) return 'failed'

  // Either part may be absent. A given name alone is joined without a stray blank, and no name at
  // all gives an empty text, so nothing is held.
  const name = [fullName?.givenName, fullName?.familyName].filter(Boolean).join(' ')
  // Apple tells the name only at the first sign-in.
  const releaseName = name ? accountBootstrap.holdAppleName(name) : null
  try {
    const { error } = await backendClient.auth.signInWithIdToken({
      provider: 'apple',
      token: identityToken,
      nonce: nonce.raw,
    })
    return error ? 'failed' : 'signedIn'
  } finally {
    // Runs whether the exchange succeeded, was refused or threw, so a held name does not outlast
    // this attempt.
    releaseName?.()
  }
}

/** The player closed Apple's sheet. */
export const isRequestCancelled = (error: unknown) =>
  typeof error === 'object' && error !== null && 'code' in error && error.code === 'ERR_REQUEST_CANCELED'
