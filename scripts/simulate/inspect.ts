import { isDeepStrictEqual } from 'node:util'
import { deepFreeze } from '@/games/deepFreeze'
import type { SimulatedTable, Step } from './playMatch'
import type { SimulatedGame } from './simulatedGame'

/** One step in so many also goes through JSON and back, which costs more than the step itself. */
const STORED_EVERY = 150

/** What must hold after every step of every game. */
export const inspector =
  (game: SimulatedGame, { room, seed }: SimulatedTable) =>
  ({ number, before, after, again }: Step) => {
    deepFreeze(after)
    const fault = game.findFault(after, before, room)
    if (fault) throw new Error(fault)
    if (before === null || (seed + number) % STORED_EVERY !== 0) return

    const stored = plain(before)
    const restored = game.restore(stored)
    if (restored === null) throw new Error('The stored match is refused by its own schema.')
    if (!isDeepStrictEqual(plain(restored), stored)) throw new Error('The stored match comes back changed.')
    if (!isDeepStrictEqual(plain(again(restored)), plain(after))) {
      throw new Error('The stored match plays on differently.')
    }
  }

const plain = (match: unknown): unknown => JSON.parse(JSON.stringify(match))
