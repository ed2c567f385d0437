import { z } from 'zod'
import type { ChkobbaMatch } from '../match'
import {
  chkobbaCapturedSchema,
  chkobbaCardSchema,
  chkobbaHandsSchema,
  chkobbaMoveSchema,
  chkobbaPointEventsSchema,
  chkobbaScoresSchema,
  chkobbaStatsSchema,
} from '../matchSchema'
import { withNormalizedPresentation } from '../tableSlots'

/** A match as one player may see it: their own hand, and of everything else how many cards there are. */
export type ChkobbaOnlineMatch = ChkobbaMatch & { deckCount: number; handCounts?: Record<string, number> }

const text = z.string().catch('')
const number = z.unknown().transform(Number)
const numberOrNull = z.number().nullable().catch(null)
const team = z.enum(['nous', 'houma']).nullable().catch(null)

/** Odd values beside the cards have a stand-in. One odd card, and the whole snapshot is left out. */
const liveMatchSchema = z
  .object({
    id: text,
    room_id: text,
    status: z.enum(['playing', 'round_complete', 'finished']).catch('playing'),
    round_number: number,
    dealer_seat: number,
    deck: z.array(chkobbaCardSchema).default([]),
    deckCount: z.number().optional().catch(undefined),
    hands: chkobbaHandsSchema,
    hand_counts: z.record(z.string(), z.int().min(0)).optional().catch(undefined),
    table_cards: z.array(chkobbaCardSchema),
    captured: chkobbaCapturedSchema,
    scores: chkobbaScoresSchema,
    stats: chkobbaStatsSchema,
    point_events: chkobbaPointEventsSchema.default([]),
    last_move: chkobbaMoveSchema.nullish(),
    last_capture_team: team,
    target_score: number,
    turn_duration_seconds: numberOrNull,
    turn_seat: numberOrNull,
    turn_expires_at: z.string().nullable().catch(null),
    created_at: text,
    updated_at: text,
    version: z.number().catch(1),
    winner_team: team,
  })
  .transform((raw): ChkobbaOnlineMatch => ({
    id: raw.id,
    roomId: raw.room_id,
    status: raw.status,
    roundNumber: raw.round_number,
    dealerSeat: raw.dealer_seat,
    deck: raw.deck,
    deckCount: raw.deckCount ?? raw.deck.length,
    hands: raw.hands,
    ...(raw.hand_counts && { handCounts: raw.hand_counts }),
    tableCards: raw.table_cards,
    captured: raw.captured,
    scores: raw.scores,
    stats: withNormalizedPresentation(raw.stats, raw.table_cards, raw.captured),
    pointEvents: raw.point_events,
    lastMove: raw.last_move ?? null,
    lastCaptureTeam: raw.last_capture_team,
    targetScore: raw.target_score,
    turnDurationSeconds: raw.turn_duration_seconds,
    turnSeat: raw.turn_seat,
    turnExpiresAt: raw.turn_expires_at,
    createdAt: raw.created_at,
    updatedAt: raw.updated_at,
    version: raw.version,
    winnerTeam: raw.winner_team,
  }))

/** Reads a match as the server sends it; null when it can't be shown. */
export const mapChkobbaSnapshot = (raw: unknown): ChkobbaOnlineMatch | null =>
  liveMatchSchema.safeParse(raw).data ?? null
