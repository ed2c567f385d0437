import type { z } from 'zod'

/** Who sits at a match of any game, and whose turn it is. Belote has a phase where the others have a status. */
export type SeatedMatch = {
  hands: Record<string, readonly unknown[]>
  dealerSeat: number
  turnSeat: number | null
  seats?: readonly number[]
  status?: string
  phase?: string
}

/** Whether a saved match can be played on at a table of this size. Its schema alone does not tell. */
export function fitsTable(match: SeatedMatch, players: number): boolean {
  const { hands, dealerSeat, turnSeat } = match
  const seats = Array.from({ length: players }, (_, seat) => seat)
  const areAllSeats = (found: readonly (number | string)[]) => found.join() === seats.join()
  if (!areAllSeats(Object.keys(hands)) || !areAllSeats(match.seats ?? seats) || !seats.includes(dealerSeat))
    return false

  const stage = match.status ?? match.phase
  if (stage === 'round_complete' || stage === 'finished') return true
  return turnSeat !== null && seats.includes(turnSeat) && hands[turnSeat].length > 0
}

/** Null for a stored match that fails its schema or does not fit its table: that is no saved game. */
export function readSavedMatch<Match extends SeatedMatch>(
  schema: z.ZodType<Match>,
  stored: unknown,
  players: number,
): Match | null {
  const match = schema.safeParse(stored).data
  return match && fitsTable(match, players) ? match : null
}
