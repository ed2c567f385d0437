import { z } from 'zod'
import type { TeamResult } from '@/online/snapshot/finalResult'
import { lenient, liveMatchSchema, matchVersion, orNull, wireNumber } from '@/online/snapshot/liveMatch'
import { orElse } from '../../orElse'
import type { BeloteMatch } from '../match'
import {
  beloteAuctionSchema,
  beloteContractSchema,
  beloteDeclarationSchema,
  beloteHandsSchema,
  beloteLastActionSchema,
  beloteRoundResultSchema,
  beloteScoresSchema,
  beloteTrickSchema,
} from '../matchSchema'

/** A match as one player may see it: their own hand, and how many cards the others hold. */
export type BeloteOnlineMatch = BeloteMatch & { handCounts?: Record<string, number> }

const beloteMatch = liveMatchSchema({
  phase: z.enum(['bidding', 'contre_response', 'playing', 'round_complete', 'finished']).catch('bidding'),
  hands: beloteHandsSchema,
  handCounts: lenient.handCounts,
  auction: beloteAuctionSchema,
  contract: orNull(beloteContractSchema),
  belote: beloteDeclarationSchema,
  currentTrick: beloteTrickSchema,
  completedTricks: z.array(beloteTrickSchema),
  roundPoints: beloteScoresSchema,
  tricksWon: beloteScoresSchema,
  roundResult: orNull(beloteRoundResultSchema),
  scoringMode: z.enum(['simple', 'contre']).catch('simple'),
  scores: beloteScoresSchema,
  targetScore: wireNumber.pipe(z.literal([0, 1000, 2000])),
  lastAction: orNull(beloteLastActionSchema),
  turnDurationSeconds: orElse(wireNumber, 30),
  turnSeat: lenient.numberOrNull,
  createdAt: lenient.text,
  version: matchVersion,
  winnerTeam: lenient.team,
})

/** Reads a match as the server sends it; null when it can't be shown. */
export const mapBeloteSnapshot = (raw: unknown): BeloteOnlineMatch | null =>
  beloteMatch.safeParse(raw).data ?? null

/** The end of a match whose last steps this phone has missed. Null for a tie, which can't have ended it. */
export function recoveredBeloteMatch(
  match: BeloteOnlineMatch,
  { finishedAt, scores }: TeamResult,
): BeloteOnlineMatch | null {
  if (scores.nous === scores.houma) return null
  return {
    ...match,
    phase: 'finished',
    roundResult: null,
    scores,
    turnSeat: null,
    turnExpiresAt: null,
    updatedAt: finishedAt,
    winnerTeam: scores.nous > scores.houma ? 'nous' : 'houma',
  }
}
