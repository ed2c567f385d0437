import { createClient } from '@supabase/supabase-js'
import type { KeyValueStore } from '@/platform/keyValueStore'
import { watchAnonymousReads } from './anonymousReads'
import { readableAnswers } from './backendAnswers'

/** A lost connection must be noticed soon: while a topic is live, hardly anything is polled. */
const HEARTBEAT_MS = 15_000

type Backend = { url: string; clientKey: string; sessionStore: KeyValueStore; fetch: typeof fetch }

export const createBackendClient = ({ url, clientKey, sessionStore, fetch }: Backend) =>
  createClient(url, clientKey, {
    auth: {
      storage: sessionStore,
      storageKey: sessionKey(url),
      autoRefreshToken: true,
      persistSession: true,
      detectSessionInUrl: false,
      flowType: 'pkce',
    },
    db: { retry: false },
    realtime: { heartbeatIntervalMs: HEARTBEAT_MS },
    global: { fetch: watchAnonymousReads(readableAnswers(fetch), clientKey) },
  })

/** Where the client keeps its session, in both of the device's stores. */
export const sessionKey = (url: string) => `sb-${new URL(url).hostname.split('.')[0]}-auth-token`
