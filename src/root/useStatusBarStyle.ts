import { usePathname } from 'expo-router'
import { useState } from 'react'
import { useTheme } from '@/ui/theme/theme'

/** These tabs open on dark felt in the light theme too. */
const LIGHT_STATUS_PATHS = ['/home', '/champs']

/** Sheets leave the top of the screen below them in view. */
const SHEET_PATHS = ['/daily-claim']

/** How clock and battery look on the screen in front. Tables have a style of their own. */
export function useStatusBarStyle() {
  const { name } = useTheme()
  const path = usePathname()
  const [screenPath, setScreenPath] = useState(path)
  if (path !== screenPath && !SHEET_PATHS.includes(path)) setScreenPath(path)

  return name === 'dark' || LIGHT_STATUS_PATHS.includes(screenPath) ? 'light' : 'dark'
}
