export const STARTUP_QUIET_MS = 3_000
const IDLE_TIMEOUT_MS = 2_000

/** Gives a promise, the same to all who ask, that completes after the quiet time and then at an idle moment. */
export function createStartupGate(startedAt: number, quietMs = STARTUP_QUIET_MS, now = Date.now) {
  let opening: Promise<void> | undefined
  return () => (opening ??= quietThenIdle(Math.max(0, startedAt + quietMs - now())))
}

const quietThenIdle = (wait: number) =>
  new Promise<void>(resolve => {
    setTimeout(() => {
      if (typeof requestIdleCallback === 'undefined') resolve()
      else requestIdleCallback(() => resolve(), { timeout: IDLE_TIMEOUT_MS })
    }, wait)
  })

/** Work that the first screen does not need waits for this, so as not to compete with it. */
export const afterStartup = createStartupGate(Date.now())
