import { useMutation, useQuery } from '@tanstack/react-query'
import { useAuth } from '@/core/auth'
import { backendClient } from '@/core/backendClient'
import { throwIfError } from '@/core/errors'
import { callProcedure, firstRow } from '@/core/procedures'
import { queryClient } from '@/core/queryClient'
import type { GameKey } from '@/model/games'
import { type LaunchPreferences, resolveLaunchPreferences } from '@/model/launchDefaults'
import { rereadRoomsAndPoints } from '@/model/rooms/rereadRoomsAndPoints'
import type { LaunchInput } from './launchPlan'

export const launchKeys = {
  all: ['launch'],
  preferences: (userId = 'guest', game: GameKey) => ['launch', 'preferences', userId, game],
}

type LaunchRequest = { requestId: string; input: LaunchInput }

async function launchRoom({ requestId, input }: LaunchRequest): Promise<{ code: string }> {
  const data = await callProcedure('launch_room', { p_input: input, p_request_id: requestId })
  const room = firstRow<{ code: string }>(data)
  if (!room?.code) throw new Error('launch_room returned no table.')
  return room
}

/** Opens a private table with the player at its first seat. */
export function useLaunchRoom() {
  const { user } = useAuth()
  return useMutation({
    mutationKey: ['launch', 'room'],
    mutationFn: launchRoom,
    onSettled: (_room, _error, { input: { game, rules, targetPlayers } }) => {
      rereadRoomsAndPoints(user?.id)
      // The wizard may close now, which cancels the read below: the next one starts from what is written here. So it
      // does after a failure, for only the answer may have been lost.
      const launched: LaunchPreferences = { game, rules, targetPlayers }
      queryClient.setQueryData(launchKeys.preferences(user?.id, game), launched)
      void queryClient.invalidateQueries({ queryKey: launchKeys.all })
    },
  })
}

/** Fails when a read does: a launch from the defaults would store them over the player's saved house rules. */
async function fetchLaunchPreferences(
  userId: string,
  game: GameKey,
  signal: AbortSignal,
): Promise<LaunchPreferences> {
  const [saved, presets] = await Promise.all([
    backendClient
      .from('game_launch_preferences')
      .select('target_players, rules')
      .eq('user_id', userId)
      .eq('game_key', game)
      .abortSignal(signal)
      .maybeSingle(),
    backendClient
      .from('game_rule_presets')
      .select('rules')
      .eq('user_id', userId)
      .eq('game_key', game)
      .eq('is_default', true)
      .order('updated_at', { ascending: false })
      .limit(1)
      .abortSignal(signal),
  ])
  throwIfError(saved.error ?? presets.error)
  return resolveLaunchPreferences(game, saved.data, presets.data?.[0]?.rules)
}

export function useLaunchPreferences(game: GameKey) {
  const { user } = useAuth()
  return useQuery({
    queryKey: launchKeys.preferences(user?.id, game),
    queryFn: ({ signal }) => fetchLaunchPreferences(user!.id, game, signal),
    enabled: user !== null,
    staleTime: 300_000,
    retry: 1,
  })
}
