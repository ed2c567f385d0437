import { z } from 'zod'
import type { BeloteMatch } from '@/games/belote/match'
import {
  beloteAuctionSchema,
  beloteContractSchema,
  beloteDeclarationSchema,
  beloteHandsSchema,
  beloteLastActionSchema,
  beloteRoundResultSchema,
  beloteScoresSchema,
  beloteTrickSchema,
} from '@/games/belote/matchSchema'
import { teams } from '@/model/teams'

/** A practice match as the device kept it; one that fails is dealt anew, never half resumed. */
export const beloteStoredMatchSchema: z.ZodType<BeloteMatch> = z.object({
  auction: beloteAuctionSchema,
  belote: beloteDeclarationSchema,
  completedTricks: z.array(beloteTrickSchema),
  contract: beloteContractSchema.nullable(),
  createdAt: z.string(),
  currentTrick: beloteTrickSchema,
  dealerSeat: z.int(),
  hands: beloteHandsSchema,
  id: z.string(),
  lastAction: beloteLastActionSchema.nullable(),
  phase: z.enum(['bidding', 'contre_response', 'playing', 'round_complete', 'finished']),
  roomId: z.string(),
  roundNumber: z.int().min(1),
  roundPoints: beloteScoresSchema,
  roundResult: beloteRoundResultSchema.nullable(),
  scoringMode: z.enum(['simple', 'contre']),
  scores: beloteScoresSchema,
  targetScore: z.literal([0, 1000, 2000]),
  tricksWon: beloteScoresSchema,
  turnDurationSeconds: z.int(),
  turnExpiresAt: z.string().nullable(),
  turnSeat: z.int().nullable(),
  updatedAt: z.string(),
  version: z.int(),
  winnerTeam: z.enum(teams).nullable(),
})
