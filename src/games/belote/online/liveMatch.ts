import { z } from 'zod'
import type { BeloteMatch } from '../match'
import {
  beloteAuctionSchema,
  beloteContractSchema,
  beloteDeclarationSchema,
  beloteHandCountsSchema,
  beloteHandsSchema,
  beloteLastActionSchema,
  beloteRoundResultSchema,
  beloteScoresSchema,
  beloteTrickSchema,
} from '../matchSchema'

/** A match as one player may see it: their own hand, and how many cards the others hold. */
export type BeloteOnlineMatch = BeloteMatch & { handCounts?: Record<string, number> }

const text = z.unknown().transform(value => String(value ?? ''))
const number = z.coerce.number()

/** Odd values beside the cards have a stand-in. One odd card, and the whole snapshot is left out. */
const liveMatchSchema = z
  .object({
    id: text,
    room_id: text,
    phase: z.enum(['bidding', 'contre_response', 'playing', 'round_complete', 'finished']).catch('bidding'),
    round_number: number,
    dealer_seat: number,
    hands: beloteHandsSchema,
    hand_counts: beloteHandCountsSchema.optional().catch(undefined),
    auction: beloteAuctionSchema,
    contract: beloteContractSchema.nullish(),
    belote: beloteDeclarationSchema,
    current_trick: beloteTrickSchema,
    completed_tricks: z.array(beloteTrickSchema),
    round_points: beloteScoresSchema,
    tricks_won: beloteScoresSchema,
    round_result: beloteRoundResultSchema.nullish(),
    scoring_mode: z.enum(['simple', 'contre']).catch('simple'),
    scores: beloteScoresSchema,
    target_score: number.pipe(z.literal([0, 1000, 2000])),
    last_action: beloteLastActionSchema.nullish(),
    turn_duration_seconds: z.preprocess(value => value ?? 30, number),
    turn_seat: z.number().nullable().catch(null),
    turn_expires_at: z.string().nullable().catch(null),
    created_at: text,
    updated_at: text,
    version: number.pipe(z.int().min(1)),
    winner_team: z.enum(['nous', 'houma']).nullable().catch(null),
  })
  .transform((raw): BeloteOnlineMatch => ({
    id: raw.id,
    roomId: raw.room_id,
    phase: raw.phase,
    roundNumber: raw.round_number,
    dealerSeat: raw.dealer_seat,
    hands: raw.hands,
    ...(raw.hand_counts && { handCounts: raw.hand_counts }),
    auction: raw.auction,
    contract: raw.contract ?? null,
    belote: raw.belote,
    currentTrick: raw.current_trick,
    completedTricks: raw.completed_tricks,
    roundPoints: raw.round_points,
    tricksWon: raw.tricks_won,
    roundResult: raw.round_result ?? null,
    scoringMode: raw.scoring_mode,
    scores: raw.scores,
    targetScore: raw.target_score,
    lastAction: raw.last_action ?? null,
    turnDurationSeconds: raw.turn_duration_seconds,
    turnSeat: raw.turn_seat,
    turnExpiresAt: raw.turn_expires_at,
    createdAt: raw.created_at,
    updatedAt: raw.updated_at,
    version: raw.version,
    winnerTeam: raw.winner_team,
  }))

/** Reads a match as the server sends it; null when it can't be shown. */
export const mapBeloteSnapshot = (raw: unknown): BeloteOnlineMatch | null =>
  liveMatchSchema.safeParse(raw).data ?? null
