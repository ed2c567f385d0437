const listeners = new Set<() => void>()

/** Tells when a request to the backend's data goes out without the player's token. */
export function onAnonymousRead(listener: () => void) {
  listeners.add(listener)
  return () => {
    listeners.delete(listener)
  }
}

export function isAnonymousRead(input: RequestInfo | URL, init: RequestInit | undefined, clientKey: string) {
  const request = input instanceof Request ? input : null
  if (!(request?.url ?? String(input)).includes('/rest/v1/')) return false
  const bearer = new Headers(init?.headers ?? request?.headers).get('Authorization')
  return !bearer || bearer === `Bearer ${clientKey}`
}

export const watchAnonymousReads =
  (send: typeof fetch, clientKey: string): typeof fetch =>
  (input, init) => {
    if (listeners.size > 0) notify(input, init, clientKey)
    return send(input, init)
  }

function notify(input: RequestInfo | URL, init: RequestInit | undefined, clientKey: string) {
  try {
    if (isAnonymousRead(input, init, clientKey)) [...listeners].forEach(listener => listener())
  } catch {
    // A failure here must never stop the request.
  }
}
