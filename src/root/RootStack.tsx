import { DefaultTheme, Stack, ThemeProvider as NavigationTheme } from 'expo-router'
import { StatusBar } from 'expo-status-bar'
import { setBackgroundColorAsync } from 'expo-system-ui'
import { useEffect } from 'react'
import { formSheetOptions } from '@/platform/formSheet'
import { useBackToHome } from '@/ui/shell/backNavigation'
import { screenStatusBar } from '@/ui/shell/screenStatusBar'
import { useTheme } from '@/ui/theme/theme'
import { useStatusBarStyle } from './useStatusBarStyle'

export function RootStack() {
  const { name, colors, reduceMotion } = useTheme()
  const { background } = colors
  const statusBarStyle = useStatusBarStyle()
  // What shows behind and between screens while they move or load.
  const backdrop = { ...DefaultTheme, dark: name === 'dark', colors: { ...DefaultTheme.colors, background } }
  useBackToHome()

  useEffect(() => {
    setBackgroundColorAsync(background).catch(() => {})
  }, [background])

  return (
    <NavigationTheme value={backdrop}>
      <StatusBar style={statusBarStyle} />
      <Stack
        screenOptions={{
          headerShown: false,
          // Unless told, the navigator makes a modal of every screen that opens over a sheet.
          presentation: 'card',
          animation: reduceMotion ? 'none' : 'slide_from_right',
          // Only the edge leads back: a drag across the page would close a cart or a half-filled form.
          fullScreenGestureEnabled: false,
          ...screenStatusBar(statusBarStyle),
        }}
      >
        <Stack.Screen name="daily-claim" options={formSheetOptions} />
      </Stack>
    </NavigationTheme>
  )
}
