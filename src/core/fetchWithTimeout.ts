export const REQUEST_TIMEOUT_MS = 20_000

export class RequestTimeoutError extends Error {
  override readonly name = 'TimeoutError'
  readonly code = 'ABORT_ERR'

  constructor(readonly timeoutMs: number) {
    super(`No answer from the server within ${Math.round(timeoutMs / 1000)} s.`)
  }
}

/** A browser's fetch gives a cancelled request's error this name; a phone's does not. */
class RequestCancelledError extends Error {
  override readonly name = 'AbortError'
  override readonly message = 'The request was cancelled.'
}

/** A fetch that gives up when no answer begins in time, and still obeys its caller's own signal. */
export function createFetchWithTimeout(timeoutMs = REQUEST_TIMEOUT_MS): typeof fetch {
  return async (input, init) => {
    const caller = init?.signal ?? (input instanceof Request ? input.signal : null)
    const own = new AbortController()
    const abort = () => own.abort()
    if (caller?.aborted) abort()
    else caller?.addEventListener('abort', abort)

    let timedOut = false
    const timer = setTimeout(() => {
      timedOut = true
      abort()
    }, timeoutMs)

    try {
      return await fetch(input, { ...init, signal: own.signal })
    } catch (error) {
      if (caller?.aborted) throw new RequestCancelledError()
      throw timedOut ? new RequestTimeoutError(timeoutMs) : error
    } finally {
      clearTimeout(timer)
      caller?.removeEventListener('abort', abort)
    }
  }
}

export const fetchWithTimeout = createFetchWithTimeout()
