/*
 * Starts the app and lays out its outer shell. Crash reporting and the splash screen are set up on
 * import, then RootLayout renders nothing until the start gates are ready. After that, App nests
 * the providers around the guarded screens, and housekeeping runs on the side without holding up
 * the first screen.
 */
import { QueryClientProvider } from '@tanstack/react-query'
import * as SplashScreen from 'expo-splash-screen'
import { Suspense, useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { AuthProvider } from '@/core/auth'
import { installCrashReporter, registerNativeBuild } from '@/core/crashReporter'
import { queryClient } from '@/core/queryClient'
import { afterStartup } from '@/core/startupGate'
import { prefetchHome } from '@/home/prefetchHome'
import { retryFailedLoads } from '@/platform/codeLoading'
import { fetchOwnFiles } from '@/platform/ownFiles'
import { storage } from '@/platform/storage'
import { ConnectionBanner } from '@/ui/feedback/ConnectionBanner'
import { ToastHost } from '@/ui/feedback/ToastHost'
import { ThemeProvider } from '@/ui/theme/theme'
import { companions, screenGuards } from './companions'
import { clearRetiredStorage } from './housekeeping/retiredStorage'
import { trimImageDiskCache } from './housekeeping/trimImageDiskCache'
import { RootStack } from './RootStack'
import { useStartGates } from './startGates'

const IMAGE_TRIM_DELAY_MS = 5000

// These calls run on import, before the first render. The crash reporter comes first so that it is
// in place for the rest, and the splash screen must be held before it would hide by itself.
installCrashReporter()
retryFailedLoads()
SplashScreen.preventAutoHideAsync().catch(() => {})
registerNativeBuild()

export function RootLayout() {
  const ready = useStartGates()

  useEffect(() => {
    void clearRetiredStorage(storage)
    void afterStartup().then(fetchOwnFiles)
    // Trimming waits five seconds so as not to compete with the start, and is called off if the
    // layout unmounts sooner.
    const timer = setTimeout(() => void trimImageDiskCache(), IMAGE_TRIM_DELAY_MS)
    return () => clearTimeout(timer)
  }, [])

  // Effects run after the commit, so the splash screen goes once App has been rendered beneath it.
  useEffect(() => {
    if (ready) SplashScreen.hideAsync().catch(() => {})
  }, [ready])

  return ready && <App />
}

function App() {
  return (
    <GestureHandlerRootView style={styles.fill}>
      <SafeAreaProvider>
        <QueryClientProvider client={queryClient}>
          <ThemeProvider>
            <AuthProvider onUser={prefetchHome}>
              <GuardedScreens />
              <ConnectionBanner />
              <ToastHost />
            </AuthProvider>
          </ThemeProvider>
        </QueryClientProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  )
}

/**
 * Suspense encloses the companions alone: one that is still loading leaves the screens standing.
 */
function GuardedScreens() {
  const screens = (
    <>
      <RootStack />
      <Suspense fallback={null}>
        {companions.map((Companion, place) => (
          <Companion key={place} />
        ))}
      </Suspense>
    </>
  )
  // Wraps from the last guard inwards out, so the first in the list ends up outermost and the last
  // sits right around the screens.
  return screenGuards.reduceRight((inside, Guard) => <Guard>{inside}</Guard>, screens)
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
