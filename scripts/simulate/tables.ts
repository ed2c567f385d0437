import { seededRandom } from '@/games/seededRandom'
import type { GameRoom } from '@/model/gameRoom'
import type { GameKey } from '@/model/games'
import { getPlayerCountOptions } from '@/model/launchDefaults'
import { botDifficulties, type BotDifficulty } from '@/practice/difficulty'
import type { SimulatedTable } from './playMatch'
import { pick, type SimulatedGame } from './simulatedGame'

export type GameFile = { key: GameKey; game: SimulatedGame }

const ableBots = botDifficulties.filter(difficulty => difficulty !== 'easy')

/** A table with random house rules. The seed alone decides everything that happens at it. */
export function seatTable({ key, game }: GameFile, seed: number, players: number): SimulatedTable {
  const random = seededRandom(seed)
  const room: GameRoom = {
    id: 'simulated',
    game: key,
    targetPlayers: players,
    seats: Array.from({ length: players }, (_, seatIndex) => ({ seatIndex })),
    rules: { ...game.houseRules(players, random), players },
  }
  // Easy rami bots never close a round, so somebody at the table has to be better.
  const difficulties = room.seats.map((_, seat) => pick(seat === 0 ? ableBots : botDifficulties, random))
  return { seed, room, difficulties }
}

/** A table of any size, for bots of every kind. */
export const anyTable = (file: GameFile, seed: number): SimulatedTable =>
  seatTable(file, seed, pick(getPlayerCountOptions(file.key), seededRandom(seed ^ 0x5eed)))

/** The same table twice with the sides exchanged, so that good cards favour nobody. */
export const duel = (
  file: GameFile,
  seed: number,
  sides: [BotDifficulty, BotDifficulty],
): SimulatedTable[] => {
  const sizes = getPlayerCountOptions(file.key).filter(players => players % 2 === 0)
  const table = seatTable(file, seed, sizes[seed % sizes.length])
  return [0, 1].map(first => ({
    ...table,
    difficulties: table.room.seats.map(({ seatIndex }) => sides[(seatIndex + first) % 2]),
  }))
}
