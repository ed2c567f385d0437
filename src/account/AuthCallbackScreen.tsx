import { router, useLocalSearchParams } from 'expo-router'
import { maybeCompleteAuthSession } from 'expo-web-browser'
import { useEffect, useRef } from 'react'
import { useAuth } from '@/core/auth'
import { t } from '@/messages'
import { LoadingScreen } from '@/ui/shell/LoadingScreen'
import { useSignedInRedirect } from './afterSignIn'
import { authRedirectFromParams, isDeclined } from './authRedirect'
import { exchangeCodeOnce, isOAuthSessionOpen } from './googleSignIn'

// In a browser this is the provider's own window. The application waits in the one that opened it, and closes this
// one as it takes the answer; if it was reloaded meanwhile, nobody does, and the sign-in is finished here.
const patienceMs = maybeCompleteAuthSession().type === 'success' ? 3000 : 0

/** Finishes a provider sign-in that comes back to the application by its link. */
export function AuthCallbackScreen() {
  const { status } = useAuth()
  const params = useLocalSearchParams()
  const acted = useRef(false)
  useSignedInRedirect()

  useEffect(() => {
    if (status !== 'signedOut' || acted.current) return
    const timer = setTimeout(() => {
      acted.current = true
      void finishSignIn(params)
    }, patienceMs)
    return () => clearTimeout(timer)
  }, [status, params])

  return <LoadingScreen label={t('auth.loggingIn')} />
}

async function finishSignIn(params: Parameters<typeof authRedirectFromParams>[0]) {
  if (isOAuthSessionOpen()) {
    // The browser session receives the answer itself.
    if (router.canGoBack()) router.back()
    else router.replace('/sign-in')
    return
  }
  const redirect = authRedirectFromParams(params)
  if (isDeclined(redirect)) return router.replace('/sign-in')
  const signedIn = redirect.kind === 'code' && (await exchangeCodeOnce(redirect.code))
  if (!signedIn) router.replace('/sign-in?error=callback')
}
