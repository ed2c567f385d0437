/*
 * Builds the table of native modules that React Native and the other libraries look up by name.
 * Much of it is constants and methods that do nothing; the rest hands calls on to the device's
 * parts, such as its disk, network, gestures and renderer, or reads its state. The device must
 * therefore have those parts before the table is made. Callbacks are mostly deferred with
 * `thread.soon`.
 */
import { readFileSync } from 'node:fs'
import type { Device } from '../device'
import type { Callback } from '../scriptThread'
import { createStorageModule } from './disk'
import { type Modules, silent } from './registry'

/** The answers of a released application: the defaults, and over them what React Native sets for every one. */
function readFeatureFlags() {
  // A relative path, so the process has to run from the folder that holds `node_modules`.
  const folder = 'node_modules/react-native/ReactCommon/react/featureflags'
  // The order decides: a flag found in both headers appears twice, and `Object.fromEntries` keeps
  // the later value, the override.
  const flags = ['Defaults', 'OverridesOSSStable'].flatMap(part => [
    ...readFileSync(`${folder}/ReactNativeFeatureFlags${part}.h`, 'utf8').matchAll(
      /(\w+)\(\) override\s*\{\s*return (.*);/g,
    ),
  ])
  // A match such as `name() override { return false; }` becomes `name: () => false`. The text is
  // parsed at the call, so a value that is not valid JSON throws only when its flag is asked for.
  return Object.fromEntries(flags.map(([, name, value]) => [name, () => JSON.parse(value)]))
}

/**
 * Read once when this module loads, and shared by every phone made afterwards.
 */
const featureFlags = readFeatureFlags()

const emitter = silent('addListener removeListeners')

/** The modules of React Native itself, and of the libraries that are not Expo's. */
export function createReactNativeModules(device: Device, firstLink: string | null): Modules {
  const { thread, display, state } = device
  // The values are worked out when the table is built, not when the script asks. `Dimensions` thus
  // keeps the first measures, and a later turn reaches the script through `didUpdateDimensions`.
  const constants = (values: object) => ({ getConstants: () => thread.own(values) })
  const no = (done: Callback) => thread.soon(() => done(false))
  // Only the router uses React Native's own animations. They end at once, and move nothing.
  const animated = {
    ...emitter,
    ...silent('startOperationBatch finishOperationBatch createAnimatedNode dropAnimatedNode getValue'),
    ...silent('connectAnimatedNodes disconnectAnimatedNodes setAnimatedNodeValue restoreDefaultValues'),
    ...silent('connectAnimatedNodeToView disconnectAnimatedNodeFromView stopAnimation'),
    ...silent('addAnimatedEventToView removeAnimatedEventFromView'),
    ...silent('startListeningToAnimatedNodeValue stopListeningToAnimatedNodeValue'),
    queueAndExecuteBatchedOperations: undefined,
    // Reports the target value as reached without any steps between, so code that waits for the
    // end of an animation goes on.
    startAnimatingNode: (_id: number, _node: number, { toValue }: { toValue: number }, done: Callback) =>
      thread.soon(() => done({ finished: true, value: toValue })),
  }
  const announcer = {
    ...silent('announceForAccessibilityWithOptions'),
    // Kept on the device in the order spoken; `void` hides the new length that `push` returns.
    announceForAccessibility: (text: string) => void device.announced.push(text),
  }
  // One object stands under both systems' names below. Its answer stays the link given at the
  // start, whatever links follow.
  const linking = { ...emitter, getInitialURL: () => thread.answer(firstLink) }

  // The script asks for both systems' modules, and uses its own.
  return {
    IntentAndroid: linking,
    LinkingManager: linking,
    NativeAnimatedModule: animated,
    NativeAnimatedTurboModule: animated,
    AccessibilityInfo: { isReduceMotionEnabled: no, isTouchExplorationEnabled: no, ...announcer },
    AccessibilityManager: { getCurrentReduceMotionState: no, getCurrentVoiceOverState: no, ...announcer },
    DeviceEventManager: { invokeDefaultBackPressHandler: () => device.setAppState('background') },
    SoundManager: silent('playTouchSound'),
    KeyboardObserver: emitter,
    SettingsManager: constants({ settings: {} }),
    PlatformConstants: constants({ Version: 35, osVersion: '18.0', interfaceIdiom: 'phone' }),
    DeviceInfo: constants({ Dimensions: display.dimensions(), isEdgeToEdge: true }),
    SourceCode: constants({ scriptURL: 'file:///main.jsbundle' }),
    I18nManager: constants({ isRTL: false, localeIdentifier: 'en_US' }),
    StatusBarManager: {
      ...constants({ HEIGHT: display.bars.top }),
      ...emitter,
      ...silent('setStyle setHidden'),
    },
    Appearance: { ...emitter, getColorScheme: () => 'light' },
    AppState: {
      ...constants({ initialAppState: state.app }),
      ...emitter,
      // Reads the state when the callback runs, unlike `initialAppState` above, which stays as it
      // was at the start.
      getCurrentAppState: (done: Callback) => thread.soon(() => done({ app_state: state.app })),
    },
    ExceptionsManager: {
      // `extraData` may be missing, and the report then has no stack.
      reportException: ({ message, extraData }: { message: string; extraData?: { rawStack?: string } }) =>
        thread.report('Uncaught', { message, stack: extraData?.rawStack }),
    },
    NativeReactNativeFeatureFlagsCxx: featureFlags,
    NativeMicrotasksCxx: { queueMicrotask: (work: Callback) => queueMicrotask(() => thread.run(work)) },
    NativePerformanceCxx: { now: () => performance.now(), timeOrigin: () => performance.timeOrigin },
    NativeIdleCallbacksCxx: {
      // An idle callback is a plain timer of 0 ms, whose extra argument reaches `work` as the
      // deadline, with 40 ms left however often it asks. Because the handle is a timer's,
      // `clearTimeout` serves to cancel it.
      requestIdleCallback: (work: Callback) => thread.realm.setTimeout(work, 0, { timeRemaining: () => 40 }),
      cancelIdleCallback: thread.realm.clearTimeout,
    },
    NativeDOMCxx: device.renderer.dom,
    WebSocketModule: { ...emitter, ...device.network.socketModule },
    BlobModule: { ...constants({ BLOB_URI_SCHEME: 'content' }), ...silent('createFromParts') },
    Networking: emitter,
    ImageLoader: {},

    RNCAsyncStorage: createStorageModule(thread, device.disk),
    RNCSafeAreaContext: constants({ initialWindowMetrics: display.safeArea() }),
    RNGestureHandlerModule: device.gestures.module,
    WorkletsModule: device.ui.module,
    ReanimatedModule: device.animations.module,
    RNSModule: {},
    RNCWebViewModule: {},
  }
}
