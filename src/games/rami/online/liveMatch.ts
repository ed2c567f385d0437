import { z } from 'zod'
import { lenient, liveMatchSchema, orNull } from '@/online/snapshot/liveMatch'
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
} from '../matchSchema'

const ramiMatch = liveMatchSchema({
  version: lenient.number.pipe(z.int().min(1)),
  status: z.enum(['playing', 'round_complete', 'finished']).catch('playing'),
  rules: ramiRulesSnapshotSchema,
  turn_seat: lenient.numberOrNull,
  turn_step: z.enum(['draw', 'arrange']).catch('draw'),
  turn_draw: orNull(ramiDrawContextSchema),
  hands: ramiHandsSchema,
  hand_counts: lenient.handCounts,
  draw_pile: z.array(ramiCardSchema),
  draw_count: lenient.numberOrNull,
  discard_pile: z.array(ramiCardSchema),
  last_discard_seat: lenient.numberOrNull,
  melds: z.array(ramiMeldSchema),
  opened_seats: ramiOpenedSeatsSchema,
  clean_tierce_seats: ramiSeatListSchema,
  last_move: orNull(ramiLastMoveSchema),
  scores: ramiScoresSchema,
  round_result: orNull(ramiRoundResultSchema),
  winner_seat: lenient.numberOrNull,
  created_at: lenient.text,
}).transform((match): RamiMatch => {
  const openings = match.openedSeats.map(seat => (typeof seat === 'number' ? { seat, value: 0 } : seat))
  return {
    ...match,
    drawCount: match.drawCount ?? match.drawPile.length,
    openedSeats: openings.map(({ seat }) => seat),
    openingValues: Object.fromEntries(openings.map(({ seat, value }) => [seat, value])),
  }
})

/** Reads a match as the server sends it; null when it can't be shown. */
export const mapRamiSnapshot = (raw: unknown): RamiMatch | null => ramiMatch.safeParse(raw).data ?? null
