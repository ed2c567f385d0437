/*
 * Runs worklets in an engine of their own but on the same Node.js thread, so "another thread" here
 * means another realm and a later turn. Work enters through `run` at once or through `soon` by way
 * of the script thread's queue, and both drain the microtasks afterwards. Each engine gets its own
 * bridge, whose packers and reads build values for that engine. Frame callbacks collect in
 * `nextFrame` until a timer of the script thread runs them.
 */
import { played, silent } from '../modules/registry'
import { createRealm, type Realm } from '../realm'
import { type Callback, FRAME_MS, type ScriptThread } from '../scriptThread'
import { createPackers, parcelOf, unpack } from './crossing'

export type UiThread = ReturnType<typeof startUiThread>

const write = (handle: object, value: unknown) => parcelOf(handle).cell!.write(value)

/** A second engine, which runs each worklet from its source text, and the native module that leads to it. */
export function startUiThread(thread: ScriptThread) {
  const { realm: ui, evaluate } = createRealm()
  const microtasks: Callback[] = []
  let nextFrame: Callback[] = []

  function drainMicrotasks() {
    // The length is read again each time, so jobs queued by other jobs still run in this drain.
    while (microtasks.length > 0) microtasks.shift()!()
  }

  function run<Result>(work: () => Result) {
    try {
      const result = work()
      drainMicrotasks()
      return result
    } catch (error) {
      // Failed work yields undefined and skips the drain; its queued jobs wait for the next `run`
      // that gets through.
      thread.report('On the UI thread', error)
    }
  }

  const soon = (work: () => unknown) => thread.soon(() => run(work))

  function bridgeOf(realm: Realm) {
    function runAndWait(worklet: object) {
      const result = run(() => unpack(worklet, ui)())
      // A worklet returns a handle, which is unpacked for the engine that asked; an empty result
      // passes as it is.
      return result && unpack(result, realm)
    }
    const read = (handle: object) => parcelOf(handle).cell!.read(realm)

    return played(thread, 'Worklets', {
      ...createPackers(realm, ui),
      ...silent('synchronizableLock synchronizableUnlock registerCustomSerializable setDynamicFeatureFlag'),
      synchronizableGetDirty: read,
      synchronizableGetBlocking: read,
      synchronizableSetDirty: write,
      synchronizableSetBlocking: write,
      runOnUISync: runAndWait,
      runOnRuntimeSyncWithId: (_id: number, worklet: object) => runAndWait(worklet),
      scheduleOnRuntimeWithId: (_id: number, worklet: object) => soon(() => unpack(worklet, ui)()),
      scheduleOnUI: (worklets: object, args: object) =>
        soon(() => {
          const argsOfEach = unpack(args, ui)
          // Arguments are matched by position: the second worklet gets the list at index 1.
          unpack(worklets, ui).forEach((worklet: Callback, at: number) => worklet(...argsOfEach[at]))
        }),
      scheduleOnRN(handle: object, args?: object) {
        const { call } = parcelOf(handle)
        // The arguments are unpacked only when the script thread's turn comes, and in its engine.
        thread.soon(() => call!(...(args ? unpack(args, thread.realm) : [])))
      },
      handlePromise: (settle: object, result: object) =>
        thread.soon(() => parcelOf(settle).call!(unpack(result, thread.realm))),
      reportFatalErrorOnJS: (message: string, stack: string) =>
        thread.report('On the UI thread', { message, stack }),
      /** Each of the library's own unpackers comes as three texts: code, location and source map. */
      loadUnpackersWithCode(...texts: string[]) {
        // Of six texts, those at 0 and 3 are evaluated, and the function each one yields is
        // called.
        for (let at = 0; at < texts.length; at += 3) evaluate(texts[at])()
      },
      getStaticFeatureFlag: () => false,
      getUIRuntimeHolder: () => ({}),
      getUISchedulerHolder: () => ({}),
    })
  }

  const bridge = bridgeOf(ui)
  Object.assign(ui, {
    _WORKLET: true,
    __DEV__: false,
    __RUNTIME_KIND: 2,
    __RUNTIME_NAME: 'UI',
    __workletsModuleProxy: bridge,
    __drainMicrotasks: drainMicrotasks,
    __nativeRequestAnimationFrame: (work: Callback) => nextFrame.push(work),
    _createSerializableSynchronizable: (handle: object) => handle,
    _toString: String,
    evalWithSourceUrl: evaluate,
    performance: { now: () => performance.now() },
    queueMicrotask: (work: Callback) => microtasks.push(work),
    HermesInternal: { enqueueJob: (work: Callback) => microtasks.push(work) },
  })
  for (const [name, packer] of Object.entries(bridge)) {
    // Worklets pack their own values by these underscored names; `??=` keeps one that is already
    // set.
    if (name.startsWith('createSerializable')) ui[`_${name}`] ??= packer
  }

  thread.realm.setInterval(() => {
    const due = nextFrame
    // Emptied before the callbacks run, so one that asks for another frame gets the next tick
    // instead of prolonging this one.
    nextFrame = []
    for (const work of due) run(() => work(performance.now()))
  }, FRAME_MS)

  return {
    realm: ui,
    run,
    soon,
    module: {
      ...silent('start'),
      installTurboModule() {
        Object.assign(thread.realm, { _WORKLET: false, __workletsModuleProxy: bridgeOf(thread.realm) })
        return true
      },
    },
  }
}
