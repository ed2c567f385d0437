import { z } from 'zod'
import { unoRulesSchema } from '@/model/roomRules'
import { lenient, liveMatchSchema, orNull } from '@/online/snapshot/liveMatch'
import { UNO_COLORS } from '../cards'
import {
  unoCardsSchema,
  unoHandsSchema,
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

const count = z.preprocess(value => value ?? 0, lenient.number)

const unoMatch = liveMatchSchema({
  version: lenient.number,
  status: z.enum(['playing', 'round_complete', 'finished']),
  rules: unoRulesSchema,
  seats: unoSeatsSchema,
  hands: unoHandsSchema,
  hand_counts: z.record(z.string().regex(/^[0-9]$/), z.int().min(0)),
  draw_count: count,
  discard_pile: unoCardsSchema,
  direction: lenient.number.transform(direction => (direction === -1 ? -1 : 1)),
  active_color: z.enum(UNO_COLORS),
  turn_seat: lenient.number,
  turn_step: z.enum(UNO_TURN_STEPS),
  drawn_card_id: lenient.textOrNull,
  pending_draw: count,
  pending_draw_kind: orNull(z.enum(['draw2', 'wild4'])),
  // Whether the Wild +4 was legal is not for players to know.
  pending_draw_four: orNull(unoPendingDrawFourSchema.omit({ wasLegal: true })),
  w7ayda_window: orNull(unoWindowSchema),
  last_action: orNull(w7aydaLastActionSchema),
  scores: unoScoresSchema,
  round_result: orNull(unoRoundResultSchema),
  winner_seat: lenient.numberOrNull,
}).transform(({ w7aydaWindow, ...match }) => ({ ...match, unoWindow: w7aydaWindow }))

/** Reads a match as the server sends it; null when it can't be shown. */
export const mapUnoSnapshot = (raw: unknown): UnoOnlineMatch | null => unoMatch.safeParse(raw).data ?? null

/** The end of a match as the results keep it. */
export const unoFinalResultSchema = z.object({
  matchId: z.uuid(),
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
