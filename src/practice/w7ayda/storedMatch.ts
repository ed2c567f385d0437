import { z } from 'zod'
import { UNO_COLORS } from '@/games/w7ayda/cards'
import type { UnoMatch } from '@/games/w7ayda/match'
import {
  unoCardsSchema,
  unoHandsSchema,
  unoPendingDrawFourSchema,
  unoRoundResultSchema,
  unoScoresSchema,
  unoSeatsSchema,
  unoWindowSchema,
  w7aydaLastActionSchema,
} from '@/games/w7ayda/matchSchema'
import { UNO_TURN_STEPS } from '@/games/w7ayda/turnSteps'
import { unoRulesSchema } from '@/model/roomRules'

/** A practice match as the device kept it; one that fails is dealt anew, never half resumed. */
export const unoStoredMatchSchema: z.ZodType<UnoMatch> = z.object({
  activeColor: z.enum(UNO_COLORS),
  dealerSeat: z.int(),
  direction: z.literal([1, -1]),
  discardPile: unoCardsSchema,
  drawPile: unoCardsSchema,
  drawnCardId: z.string().nullable(),
  hands: unoHandsSchema,
  id: z.string(),
  lastAction: w7aydaLastActionSchema.nullable(),
  pendingDraw: z.int(),
  pendingDrawFour: unoPendingDrawFourSchema.nullable(),
  pendingDrawKind: z.enum(['draw2', 'wild4']).nullable(),
  roomId: z.string().nullable(),
  roundNumber: z.int(),
  roundResult: unoRoundResultSchema.nullable(),
  rules: unoRulesSchema,
  scores: unoScoresSchema,
  seats: unoSeatsSchema,
  status: z.enum(['playing', 'round_complete', 'finished']),
  turnExpiresAt: z.string().nullable(),
  turnSeat: z.int(),
  turnStep: z.enum(UNO_TURN_STEPS),
  unoWindow: unoWindowSchema.nullable(),
  updatedAt: z.string(),
  version: z.int(),
  winnerSeat: z.int().nullable(),
})
