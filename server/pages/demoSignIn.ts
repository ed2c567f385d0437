// Runs in the browser: signs a demo player in with the application's own client and store, then opens the app.
import { createBackendClient, sessionKey } from '@/core/hostedBackend'
import { LargeSecureStore } from '@/core/sessionStore'
import { secureStorage } from '@/platform/secureStorage'
import { storage } from '@/platform/storage'

const { email, password } = document.documentElement.dataset as { email: string; password: string }
const url = location.origin
const { auth } = createBackendClient({
  url,
  clientKey: 'tarvelo-local',
  sessionStore: new LargeSecureStore(storage, secureStorage),
  fetch: fetch.bind(window),
})

// Whoever is signed in stays so, as long as the server still knows them.
if ((await auth.getUser()).error) {
  await storage.removeItem(sessionKey(url))
  await auth.signInWithPassword({ email, password })
}
location.replace('/')
