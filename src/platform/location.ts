import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  hasServicesEnabledAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location'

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
  return placeOf((await getCurrentPositionAsync(options)).coords)
}

const placeOf = ({ latitude, longitude }: Place): Place => ({ latitude, longitude })
