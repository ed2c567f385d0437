import { z } from 'zod'
import type { GameKey } from '@/model/games'
import type { KeyValueStore } from '@/platform/keyValueStore'
import { parseJson } from '@/platform/storedJson'
import { type PracticeSetup, practiceSetupSchema, readPracticeSetup, withFixedSeats } from './practiceSetup'

export const PRACTICE_STORAGE_VERSION = 1

export const practiceGameKey = (game: GameKey) => `Tarvelo:practice:${game}`
export const practiceSetupKey = (game: GameKey) => `Tarvelo:practice-setup:${game}`

export type SavedPracticeGame = { match: unknown; setup: PracticeSetup; version: number }

const savedGameSchema: z.ZodType<SavedPracticeGame> = z.object({
  match: z.unknown(),
  setup: practiceSetupSchema,
  version: z.literal(PRACTICE_STORAGE_VERSION),
})

/** `unreachable`: the device did not answer, so there may well be a game. */
export type StoredGame =
  | { kind: 'saved'; game: SavedPracticeGame }
  | { kind: 'none' }
  | { kind: 'unreachable' }

/** Nothing here rejects. A write answers whether the device took it. */
export type PracticeStorage = {
  loadSetup: (game: GameKey) => Promise<PracticeSetup | null>
  saveSetup: (game: GameKey, setup: PracticeSetup) => Promise<boolean>
  loadGame: (game: GameKey) => Promise<StoredGame>
  saveGame: (game: GameKey, setup: PracticeSetup, match: unknown) => Promise<boolean>
  /** Deletes the saved game. The next table deals anew even if the deletion fails. */
  clearGame: (game: GameKey) => Promise<boolean>
  /** How often the saved game was written or deleted in this run, counted as soon as it is asked for. */
  changes: (game: GameKey) => number
}

/**
 * The practice records of the device. The application has one such storage, and each game in it one queue,
 * so that a save still under way when its table is left comes before whatever the next screen asks for.
 */
export function createPracticeStorage(store: KeyValueStore): PracticeStorage {
  const queues = new Map<GameKey, Promise<unknown>>()
  const givenUp = new Set<GameKey>()
  const chosenSetups = new Map<GameKey, PracticeSetup>()
  const changes = new Map<GameKey, number>()

  function inTurn<Answer>(game: GameKey, step: () => Promise<Answer>): Promise<Answer> {
    const answer = (queues.get(game) ?? Promise.resolve()).then(step)
    queues.set(game, answer)
    return answer
  }

  function change(game: GameKey, step: () => Promise<boolean>) {
    changes.set(game, (changes.get(game) ?? 0) + 1)
    return inTurn(game, step)
  }

  return {
    loadSetup: game =>
      inTurn(game, async () => {
        const chosen = chosenSetups.get(game)
        if (chosen) return chosen
        const text = await store.getItem(practiceSetupKey(game)).catch(() => null)
        const setup = readPracticeSetup(parseJson(text))
        return setup && withFixedSeats(game, setup)
      }),

    saveSetup: (game, setup) =>
      inTurn(game, () => {
        // What the player chose counts for this run even if the device refuses to keep it.
        chosenSetups.set(game, setup)
        return succeeds(store.setItem(practiceSetupKey(game), JSON.stringify(setup)))
      }),

    loadGame: game =>
      inTurn(game, async () => {
        if (givenUp.has(game)) return { kind: 'none' }
        try {
          const saved = savedGameSchema.safeParse(parseJson(await store.getItem(practiceGameKey(game))))
          if (!saved.success) return { kind: 'none' }
          return { kind: 'saved', game: { ...saved.data, setup: withFixedSeats(game, saved.data.setup) } }
        } catch {
          return { kind: 'unreachable' }
        }
      }),

    saveGame: (game, setup, match) => {
      const record: SavedPracticeGame = { match, setup, version: PRACTICE_STORAGE_VERSION }
      return change(game, async () => {
        const kept = await succeeds(store.setItem(practiceGameKey(game), JSON.stringify(record)))
        // Else the device may still hold the game that was given up.
        if (kept) givenUp.delete(game)
        return kept
      })
    },

    clearGame: game =>
      change(game, () => {
        givenUp.add(game)
        return succeeds(store.removeItem(practiceGameKey(game)))
      }),

    changes: game => changes.get(game) ?? 0,
  }
}

const succeeds = (write: Promise<void>): Promise<boolean> =>
  write.then(
    () => true,
    () => false,
  )
