/*
 * Carries the script's requests and sockets over Node's own `fetch` and `WebSocket`. A request is
 * started with a response object, which stays empty until the headers arrive; the getters and body
 * methods then find the real response through a map they share. Results return to the script
 * through `thread.run` or as emitted events, and the thread's abort signal ends whatever is still
 * open.
 */
import type { ScriptThread } from '../scriptThread'
import { SharedObject } from './expoClasses'

type Head = { method: string; headers: [string, string][] }

/** The phone's requests and sockets. They reach the server at `origin`; every other host is unknown. */
export function createNetwork(thread: ScriptThread, origin: string) {
  const isReachable = (address: string) => new URL(address).host === new URL(origin).host
  return { fetchModule: createFetch(thread, isReachable), socketModule: createSockets(thread, isReachable) }
}

function createFetch(thread: ScriptThread, isReachable: (address: string) => boolean) {
  const { realm } = thread
  // Filled by `#exchange` before `start` settles. The getters assume an entry, so a response must
  // not be read earlier.
  const received = new WeakMap<object, { response: Response; body: Promise<Buffer> }>()

  /** Gives the script what ours settles with. As on a phone, the error of a cancelled request is a plain one. */
  const handOver = <Value>(ours: Promise<Value>): Promise<Value> =>
    new realm.Promise((resolve, reject) => {
      const fail = ({ message }: Error) => thread.run(() => reject(new realm.Error(message)))
      ours.then(value => thread.run(() => resolve(value)), fail)
    })
  // Copies the body into an array of the script's realm. The copy has a buffer of exactly its own
  // length, which lets `arrayBuffer` hand that buffer out as it is.
  const bytesOf = (owner: object) =>
    handOver(received.get(owner)!.body.then(body => realm.Uint8Array.from(body)))

  // The library extends this class with members of the same names, so these must be getters and methods.
  class NativeResponse extends SharedObject {
    get _rawHeaders() {
      return thread.own([...received.get(this)!.response.headers])
    }
    get status() {
      return received.get(this)!.response.status
    }
    get statusText() {
      return received.get(this)!.response.statusText
    }
    get url() {
      return received.get(this)!.response.url
    }
    text() {
      // `String` on a Buffer decodes it as UTF-8.
      return handOver(received.get(this)!.body.then(String))
    }
    arrayBuffer() {
      return bytesOf(this).then(({ buffer }) => buffer)
    }
    startStreaming() {
      // The whole body comes as one piece once it has arrived, so there is no stream to cancel.
      return bytesOf(this)
    }
    cancelStreaming() {}
  }

  class NativeRequest extends SharedObject {
    readonly #cancelled = new AbortController()

    constructor(private readonly response: NativeResponse) {
      super()
    }

    start(address: string, head: Head, body: Uint8Array | null) {
      return handOver(this.#exchange(address, head, body))
    }

    cancel() {
      this.#cancelled.abort()
    }

    /** Ends at the headers. The body comes later, if it comes. */
    async #exchange(address: string, { method, headers }: Head, body: Uint8Array | null) {
      if (!isReachable(address)) throw new Error(`Unable to resolve the host of ${address}`)
      // Either signal ends the exchange, and the body too if it is still arriving: the script's
      // own `cancel`, or the end of the thread.
      const signal = AbortSignal.any([this.#cancelled.signal, thread.signal])
      const response = await fetch(address, { method, headers, body: body && Buffer.from(body), signal })
      const arriving = response.arrayBuffer().then(bytes => Buffer.from(bytes))
      // The script may never read the body. Without this handler a failure would then be an
      // unhandled rejection, which by default ends the Node process. `arriving` itself still
      // rejects for anyone who reads it.
      arriving.catch(() => {})
      received.set(this.response, { response, body: arriving })
    }
  }

  return { NativeRequest, NativeResponse }
}

function createSockets(thread: ScriptThread, isReachable: (address: string) => boolean) {
  const sockets = new Map<number, WebSocket>()
  thread.signal.addEventListener('abort', () => sockets.forEach(socket => socket.close()))

  return {
    connect(address: string, protocols: string[] | null, _options: object, id: number) {
      const fail = () => thread.emit('websocketFailed', { id, message: `No connection to ${address}` })
      if (!isReachable(address)) return thread.soon(fail)
      const socket = new WebSocket(address, [...(protocols ?? [])])
      // Without this, binary messages would come as Blobs, which `Buffer.from` below does not
      // take.
      socket.binaryType = 'arraybuffer'
      socket.addEventListener('error', fail)
      socket.addEventListener('open', () => thread.emit('websocketOpen', { id, protocol: socket.protocol }))
      socket.addEventListener('close', ({ code, reason }) =>
        thread.emit('websocketClosed', { id, code, reason }),
      )
      socket.addEventListener('message', ({ data }) => {
        // False for text, and spreading false adds nothing. For bytes the spread comes last and
        // replaces both `type` and `data`: 1, 2, 3 is sent as `AQID`.
        const binary = typeof data !== 'string' && {
          type: 'binary',
          data: Buffer.from(data).toString('base64'),
        }
        thread.emit('websocketMessage', { id, type: 'text', data, ...binary })
      })
      sockets.set(id, socket)
    },
    // An `id` that never got a socket, as with an unknown host, is passed over silently.
    send: (text: string, id: number) => sockets.get(id)?.send(text),
    sendBinary: (base64: string, id: number) => sockets.get(id)?.send(Buffer.from(base64, 'base64')),
    close: (_code: number, _reason: string, id: number) => sockets.get(id)?.close(),
  }
}
