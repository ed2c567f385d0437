import { z } from 'zod'
import { unoRulesSchema } from '@/model/roomRules'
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

const text = z.unknown().transform(value => String(value ?? ''))
const number = z.unknown().transform(Number)
const count = z.unknown().transform(value => Number(value ?? 0))

/** A match as the server tells it to one player. One odd part, and the whole of it is left out. */
const liveMatchSchema = z
  .object({
    id: text,
    room_id: text,
    version: number,
    status: z.enum(['playing', 'round_complete', 'finished']),
    rules: unoRulesSchema,
    seats: unoSeatsSchema,
    hands: unoHandsSchema,
    hand_counts: z.record(z.string().regex(/^[0-9]$/), z.int().min(0)),
    draw_count: count,
    discard_pile: unoCardsSchema,
    direction: number.transform(direction => (direction === -1 ? -1 : 1)),
    active_color: z.enum(UNO_COLORS),
    dealer_seat: number,
    turn_seat: number,
    turn_step: z.enum(UNO_TURN_STEPS),
    drawn_card_id: z.string().nullable().catch(null),
    pending_draw: count,
    pending_draw_kind: z.enum(['draw2', 'wild4']).nullish(),
    // Whether the Wild +4 was legal is not for players to know.
    pending_draw_four: unoPendingDrawFourSchema.omit({ wasLegal: true }).nullish(),
    w7ayda_window: unoWindowSchema.nullish(),
    last_action: w7aydaLastActionSchema.nullish(),
    scores: unoScoresSchema,
    round_number: number,
    round_result: unoRoundResultSchema.nullish(),
    winner_seat: z.number().nullable().catch(null),
    turn_expires_at: z.string().nullish(),
    updated_at: text,
  })
  .transform((raw): UnoOnlineMatch => ({
    id: raw.id,
    roomId: raw.room_id,
    version: raw.version,
    status: raw.status,
    rules: raw.rules,
    seats: raw.seats,
    hands: raw.hands,
    handCounts: raw.hand_counts,
    drawCount: raw.draw_count,
    discardPile: raw.discard_pile,
    direction: raw.direction,
    activeColor: raw.active_color,
    dealerSeat: raw.dealer_seat,
    turnSeat: raw.turn_seat,
    turnStep: raw.turn_step,
    drawnCardId: raw.drawn_card_id,
    pendingDraw: raw.pending_draw,
    pendingDrawKind: raw.pending_draw_kind ?? null,
    pendingDrawFour: raw.pending_draw_four ?? null,
    unoWindow: raw.w7ayda_window ?? null,
    lastAction: raw.last_action ?? null,
    scores: raw.scores,
    roundNumber: raw.round_number,
    roundResult: raw.round_result ?? null,
    winnerSeat: raw.winner_seat,
    turnExpiresAt: raw.turn_expires_at ?? null,
    updatedAt: raw.updated_at,
  }))

/** A player's snapshot of a match that belongs to a room. */
export type UnoOnlineMatch = UnoPlayerSnapshot & { roomId: string }

/** Reads a match as the server sends it; null when it can't be shown. */
export const mapUnoSnapshot = (raw: unknown): UnoOnlineMatch | null =>
  liveMatchSchema.safeParse(raw).data ?? null
