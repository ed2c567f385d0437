import { skipToken, useQuery } from '@tanstack/react-query'
import { backendClient } from '@/core/backendClient'
import { LEADERBOARD_SIZE, parseLeaderboard, parseWeeklyAwards, parseWeeklyLeaderboard } from './leaderboard'

const BOARD_FRESH_MS = 60_000
const AWARDS_FRESH_MS = 300_000

export const rankingKeys = {
  all: ['ranking'],
  leaderboard: () => ['ranking', 'game-points'],
  weekly: () => ['ranking', 'week'],
  awards: (userId = 'guest') => ['ranking', 'awards', userId],
}

/** The backend has no such procedure: its REST layer says so with the one code, its database with the other. */
export const isMissingRpc = (error: unknown) =>
  typeof error === 'object' &&
  error !== null &&
  'code' in error &&
  (error.code === 'PGRST202' || error.code === '42883')

const retryUnlessMissing = (retries: number, error: unknown) => retries < 2 && !isMissingRpc(error)

async function read(procedure: string, args: object, signal: AbortSignal): Promise<unknown> {
  const { data, error } = await backendClient.rpc(procedure, args).abortSignal(signal)
  if (error) throw error
  return data
}

export const useLeaderboard = () =>
  useQuery({
    queryKey: rankingKeys.leaderboard(),
    queryFn: ({ signal }) =>
      read('top_game_points_leaderboard', { p_limit: LEADERBOARD_SIZE }, signal).then(parseLeaderboard),
    staleTime: BOARD_FRESH_MS,
  })

export const useWeeklyLeaderboard = () =>
  useQuery({
    queryKey: rankingKeys.weekly(),
    queryFn: ({ signal }) =>
      read('weekly_game_points_leaderboard', { p_limit: LEADERBOARD_SIZE }, signal).then(
        parseWeeklyLeaderboard,
      ),
    staleTime: BOARD_FRESH_MS,
    retry: retryUnlessMissing,
  })

export const useWeeklyAwards = (userId: string | undefined) =>
  useQuery({
    queryKey: rankingKeys.awards(userId),
    queryFn: userId
      ? ({ signal }) => read('read_weekly_awards', { p_user_id: userId }, signal).then(parseWeeklyAwards)
      : skipToken,
    staleTime: AWARDS_FRESH_MS,
    retry: retryUnlessMissing,
  })
