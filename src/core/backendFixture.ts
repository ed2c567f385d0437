import { createMemoryStore } from '@/platform/memoryStoreFixture'
import { createBackendClient, sessionKey } from './hostedBackend'

const URL_OF_TESTS = 'https://tarvelo.test'

export const CLIENT_KEY = 'client-key'

/** A session as the backend gives it. Its tokens carry its number, so that a renewed one can be told apart. */
export const sessionOf = (userId: string, number = 1, lifeInSeconds = 3_600) => ({
  access_token: `eyJhbGciOiJIUzI1NiJ9.${userId}-${number}.signature`,
  refresh_token: `refresh-${userId}-${number}`,
  token_type: 'bearer',
  expires_in: lifeInSeconds,
  expires_at: Math.floor(Date.now() / 1000) + lifeInSeconds,
  user: { id: userId, email: `${userId}@tarvelo.test` },
})

export const json = (body: unknown, status = 200) => Response.json(body, { status })

export const webPage = (status: number) =>
  new Response('<html>Bad gateway</html>', { status, headers: { 'content-type': 'text/html' } })

export const refusedRenewal = () =>
  json({ code: 'refresh_token_not_found', message: 'Invalid Refresh Token' }, 400)

type Answer = (path: string, headers: Headers) => Response | Promise<Response>

/** The application's real client, against a backend whose answers a test decides. A stored text may be damaged. */
export function createTestBackend(answer: Answer, stored: object | string | null = null) {
  const requests: string[] = []
  const key = sessionKey(URL_OF_TESTS)
  const device = createMemoryStore(
    stored ? { [key]: typeof stored === 'string' ? stored : JSON.stringify(stored) } : {},
  )
  const client = createBackendClient({
    url: URL_OF_TESTS,
    clientKey: CLIENT_KEY,
    sessionStore: device,
    fetch: async (input, init) => {
      const path = String(input).replace(URL_OF_TESTS, '')
      requests.push(path)
      return answer(path, new Headers(init?.headers))
    },
  })
  return { client, requests, readStored: () => device.getItem(key) }
}
