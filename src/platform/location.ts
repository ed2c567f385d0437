import {
  Accuracy,
  enableNetworkProviderAsync,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  hasServicesEnabledAsync,
  type LocationObject,
  type LocationOptions,
  requestForegroundPermissionsAsync,
} from 'expo-location'
import { Location, LocationProfile } from 'expo-location/next'

/** Where the phone is, in degrees. */
export type Place = { latitude: number; longitude: number }

export const mayLocate = async () => (await getForegroundPermissionsAsync()).granted
export const askToLocate = async () => (await requestForegroundPermissionsAsync()).granted
export const isLocationOn = hasServicesEnabledAsync

/** The place that the phone remembers, if it is young and exact enough. */
export async function lastPlace({ maxAge, accuracy }: { maxAge: number; accuracy: number }) {
  const fix = await getLastKnownPositionAsync({ maxAge, requiredAccuracy: accuracy })
  return fix && placeOf(fix.coords)
}

/** Exact to about a hundred metres. The system may ask the player to switch location on, if that is allowed. */
export async function currentPlace({ mayAsk }: { mayAsk: boolean }) {
  const options = { accuracy: Accuracy.Balanced, mayShowUserSettingsDialog: mayAsk }
  // A search for cafés gives up after 8 s.
  return placeOf(await locate(options, 6))
}

const placeOf = ({ latitude, longitude }: Place): Place => ({ latitude, longitude })

/** A place, and by how many metres it may be off. */
export type Fix = Place & { accuracy: number }

/** What the system reports, and when it was true. */
export type Sighting = Place & { accuracy: number | null; timestamp: number }

/** "undetermined" as long as the system would still ask the player. */
export type LocationPermission = 'granted' | 'undetermined' | 'denied'

export async function locationPermission(): Promise<LocationPermission> {
  const { granted, status, canAskAgain } = await getForegroundPermissionsAsync()
  if (granted) return 'granted'
  return status === 'denied' && !canAskAgain ? 'denied' : 'undetermined'
}

/** Only Android has a dialog for this: on other phones the call passes and changes nothing. */
export const switchLocationOn = () => enableNetworkProviderAsync().then(isLocationOn, () => false)

export async function lastSighting({ maxAge, accuracy }: { maxAge: number; accuracy: number }) {
  const last = await getLastKnownPositionAsync({ maxAge, requiredAccuracy: accuracy })
  return last && sightingOf(last)
}

/** Exact enough to tell a café from the street before it. */
export const exactSighting = ({ mayAsk }: { mayAsk: boolean }) =>
  locate({ accuracy: Accuracy.High, mayShowUserSettingsDialog: mayAsk }, 12)

/** On Android this asks Google's services, which many phones lack. Then the system's own are asked, for some seconds. */
const locate = (options: LocationOptions, systemSearchS: number) =>
  getCurrentPositionAsync(options).then(sightingOf, () => systemSighting(systemSearchS))

const OLDEST_SIGHTING_MS = 120_000

async function systemSighting(timeout: number): Promise<Sighting> {
  // Before Android 12 the exact search asks the satellites alone, and finds nobody deep inside a café.
  const searches = [LocationProfile.OTHER_NAVIGATION, LocationProfile.LOW_POWER].map(profile =>
    Location.getPosition({ timeout, profile }).catch(() => null),
  )
  for (const search of searches) {
    const position = await search
    // When the time is up, it answers with the last known place, however old.
    if (!position || Date.now() - position.timestamp > OLDEST_SIGHTING_MS) continue
    const { coordinates, horizontalAccuracy, timestamp } = position
    return { ...placeOf(coordinates), accuracy: horizontalAccuracy, timestamp }
  }
  throw new Error('No place was found.')
}

const sightingOf = ({ coords, timestamp }: LocationObject): Sighting => ({
  ...placeOf(coords),
  accuracy: coords.accuracy,
  timestamp,
})
