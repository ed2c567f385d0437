export const TIMED_OUT = Symbol('timed out')

/** Settles as the promise does, or with `TIMED_OUT` when the time is up first. The work itself is not cancelled. */
export function withDeadline<Value>(promise: Promise<Value>, ms: number): Promise<Value | typeof TIMED_OUT> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(resolve, ms, TIMED_OUT)
    void promise.then(resolve, reject).finally(() => clearTimeout(timer))
  })
}
