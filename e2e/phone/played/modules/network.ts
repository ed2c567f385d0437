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
  const received = new WeakMap<object, { response: Response; body: Buffer }>()
  const bytesOf = (owner: object) => realm.Uint8Array.from(received.get(owner)!.body)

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
      return thread.answer(received.get(this)!.body.toString())
    }
    arrayBuffer() {
      return realm.Promise.resolve(bytesOf(this).buffer)
    }
    startStreaming() {
      return realm.Promise.resolve(bytesOf(this))
    }
    cancelStreaming() {}
  }

  class NativeRequest extends SharedObject {
    readonly #cancelled = new AbortController()

    constructor(private readonly response: NativeResponse) {
      super()
    }

    start(address: string, head: Head, body: Uint8Array | null) {
      return new realm.Promise<void>((resolve, reject) => {
        // As on a phone, the error of a cancelled request is a plain one.
        const fail = ({ message }: Error) => thread.run(() => reject(new realm.Error(message)))
        this.#exchange(address, head, body).then(() => thread.run(resolve), fail)
      })
    }

    cancel() {
      this.#cancelled.abort()
    }

    async #exchange(address: string, { method, headers }: Head, body: Uint8Array | null) {
      if (!isReachable(address)) throw new Error(`Unable to resolve the host of ${address}`)
      const signal = AbortSignal.any([this.#cancelled.signal, thread.signal])
      const response = await fetch(address, { method, headers, body: body && Buffer.from(body), signal })
      received.set(this.response, { response, body: Buffer.from(await response.arrayBuffer()) })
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
      socket.binaryType = 'arraybuffer'
      socket.addEventListener('error', fail)
      socket.addEventListener('open', () => thread.emit('websocketOpen', { id, protocol: socket.protocol }))
      socket.addEventListener('close', ({ code, reason }) =>
        thread.emit('websocketClosed', { id, code, reason }),
      )
      socket.addEventListener('message', ({ data }) => {
        const binary = typeof data !== 'string' && {
          type: 'binary',
          data: Buffer.from(data).toString('base64'),
        }
        thread.emit('websocketMessage', { id, type: 'text', data, ...binary })
      })
      sockets.set(id, socket)
    },
    send: (text: string, id: number) => sockets.get(id)?.send(text),
    sendBinary: (base64: string, id: number) => sockets.get(id)?.send(Buffer.from(base64, 'base64')),
    close: (_code: number, _reason: string, id: number) => sockets.get(id)?.close(),
  }
}
