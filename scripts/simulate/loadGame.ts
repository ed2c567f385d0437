/*
 * Imports only the game that is asked for, by building the path from its key.
 */
import type { GameKey } from '@/model/games'
import type { SimulatedGame } from './simulatedGame'
import type { GameFile } from './tables'

export const loadGame = async (key: GameKey): Promise<GameFile> => ({
  key,
  game: ((await import(/* @vite-ignore */ `./${key}.ts`)) as { default: SimulatedGame }).default,
})
