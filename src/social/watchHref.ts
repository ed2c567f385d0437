import type { Href } from 'expo-router'
import type { Friendship } from './socialSnapshot'
import { spectateGame, type SpectateRequest } from './watchRequests'

/** The route of a friend's table, for a spectator. */
export const watchHref = (request: SpectateRequest, friends: readonly Friendship[]): Href => ({
  pathname: '/table/[game]/[code]',
  params: { game: spectateGame(request, friends), code: request.roomCode, spectate: '1' },
})
