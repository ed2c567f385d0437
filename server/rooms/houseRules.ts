/*
 * Turns rules of unknown shape into a checked rule set, or refuses them with INVALID_RULES,
 * whatever made the normalizing fail.
 */
import type { GameRuleSet } from '@/model/gameRoom'
import type { GameKey } from '@/model/games'
import { normalizeGameRules } from '@/model/roomRules'
import { Refusal } from '../state/call'

/** Validates house rules for this game and table size. */
export function checkRules(game: GameKey, rules: unknown, players: number): GameRuleSet {
  let checked: GameRuleSet
  try {
    checked = normalizeGameRules(game, rules as GameRuleSet)
  } catch {
    throw new Refusal('INVALID_RULES')
  }
  // Rules that name no player count fit a table of any size.
  if ((checked.players ?? players) !== players) throw new Refusal('INVALID_RULES')
  return checked
}
