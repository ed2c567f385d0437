/* oxlint-disable no-underscore-dangle -- The names are the library's. */
import type { Realm } from '../realm'
import type { Callback } from '../scriptThread'
import { nodeBehind } from '../views/renderer'

/**
 * A value on its way between the threads. It crosses as a copy, so what a worklet has not captured is not there.
 * `unpack` builds it in the given engine.
 */
export type Parcel = {
  unpack: (realm: Realm) => any
  /** Of a function that is no worklet, and so stays in its own engine. */
  call?: Callback
  /** Of a value that both threads read and write. */
  cell?: { read: (realm: Realm) => unknown; write: (value: any) => void }
}

const parcels = new WeakMap<object, Parcel>()

/** Scripts hold a parcel by an object that tells nothing of it. */
export function parcelOf(handle: object): Parcel {
  const parcel = parcels.get(handle)
  if (!parcel) throw new Error('This value has not been packed for the other thread.')
  return parcel
}

export const unpack = (handle: object, realm: Realm) => parcelOf(handle).unpack(realm)

function handleOf(realm: Realm, parcel: Parcel): object {
  const handle = realm.Object.defineProperty(new realm.Object(), '__serializableRef', { value: true })
  parcels.set(handle, parcel)
  return handle
}

/** Builds the value once in each engine, not at every arrival. */
function once(build: Parcel['unpack']): Parcel['unpack'] {
  const built = new Map<Realm, unknown>()
  return realm => built.get(realm) ?? built.set(realm, build(realm)).get(realm)
}

const list = (items: object[], realm: Realm) => realm.Array.from(items, item => unpack(item, realm))

function record(fields: Record<string, object>, realm: Realm, original?: object) {
  const copy = realm.Object.fromEntries(
    Object.entries(fields).map(([key, item]) => [key, unpack(item, realm)]),
  )
  const node = original && nodeBehind.get(original)
  if (node) nodeBehind.set(copy, node)
  return copy
}

/** The functions by which the worklets library packs values in the engine `home`. */
export function createPackers(home: Realm, ui: Realm) {
  const pack = (build: Parcel['unpack'], keep = false) =>
    handleOf(home, { unpack: keep ? once(build) : build })
  const plain = (value?: unknown) => pack(() => value)

  const object = (fields: Record<string, object>, keep?: boolean, original?: object) =>
    pack(realm => record(fields, realm, original), keep)

  const worklet = (fields: Record<string, object>, keep?: boolean) =>
    pack(realm => realm.__valueUnpacker(record(fields, realm)), keep)

  /** The other thread gets a stand-in, which throws when it is called. */
  function remoteFunction(call: Callback, name = call.name) {
    const parcel: Parcel = {
      call,
      unpack(realm) {
        if (realm === home) return call
        const standIn = realm.__remoteFunctionUnpacker(name)
        parcels.set(standIn, parcel)
        return standIn
      },
    }
    return handleOf(home, parcel)
  }

  /** A shared value lives on the UI thread; the script thread gets a way to it. */
  function shareable(_hostId: number, initial: object, _isEager: boolean, asHost: object, asGuest: object) {
    const host = once(() => {
      const value = ui.__shareableHostUnpacker(unpack(initial, ui), unpack(asHost, ui))
      parcels.set(value, parcel)
      return value
    })
    const parcel: Parcel = {
      unpack: realm =>
        realm === ui
          ? host(ui)
          : realm.__shareableGuestUnpacker(
              ui.__RUNTIME_KIND,
              handleOf(realm, parcel),
              unpack(asGuest, realm),
            ),
    }
    return handleOf(home, parcel)
  }

  /** One that is fixed holds a bare number or flag. */
  function synchronizable(held: any, isFixed: boolean) {
    const parcel: Parcel = {
      cell: { read: realm => (isFixed ? held : unpack(held, realm)), write: value => (held = value) },
      unpack: realm => realm.__synchronizableUnpacker(handleOf(realm, parcel), isFixed),
    }
    return handleOf(home, parcel)
  }

  return {
    createSerializableString: plain,
    createSerializableNumber: plain,
    createSerializableBoolean: plain,
    createSerializableHostObject: plain,
    createSerializableUndefined: () => plain(),
    createSerializableNull: () => plain(null),
    createSerializableArray: (items: object[], keep?: boolean) => pack(realm => list(items, realm), keep),
    createSerializableSet: (items: object[]) => pack(realm => new realm.Set(list(items, realm))),
    createSerializableMap: (keys: object[], values: object[]) =>
      pack(realm => new realm.Map(keys.map((key, at) => [unpack(key, realm), unpack(values[at], realm)]))),
    createSerializableRegExp: (source: string, flags: string) =>
      pack(realm => new realm.RegExp(source, flags)),
    createSerializableObject: object,
    createSerializableWorklet: worklet,
    createSerializableNonWorkletFunction: remoteFunction,
    createSerializableLEGACY(fields: Record<string, object>, original: object) {
      if (parcels.has(original)) return original
      if (fields.__workletHash) return worklet(fields)
      return typeof original === 'function'
        ? remoteFunction(original as Callback)
        : object(fields, false, original)
    },
    createShareable: shareable,
    createSynchronizable: synchronizable,
  }
}
