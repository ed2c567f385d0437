import { type BeloteMatch, isBeloteTurnPhase } from '../match'

/** How long a round's result has to be on screen before it counts as read. */
export const BELOTE_ROUND_RECAP_MS = 5000

type ScoredMatch = Pick<BeloteMatch, 'phase' | 'roundNumber' | 'roundResult'>
type Reading = {
  match: ScoredMatch | null
  /** The round's last trick is still on the table, and its result waits. */
  holding: boolean
  /** The latest round whose result the player has read, or was not there to see. */
  readThrough: number
}

/** `recap` is the round whose result is to be shown once more, `shown` the one whose result is on screen. */
export function recapRounds({ holding, match, readThrough }: Reading) {
  if (!match?.roundResult) return { recap: null, shown: null }
  const { phase, roundNumber } = match
  if (phase === 'round_complete') return { recap: null, shown: holding ? null : roundNumber }
  const last = roundNumber - 1
  const recap = isBeloteTurnPhase(phase) && last > readThrough ? last : null
  return { recap, shown: recap }
}

export const recapWaitMs = (shownSince: number, now: number): number =>
  Math.max(0, shownSince + BELOTE_ROUND_RECAP_MS - now)
