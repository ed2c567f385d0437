/*
 * Looks up a café's tables and counter switches and judges whether a guest's phone is close
 * enough. A table is found by the token of its QR code and leads to its café. `judgePresence`
 * combines the café's position, its switches and the phone's report into one answer, and a café
 * without stored switches gets defaults.
 */
import { distanceKm } from '@/cafes/position'
import type { PresenceAnswer } from '@/ordering/presence/presence'
import { findCafe } from '../cafes/cafes'
import { cafeIdOf } from '../cafes/seedCafes'
import { Refusal } from '../state/call'
import type { Database } from '../state/database'

export type CafeTable = { id: string; cafe_id: string; label: string; qr_token: string }

export const findTable = (db: Database, token: string) =>
  db.get<CafeTable>('select * from cafe_tables where qr_token = $token', { token })

/**
 * For callers that cannot go on without a table: an unknown token ends the request with a refusal,
 * where `findTable` returns undefined.
 */
export function requireTable(db: Database, token: string): CafeTable {
  const table = findTable(db, token)
  if (!table) throw new Refusal('TABLE_NOT_FOUND')
  return table
}

export const tablesOf = (db: Database, cafeId: string) =>
  db.all<CafeTable>('select * from cafe_tables where cafe_id = $cafeId order by rowid', { cafeId })

/** A café's switches on the counter page. */
export type Counter = { paused: boolean; serves_anywhere: boolean }

/** The first café starts out serving guests wherever they are: nobody who tries the app sits in the medina. */
export const counterOf = (db: Database, cafeId: string): Counter =>
  db.get<Counter>('select paused, serves_anywhere from cafe_counters where cafe_id = $cafeId', {
    cafeId,
  }) ?? {
    paused: false,
    serves_anywhere: cafeId === cafeIdOf('zohra'),
  }

/**
 * The first call for a café adds its row and later ones overwrite both switches. From then on the
 * row takes the place of the defaults in `counterOf`.
 */
export const setCounter = (db: Database, cafe_id: string, counter: Counter) =>
  db.insert(
    'cafe_counters',
    { cafe_id, ...counter },
    '(cafe_id) do update set paused = excluded.paused, serves_anywhere = excluded.serves_anywhere',
  )

const CAFE_RADIUS_M = 100
const WORST_ACCURACY_M = 150

export type Whereabouts = {
  p_latitude: number | null
  p_longitude: number | null
  p_accuracy_m: number | null
}

/**
 * Stands for a phone that reports no position. `judgePresence` answers it with `unknown`, unless
 * the café is `unpinned`.
 */
export const nowhere: Whereabouts = { p_latitude: null, p_longitude: null, p_accuracy_m: null }

/** Whether a phone is at the café. One that may be, within its accuracy, counts as "uncertain". */
export function judgePresence(db: Database, cafeId: string, whereabouts: Whereabouts): PresenceAnswer {
  const { latitude, longitude } = findCafe(db, cafeId)!
  // The café is judged before the phone, so a guest who shares no position still gets `unpinned`
  // where distance does not matter.
  if (latitude === null || longitude === null || counterOf(db, cafeId).serves_anywhere) return 'unpinned'
  const { p_latitude, p_longitude, p_accuracy_m: accuracy } = whereabouts
  if (p_latitude === null || p_longitude === null || accuracy === null) return 'unknown'
  // A reading of exactly 150 m is still used. Beyond that, the margin added below would stretch
  // too far to mean much.
  if (accuracy > WORST_ACCURACY_M) return 'imprecise'

  const metres = 1000 * distanceKm({ latitude, longitude }, { latitude: p_latitude, longitude: p_longitude })
  if (metres <= CAFE_RADIUS_M) return 'inside'
  // With an accuracy of 50 m, a phone 100 m away is inside, one at 150 m is uncertain and one at
  // 151 m is outside.
  return metres <= CAFE_RADIUS_M + accuracy ? 'uncertain' : 'outside'
}
