import { focusManager, onlineManager, QueryClient } from '@tanstack/react-query'
import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network'
import { AppState } from 'react-native'
import { installedApp } from '@/platform/installedApp'
import { storage } from '@/platform/storage'
import { parseStoredSession } from './authState'
import { readStoredSession } from './backendClient'
import { createForegroundGate } from './foregroundGate'
import { createQueryPersister } from './queryPersistence'

/** All server data that screens show. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: { staleTime: 30_000, gcTime: 300_000, retry: 2 },
    mutations: { retry: 0, networkMode: 'always' },
  },
})

const savedUserId = async () => parseStoredSession(await readStoredSession())?.user.id ?? null

export const queryPersister = createQueryPersister({
  cache: queryClient,
  storage,
  build: `${installedApp.platform}/${installedApp.versionCode ?? 'dev'}`,
  savedUserId,
})

onlineManager.setEventListener(setOnline => {
  const gate = createForegroundGate(AppState, setOnline)
  const report = ({ isConnected }: NetworkState) => gate.push(isConnected !== false)
  const subscription = addNetworkStateListener(report)
  getNetworkStateAsync().then(report, () => {})
  return () => {
    subscription.remove()
    gate.dispose()
  }
})

focusManager.setEventListener(setFocused => {
  const subscription = AppState.addEventListener('change', state => setFocused(state === 'active'))
  return () => subscription.remove()
})

AppState.addEventListener('change', state => {
  if (state === 'background') queryPersister.flush()
})
