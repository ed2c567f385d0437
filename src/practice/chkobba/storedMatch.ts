/*
 * Checks a practice match read back from the device field by field and hands it on in the shape
 * the chkobba engine works with. Cards, hands, scores and the like are tested by schemas from the
 * game itself, the rest by plain types here. The transform runs only once all the fields have
 * passed, and it works out stats again from the table cards and the captured ones.
 */
import { z } from 'zod'
import type { ChkobbaMatch } from '@/games/chkobba/match'
import {
  chkobbaCapturedSchema,
  chkobbaCardSchema,
  chkobbaHandsSchema,
  chkobbaMoveSchema,
  chkobbaPointEventsSchema,
  chkobbaScoresSchema,
  chkobbaStatsSchema,
} from '@/games/chkobba/matchSchema'
import { withNormalizedPresentation } from '@/games/chkobba/tableSlots'
import { teams } from '@/model/teams'

/**
 * Nullable where it is used below, as a match may have no last capture and no winner.
 */
const teamSchema = z.enum(teams)

/** A practice match as the device kept it; one that fails is dealt anew, never half resumed. */
export const chkobbaStoredMatchSchema: z.ZodType<ChkobbaMatch> = z
  .object({
    captured: chkobbaCapturedSchema,
    createdAt: z.string(),
    dealerSeat: z.int(),
    deck: z.array(chkobbaCardSchema),
    hands: chkobbaHandsSchema,
    id: z.string(),
    lastCaptureTeam: teamSchema.nullable(),
    lastMove: chkobbaMoveSchema.nullable(),
    pointEvents: chkobbaPointEventsSchema,
    roomId: z.string(),
    roundNumber: z.int(),
    scores: chkobbaScoresSchema,
    stats: chkobbaStatsSchema,
    status: z.enum(['playing', 'round_complete', 'finished']),
    tableCards: z.array(chkobbaCardSchema),
    targetScore: z.int(),
    turnDurationSeconds: z.int().nullable(),
    turnExpiresAt: z.string().nullable(),
    turnSeat: z.int().nullable(),
    updatedAt: z.string(),
    version: z.int(),
    winnerTeam: teamSchema.nullable(),
  })
  // Games saved before the table had fixed places know no layout.
  .transform(match => ({
    ...match,
    stats: withNormalizedPresentation(match.stats, match.tableCards, match.captured),
  }))
