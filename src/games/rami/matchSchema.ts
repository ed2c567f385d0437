import { z } from 'zod'
import { ramiRulesSchema } from '@/model/roomRules'
import { orElse } from '../orElse'
import { ramiRanks, ramiSuits } from './cards'

const seatSchema = z.int().min(0).max(3)
const countSchema = z.int().min(0)
const idSchema = z.string().min(1)
const drawSourceSchema = z.enum(['discard', 'stock'])

export const ramiCardSchema = z
  .object({
    deck: z.int().min(0).max(1),
    deckVariant: z.enum(['blue', 'red']),
    id: idSchema,
    rank: z.enum([...ramiRanks, 'JOKER']),
    suit: z.enum([...ramiSuits, 'j']),
  })
  .refine(card => (card.rank === 'JOKER') === (card.suit === 'j'), {
    path: ['suit'],
    message: 'Joker rank and suit must be used together',
  })
const cardsSchema = z.array(ramiCardSchema)

/** The natural card that a Joker stands for. */
const jokerAssignmentSchema = z.object({ rank: z.enum(ramiRanks), suit: z.enum(ramiSuits) })
export type RamiJokerAssignment = z.infer<typeof jokerAssignmentSchema>

/** By the Joker's card id. */
const jokerAssignmentsSchema = z.record(z.string(), jokerAssignmentSchema)
export type RamiJokerAssignments = z.infer<typeof jokerAssignmentsSchema>

/** Who receives each Joker that the closer keeps. */
const jokerGiftsSchema = z.record(idSchema, seatSchema)
export type RamiJokerGifts = z.infer<typeof jokerGiftsSchema>

export const ramiMeldSchema = z.object({
  id: idSchema,
  kind: z.enum(['sequence', 'set']),
  /** Who laid it. Everyone who has opened may add to it. */
  ownerSeat: seatSchema,
  /** A set by suit, a run by rank. */
  cards: cardsSchema.min(3),
  jokerAssignments: jokerAssignmentsSchema,
})
export type RamiMeld = z.infer<typeof ramiMeldSchema>

/** These two go by the seat's index as text. */
export const ramiHandsSchema = z.record(z.string(), cardsSchema)
export const ramiScoresSchema = z.record(z.string(), countSchema)
export type RamiHands = z.infer<typeof ramiHandsSchema>
export type RamiScores = z.infer<typeof ramiScoresSchema>

export const ramiSeatListSchema = z.array(seatSchema)

/** A server may tell with how much a seat has opened. */
export const ramiOpenedSeatsSchema = z.array(
  z.union([seatSchema, z.object({ seat: seatSchema, value: countSchema })]),
)

export const ramiDrawContextSchema = z.object({
  cardId: z.string(),
  source: drawSourceSchema,
  /** Who had thrown a card that came from the discard pile. */
  discardSeat: seatSchema.nullable(),
})
export type RamiDrawContext = z.infer<typeof ramiDrawContextSchema>
export type RamiDrawSource = RamiDrawContext['source']

export const ramiLastMoveSchema = z.object({
  kind: z.enum(['discard', 'draw', 'finish', 'round_start']),
  seatIndex: seatSchema,
  timestamp: z.string(),
  cardId: z.string().optional(),
  source: drawSourceSchema.optional(),
  jokerGifts: jokerGiftsSchema.optional(),
})
export type RamiLastMove = z.infer<typeof ramiLastMoveSchema>

const playerResultSchema = z.object({
  seatIndex: seatSchema,
  opened: z.boolean().default(true),
  /** What was left in the hand, and what each card costs. */
  cards: z.array(z.object({ card: ramiCardSchema, points: countSchema })),
  basePenalty: countSchema,
  zal3aPenalty: countSchema,
  tafdhilPenalty: countSchema.default(0),
  roundPenalty: countSchema,
  totalScore: countSchema,
  /** The closer's kept Jokers: those it gave away, and those that cost nobody anything. */
  jokersGiven: orElse(cardsSchema, []),
  jokersDropped: orElse(cardsSchema, []),
  jokersReceived: orElse(cardsSchema, []),
})
export type RamiPlayerResult = z.infer<typeof playerResultSchema>

export const ramiRoundResultSchema = z.object({
  finishedAt: z.string(),
  /** The closer, which need not win the match. */
  winnerSeat: seatSchema,
  zal3aSeat: seatSchema.nullable(),
  players: z.array(playerResultSchema),
})
export type RamiRoundResult = z.infer<typeof ramiRoundResultSchema>

/** What a server keeps of a finished match. */
export const ramiTerminalResultSchema = z.object({
  finishedAt: z.string(),
  matchId: z.guid(),
  result: ramiRoundResultSchema,
  roundNumber: z.int().min(1),
  scores: ramiScoresSchema,
  winnerSeat: seatSchema,
})
export type RamiTerminalResult = z.infer<typeof ramiTerminalResultSchema>

export const ramiRulesSnapshotSchema = ramiRulesSchema

const cardIdsSchema = z.array(idSchema)

/** Everything a player does between the draw and the end of the turn, judged as a whole. */
export const ramiTurnPlanSchema = z.object({
  /** Natural cards that take a table Joker's place; the Joker comes to the hand. */
  replacements: z.array(z.object({ jokerCardId: idSchema, meldId: idSchema, naturalCardId: idSchema })),
  newMelds: z.array(
    z.object({ cardIds: cardIdsSchema, jokerAssignments: jokerAssignmentsSchema.optional() }),
  ),
  extensions: z.array(
    z.object({
      cardIds: cardIdsSchema,
      jokerAssignments: jokerAssignmentsSchema.optional(),
      meldId: idSchema,
    }),
  ),
  discardCardId: idSchema.optional(),
  /** The turn closes the round. */
  finish: z.boolean(),
  jokerGifts: jokerGiftsSchema.optional(),
})
export type RamiTurnPlan = z.infer<typeof ramiTurnPlanSchema>
