import type { GameRuleSet } from '@/model/gameRoom'
import type { GameKey } from '@/model/games'
import { normalizeGameRules } from '@/model/roomRules'
import { Refusal } from '../state/call'

/** Lets house rules pass that a table of this game and size can be played by. */
export function checkRules(game: GameKey, rules: unknown, players: number): GameRuleSet {
  let checked: GameRuleSet
  try {
    checked = normalizeGameRules(game, rules as GameRuleSet)
  } catch {
    throw new Refusal('INVALID_RULES')
  }
  if ((checked.players ?? players) !== players) throw new Refusal('INVALID_RULES')
  return checked
}
