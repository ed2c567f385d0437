import { WEEKLY_AWARDS } from '@/model/points/economy'
import { sendPush } from '../notifications/pushes'
import type { Call } from '../state/call'
import type { Database } from '../state/database'
import { dayInTunis, movePoints } from './gamePoints'

const DAY = 86_400_000

export const WEEK_MS = 7 * DAY

/** A week begins with Monday in Tunis. `start` is that day's date, `endsAt` an instant. */
export function weekInTunis(now: Date) {
  const daysSinceMonday = (new Date(dayInTunis(now).today).getUTCDay() + 6) % 7
  const monday = now.getTime() - daysSinceMonday * DAY
  return {
    start: dayInTunis(new Date(monday)).today,
    endsAt: dayInTunis(new Date(monday + 6 * DAY)).nextClaimAt,
  }
}

/** Counts what a player has won at a table towards the week's board. */
export function countWinnings(db: Database, playerId: string, points: number, now = new Date()) {
  if (points === 0) return
  db.insert(
    'week_points',
    { user_id: playerId, week_start: weekInTunis(now).start, points, reached_at: now.toISOString() },
    '(user_id, week_start) do update set points = points + excluded.points, reached_at = excluded.reached_at',
  )
}

/** The best of a week. Of two with the same points, the one who had them first is ahead. */
export const weekLeaders = (db: Database, weekStart: string, limit: number) =>
  db.all<{ rank: number; user_id: string; week_points: number }>(
    `select row_number() over (order by points desc, reached_at, username) as rank,
       user_id, username, coalesce(display_name, username) as display_name, avatar_color, avatar_url,
       points as week_points
     from week_points join profiles on id = user_id
     where week_start = $weekStart order by rank limit $limit`,
    { weekStart, limit },
  )

/** Pays the first three of each week that is over, also of one that ended while the server was off. */
export function awardPastWeeks(call: Call) {
  const { db } = call
  const past = db.all<{ week_start: string }>(
    'select distinct week_start from week_points where week_start < $start',
    weekInTunis(new Date()),
  )
  for (const { week_start } of past) {
    for (const { rank, user_id, week_points } of weekLeaders(db, week_start, WEEKLY_AWARDS.prizes.length)) {
      const prize_points = WEEKLY_AWARDS.prizes[rank - 1]
      db.insert('weekly_awards', { user_id, week_start, place: rank, prize_points, week_points })
      movePoints(call, user_id, prize_points)
      sendPush(call, user_id, { kind: 'weekly_award', values: { place: rank, points: prize_points } })
    }
    db.run('delete from week_points where week_start = $week_start', { week_start })
  }
}
