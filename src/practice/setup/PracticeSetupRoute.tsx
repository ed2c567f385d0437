/*
 * Shows the setup form for an active game named in the route, keyed by its id so that another game
 * gets fresh form state.
 */
import { useLocalSearchParams } from 'expo-router'
import { getGame } from '@/model/games'
import { GameNotAvailable } from '../GameNotAvailable'
import { PracticeSetupScreen } from './PracticeSetupScreen'

export function PracticeSetupRoute() {
  const game = getGame(useLocalSearchParams<{ game: string }>().game)
  return game?.active ? <PracticeSetupScreen key={game.id} game={game} /> : <GameNotAvailable />
}
