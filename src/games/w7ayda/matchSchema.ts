import { z } from 'zod'
import { isColoredKind, UNO_COLORS, unoCardKinds, type UnoCard } from './cards'
import { unoPlaySteps } from './turnSteps'

const seatSchema = z.int().min(0).max(9)
const countSchema = z.int().min(0)
const idSchema = z.string().min(1)
const timeSchema = z.iso.datetime()

/** What goes by seat has the seat's number, as text, for its key. */
export const seatKeySchema = z.string().regex(/^[0-9]$/)

const cardSchema: z.ZodType<UnoCard> = z
  .object({
    id: idSchema,
    color: z.enum(UNO_COLORS).nullable(),
    kind: z.enum(unoCardKinds),
    number: z.int().min(0).max(9).optional(),
  })
  .refine(
    ({ color, kind }) => (color !== null) === isColoredKind(kind),
    'Only wild and café cards have no color.',
  )
  .refine(({ kind, number }) => kind !== 'number' || number !== undefined, 'A number card needs its number.')
export const unoCardsSchema = z.array(cardSchema)

export const unoHandsSchema = z.record(seatKeySchema, unoCardsSchema)
export type UnoHands = z.infer<typeof unoHandsSchema>

export const unoScoresSchema = z.record(seatKeySchema, countSchema)
export type UnoScores = z.infer<typeof unoScoresSchema>

export const unoSeatsSchema = z.array(seatSchema).min(2).max(10)

export const unoPendingDrawFourSchema = z.object({
  actorSeat: seatSchema,
  challengerSeat: seatSchema,
  /** Whether its player held no other card of the active colour. Nobody else may know before a challenge. */
  wasLegal: z.boolean(),
})
export type UnoPendingDrawFour = z.infer<typeof unoPendingDrawFourSchema>

export const unoWindowSchema = z.object({
  /** Who came down to one card without a call. */
  playerSeat: seatSchema,
  /** Where play resumes. */
  nextSeat: seatSchema,
  nextStep: z.enum(unoPlaySteps),
  expiresAt: timeSchema,
})
export type UnoWindow = z.infer<typeof unoWindowSchema>

export const unoRoundResultSchema = z.object({
  winnerSeat: seatSchema,
  /** Won in this round. */
  points: countSchema,
  /** The match's scores after it. */
  scores: unoScoresSchema,
})
export type UnoRoundResult = z.infer<typeof unoRoundResultSchema>

export const w7aydaLastActionSchema = z.object({
  /** The match, the version that the action produced, and its kind. */
  id: idSchema,
  kind: z.enum(['catch', 'challenge', 'deal', 'draw', 'pass', 'play', 'round']),
  actorSeat: seatSchema,
  /** Everything the action brought about, in order. */
  effects: z.array(
    z.enum([
      'auto_pass',
      'challenge_failed',
      'challenge_success',
      'deal',
      'everyone_draws',
      'extra_turn',
      'penalty',
      'reverse',
      'rotate',
      'round_won',
      'skip',
      'swap',
      'w7ayda_called',
      'w7ayda_caught',
      'w7ayda_missed',
    ]),
  ),
  at: timeSchema,
  cardId: idSchema.optional(),
  chosenColor: z.enum(UNO_COLORS).optional(),
  drawCount: countSchema.optional(),
  targetSeat: seatSchema.optional(),
})
export type W7aydaLastAction = z.infer<typeof w7aydaLastActionSchema>
export type W7aydaEffect = W7aydaLastAction['effects'][number]
