/*
 * Turns a player's weekly awards into a summary sentence and a medal count for each place. The
 * list must start with the latest award, as the summary takes its first entry for the last win.
 */
import { MONTHS } from '@/account/matchHistory'
import { WEEKLY_AWARDS } from '@/model/points/economy'
import { placeCounts, type WeeklyAward } from '../champs/leaderboard'

/**
 * Place 1 is at index 0, the same order in which the counts are read below.
 */
const MEDALS = ['🥇', '🥈', '🥉']

/** Read at noon of the phone's own time, the date is the same day in every zone. */
function weekDate(weekStart: string) {
  // A date and time without a zone is read as local time, so "2026-11-09" gives "Nov 9". A text
  // that makes no valid date has NaN as its time and is returned unchanged.
  const day = new Date(`${weekStart}T12:00:00`)
  return Number.isNaN(day.getTime()) ? weekStart : `${MONTHS[day.getMonth()]} ${day.getDate()}`
}

export function awardSummary(awards: WeeklyAward[]) {
  const latest = awards.at(0)
  if (!latest) {
    const [first, second, third] = WEEKLY_AWARDS.prizes
    return `Finish a week in Champs' top 3 for ${first}, ${second} or ${third} game points.`
  }
  const times = `${awards.length} ${awards.length === 1 ? 'time' : 'times'}`
  const last = `#${latest.place}, week of ${weekDate(latest.weekStart)}, +${latest.prizePoints} game points`
  return `Top 3 of the week ${times}. Last: ${last}.`
}

/**
 * An empty array drops a place without wins while the index still counts it, so counts of 2, 0 and
 * 1 give gold and bronze.
 */
export const medalCounts = (awards: WeeklyAward[]) =>
  placeCounts(awards).flatMap((count, index) => (count > 0 ? [`${MEDALS[index]} ×${count}`] : []))
