import { router, useIsFocused, useNavigation } from 'expo-router'
import { useEffect, useEffectEvent } from 'react'
import { useAuth } from '@/core/auth'
import { takeReturnTo, toHref } from '@/core/returnPath'

type Screen = { name: string; params?: object }
type Navigation = { getState: () => { routes: readonly Screen[] } | undefined }

/** Whether a screen is the one of this path. A café table's token may stand in capitals in the link that opened it. */
function isAt({ name, params = {} }: Screen, path: string): boolean {
  const own = Object.entries(params).reduce(
    (filled, [key, value]) => filled.replace(`[${key}]`, String(value)),
    `/${name.replace(/\/index$/, '')}`,
  )
  return own.toLowerCase() === path.split(/[?#]/)[0].toLowerCase()
}

/** Closes the account screens, for the place that the player came from or else the home tab. */
export function goHomeAfterSignIn(navigation: Navigation) {
  const path = takeReturnTo()
  const open = navigation.getState()?.routes ?? []
  const place = path ? open.findLastIndex(screen => isAt(screen, path)) : -1
  // A screen that still lies beneath keeps what it holds, as the cart of an order.
  if (place >= 0) return router.dismiss(open.length - 1 - place)
  if (router.canDismiss()) router.dismissAll()
  router.replace(toHref(path ?? '/home'))
}

/** Leaves the calling screen as soon as the player is signed in, however that came about. */
export function useSignedInRedirect() {
  const { status } = useAuth()
  const focused = useIsFocused()
  const navigation = useNavigation()
  const leave = useEffectEvent(() => goHomeAfterSignIn(navigation))
  useEffect(() => {
    if (focused && status === 'signedIn') leave()
  }, [focused, status])
}
