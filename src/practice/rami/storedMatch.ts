/*
 * Describes with zod what a stored practice match must look like before it may be resumed. Each
 * field is checked by its own schema, and one failure refuses the whole match. Keys not listed
 * here are dropped from the result, so a new field of RamiMatch has to be added here too or it is
 * lost on reload.
 */
import { z } from 'zod'
import type { RamiMatch } from '@/games/rami/match'
import {
  ramiCardSchema,
  ramiDrawContextSchema,
  ramiHandsSchema,
  ramiLastMoveSchema,
  ramiMeldSchema,
  ramiRoundResultSchema,
  ramiRulesSnapshotSchema,
  ramiScoresSchema,
  ramiSeatListSchema,
} from '@/games/rami/matchSchema'

/**
 * Seats count from 0, so 3 is the last of four. Null does not pass; fields that may name no seat
 * add nullable() themselves.
 */
const seatSchema = z.int().min(0).max(3)

/** A practice match as the device kept it; one that fails is dealt anew, never half resumed. */
export const ramiStoredMatchSchema: z.ZodType<RamiMatch> = z.object({
  cleanTierceSeats: ramiSeatListSchema,
  createdAt: z.string(),
  dealerSeat: seatSchema,
  discardPile: z.array(ramiCardSchema),
  drawPile: z.array(ramiCardSchema),
  hands: ramiHandsSchema,
  id: z.string(),
  lastDiscardSeat: seatSchema.nullable(),
  lastMove: ramiLastMoveSchema.nullable(),
  melds: z.array(ramiMeldSchema),
  openedSeats: ramiSeatListSchema,
  // Games saved before the rising opening know no values.
  openingValues: ramiScoresSchema.default({}),
  roomId: z.string(),
  roundNumber: z.int().min(1),
  roundResult: ramiRoundResultSchema.nullable(),
  rules: ramiRulesSnapshotSchema,
  scores: ramiScoresSchema,
  status: z.enum(['playing', 'round_complete', 'finished']),
  turnDraw: ramiDrawContextSchema.nullable(),
  turnExpiresAt: z.string().nullable(),
  turnSeat: seatSchema.nullable(),
  turnStep: z.enum(['arrange', 'draw']),
  updatedAt: z.string(),
  version: z.int(),
  winnerSeat: seatSchema.nullable(),
})
