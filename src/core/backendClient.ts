import { AppState } from 'react-native'
import { onChangeInOtherTab } from '@/platform/otherTabs'
import { secureStorage } from '@/platform/secureStorage'
import { storage } from '@/platform/storage'
import { env } from './env'
import { fetchWithTimeout } from './fetchWithTimeout'
import { createBackendClient, sessionKey } from './hostedBackend'
import { startRenewal } from './sessionRenewal'
import { LargeSecureStore } from './sessionStore'

const url = env.backendUrl || 'http://localhost:4600'

/** The token of everybody who is not signed in. */
export const clientKey = env.backendKey || 'unconfigured'

/** Encrypted: for the session, and whatever else holds a player's token. */
export const sessionStore = new LargeSecureStore(storage, secureStorage)

/** The one client of the hosted backend. */
export const backendClient = createBackendClient({ url, clientKey, sessionStore, fetch: fetchWithTimeout })

// Who signs out in one tab is to stay signed out in all of them.
onChangeInOtherTab(key => sessionStore.forget(key))

/** The session as the client keeps it on the device. Fails when the device's stores do. */
export const readStoredSession = () => sessionStore.getItem(sessionKey(url))

// The session renews itself while the application is in front. The client itself starts this at launch.
AppState.addEventListener('change', state => {
  if (state === 'active') startRenewal(backendClient)
  else void backendClient.auth.stopAutoRefresh()
})
