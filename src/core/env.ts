import { resolveOrigin } from '@/platform/origin'

/** Where this build gets its updates: the package from the web site, or the store. */
export type Distribution = 'apk' | 'play'

export const parseDistribution = (text: string | undefined): Distribution =>
  text?.trim().toLowerCase() === 'play' ? 'play' : 'apk'

const origin = (setting = '') => resolveOrigin(setting.trim()).replace(/\/+$/, '')

// The bundler writes each value in place of its full name: a computed name would read as nothing.
export const env = {
  backendUrl: origin(process.env.EXPO_PUBLIC_BACKEND_URL),
  backendKey: process.env.EXPO_PUBLIC_BACKEND_KEY ?? '',
  siteUrl: origin(process.env.EXPO_PUBLIC_SITE_URL),
  apiUrl: origin(process.env.EXPO_PUBLIC_API_URL),
  streetMapUrl: origin(process.env.EXPO_PUBLIC_STREET_MAP_URL || 'https://www.openstreetmap.org'),
  mapsUrl: origin(process.env.EXPO_PUBLIC_MAPS_URL || 'https://www.google.com'),
  distribution: parseDistribution(process.env.EXPO_PUBLIC_DISTRIBUTION),
} as const
