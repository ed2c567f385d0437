/*
 * Shows a loading screen while the auth status is open, then leads to the home tab by a rendered
 * redirect or to sign-in by an effect.
 */
import { Redirect, useIsFocused } from 'expo-router'
import { useEffect } from 'react'
import { useAuth } from '@/core/auth'
import { goToSignIn } from '@/core/returnPath'
import { LoadingScreen } from '@/ui/shell/LoadingScreen'

/** The application's first screen: it only redirects. */
export function StartGate() {
  const { status } = useAuth()
  const focused = useIsFocused()
  useEffect(() => {
    if (focused && status === 'signedOut') goToSignIn(null, { replace: true })
  }, [focused, status])

  return status === 'signedIn' ? <Redirect href="/home" /> : <LoadingScreen />
}
