import { QueryClientProvider } from '@tanstack/react-query'
import { router } from 'expo-router'
import { NavigationContext } from 'expo-router/build/react-navigation/core/NavigationContext'
import { IsFocusedContext } from 'expo-router/build/react-navigation/core/useIsFocused'
import type { ReactNode } from 'react'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { queryClient } from '@/core/queryClient'
import { useSettings } from '@/core/settings'
import { toast } from '@/ui/feedback/toast'
import { ToastHost } from '@/ui/feedback/ToastHost'
import { ThemeProvider } from '@/ui/theme/theme'

// Pages follow the browser's colour scheme, so that pictures can be taken of both.
const { matches: dark } = window.matchMedia('(prefers-color-scheme: dark)')
useSettings.setState({ theme: dark ? 'dark' : 'light' })

// The gallery has no routes: "back" is the browser's, and every other way only says that it leads elsewhere.
const stay = () => void toast.info('Preview only: that leads to another screen.')
Object.assign(router, {
  canGoBack: () => true,
  back: () => window.history.back(),
  dismissTo: stay,
  navigate: stay,
  push: stay,
  replace: stay,
})

const navigation = { isFocused: () => true, addListener: () => () => {} } as never

/** What the application's root gives its screens. */
export function Stage({ children }: { children: ReactNode }) {
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <link rel="stylesheet" href="/fonts/faces.css" precedence="default" />
      <SafeAreaProvider>
        <QueryClientProvider client={queryClient}>
          <ThemeProvider>
            <NavigationContext value={navigation}>
              <IsFocusedContext value={true}>{children}</IsFocusedContext>
            </NavigationContext>
            <ToastHost />
          </ThemeProvider>
        </QueryClientProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  )
}
