/*
 * Builds the object that Expo's JavaScript finds as its native side. Each entry of the module
 * table is laid over an event emitter of its own, and the registry then wraps them all, so that a
 * lookup or call the table does not foresee is reported. Most members answer with constants; the
 * others read or change the device: its last link and tap, its disk, its display and the tags that
 * keep it awake. Whatever depends on the system, on Google's services or on Expo Go is decided
 * from the device too.
 */
import { createHash, randomFillSync, randomUUID } from 'node:crypto'
import { getConfig } from 'expo/config'
import type { Device } from '../device'
import { createAppleModule } from './apple'
import { createKeystoreModule } from './disk'
import { EventEmitter, SharedObject } from './expoClasses'
import { type Modules, registry, silent } from './registry'

/** What the router reads of the configuration that a release carries. */
const { extra } = getConfig('.', { isPublicConfig: true, skipSDKVersionRequirement: true }).exp

/** `OrientationLock.LANDSCAPE`; the locks below it are upright. */
const LANDSCAPE = 5

/** Modules that their library loads, and that no journey makes it call. */
const unused = (names: string): Modules => Object.fromEntries(names.split(' ').map(name => [name, {}]))

const MINUTE_MS = 60_000

/** The phone is at Rokn El Karta, a café that serves only guests who are there. It last looked a minute ago. */
const placeSeen = (age: number) => ({
  coords: { latitude: 36.8631, longitude: 10.1934, accuracy: 10 },
  timestamp: Date.now() - age,
})

/**
 * Turns `SHA-256` into `SHA256`, a name that Node's `createHash` takes.
 */
const hash = (algorithm: string) => createHash(algorithm.replace('-', ''))

/** What Expo's native side puts at `globalThis.expo`. */
export function createExpo(device: Device) {
  // The members go onto the emitter before the registry wraps it: `addListener` and its kin then
  // count as members of every module, and calling them is not reported as a missing method.
  const modules = Object.entries(createModules(device)).map(([name, members]) => [
    name,
    Object.assign(new EventEmitter(), members),
  ])
  return {
    EventEmitter,
    SharedObject,
    SharedRef: SharedObject,
    NativeModule: EventEmitter,
    uuidv4: randomUUID,
    modules: registry(device.thread, Object.fromEntries(modules)),
    // The same configuration serves whichever view is asked for, so an event of any Expo view must
    // be listed here.
    getViewConfig: () => ({
      validAttributes: {},
      directEventTypes: {
        topBarcodeScanned: { registrationName: 'onBarcodeScanned' },
        topButtonPress: { registrationName: 'onButtonPress' },
      },
    }),
  }
}

/** A question that was closed counts as refused for good, yet the system would ask again. */
function createCamera({ thread, state }: Device) {
  // The status belongs to this one module, so a new one starts undetermined again. Each request
  // reads `closesQuestion` afresh: a question closed once gives `denied` with `canAskAgain` false,
  // and a later request can still turn that into `granted`.
  let status = 'undetermined'
  const read = () =>
    thread.answer({
      status,
      granted: status === 'granted',
      canAskAgain: status !== 'denied',
      expires: 'never',
    })
  return {
    getCameraPermissionsAsync: read,
    requestCameraPermissionsAsync() {
      status = state.closesQuestion ? 'denied' : 'granted'
      return read()
    },
  }
}

/**
 * `ExpoGo` and `ExpoAppleAuthentication` are left out altogether where they do not apply, rather
 * than given empty. The registry lists both among the names that may be absent, so looking them up
 * yields undefined without a report.
 */
