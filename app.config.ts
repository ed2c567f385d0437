import type { ExpoConfig } from 'expo/config'
import {
  AndroidConfig,
  CodeGenerator,
  type ConfigPlugin,
  withAndroidManifest,
  withAppDelegate,
  withMainActivity,
  withMainApplication,
} from 'expo/config-plugins'

/** Each face is a family of its own, named as `src/ui/theme/fonts.ts` does. */
const faces = Object.entries({
  'Baloo2-Bold': 'baloo-2/700Bold/Baloo2_700Bold.ttf',
  'Baloo2-ExtraBold': 'baloo-2/800ExtraBold/Baloo2_800ExtraBold.ttf',
  'Geist-Regular': 'geist/400Regular/Geist_400Regular.ttf',
  'Geist-Medium': 'geist/500Medium/Geist_500Medium.ttf',
  'Geist-SemiBold': 'geist/600SemiBold/Geist_600SemiBold.ttf',
  'Geist-Bold': 'geist/700Bold/Geist_700Bold.ttf',
  'Geist-ExtraBold': 'geist/800ExtraBold/Geist_800ExtraBold.ttf',
}).map(([fontFamily, file]) => ({ fontFamily, path: `./node_modules/@expo-google-fonts/${file}` }))

/** The benchmark builds a bare page from other routes, to compare the start with. */
const routes = process.env.ROUTES_FOLDER ?? './src/routes'

/** The web site's name. Phones follow links only from sites that are served by https. */
const site = /^https:\/\/([^/:]+)/.exec(process.env.EXPO_PUBLIC_SITE_URL ?? '')?.[1]

const config: ExpoConfig = {
  name: 'Tarvelo',
  slug: 'tarvelo',
  scheme: 'tarvelo',
  version: '1.0.0',
  icon: './assets/icon.png',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png' },
  ios: {
    bundleIdentifier: 'tn.tarvelo.app',
    buildNumber: '1',
    supportsTablet: true,
    usesAppleSignIn: true,
    associatedDomains: site ? [`applinks:${site}`] : undefined,
  },
  android: {
    package: 'tn.tarvelon.app',
    versionCode: 1,
    adaptiveIcon: { foregroundImage: './assets/adaptive-icon.png', backgroundColor: '#8f3325' },
    // Invitations and the codes on café tables. With the whole site, the update's download would open the application.
    intentFilters: site
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            category: ['BROWSABLE', 'DEFAULT'],
            data: [
              { scheme: 'https', host: site, path: '/lobby' },
              { scheme: 'https', host: site, pathPrefix: '/order/' },
            ],
          },
        ]
      : [],
    // The project's template and its libraries ask for these; the application uses none.
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.WRITE_EXTERNAL_STORAGE',
    ],
  },
  plugins: [
    ['expo-router', { root: routes, sitemap: false, asyncRoutes: { web: true, default: 'development' } }],
    [
      'expo-font',
      {
        ios: { fonts: faces.map(({ path }) => path) },
        // Text that names a face asks for weight 400, whatever the face's own weight is.
        android: { fonts: faces.map(face => ({ ...face, fontDefinitions: [{ weight: 400 }] })) },
      },
    ],
    [
      'expo-splash-screen',
      {
        image: './assets/splash.png',
        imageWidth: 160,
        backgroundColor: '#fbf3e4',
        dark: { image: './assets/splash.png', backgroundColor: '#201610' },
      },
    ],
    'expo-apple-authentication',
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-web-browser',
    // The application only plays short sounds: no microphone, nothing in the background.
    [
      'expo-audio',
      { microphonePermission: false, recordAudioAndroid: false, enableBackgroundPlayback: false },
    ],
    'expo-image',
    [
      'expo-camera',
      {
        cameraPermission: 'Tarvelo uses the camera to scan the QR code on your café table.',
        recordAudioAndroid: false,
      },
    ],
    [
      'expo-notifications',
      { icon: './assets/notification-icon.png', color: '#8f3325', defaultChannel: 'games' },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission:
          'Tarvelo uses your location to show the cafés near you, and to check that you are at the café when you order.',
        // Never in the background, and nothing about how the phone moves.
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
        motionUsagePermission: false,
        locationFullAccuracyPermission: false,
      },
    ],
  ],
  // Without granular chunks, whatever two routes share is loaded before the first screen.
  experiments: { reactCompiler: true, typedRoutes: false, chunking: { mode: 'granular' } },
}

/** Android would mirror every screen on a phone set to Arabic. */
const withoutMirrorOnAndroid: ConfigPlugin = project =>
  withAndroidManifest(project, manifest => {
    AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults).$['android:supportsRtl'] = 'false'
    return manifest
  })

/** iOS would do so if it counted Arabic among the application's languages. */
const withoutMirrorOnIos: ConfigPlugin = project =>
  withAppDelegate(
    project,
    codeBefore(
      /let delegate = ReactNativeDelegate\(\)/,
      'left-to-right',
      '    UserDefaults.standard.set(false, forKey: "RCTI18nUtil_allowRTL")',
    ),
  )

/**
 * After a hole in the network, Android sends new requests into the dead connection for up to 15 minutes, unless pings
 * find it out. The WebSocket has a heartbeat of its own, and pings would cut it at short stalls.
 */
const withNetworkPings: ConfigPlugin = project =>
  withMainApplication(
    project,
    codeBefore(
      /loadReactNative\(this\)/,
      'network-pings',
      `    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory {
      com.facebook.react.modules.network.OkHttpClientProvider.createClientBuilder()
        .pingInterval(5, java.util.concurrent.TimeUnit.SECONDS).build()
    }
    com.facebook.react.modules.websocket.WebSocketModule.setCustomClientBuilder {
      it.pingInterval(0, java.util.concurrent.TimeUnit.SECONDS)
    }`,
    ),
  )

/**
 * Android starts an application that it has ended with its first intent again: last night's notification, or an old
 * link. A new one comes afterwards, through `onNewIntent`.
 */
const withoutOldIntent: ConfigPlugin = project =>
  withMainActivity(
    project,
    codeBefore(
      /super\.onCreate\(/,
      'old-intent',
      `    if (savedInstanceState != null || (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0)
      intent = android.content.Intent(android.content.Intent.ACTION_MAIN)`,
    ),
  )

/** Puts code before a line of the native project's template: once, however often the project is written. */
function codeBefore(anchor: RegExp, tag: string, newSrc: string) {
  return <File extends { modResults: { contents: string } }>(file: File): File => {
    const src = file.modResults.contents
    const merged = CodeGenerator.mergeContents({ src, newSrc, tag, anchor, offset: 0, comment: '    //' })
    file.modResults.contents = merged.contents
    return file
  }
}

export default [withoutMirrorOnAndroid, withoutMirrorOnIos, withNetworkPings, withoutOldIntent].reduce(
  (project, plugin) => plugin(project),
  config,
)
