/*
 * Puts the bare page's routes in a gesture root, a query client and a headerless stack.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { Stack } from 'expo-router'
import { GestureHandlerRootView } from 'react-native-gesture-handler'

/**
 * Made outside the component, so a new render keeps it.
 */
const queryClient = new QueryClient()

export default function BareLayout() {
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <QueryClientProvider client={queryClient}>
        <Stack screenOptions={{ headerShown: false }} />
      </QueryClientProvider>
    </GestureHandlerRootView>
  )
}
