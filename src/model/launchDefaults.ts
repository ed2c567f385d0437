import type { GameRuleSet } from './gameRoom'
import { defaultRuleSets, type GameKey } from './games'
import { normalizeGameRules } from './roomRules'
import { withPlayers } from './ruleFields'

const playerCounts: Record<GameKey, readonly number[]> = {
  belote: [4],
  chkobba: [2, 4],
  rami: [2, 3, 4],
  w7ayda: [2, 3, 4, 5, 6, 7, 8, 9, 10],
}

/** The table sizes of a game in the order offered; the first one stands in for a size it doesn't have. */
export const getPlayerCountOptions = (game: GameKey): readonly number[] => playerCounts[game]

export function validPlayerCount(game: GameKey, value: unknown): number {
  const options = getPlayerCountOptions(game)
  return options.find(players => players === Number(value)) ?? options[0]
}

export const defaultLaunchRules = (game: GameKey, players: number): GameRuleSet =>
  normalizeGameRules(game, { ...defaultRuleSets[game], players })

/** A row of the player's saved launch choices; its fields are as the player's older app left them. */
export type SavedLaunchPreference = { target_players?: unknown; rules?: unknown }

export type LaunchPreferences = { game: GameKey; rules: GameRuleSet; targetPlayers: number }

/** Where a new table starts: the player's last choices, else their preset, else the house's defaults. */
export function resolveLaunchPreferences(
  game: GameKey,
  saved: SavedLaunchPreference | null | undefined,
  presetRuleSet: unknown,
): LaunchPreferences {
  const rules = launchRules(game, [saved?.rules, presetRuleSet].find(isRuleSet))
  const targetPlayers = validPlayerCount(game, saved?.target_players ?? rules.players)
  return { game, rules: withPlayers(game, rules, targetPlayers), targetPlayers }
}

/** The rules checked and completed, or the house's defaults where there are none or they no longer pass. */
export function launchRules(game: GameKey, source?: GameRuleSet): GameRuleSet {
  if (source) {
    try {
      return normalizeGameRules(game, source)
    } catch {
      // Rules that an older version saved may no longer be allowed; the defaults always are.
    }
  }
  return defaultLaunchRules(game, validPlayerCount(game, defaultRuleSets[game].players))
}

const isRuleSet = (value: unknown): value is GameRuleSet =>
  typeof value === 'object' && value !== null && !Array.isArray(value)
