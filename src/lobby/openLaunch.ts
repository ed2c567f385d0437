/*
 * Takes a player to the launch screen of a game, or to the sign-in with that screen as the return
 * path. The cafe attribution travels as parameters on both routes, so it is not lost by signing
 * in.
 */
import { router } from 'expo-router'
import { buildReturnPath, goToSignIn } from '@/core/returnPath'
import type { GameKey } from '@/model/games'
import { requireOnline } from '@/ui/feedback/requireOnline'
import { type CafeAttribution, cafeAttributionParams } from './cafeAttribution'

type Options = { cafe?: CafeAttribution | null; signedIn: boolean }

/** Opens the screen on which a game's private table is set up. */
export function openLaunch(game: GameKey, { cafe = null, signedIn }: Options) {
  if (!requireOnline()) return
  const params = cafeAttributionParams(cafe)
  if (signedIn) router.navigate({ pathname: '/games/[game]/launch', params: { game, ...params } })
  else goToSignIn(buildReturnPath(`/games/${game}/launch`, params))
}
