import { z } from 'zod'
import { lenient, liveMatchSchema, matchVersion, orNull } from '@/online/snapshot/liveMatch'
import { orElse } from '../../orElse'
import type { RamiMatch } from '../match'
import {
  ramiCardSchema,
  ramiDrawContextSchema,
  ramiHandsSchema,
  ramiLastMoveSchema,
  ramiMeldSchema,
  ramiOpenedSeatsSchema,
  ramiRoundResultSchema,
  ramiRulesSnapshotSchema,
  ramiScoresSchema,
  ramiSeatListSchema,
  type RamiTerminalResult,
} from '../matchSchema'

const ramiMatch = liveMatchSchema({
  version: matchVersion,
  status: z.enum(['playing', 'round_complete', 'finished']).catch('playing'),
  rules: ramiRulesSnapshotSchema,
  turnSeat: lenient.numberOrNull,
  turnStep: z.enum(['draw', 'arrange']).catch('draw'),
  turnDraw: orNull(ramiDrawContextSchema),
  hands: ramiHandsSchema,
  handCounts: lenient.handCounts,
  drawPile: z.array(ramiCardSchema),
  drawCount: lenient.numberOrNull,
  discardPile: z.array(ramiCardSchema),
  lastDiscardSeat: lenient.numberOrNull,
  melds: z.array(ramiMeldSchema),
  openedSeats: ramiOpenedSeatsSchema,
  // The answers to moves have these apart; reads and pushes tell them with the opened seats.
  openingValues: orElse(ramiScoresSchema, {}),
  cleanTierceSeats: ramiSeatListSchema,
  lastMove: orNull(ramiLastMoveSchema),
  scores: ramiScoresSchema,
  roundResult: orNull(ramiRoundResultSchema),
  winnerSeat: lenient.numberOrNull,
  createdAt: lenient.text,
}).transform((match): RamiMatch => {
  const openings = match.openedSeats.map(seat =>
    typeof seat === 'number' ? { seat, value: match.openingValues[seat] ?? 0 } : seat,
  )
  return {
    ...match,
    drawCount: match.drawCount ?? match.drawPile.length,
    openedSeats: openings.map(({ seat }) => seat),
    openingValues: Object.fromEntries(openings.map(({ seat, value }) => [seat, value])),
  }
})

/** Reads a match as the server sends it; null when it can't be shown. */
export const mapRamiSnapshot = (raw: unknown): RamiMatch | null => ramiMatch.safeParse(raw).data ?? null

/** The end of a match whose last steps this phone has missed. The cards stay as they were last seen. */
export const recoveredRamiMatch = (match: RamiMatch, terminal: RamiTerminalResult): RamiMatch => ({
  ...match,
  id: terminal.matchId,
  roundNumber: terminal.roundNumber,
  roundResult: terminal.result,
  scores: terminal.scores,
  winnerSeat: terminal.winnerSeat,
  status: 'finished',
  updatedAt: terminal.finishedAt,
  turnDraw: null,
  turnExpiresAt: null,
  turnSeat: null,
})
