/*
 * Words the Champs tab: titles, empty states, the week's caption and what a screen reader says.
 * The functions work from the view's facts and hold no state. The caption builds on the time left,
 * and the spoken entry on the spoken points.
 */
import { backendNow } from '@/core/backendTime'
import { t } from '@/messages'
import { WEEKLY_AWARDS } from '@/model/points/economy'
import { formatPoints } from '@/model/points/formatPoints'
import type { Board, ChampsTopView } from './champsView'
import { LEADERBOARD_SIZE, type LeaderboardEntry } from './leaderboard'

export const WON_THIS_WEEK = 'Won this week'

export function standingTitle({ signedIn, isPlayer, board, standing }: ChampsTopView) {
  // Being signed out and not being a player are settled first, so the standing is read for players
  // only.
  if (!signedIn) return 'Sign in to climb the board'
  if (!isPlayer) return 'Players by game points'
  const week = board === 'week'
  switch (standing.kind) {
    case 'ranked':
      return week ? "In this week's race" : 'You are on the board'
    case 'outside':
    case 'unlisted':
      return `Not in the top ${LEADERBOARD_SIZE} yet`
    case 'empty':
      return week ? 'Win a table to join' : 'Not on the board yet'
    case 'balance':
    // The board has not been read in either case, so the title claims nothing about a place.
    case 'unknown':
      return week ? "This week's race" : t('points.balanceLabel')
  }
}

/** In place of the list below the podium. */
export function emptyListTitle(board: Board, podiumTaken: boolean) {
  if (board === 'all') return podiumTaken ? 'Nobody else holds game points yet.' : t('champs.empty')
  return podiumTaken
    ? 'Nobody else has won at a table this week yet.'
    : 'Nobody has won at a table this week yet. Win one to lead the race.'
}

/** In its two largest units. Null for an end that is unknown or past. */
export function weekLeft(endsAt: string | null, now: number): string | null {
  // An end that cannot be read parses to NaN, which survives the subtraction and is caught below.
  const left = Date.parse(endsAt ?? '') - backendNow(now)
  if (Number.isNaN(left) || left <= 0) return null
  const minutes = Math.floor(left / 60_000)
  const hours = Math.floor(minutes / 60)
  if (hours >= 24) return `${Math.floor(hours / 24)}d ${hours % 24}h`
  // 90 minutes read 1h 30m. The last 30 seconds floor to 0 minutes and are raised to 1m, as the
  // week is not over yet.
  return hours > 0 ? `${hours}h ${minutes % 60}m` : `${Math.max(1, minutes)}m`
}

export function weekCaption(endsAt: string | null, now: number) {
  const prizes = `Top 3 win ${WEEKLY_AWARDS.prizes.join(', ')} game pts`
  // The spaces within the time left do not break, so a narrow screen wraps the caption before it,
  // not inside it.
  const left = weekLeft(endsAt, now)
  return left ? `${prizes} · ${`${left} left`.replaceAll(' ', '\u00a0')}` : prizes
}

export const spokenPoints = (points: number) => `${formatPoints(points)} ${t('points.gamePoints')}`

/** What a screen reader says of a player, after their place. */
export const spokenEntry = ({ displayName, gamePoints }: LeaderboardEntry, mine: boolean) =>
  [displayName, ...(mine ? [t('champs.you')] : []), spokenPoints(gamePoints)].join(', ')
