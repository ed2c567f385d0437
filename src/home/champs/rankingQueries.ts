/*
 * Holds the React Query hooks that read the all-time board, the weekly board and a player's
 * awards. Each one calls a backend procedure, hands it the query's abort signal and passes the
 * answer through a parser from `leaderboard`, so the cache holds parsed data and a parser that
 * throws fails the query.
 */
import { skipToken, useQuery } from '@tanstack/react-query'
import { isMissingRpc } from '@/core/errors'
import { callProcedure } from '@/core/procedures'
import { rereadInterval } from '@/model/points/rereadInterval'
import { LEADERBOARD_SIZE, parseLeaderboard, parseWeeklyAwards, parseWeeklyLeaderboard } from './leaderboard'

const BOARD_FRESH_MS = 60_000
const AWARDS_FRESH_MS = 300_000

/**
 * Keys match by their beginning, so `all` reaches both boards and everyone's awards.
 */
export const rankingKeys = {
  all: ['ranking'],
  leaderboard: () => ['ranking', 'game-points'],
  weekly: () => ['ranking', 'week'],
  awards: (userId = 'guest') => ['ranking', 'awards', userId],
}

/**
 * `retries` starts at 0, which allows two more tries after the first. A missing procedure fails at
 * once, as asking again would not help.
 */
const retryUnlessMissing = (retries: number, error: unknown) => retries < 2 && !isMissingRpc(error)

export const useLeaderboard = () =>
  useQuery({
    queryKey: rankingKeys.leaderboard(),
    queryFn: ({ signal }) =>
      callProcedure('top_game_points_leaderboard', { p_limit: LEADERBOARD_SIZE }, { signal }).then(
        parseLeaderboard,
      ),
    staleTime: BOARD_FRESH_MS,
  })

export const useWeeklyLeaderboard = () =>
  useQuery({
    queryKey: rankingKeys.weekly(),
    queryFn: ({ signal }) =>
      callProcedure('weekly_game_points_leaderboard', { p_limit: LEADERBOARD_SIZE }, { signal }).then(
        parseWeeklyLeaderboard,
      ),
    staleTime: BOARD_FRESH_MS,
    // Without a known end of the week there is nothing to time a reread by, so polling stays off.
    refetchInterval: ({ state: { data } }) => (data?.endsAt ? rereadInterval(data.endsAt) : false),
    retry: retryUnlessMissing,
  })

export const useWeeklyAwards = (userId: string | undefined) =>
  useQuery({
    queryKey: rankingKeys.awards(userId),
    queryFn: userId
      ? ({ signal }) =>
          callProcedure('read_weekly_awards', { p_user_id: userId }, { signal }).then(parseWeeklyAwards)
      : skipToken,
    staleTime: AWARDS_FRESH_MS,
    retry: retryUnlessMissing,
  })
