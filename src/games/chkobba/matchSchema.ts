import { z } from 'zod'
import { orElse } from '../orElse'
import { chkobbaRankValues, chkobbaRanks, chkobbaSuits } from './cards'

const teamSchema = z.enum(['nous', 'houma'])
const seatSchema = z.int().min(0).max(3)
const countSchema = z.int().min(0)
const textsSchema = z.array(z.string())

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

export const chkobbaCardSchema = z
  .object({
    id: z.string(),
    rank: z.enum(chkobbaRanks),
    suit: z.enum(chkobbaSuits),
    value: z.int().min(1).max(10),
  })
  .refine(card => card.value === chkobbaRankValues[card.rank], {
    path: ['value'],
    message: 'Card rank and value do not match.',
  })

export const chkobbaScoresSchema = z.object({ houma: countSchema, nous: countSchema })
export type ChkobbaScores = z.infer<typeof chkobbaScoresSchema>

/** The cards that each team has taken in this round, in the order taken. */
export const chkobbaCapturedSchema = z.object({
  houma: z.array(chkobbaCardSchema),
  nous: z.array(chkobbaCardSchema),
})
export type ChkobbaCaptured = z.infer<typeof chkobbaCapturedSchema>

/** Each seat's cards, by the seat's index as text. */
export const chkobbaHandsSchema = z.record(z.string(), z.array(chkobbaCardSchema))
export type ChkobbaHands = z.infer<typeof chkobbaHandsSchema>

const presentationSchema = z.object({
  /** The slot of each table card. */
  tableSlots: orElse(z.record(z.string(), countSchema), {}),
  slotCapacity: z.int().min(12).default(12),
  /** Each seat's pile: for every capture the played card, then what it took. */
  captureCardIdsBySeat: orElse(z.record(z.string(), textsSchema), {}),
  /** The cards that made each seat's sweeps; they lie across its pile. */
  chkobbaMarkerCardIdsBySeat: orElse(z.record(z.string(), textsSchema), {}),
  lastCaptureSeat: seatSchema.nullable().default(null),
})
export type ChkobbaPresentation = z.infer<typeof presentationSchema>

const pointWinnerSchema = teamSchema.nullable().default(null)

/** Older records call the seven of diamonds' point `sab3a`, here and among the point events. */
export const chkobbaStatsSchema = z.preprocess(
  stats => (isRecord(stats) ? { ...stats, el7aya: stats.el7aya ?? stats.sab3a } : stats),
  z.object({
    /** Who won the points that are counted at the round's end; null before, and for a tie. */
    karta: pointWinnerSchema,
    dinari: pointWinnerSchema,
    bermila: pointWinnerSchema,
    el7aya: pointWinnerSchema,
    /** Each team's sweeps in this round. */
    chkobba: chkobbaScoresSchema.default({ houma: 0, nous: 0 }),
    el7ayaScorerSeat: seatSchema.nullable().default(null),
    lastCaptureTeam: pointWinnerSchema,
    presentation: orElse(presentationSchema, {}),
  }),
)
export type ChkobbaStats = z.infer<typeof chkobbaStatsSchema>

export const chkobbaMoveSchema = z.object({
  kind: z.enum(['capture', 'drop', 'deal', 'opening_keep', 'opening_throw', 'round_end', 'round_start']),
  /** Everything the step brought about, in order. */
  events: orElse(
    z.array(
      z.enum([
        'capture',
        'chkobba',
        'deal',
        'drop',
        'last_deal',
        'opening_deal',
        'opening_keep',
        'opening_throw',
        'round_end',
        'round_start',
        'timeout',
      ]),
    ),
    [],
  ),
  /** The card played or thrown; empty for a round's start and a kept opening card. */
  cardId: z.string(),
  captureIds: textsSchema,
  message: z.string().optional(),
  seatIndex: seatSchema,
  team: teamSchema,
  timestamp: z.string(),
})
export type ChkobbaMove = z.infer<typeof chkobbaMoveSchema>

const pointKindSchema = z.preprocess(
  kind => (kind === 'sab3a' ? 'el7aya' : kind),
  z.enum(['chkobba', 'karta', 'dinari', 'bermila', 'el7aya']),
)

export const chkobbaPointEventsSchema = z.array(
  z.object({
    id: z.string().min(1),
    kind: pointKindSchema,
    team: teamSchema,
    /** Who swept the table or took the seven of diamonds; the other points belong to the team. */
    scorerSeat: seatSchema.nullable(),
    cardIds: orElse(textsSchema, []),
    timestamp: z.string(),
  }),
)
export type ChkobbaPointEvent = z.infer<typeof chkobbaPointEventsSchema>[number]
