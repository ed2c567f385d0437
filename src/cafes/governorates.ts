/*
 * Holds the table of governorates and derives the rest from it: the types, the order of codes and
 * regions, the lookup of a region, and the search for the nearest one. A governorate is added or
 * moved in the table alone, and the types and lists follow. Outside values become a `Governorate`
 * through a check against the same codes.
 */
import type { Position } from './position'

/** Every governorate with its region and a point in its middle, in the order in which lists show them. */
const places = {
  tunis: { region: 'grand-tunis', latitude: 36.8, longitude: 10.15 },
  ariana: { region: 'grand-tunis', latitude: 36.87, longitude: 10.18 },
  'ben-arous': { region: 'grand-tunis', latitude: 36.68, longitude: 10.29 },
  manouba: { region: 'grand-tunis', latitude: 36.81, longitude: 10.08 },
  nabeul: { region: 'north-east', latitude: 36.45, longitude: 10.7 },
  zaghouan: { region: 'north-east', latitude: 36.4, longitude: 10.14 },
  bizerte: { region: 'north-east', latitude: 37.04, longitude: 9.66 },
  beja: { region: 'north-west', latitude: 36.72, longitude: 9.18 },
  jendouba: { region: 'north-west', latitude: 36.5, longitude: 8.78 },
  kef: { region: 'north-west', latitude: 36.17, longitude: 8.7 },
  siliana: { region: 'north-west', latitude: 36.08, longitude: 9.37 },
  sousse: { region: 'centre-east', latitude: 35.83, longitude: 10.6 },
  monastir: { region: 'centre-east', latitude: 35.76, longitude: 10.8 },
  mahdia: { region: 'centre-east', latitude: 35.5, longitude: 11.03 },
  sfax: { region: 'centre-east', latitude: 34.74, longitude: 10.72 },
  kairouan: { region: 'centre-west', latitude: 35.68, longitude: 10.1 },
  kasserine: { region: 'centre-west', latitude: 35.17, longitude: 8.84 },
  'sidi-bouzid': { region: 'centre-west', latitude: 35.04, longitude: 9.48 },
  gabes: { region: 'south-east', latitude: 33.88, longitude: 10.05 },
  medenine: { region: 'south-east', latitude: 33.35, longitude: 10.5 },
  tataouine: { region: 'south-east', latitude: 32.93, longitude: 10.45 },
  gafsa: { region: 'south-west', latitude: 34.42, longitude: 8.78 },
  tozeur: { region: 'south-west', latitude: 33.92, longitude: 8.13 },
  kebili: { region: 'south-west', latitude: 33.7, longitude: 8.97 },
} as const

export type Governorate = keyof typeof places
export type Region = (typeof places)[Governorate]['region']

/**
 * String keys such as these keep the order in which they are written, so the order of the table is
 * the order of the chips.
 */
export const GOVERNORATE_CODES = Object.keys(places) as Governorate[]
export const GOVERNORATE_REGION = Object.fromEntries(
  GOVERNORATE_CODES.map(code => [code, places[code].region]),
) as Record<Governorate, Region>
/**
 * A set keeps the first appearance of each value, so the regions come in the order in which the
 * table first names them, starting with grand-tunis.
 */
export const GOVERNORATE_REGIONS = [...new Set(Object.values(GOVERNORATE_REGION))]

/**
 * Anything that is not exactly one of the codes, of whatever type, gives null.
 */
export const asGovernorate = (value: unknown): Governorate | null =>
  GOVERNORATE_CODES.find(code => code === value) ?? null

/** The governorate whose middle is closest, also for a position abroad. On this scale the earth is flat. */
export function nearestGovernorate(position: Position): Governorate {
  // A degree of longitude covers less ground away from the equator. At latitude 36.8 the factor is
  // about 0.8, and without it distances to the east and west would weigh too much.
  const narrowing = Math.cos((position.latitude * Math.PI) / 180)
  const distances = GOVERNORATE_CODES.map(code => {
    const { latitude, longitude } = places[code]
    // The squared distance is enough to find the smallest, so no root is taken. For 36.806, 10.182
    // tunis gives about 0.0007 and ariana about 0.0041, so tunis wins.
    return ((longitude - position.longitude) * narrowing) ** 2 + (latitude - position.latitude) ** 2
  })
  // The distances stand in the same order as the codes, so an index in one fits the other. On a
  // tie the earlier governorate in the table wins.
  return GOVERNORATE_CODES[distances.indexOf(Math.min(...distances))]
}
