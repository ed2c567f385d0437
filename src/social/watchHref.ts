import type { Href } from 'expo-router'
import type { Friendship } from './socialSnapshot'
import { spectateGame, type SpectateRequest } from './watchRequests'

/** The friend's table, seen from behind the chairs. */
export const watchHref = (request: SpectateRequest, friends: readonly Friendship[]): Href => ({
  pathname: '/table/[game]/[code]',
  params: { game: spectateGame(request, friends), code: request.roomCode, spectate: '1' },
})
