import { z } from 'zod'
import { unoRulesSchema } from '@/model/roomRules'
import { lenient, liveMatchSchema, matchVersion, orNull, wireNumber } from '@/online/snapshot/liveMatch'
import { orElse } from '../../orElse'
import { UNO_COLORS } from '../cards'
import {
  seatKeySchema,
  unoCardsSchema,
  unoPendingDrawFourSchema,
  unoRoundResultSchema,
  unoScoresSchema,
  unoSeatsSchema,
  unoWindowSchema,
  w7aydaLastActionSchema,
} from '../matchSchema'
import type { UnoPlayerSnapshot } from '../playerSnapshot'
import { UNO_TURN_STEPS } from '../turnSteps'

/** A player's snapshot of a match that belongs to a room. */
export type UnoOnlineMatch = UnoPlayerSnapshot & { roomId: string }

const numberOrZero = orElse(wireNumber, 0)

const hiddenHandSchema = z.array(z.object({ id: z.literal('hidden') }))

const unoMatch = liveMatchSchema({
  version: matchVersion,
  status: z.enum(['playing', 'round_complete', 'finished']),
  rules: unoRulesSchema,
  seats: unoSeatsSchema,
  // Reads and pushes hold the player's own hand alone, the answers to moves also the others, face down.
  hands: z.record(seatKeySchema, z.union([unoCardsSchema, hiddenHandSchema])),
  handCounts: z.record(seatKeySchema, z.int().min(0)),
  drawCount: numberOrZero,
  discardPile: unoCardsSchema,
  direction: wireNumber.pipe(z.literal([1, -1])).catch(1),
  activeColor: z.enum(UNO_COLORS),
  turnSeat: numberOrZero,
  turnStep: z.enum(UNO_TURN_STEPS),
  drawnCardId: lenient.textOrNull,
  pendingDraw: numberOrZero,
  pendingDrawKind: orNull(z.enum(['draw2', 'wild4'])),
  // Whether the Wild +4 was legal is not for players to know.
  pendingDrawFour: orNull(unoPendingDrawFourSchema.omit({ wasLegal: true })),
  // The call window has one name in reads and pushes, and another in the answers to moves.
  w7aydaWindow: orNull(unoWindowSchema),
  unoWindow: orNull(unoWindowSchema),
  lastAction: orNull(w7aydaLastActionSchema),
  scores: unoScoresSchema,
  roundResult: orNull(unoRoundResultSchema),
  winnerSeat: lenient.numberOrNull,
}).transform(({ w7aydaWindow, ...match }) => ({ ...match, unoWindow: w7aydaWindow ?? match.unoWindow }))

/** Reads a match as the server sends it; null when it can't be shown. */
export const mapUnoSnapshot = (raw: unknown): UnoOnlineMatch | null => unoMatch.safeParse(raw).data ?? null

/** The end of a match as the results keep it. */
export const unoFinalResultSchema = z.object({
  matchId: z.guid(),
  finishedAt: z.iso.datetime(),
  result: unoRoundResultSchema,
  roundNumber: z.int().min(1),
  scores: unoScoresSchema,
  winnerSeat: z.int().min(0).max(9),
})

/** The end of a match whose last steps this phone has missed. The cards stay as they were last seen. */
export const recoveredW7aydaSnapshot = (
  snapshot: UnoOnlineMatch,
  { finishedAt, matchId, result, roundNumber, scores, winnerSeat }: z.infer<typeof unoFinalResultSchema>,
): UnoOnlineMatch => ({
  ...snapshot,
  id: matchId,
  roundNumber,
  roundResult: result,
  scores,
  status: 'finished',
  turnExpiresAt: null,
  updatedAt: finishedAt,
  winnerSeat,
})