function createModules(device: Device): Modules {
  const { thread, system, state } = device
  const { answer } = thread
  // The arrow around `answer` matters: `silent` installs the function itself as the method, so a
  // bare `answer` would receive the caller's first argument and send it back.
  const done = (names: string) => silent(names, () => answer())
  const allowed = (names: string) =>
    silent(names, () => answer({ status: 'granted', granted: true, canAskAgain: true, expires: 'never' }))

  // A player counts as loaded from the start, so nothing has to wait for a sound. Playing emits no
  // events, and `seekTo` alone gives an answer.
  class AudioPlayer extends SharedObject {
    isLoaded = true
    play() {}
    pause() {}
    remove() {}
    replace() {}
    setPlaybackRate() {}
    seekTo = () => answer()
  }

  return {
    ...(device.inExpoGo && { ExpoGo: { projectConfig: '{}' } }),
    ExponentConstants: {
      manifest: thread.own({ slug: 'tarvelo', scheme: 'tarvelo', extra }),
      executionEnvironment: 'bare',
    },
    ExpoApplication: { nativeApplicationVersion: '1.0.0', nativeBuildVersion: '1' },
    ExpoDevice: { modelName: 'Played phone', osVersion: '15', totalMemory: 4e9, isDevice: true },
    ExpoLinking: {
      // Read at the time of the call, so a link that arrives later is seen, and after
      // `clearInitialURL` the answer is null.
      getLinkingURL: () => state.lastLink,
      clearInitialURL: () => void (state.lastLink = null),
    },
    ExpoFetchModule: device.network.fetchModule,
    ExpoNetwork: { getNetworkStateAsync: () => answer({ isConnected: true, isInternetReachable: true }) },
    ExpoSecureStore: createKeystoreModule(thread, device.disk, system),
    ExpoCrypto: {
      randomUUID,
      // Fills the caller's own array in place and returns it.
      getRandomValues: (bytes: Uint8Array) => randomFillSync(bytes),
      digestAsync: undefined,
      digestStringAsync: (algorithm: string, text: string) =>
        answer(hash(algorithm).update(text).digest('hex')),
      // Writes into the caller's `output`, which must have room for the whole digest, 32 bytes for
      // SHA-256; `set` throws a RangeError when it is shorter.
      digest: (algorithm: string, output: Uint8Array, data: Uint8Array) =>
        output.set(hash(algorithm).update(data).digest()),
    },
    ExpoCryptoAES: { EncryptionKey: SharedObject, SealedData: SharedObject },
    ExpoScreenOrientation: {
      // Lock 5 turns the phone sideways and lock 3 turns it upright. `turn` does nothing if the
      // screen already lies that way, so repeating a lock emits no change of dimensions.
      lockAsync(lock: number) {
        thread.soon(() => device.display.turn(lock >= LANDSCAPE))
        return answer()
      },
    },
    ExpoWebBrowser: device.browser.module,
    ExpoCamera: createCamera(device),
    ExpoLocation: {
      ...allowed('getForegroundPermissionsAsync requestForegroundPermissionsAsync'),
      // The error is made with the realm's own classes, so that an `instanceof Error` in the
      // script holds.
      getCurrentPositionAsync: () =>
        device.hasGoogle
          ? answer(placeSeen(0))
          : thread.realm.Promise.reject(new thread.realm.Error('Unavailable')),
      // The remembered place is 60,000 ms old: a `maxAge` of 30,000 gives null, and one of 60,000
      // gives the place. Without Google's services there is none to remember.
      getLastKnownPositionAsync: ({ maxAge }: { maxAge: number }) =>
        answer(maxAge < MINUTE_MS || !device.hasGoogle ? null : placeSeen(MINUTE_MS)),
      hasServicesEnabledAsync: () => answer(true),
    },
    LocationModuleNext: {
      getPosition({ profile }: { profile: string }) {
        // Before Android 12 every other profile waits for satellites, which are out of sight inside a café.
        if (profile !== 'lowPower') return answer(null)
        // The same place as `ExpoLocation` gives, under this module's names: the accuracy of 10 is
        // repeated as `horizontalAccuracy`.
        const { coords, timestamp } = placeSeen(0)
        return answer({ coordinates: coords, horizontalAccuracy: coords.accuracy, timestamp })
      },
    },
    ...(system === 'ios' && { ExpoAppleAuthentication: createAppleModule(thread) }),

    ExpoNotificationPermissionsModule: allowed('getPermissionsAsync requestPermissionsAsync'),
    ExpoPushTokenManager: { getDevicePushTokenAsync: () => answer('device-token') },
    ExpoNotificationsEmitter: {
      getLastNotificationResponse: () => thread.own(state.lastTap),
      clearLastNotificationResponse: () => void (state.lastTap = null),
    },
    ExpoNotificationChannelManager: done('setNotificationChannelAsync'),
    NotificationsServerRegistrationModule: done('getRegistrationInfoAsync getInstallationIdAsync'),
    ...unused('ExpoNotificationsHandlerModule ExpoNotificationPresenter ExpoNotificationScheduler'),
    ...unused('ExpoNotificationCategoriesModule ExpoNotificationChannelGroupManager ExpoBadgeModule'),
    ...unused('ExpoBackgroundNotificationTasksModule ExpoTopicSubscriptionModule'),

    ExpoAudio: {
      AudioPlayer,
      AudioRecorder: SharedObject,
      AudioPlaylist: SharedObject,
      ...done('setAudioModeAsync'),
    },
    ExpoImage: { Image: SharedObject, prefetch: () => answer(true), ...done('clearDiskCache') },
    ExpoAsset: { downloadAsync: (address: string) => answer(address) },
    ExpoFontLoader: { getLoadedFonts: () => thread.own([]) },
    ExpoHaptics: done('impactAsync notificationAsync selectionAsync performHapticsAsync'),
    ExpoSplashScreen: done('preventAutoHideAsync internalPreventAutoHideAsync internalMaybeHideAsync hide'),
    ExpoSystemUI: done('setBackgroundColorAsync'),
    ExpoStatusBar: done('setStyle setHidden getVerticalBarEdge'),
    ExpoKeepAwake: {
      // `void` drops the set that `add` returns, so the script gets no value. Tags form a set:
      // activating one twice takes a single `deactivate` to undo.
      activate: (tag: string) => answer(void device.awakeFor.add(tag)),
      deactivate: (tag: string) => answer(void device.awakeFor.delete(tag)),
    },
    ...unused('ExpoClipboard ExpoLinearGradient'),
    ExpoGlassEffect: { isLiquidGlassAvailable: false, isGlassEffectAPIAvailable: false },
    FileSystem: {
      cacheDirectory: 'file:///cache/',
      FileSystemFile: SharedObject,
      FileSystemUploadTask: SharedObject,
      FileSystemDownloadTask: SharedObject,
      FileSystemDirectory: class extends SharedObject {
        /**
         * Every directory reports that it does not exist, whatever its `uri`.
         */
        exists = false
        validatePath() {}
        constructor(readonly uri: string) {
          super()
        }
      },
    },
  }
}
