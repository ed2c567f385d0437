import { router, usePathname } from 'expo-router'
import { useEffect } from 'react'
import { BackHandler } from 'react-native'

const HOME_ON_BACK = /^\/(lobby|order\/[^/]+)\/?$/

export function goBackOrHome() {
  if (router.canGoBack()) router.back()
  else router.replace('/home')
}

/** A lobby or an order page opened by a link has nothing behind it: back leads home, not out of the app. */
export const backGoesHome = (path: string, canGoBack: boolean) => !canGoBack && HOME_ON_BACK.test(path)

export function useBackToHome() {
  const path = usePathname()
  useEffect(() => {
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      if (!backGoesHome(path, router.canGoBack())) return false
      router.replace('/home')
      return true
    })
    return () => listener.remove()
  }, [path])
}
