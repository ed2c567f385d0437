import { createURL } from 'expo-linking'
import { openAuthSessionAsync } from 'expo-web-browser'
import { backendClient } from '@/core/backendClient'
import { env } from '@/core/env'
import { isDeclined, parseAuthRedirect } from './authRedirect'

export type OAuthResult = 'signedIn' | 'cancelled' | 'failed'

let sessionOpen = false

/** The provider's page is open and brings its answer back by itself. */
export const isOAuthSessionOpen = () => sessionOpen

export async function signInWithGoogle(): Promise<OAuthResult> {
  if (sessionOpen) return 'cancelled'
  sessionOpen = true
  try {
    return await askGoogle()
  } catch {
    return 'failed'
  } finally {
    sessionOpen = false
  }
}

async function askGoogle(): Promise<OAuthResult> {
  const { data } = await backendClient.auth.signInWithOAuth({
    provider: 'google',
    options: {
      redirectTo: `${env.siteUrl}/auth/native`,
      skipBrowserRedirect: true,
      // The browser may still be signed in with the account of whoever played here before.
      queryParams: { prompt: 'select_account' },
    },
  })
  if (!data.url) return 'failed'

  const visit = await openAuthSessionAsync(data.url, createURL('auth/callback'))
  if (visit.type !== 'success') return 'cancelled'

  const redirect = parseAuthRedirect(visit.url)
  if (redirect.kind === 'code') return (await exchangeCodeOnce(redirect.code)) ? 'signedIn' : 'failed'
  return isDeclined(redirect) ? 'cancelled' : 'failed'
}

const exchanges = new Map<string, Promise<boolean>>()

/** The browser session and the callback route may both receive a code, which works only once: they share the answer. */
export function exchangeCodeOnce(code: string): Promise<boolean> {
  let exchange = exchanges.get(code)
  if (!exchange) {
    exchange = backendClient.auth.exchangeCodeForSession(code).then(
      ({ error }) => !error,
      () => false,
    )
    exchanges.set(code, exchange)
  }
  return exchange
}
