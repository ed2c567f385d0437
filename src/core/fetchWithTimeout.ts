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

/**
 * A fetch that gives up when no answer begins in time, or when its body does not end in as much time again, and still
 * obeys its caller's own signal. The answer that it gives has been read to its end.
 */
export function createFetchWithTimeout(timeoutMs = REQUEST_TIMEOUT_MS): typeof fetch {
  return async (input, init) => {
    const caller = init?.signal ?? (input instanceof Request ? input.signal : null)
    const own = new AbortController()
    const abort = () => own.abort()
    if (caller?.aborted) abort()
    else caller?.addEventListener('abort', abort)

    let timedOut = false
    const startTimer = () =>
      setTimeout(() => {
        timedOut = true
        abort()
      }, timeoutMs)
    let timer = startTimer()

    try {
      const answer = await fetch(input, { ...init, signal: own.signal })
      clearTimeout(timer)
      timer = startTimer()
      const body = await answer.text()
      // Some answers may have no body, not even an empty one.
      return new Response(body || null, answer)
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
