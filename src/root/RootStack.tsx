import { DefaultTheme, Stack, ThemeProvider as NavigationTheme } from 'expo-router'
import { setBackgroundColorAsync } from 'expo-system-ui'
import { useEffect } from 'react'
import { formSheetOptions } from '@/platform/formSheet'
import { useBackToHome } from '@/ui/shell/backNavigation'
import { useTheme } from '@/ui/theme/theme'
import { AppStatusBar } from './AppStatusBar'

export function RootStack() {
  const { name, colors, reduceMotion } = useTheme()
  const { background } = colors
  // What shows behind and between screens while they move or load.
  const backdrop = { ...DefaultTheme, dark: name === 'dark', colors: { ...DefaultTheme.colors, background } }
  useBackToHome()

  useEffect(() => {
    setBackgroundColorAsync(background).catch(() => {})
  }, [background])

  return (
    <NavigationTheme value={backdrop}>
      <AppStatusBar />
      <Stack
        screenOptions={{
          headerShown: false,
          // Unless told, the navigator makes a modal of every screen that opens over a sheet.
          presentation: 'card',
          animation: reduceMotion ? 'none' : 'slide_from_right',
          freezeOnBlur: true,
        }}
      >
        <Stack.Screen name="daily-claim" options={formSheetOptions} />
      </Stack>
    </NavigationTheme>
  )
}
