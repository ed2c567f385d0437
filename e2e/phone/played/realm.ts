import { createContext, runInContext } from 'node:vm'

/** The global object of a script engine, with whatever the native side and the libraries put on it. */
export type Realm = typeof globalThis & Record<string, any>

/** What Node.js has and Hermes, the phones' engine, has not. */
const notInHermes = {
  globalThis: 'Atomics SharedArrayBuffer WebAssembly DisposableStack AsyncDisposableStack SuppressedError',
  Array: 'fromAsync',
  'Array.prototype': 'toSorted',
  'ArrayBuffer.prototype': 'resize transfer transferToFixedLength',
  'Uint8Array.prototype.__proto__': 'toReversed toSorted with',
  RegExp: 'escape',
  JSON: 'rawJSON isRawJSON',
  Intl: 'DisplayNames DurationFormat ListFormat Locale PluralRules RelativeTimeFormat Segmenter supportedValuesOf',
}

export function createRealm() {
  const context = createContext()
  const evaluate = (code: string) => runInContext(code, context)
  for (const [holder, names] of Object.entries(notInHermes)) {
    for (const name of names.split(' ')) delete evaluate(holder)[name]
  }
  const realm: Realm = evaluate('globalThis')
  realm.global = realm
  realm.Error.stackTraceLimit = 25
  return { context, realm, evaluate }
}
