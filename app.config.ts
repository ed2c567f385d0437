import type { ExpoConfig } from 'expo/config'

const config: ExpoConfig = {
  name: 'Tarvelo',
  slug: 'tarvelo',
  scheme: 'tarvelo',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  web: { bundler: 'metro', output: 'single' },
  ios: { bundleIdentifier: 'tn.tarvelo.app', supportsTablet: true },
  android: { package: 'tn.tarvelo.app', versionCode: 1 },
  plugins: [
    ['expo-router', { root: './src/routes', asyncRoutes: { web: true, default: 'development' } }],
    'expo-secure-store',
    'expo-web-browser',
    'expo-audio',
    'expo-image',
  ],
  experiments: { reactCompiler: true, typedRoutes: false },
}

export default config
