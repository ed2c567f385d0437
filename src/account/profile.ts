/*
 * Loads the signed-in player's profile, statistics and match history through React Query. Each
 * hook puts the user id into its key, so one player's cached data isn't shown to another, and
 * stays disabled until there is a user. The fetchers throw on a backend error, which the query
 * then reports, and hand the raw rows to the parsers. The query's abort signal goes along with
 * each request.
 */
import { useInfiniteQuery, useQuery } from '@tanstack/react-query'
import { useAuth } from '@/core/auth'
import { backendClient } from '@/core/backendClient'
import { throwIfError } from '@/core/errors'
import { callProcedure } from '@/core/procedures'
import type { GameKey } from '@/model/games'
import { mergeGameStats, tableStatsGames } from './gameStats'
import { historyArgs, type HistoryCursor, parseHistoryPage } from './matchHistory'
import { parseProfile, type PlayerProfile, profileFallbackName } from './playerProfile'

/** Everything that the application keeps of the player's own data lies under these keys. */
export const profileKeys = {
  all: ['profile'],
  me: (userId = 'guest') => ['profile', 'me', userId],
  stats: (userId = 'guest') => ['profile', 'stats', userId],
  history: (userId = 'guest', game: GameKey) => ['profile', 'history', userId, game],
}

/**
 * Gives null when the player has no profile row yet, and throws when the request fails or the row
 * can't be read.
 */
export async function fetchMyProfile(
  userId: string,
  fallbackName: string,
  signal: AbortSignal,
): Promise<PlayerProfile | null> {
  const { data, error } = await backendClient
    .from('profiles')
    .select('id, username, display_name, avatar_color, avatar_url, role')
    .eq('id', userId)
    .abortSignal(signal)
    .maybeSingle()
  throwIfError(error)
  return data && parseProfile(data, fallbackName)
}

export function useMyProfile() {
  const { user } = useAuth()
  return useQuery({
    queryKey: profileKeys.me(user?.id),
    // `user!` relies on `enabled` below, which keeps the query from starting while nobody is
    // signed in.
    queryFn: ({ signal }) => fetchMyProfile(user!.id, profileFallbackName(user!.email), signal),
    enabled: user !== null,
  })
}

async function fetchTableStats(userId: string, signal: AbortSignal) {
  const { data, error } = await backendClient
    .from('game_stats')
    .select('game_key, games_played, wins, points, current_streak, best_streak')
    .eq('user_id', userId)
    .in('game_key', tableStatsGames)
    .abortSignal(signal)
  throwIfError(error)
  return data
}

async function fetchGameStats(userId: string, signal: AbortSignal) {
  // The three sources are asked side by side, and one failure fails the whole query, so partial
  // figures are not passed off as complete.
  const [tableRows, rami, w7ayda] = await Promise.all([
    fetchTableStats(userId, signal),
    callProcedure('my_rami_profile_stats', {}, { signal }),
    callProcedure('my_w7ayda_profile_stats', {}, { signal }),
  ])
  return mergeGameStats({ tableRows, rami, w7ayda })
}

export function useMyGameStats() {
  const { user } = useAuth()
  return useQuery({
    queryKey: profileKeys.stats(user?.id),
    queryFn: ({ signal }) => fetchGameStats(user!.id, signal),
    enabled: user !== null,
  })
}

/** The games of one player, newest first, a page at a time. */
export function useMatchHistory(game: GameKey) {
  const { user } = useAuth()
  return useInfiniteQuery({
    queryKey: profileKeys.history(user?.id, game),
    queryFn: async ({ pageParam, signal }) => {
      // The game is needed twice: to choose the matches, and to label rows that name no known
      // game.
      const data = await callProcedure('my_game_match_history', historyArgs(game, pageParam), { signal })
      return parseHistoryPage(data, game)
    },
    initialPageParam: null as HistoryCursor | null,
    // A null cursor tells React Query that there is no further page.
    getNextPageParam: page => page.nextCursor,
    enabled: user !== null,
  })
}
