import { createHash } from 'node:crypto'
import type { Database } from './database'

const HOUR = 3_600_000
const DAY = 24 * HOUR

/** A day lasts from midnight to midnight in Tunis, an hour before UTC, without summer time. */
export function dayInTunis(now: Date) {
  const midnight = Math.floor((now.getTime() + HOUR) / DAY) * DAY
  return {
    today: new Date(midnight).toISOString().slice(0, 10),
    nextClaimAt: new Date(midnight + DAY - HOUR).toISOString(),
  }
}

/** What the next daily claim brings: 100 to 200 points, drawn anew each day and known beforehand. */
function claimPoints(playerId: string, day: string) {
  const draw = createHash('sha256')
    .update(playerId + day)
    .digest()
    .readUInt32BE()
  return 100 + (draw % 101)
}

export function readGamePoints(db: Database, playerId: string) {
  const purse = db.get<{ balance: number; claimed_on: string | null }>(
    'select balance, claimed_on from game_points where user_id = $playerId',
    { playerId },
  )!
  const { today, nextClaimAt } = dayInTunis(new Date())
  const claimedToday = purse.claimed_on === today
  const claimDay = claimedToday ? dayInTunis(new Date(nextClaimAt)).today : today
  return {
    balance: purse.balance,
    claimedToday,
    nextClaimPoints: claimPoints(playerId, claimDay),
    today,
    nextClaimAt,
  }
}
