/*
 * Defines the schemas for what a guest sends from a table: orders, comments, likes and
 * cancellations. They all spread in the same pair of table and guest tokens.
 */
import { z } from 'zod'
import { MAX_LINE_QUANTITY } from './cart/cart'

/** The most that a guest may write at once: instructions, a comment or a reason. */
export const GUEST_TEXT_LENGTH = 300
/**
 * Counts lines, not units: each of them may hold up to `MAX_LINE_QUANTITY`.
 */
const MAX_LINES = 50

export const qrTokenSchema = z.guid()
export const dinerTokenSchema = z.string().min(8).max(64)

const atTable = { qrToken: qrTokenSchema, guestToken: dinerTokenSchema }
/**
 * Trimming runs before the length checks added later, so a comment of spaces fails `min(1)`, and
 * spaces at the ends don't count towards 300.
 */
const words = z.string().trim()

export const orderLinesSchema = z
  .array(
    z.object({
      id: z.guid(),
      quantity: z.int().min(1).max(MAX_LINE_QUANTITY),
      redeem: z.boolean().optional(),
    }),
  )
  .min(1, 'cafe.chooseItem')
  .max(MAX_LINES, 'cafe.chooseItem')

export const guestOrderSchema = z.object({
  ...atTable,
  description: words.max(GUEST_TEXT_LENGTH, 'cafe.orderDescriptionLong').optional(),
  items: orderLinesSchema,
  clientKey: z.string().min(8).max(64).optional(),
})

export const guestCommentSchema = z.object({
  orderId: z.guid(),
  ...atTable,
  body: words.min(1).max(GUEST_TEXT_LENGTH),
})

export const guestCommentLikeSchema = z.object({ commentId: z.guid(), ...atTable })

export const guestOrderCancellationSchema = z.object({
  orderId: z.guid(),
  ...atTable,
  reason: words.max(GUEST_TEXT_LENGTH).optional(),
})
