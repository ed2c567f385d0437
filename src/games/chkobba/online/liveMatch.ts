import { z } from 'zod'
import type { TeamResult } from '@/online/snapshot/finalResult'
import { lenient, liveMatchSchema, matchVersion, orNull, wireNumber } from '@/online/snapshot/liveMatch'
import { orElse } from '../../orElse'
import { getTargetWinner } from '../../targetWinner'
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

const chkobbaMatch = liveMatchSchema({
  status: z.enum(['playing', 'round_complete', 'finished']).catch('playing'),
  deck: orElse(z.array(chkobbaCardSchema), []),
  deckCount: lenient.numberOrNull,
  hands: chkobbaHandsSchema,
  handCounts: lenient.handCounts,
  tableCards: z.array(chkobbaCardSchema),
  captured: chkobbaCapturedSchema,
  scores: chkobbaScoresSchema,
  stats: chkobbaStatsSchema,
  pointEvents: orElse(chkobbaPointEventsSchema, []),
  lastMove: orNull(chkobbaMoveSchema),
  lastCaptureTeam: lenient.team,
  targetScore: wireNumber,
  turnDurationSeconds: lenient.numberOrNull,
  turnSeat: lenient.numberOrNull,
  createdAt: lenient.text,
  version: orElse(matchVersion, 1),
  winnerTeam: lenient.team,
}).transform(match => ({
  ...match,
  deckCount: match.deckCount ?? match.deck.length,
  stats: withNormalizedPresentation(match.stats, match.tableCards, match.captured),
}))

/** Reads a match as the server sends it; null when it can't be shown. */
export const mapChkobbaSnapshot = (raw: unknown): ChkobbaOnlineMatch | null =>
  chkobbaMatch.safeParse(raw).data ?? null

/** The end of a match whose last steps this phone has missed. Null for a result that can't have ended it. */
export function recoveredChkobbaMatch(
  match: ChkobbaOnlineMatch,
  { finishedAt, scores }: TeamResult,
): ChkobbaOnlineMatch | null {
  const winnerTeam = getTargetWinner(scores, match.targetScore)
  return (
    winnerTeam && {
      ...match,
      scores,
      winnerTeam,
      status: 'finished',
      turnSeat: null,
      turnExpiresAt: null,
      updatedAt: finishedAt,
    }
  )
}
