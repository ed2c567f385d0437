/*
 * Ties the query cache to the device. Network reports pass through the foreground gate to
 * onlineManager, changes of application state reach focusManager, and the persister starts
 * restoring saved queries as soon as this module loads.
 */
import { focusManager, onlineManager, QueryClient } from '@tanstack/react-query'
import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network'
import { AppState, Platform } from 'react-native'
import { installedApp } from '@/platform/installedApp'
import { storage } from '@/platform/storage'
import { parseStoredSession } from './authState'
import { readStoredSession } from './backendClient'
import { onForeground } from './foreground'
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

/** Before version 10, Android blocks the network of a locked phone without telling when that ends. */
const mustAsk = Platform.OS === 'android' && Platform.Version < 29

onlineManager.setEventListener(setOnline => {
  const gate = createForegroundGate(AppState, setOnline)
  // Only a plain false counts as offline. An unknown state passes as online, so that it doesn't
  // hold queries back.
  const report = ({ isConnected }: NetworkState) => gate.push(isConnected !== false)
  const subscription = addNetworkStateListener(report)
  const ask = () => void getNetworkStateAsync().then(report, () => {})
  ask()
  const stopAsking = mustAsk ? onForeground(ask) : () => {}
  // Asks again every 3 seconds, but only while offline. Elsewhere the timer is undefined, which
  // clearInterval accepts.
  const timer = mustAsk ? setInterval(() => onlineManager.isOnline() || ask(), 3_000) : undefined
  return () => {
    subscription.remove()
    gate.dispose()
    stopAsking()
    clearInterval(timer)
  }
})

let readsPaused = false

/** While paused, the cache counts as out of focus: nothing polls, also when the application comes to the front. */
export function setReadsPaused(paused: boolean) {
  readsPaused = paused
  // Undefined lifts the override, and the manager uses its own default until the next change of
  // application state.
  focusManager.setFocused(paused ? false : undefined)
}

focusManager.setEventListener(setFocused => {
  const subscription = AppState.addEventListener('change', state =>
    setFocused(state === 'active' && !readsPaused),
  )
  return () => subscription.remove()
})

AppState.addEventListener('change', state => {
  // The save delay of 3 seconds may not run out in the background, so waiting changes are written
  // now.
  if (state === 'background') queryPersister.flush()
})
