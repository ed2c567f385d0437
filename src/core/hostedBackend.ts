import { createClient, type SupabaseClient } from '@supabase/supabase-js'
import type { KeyValueStore } from '@/platform/keyValueStore'
import { isAnonymousRead, watchAnonymousReads } from './anonymousReads'
import { parseStoredSession } from './authState'
import { readableAnswers } from './backendAnswers'
import { noteBackendTime } from './backendTime'
import { renewToken, startRenewal } from './sessionRenewal'

/** A lost connection must be noticed soon: while a topic is live, hardly anything is polled. */
const HEARTBEAT_MS = 15_000

const RENEWAL_PAUSE_MS = 60_000

type Backend = { url: string; clientKey: string; sessionStore: KeyValueStore; fetch: typeof fetch }

export function createBackendClient({ url, clientKey, sessionStore, fetch }: Backend): SupabaseClient {
  /** While the session can't be renewed, a player would be answered as a guest, who sees no rooms. */
  const sendAsPlayer: typeof fetch = async (input, init) => {
    if (
      isAnonymousRead(input, init, clientKey) &&
      parseStoredSession(await sessionStore.getItem(sessionKey(url)))
    ) {
      startRenewal(client)
      throw new Error('The session is not renewed yet.')
    }
    return fetch(input, init)
  }

  const send = watchAnonymousReads(readableAnswers(sendAsPlayer), clientKey)
  let renewedAt = 0

  /** On a device whose clock was set back, a token that has run out looks good for longer. */
  const renewRefused = async (token: string) => {
    // Where the new token is refused too, the next would not help. The clock may be set again meanwhile.
    if (token === clientKey || Math.abs(Date.now() - renewedAt) < RENEWAL_PAUSE_MS) return
    renewedAt = Date.now()
    if (!(await renewToken(client, token).catch(() => null))) renewedAt = 0
  }

  const client = createClient(url, clientKey, {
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
    global: {
      fetch: async (input, init) => {
        const answer = await send(input, init)
        noteBackendTime(answer)
        const address = String(input)
        if (answer.ok && /\/auth\/v1\/(token|verify)/.test(address)) return withoutEnd(answer)
        // The request is not repeated: reads try again by themselves.
        if (answer.status === 401 && address.includes('/rest/v1/')) {
          void renewRefused(
            new Headers(init?.headers).get('Authorization')?.replace('Bearer ', '') ?? clientKey,
          )
        }
        return answer
      },
    },
  })
  return client
}

/** Not told when a session ends, the client counts its life on the device's own clock, by which it also judges it. */
async function withoutEnd(answer: Response) {
  const session = await answer.json()
  return new Response(JSON.stringify({ ...session, expires_at: undefined }))
}

/** Where the client keeps its session, in both of the device's stores. */
export const sessionKey = (url: string) => `sb-${new URL(url).hostname.split('.')[0]}-auth-token`
