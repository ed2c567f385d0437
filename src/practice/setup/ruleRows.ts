import type { GameKey } from '@/model/games'
import { type RuleFieldSpec, ruleFieldsFor, timerOptions } from '@/model/ruleFields'

/** A practice table lets its player set every rule, also those that are fixed online. */
export function practiceRuleRows(game: GameKey, players: number): RuleFieldSpec[] {
  const rows = ruleFieldsFor(game, players) ?? []
  if (game === 'belote') return [...rows, beloteTimer]
  return rows.map(row => (row.name === 'sevenZero' ? { ...row, label: 'Seven and Zero' } : row))
}

const beloteTimer: RuleFieldSpec = {
  kind: 'choice',
  name: 'turnSeconds',
  label: 'Turn timer',
  description: 'How long a player has to act; Off waits indefinitely.',
  options: timerOptions(10, 15, 20, 30, 45, 60),
}
