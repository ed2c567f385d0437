import { router, useIsFocused } from 'expo-router'
import { useEffect } from 'react'
import { useAuth } from '@/core/auth'
import { takeReturnTo, toHref } from '@/core/returnPath'

/** Closes the account screens, for the place that the player came from or else the home tab. */
export function goHomeAfterSignIn() {
  const path = takeReturnTo()
  if (router.canDismiss()) router.dismissAll()
  router.replace(toHref(path ?? '/home'))
}

/** Leaves the calling screen as soon as the player is signed in, however that came about. */
export function useSignedInRedirect() {
  const { status } = useAuth()
  const focused = useIsFocused()
  useEffect(() => {
    if (focused && status === 'signedIn') goHomeAfterSignIn()
  }, [focused, status])
}
