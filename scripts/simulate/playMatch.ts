import { seededRandom } from '@/games/seededRandom'
import type { GameRoom } from '@/model/gameRoom'
import type { BotDifficulty } from '@/practice/difficulty'
import type { SimulatedGame } from './simulatedGame'

/** Far beyond ten players and a stubborn draw pile; a match that gets here never ends. */
const MAX_STEPS = 100_000

export type SimulatedTable = { seed: number; room: GameRoom; difficulties: BotDifficulty[] }

export type Step = {
  number: number
  before: unknown
  after: unknown
  /** Takes the same step, with the same random numbers, from another copy of the match before it. */
  again: (before: unknown) => unknown
}

/** Plays from the first card to the winner. `inspect` sees every step and throws when something is wrong. */
export function playMatch(
  game: SimulatedGame,
  { seed, room, difficulties }: SimulatedTable,
  inspect?: (step: Step) => void,
) {
  let match: unknown = null
  for (let number = 1; number <= MAX_STEPS; number++) {
    const before = match
    const take = (from: unknown) => takeStep(game, from, room, difficulties, seed, number)
    try {
      match = take(before)
      inspect?.({ number, before, after: match, again: take })
    } catch (fault) {
      throw new Error(`${describe(fault)} (step ${number})`, { cause: fault })
    }
    if (game.isFinished(match)) return { steps: number, winners: game.winners(match) }
  }
  throw new Error(`After ${MAX_STEPS} steps nobody has won.`)
}

function takeStep(
  game: SimulatedGame,
  match: unknown,
  room: GameRoom,
  difficulties: BotDifficulty[],
  seed: number,
  number: number,
): unknown {
  // Every step has its own random source, so that one can be taken again without those before it.
  const chance = { random: seededRandom(seed * 7919 + number), now: clockAt(number) }
  if (match === null) return game.deal(room, chance)
  const seat = game.seatToAct(match)
  if (seat === null) return game.nextRound(match, room, chance)
  const move = game.chooseMove({ match, seat, room, difficulty: difficulties[seat], random: chance.random })
  return game.play(match, { move, seat, room, ...chance })
}

const clockAt = (step: number) => new Date(Date.UTC(2026, 0, 1) + step * 2000).toISOString()

const describe = (fault: unknown) => (fault instanceof Error ? fault.message : String(fault))
