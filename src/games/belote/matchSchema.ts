import { z } from 'zod'
import { teams } from '@/model/teams'
import { beloteRanks, beloteSuits } from './cards'

const teamSchema = z.enum(teams)
const seatSchema = z.int().min(0).max(3)
const countSchema = z.int().min(0)
const scoringModeSchema = z.enum(['simple', 'contre'])
/** 2 after a Contré, 4 after a Surcontré. */
const multiplierSchema = z.literal([1, 2, 4])

export const beloteNumericCalls = [90, 100, 110, 120, 130, 140, 150, 160, 170, 180] as const
export type BeloteNumericCall = (typeof beloteNumericCalls)[number]

/** The points a bidder promises, or "capot" for all eight tricks. */
export const beloteCallSchema = z.literal([...beloteNumericCalls, 'capot'])
export type BeloteCall = z.infer<typeof beloteCallSchema>

const cardSchema = z.object({
  id: z.string().min(1),
  rank: z.enum(beloteRanks),
  suit: z.enum(beloteSuits),
})

export const beloteScoresSchema = z.object({ houma: countSchema, nous: countSchema })
export type BeloteScores = z.infer<typeof beloteScoresSchema>

/** Each seat's cards, by the seat's index as text. */
export const beloteHandsSchema = z.record(z.string(), z.array(cardSchema))

const bidSchema = z.object({
  seatIndex: seatSchema,
  suit: z.enum(beloteSuits),
  team: teamSchema,
  value: beloteCallSchema,
})
export type BeloteBid = z.infer<typeof bidSchema>

export const beloteContractSchema = bidSchema.extend({ multiplier: multiplierSchema })
export type BeloteContract = z.infer<typeof beloteContractSchema>

const auctionEntrySchema = z.object({
  kind: z.enum(['accept', 'bid', 'contre', 'pass', 'surcontre']),
  bid: bidSchema.optional(),
  seatIndex: seatSchema,
  team: teamSchema,
  timestamp: z.string(),
})
export type BeloteAuctionEntry = z.infer<typeof auctionEntrySchema>

export const beloteAuctionSchema = z.object({
  actions: z.array(auctionEntrySchema),
  /** Since the highest bid. */
  consecutivePasses: countSchema.max(3),
  highestBid: bidSchema.nullable(),
  /** Before any bid. */
  openingPasses: countSchema.max(3),
})

export const beloteTrickSchema = z.object({
  leaderSeat: seatSchema,
  plays: z.array(z.object({ card: cardSchema, seatIndex: seatSchema, team: teamSchema })).max(4),
  /** 0 until the trick is complete, as the winner is null. */
  points: countSchema,
  winnerSeat: seatSchema.nullable(),
  winnerTeam: teamSchema.nullable(),
})
export type BeloteTrick = z.infer<typeof beloteTrickSchema>

/** Who was dealt the trump queen and king, and which of the two has been played. */
export const beloteDeclarationSchema = z.object({
  announcedRanks: z.array(z.enum(['D', 'R'])).max(2),
  ownerSeat: seatSchema.nullable(),
  team: teamSchema.nullable(),
})
export type BeloteDeclaration = z.infer<typeof beloteDeclarationSchema>

export const beloteRoundResultSchema = z.object({
  attackTeam: teamSchema,
  defendingTeam: teamSchema,
  call: beloteCallSchema,
  multiplier: multiplierSchema,
  contractMade: z.boolean(),
  /** The team that took all eight tricks. */
  capotTeam: teamSchema.nullable(),
  /** The team that was dealt the trump queen and king in one hand. */
  beloteTeam: teamSchema.nullable(),
  /** Why the round stopped before its eighth trick. */
  earlyEndReason: z.enum(['capot_failed', 'contract_unreachable']).nullable().default(null),
  exactPoints: beloteScoresSchema,
  roundedPoints: beloteScoresSchema,
  /** What the round adds to the match's scores. */
  ledgerDelta: beloteScoresSchema,
  scoringMode: scoringModeSchema,
})
export type BeloteRoundResult = z.infer<typeof beloteRoundResultSchema>

export const beloteLastActionSchema = z.object({
  kind: z.enum(['auction', 'play', 'round_start']),
  /** The card played, for a play. */
  cardId: z.string().optional(),
  /** Everything the step brought about, in order. */
  events: z.array(
    z.enum([
      'accept',
      'belote',
      'bid',
      'capot',
      'contre',
      'pass',
      'rebelote',
      'round_end',
      'round_start',
      'surcontre',
      'trick_end',
    ]),
  ),
  seatIndex: seatSchema,
  timestamp: z.string(),
})
export type BeloteLastAction = z.infer<typeof beloteLastActionSchema>
