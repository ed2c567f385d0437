import { createHash } from 'node:crypto'
import { GAME_POINTS } from '@/model/points/economy'
import { tellPlayer } from '../realtime/appEvents'
import { type Call, Refusal } from '../state/call'
import type { Database } from '../state/database'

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

/** What the next daily claim brings: drawn anew each day, and known beforehand. */
function claimPoints(playerId: string, day: string) {
  const draw = createHash('sha256')
    .update(playerId + day)
    .digest()
    .readUInt32BE()
  const { min, max } = GAME_POINTS.dailyClaim
  return min + (draw % (max - min + 1))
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

/** Grants the day's points once. Asking again is no error: the first answer may have been lost. */
export function claimDailyPoints(call: Call, playerId: string) {
  const { claimedToday, nextClaimPoints, today } = readGamePoints(call.db, playerId)
  if (!claimedToday) {
    call.db.run('update game_points set claimed_on = $today where user_id = $playerId', { playerId, today })
    movePoints(call, playerId, nextClaimPoints)
  }
  const claimedPoints = claimedToday ? null : nextClaimPoints
  return { ...readGamePoints(call.db, playerId), claimed: !claimedToday, claimedPoints }
}

/** Adds points to a player's balance, or takes them when there are enough. */
export function movePoints(call: Call, playerId: string, points: number) {
  if (points === 0) return
  const moved = call.db.run(
    'update game_points set balance = balance + $points where user_id = $playerId and balance + $points >= 0',
    { playerId, points },
  )
  if (!moved) throw new Refusal('INSUFFICIENT_GAME_POINTS')
  tellPlayer(call, playerId, 'balance')
}
