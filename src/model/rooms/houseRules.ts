import type { GameRuleSet } from '../gameRoom'
import { defaultLaunchRules } from '../launchDefaults'
import { normalizeGameRules } from '../roomRules'
import type { RoomSummary } from '../roomSummary'

/** A room's rules, complete and valid, as a form needs them. What can't be read starts from the defaults. */
export function editableRules({
  game,
  rules,
  targetPlayers,
}: Pick<RoomSummary, 'game' | 'rules' | 'targetPlayers'>): GameRuleSet {
  try {
    return normalizeGameRules(game, { ...rules, players: targetPlayers })
  } catch {
    return defaultLaunchRules(game, targetPlayers)
  }
}

/** The same text for the same rules, in whatever order they come. */
export const rulesFingerprint = (rules: GameRuleSet): string =>
  JSON.stringify(Object.entries(rules).toSorted(([a], [b]) => (a < b ? -1 : 1)))
