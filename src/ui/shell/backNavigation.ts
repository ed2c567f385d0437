import { router, usePathname } from 'expo-router'
import { useLayoutEffect } from 'react'
import { onBackPress } from '@/platform/backButton'

const HOME_ON_BACK = /^\/(lobby|order\/[^/]+)\/?$/

let leaving = false

export function goBackOrHome() {
  // A second tap may arrive before the first has led anywhere, and would close the screen beneath too.
  if (leaving) return
  leaving = true
  setTimeout(() => {
    leaving = false
  })
  if (router.canGoBack()) router.back()
  else router.replace('/home')
}

/** A lobby or an order page opened by a link has nothing behind it: back leads home, not out of the app. */
export const backGoesHome = (path: string, canGoBack: boolean) => !canGoBack && HOME_ON_BACK.test(path)

export function useBackToHome() {
  const path = usePathname()
  // Before the listeners of what lies on the page: the newest is asked first.
  useLayoutEffect(() => {
    if (backGoesHome(path, router.canGoBack())) return onBackPress(() => router.replace('/home'))
  }, [path])
}
