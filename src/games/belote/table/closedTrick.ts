import type { BeloteMatch } from '../match'
import type { BeloteTrick } from '../matchSchema'

/** The trick that the last play completed, and when. */
export function beloteClosedTrick(match: BeloteMatch | null): { trick: BeloteTrick; stamp: string } | null {
  const trick = match?.completedTricks.at(-1)
  const action = match?.lastAction
  if (!trick || action?.kind !== 'play' || !action.events.includes('trick_end')) return null
  return { trick, stamp: action.timestamp }
}
