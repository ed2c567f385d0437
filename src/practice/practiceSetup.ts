import { z } from 'zod'
import type { GameRuleSet } from '@/model/gameRoom'
import type { GameKey } from '@/model/games'
import { defaultLaunchRules, getPlayerCountOptions } from '@/model/launchDefaults'
import { botDifficulties, type BotDifficulty, botRosterSize, defaultBotDifficulty } from './difficulty'

/** What a practice table is dealt from. */
export type PracticeSetup = {
  difficulty: BotDifficulty
  /** Who plays on the player's side, by place in the roster; absent at tables without partners. */
  partnerBotIndex?: number
  /** The player included. */
  players: number
  rules: GameRuleSet
}

export const toBotDifficulty = (value: unknown): BotDifficulty =>
  botDifficulties.find(difficulty => difficulty === value) ?? defaultBotDifficulty

/** A setup as the device kept it. Only a table size that makes no sense spoils the whole. */
export const practiceSetupSchema = z.object({
  difficulty: z.unknown().optional().transform(toBotDifficulty),
  partnerBotIndex: z
    .int()
    .min(0)
    .max(botRosterSize - 1)
    .optional()
    .catch(undefined),
  players: z.coerce.number().int().min(2).max(10),
  rules: z.record(z.string(), z.union([z.boolean(), z.number(), z.string(), z.null()])).catch({}),
})

export const readPracticeSetup = (stored: unknown): PracticeSetup | null =>
  practiceSetupSchema.safeParse(stored).data ?? null

/** Belote has four seats, whatever a stored setup says. */
export const withFixedSeats = (game: GameKey, setup: PracticeSetup): PracticeSetup =>
  game === 'belote' ? { ...setup, players: 4 } : setup

export const practicePlayerCount = (game: GameKey): number =>
  game === 'w7ayda' ? 4 : getPlayerCountOptions(game)[0]

/** For a table that is opened before its player has ever set one up. */
export function practiceFallbackSetup(game: GameKey): PracticeSetup {
  const players = practicePlayerCount(game)
  return { difficulty: defaultBotDifficulty, players, rules: defaultLaunchRules(game, players) }
}
