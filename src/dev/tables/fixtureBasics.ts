import type { StepResult } from '@/games/stepResult'

/** The time so many seconds after `now`, as the servers write it. */
export const at = (now: number, seconds = 0): string => new Date(now + seconds * 1000).toISOString()

/** `bySeat(5, 3)` gives seat 0 the five and seat 1 the three. */
export const bySeat = <Value>(...values: Value[]): Record<string, Value> =>
  Object.fromEntries(values.entries())

/** Throws when the rules refuse a fixture's step. */
export function dealtMatch<Match>(step: StepResult<Match>): Match {
  if (!step.ok) throw new Error(step.message)
  return step.match
}
