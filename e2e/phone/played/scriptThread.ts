import type { Script } from 'node:vm'
import { createRealm } from './realm'

/** Takes note of something that would have gone wrong on a phone. */
export type Report = (problem: string, error?: unknown) => void

export type Callback = (...args: any[]) => unknown

export const FRAME_MS = 16

/** The thread that runs the application. Every call into it goes through here, so that none comes after `stop`. */
export class ScriptThread {
  readonly #engine = createRealm()
  readonly realm = this.#engine.realm
  readonly #stopped = new AbortController()
  readonly signal = this.#stopped.signal

  constructor(readonly report: Report) {
    const { realm } = this
    Object.assign(realm, this.#timers(), {
      atob,
      btoa,
      TextEncoder: class {
        encode = (text = '') => realm.Uint8Array.from(Buffer.from(text))
      },
      TextDecoder,
      HermesInternal: { hasPromise: () => true, enablePromiseRejectionTracker() {} },
      nativePerformanceNow: () => performance.now(),
      // A logged error also goes to `ExceptionsManager`, and is reported there.
      nativeLoggingHook() {},
    })
  }

  run(work: () => unknown) {
    if (this.signal.aborted) return
    try {
      work()
    } catch (error) {
      this.report('Uncaught', error)
    }
  }

  load = (script: Script) => this.run(() => script.runInContext(this.#engine.context))

  /** The native side never answers within the call that asked. */
  soon = (work: () => unknown) => void setImmediate(() => this.run(work))

  after = (ms: number, work: () => unknown) => void this.realm.setTimeout(work, ms)

  /** Data must be made of the engine's own arrays and objects, or `instanceof` would not know them. */
  own = <Data>(data: Data): Data => (data === undefined ? data : this.realm.JSON.parse(JSON.stringify(data)))

  answer = (data?: unknown) => new this.realm.Promise(resolve => this.soon(() => resolve(this.own(data))))

  /** An event of one of React Native's own modules. */
  emit = (name: string, event: object) =>
    // oxlint-disable-next-line no-underscore-dangle -- React Native's name
    this.run(() => this.realm.__rctDeviceEventEmitter.emit(name, this.own(event)))

  stop = () => this.#stopped.abort()

  #timers() {
    const running = new Map<number, NodeJS.Timeout>()
    let lastId = 0
    const start =
      (repeats: boolean) =>
      (work: Callback, ms = 0, ...args: unknown[]) => {
        const id = ++lastId
        // A timer that has run out joins the queue of the native side's answers: it overtakes none.
        const ring = () =>
          this.soon(() => {
            if (!running.has(id)) return
            if (!repeats) clear(id)
            work(...args)
          })
        if (!this.signal.aborted) running.set(id, setInterval(ring, Math.max(0, ms || 0)))
        return id
      }
    function clear(id: number) {
      clearInterval(running.get(id))
      running.delete(id)
    }
    this.signal.addEventListener('abort', () => running.forEach(clearInterval))
    return {
      setTimeout: start(false),
      setInterval: start(true),
      requestAnimationFrame: (work: Callback) => start(false)(() => work(performance.now()), FRAME_MS),
      clearTimeout: clear,
      clearInterval: clear,
      cancelAnimationFrame: clear,
    }
  }
}
