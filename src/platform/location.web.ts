import type { LocationPermission, Place, Sighting } from './location'

/** Whether the last request on this page was allowed. Some browsers go on answering "prompt" after that. */
let allowed = false

const locate = (options: PositionOptions) =>
  new Promise<GeolocationPosition>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(resolve, reject, options),
  ).then(
    position => {
      allowed = true
      return position
    },
    (error: GeolocationPositionError) => {
      if (error.code === error.PERMISSION_DENIED) allowed = false
      throw error
    },
  )

async function readPermission() {
  const { state } = await navigator.permissions.query({ name: 'geolocation' })
  return state === 'prompt' && allowed ? 'granted' : state
}

const placeOf = ({ coords: { latitude, longitude } }: GeolocationPosition): Place => ({ latitude, longitude })

export const mayLocate = async () => (await readPermission()) === 'granted'

/**
 * A browser shows its permission prompt at the first request for a position. A short timeout waits for little more
 * than the answer; with a timeout of 0 it would give up before asking.
 */
export async function askToLocate(): Promise<boolean> {
  try {
    await locate({ maximumAge: Infinity, timeout: 1 })
    return true
  } catch (error) {
    const { code, PERMISSION_DENIED } = error as GeolocationPositionError
    return code !== PERMISSION_DENIED
  }
}

export const isLocationOn = async () => 'geolocation' in navigator

/** Browsers offer no last known position. */
export const lastPlace = async (): Promise<Place | null> => null

export const currentPlace = async () => placeOf(await locate({ maximumAge: 300_000 }))

export async function locationPermission(): Promise<LocationPermission> {
  const state = await readPermission()
  return state === 'prompt' ? 'undetermined' : state
}

export const switchLocationOn = async () => false

export const lastSighting = async (): Promise<Sighting | null> => null

export async function exactSighting(): Promise<Sighting> {
  const position = await locate({ enableHighAccuracy: true })
  return { ...placeOf(position), accuracy: position.coords.accuracy, timestamp: position.timestamp }
}
