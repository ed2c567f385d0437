/*
 * Gathers the stored settings, the local hour and the system's reduced-motion preference into one
 * theme object and hands it down through React context. The provider rebuilds it when it renders,
 * so a changed setting, a theme switch or a system event reaches the components that read the
 * context.
 */
import { createContext, type ReactNode, use, useEffect, useState } from 'react'
import { AccessibilityInfo } from 'react-native'
import { useReducedMotion } from 'react-native-reanimated'
import { onForeground } from '@/core/foreground'
import { useSettings } from '@/core/settings'
import {
  type FeltLook,
  felts,
  type Palette,
  palettes,
  type SuitColors,
  suitColors,
  suitColorsHighContrast,
  type TablePalette,
  tablePalettes,
  type ThemeName,
} from './palettes'
import { msUntilNextThemeSwitch, resolveTheme } from './resolveTheme'

export type Theme = Readonly<{
  name: ThemeName
  colors: Palette
  table: TablePalette
  felt: FeltLook
  suits: SuitColors
  reduceMotion: boolean
  largeCards: boolean
}>

/**
 * Null stands for no provider above, which `useTheme` turns into an error, so its callers need no
 * check for a missing theme.
 */
const ThemeContext = createContext<Theme | null>(null)

export function useTheme(): Theme {
  const theme = use(ThemeContext)
  if (!theme) throw new Error('useTheme must be used inside <ThemeProvider>')
  return theme
}

export function ThemeProvider({ children }: { children: ReactNode }) {
  const setting = useSettings(settings => settings.theme)
  const felt = useSettings(settings => settings.felt)
  const highContrastSuits = useSettings(settings => settings.highContrastSuits)
  const stillByChoice = useSettings(settings => settings.reduceMotion)
  const largeCards = useSettings(settings => settings.largeCards)
  // Either source is enough to still the animations: the app's own setting can't bring motion back
  // against the system's.
  const stillBySystem = useSystemReduceMotion()
  const name = resolveTheme(setting, useLocalHour())

  const theme: Theme = {
    name,
    colors: palettes[name],
    table: tablePalettes[name],
    felt: felts[felt],
    suits: highContrastSuits ? suitColorsHighContrast : suitColors,
    reduceMotion: stillByChoice || stillBySystem,
    largeCards,
  }
  return <ThemeContext value={theme}>{children}</ThemeContext>
}

/** Read again at each switch of the automatic theme, and when the app comes back to the front. */
function useLocalHour(): number {
  // Can lag behind the real hour between switches: a 6 read at 06:00:01 still stands at noon, and
  // both resolve to light.
  const [hour, setHour] = useState(() => new Date().getHours())

  useEffect(() => {
    const readClock = () => setHour(new Date().getHours())
    // A second late, so that a timer that fires early doesn't read the old hour.
    const armTimer = () =>
      setTimeout(
        () => {
          readClock()
          // A timeout fires once, so the next is armed here; keeping it in `timer` lets the
          // cleanup cancel the one still pending.
          timer = armTimer()
        },
        msUntilNextThemeSwitch(new Date()) + 1000,
      )
    let timer = armTimer()

    const stopWatching = onForeground(readClock)
    return () => {
      clearTimeout(timer)
      stopWatching()
    }
  }, [])

  return hour
}

function useSystemReduceMotion(): boolean {
  // The animation runtime knows the preference at once, but only as it was when the app started.
  const [reduced, setReduced] = useState(useReducedMotion())

  useEffect(() => {
    // Later changes arrive as events that carry the new boolean straight into the state.
    const changes = AccessibilityInfo.addEventListener('reduceMotionChanged', setReduced)
    return () => changes.remove()
  }, [])

  return reduced
}
