import { z } from 'zod'
import { readableItems } from '@/core/readableItems'

export const ORDER_STATUSES = [
  'pending',
  'info_requested',
  'confirmed',
  'ready',
  'delivered',
  'cancelled',
] as const
export type OrderStatus = (typeof ORDER_STATUSES)[number]

const orderCommentSchema = z.object({
  id: z.guid(),
  /** "owner" speaks for the café. */
  author: z.enum(['guest', 'owner']),
  body: z.string(),
  createdAt: z.string(),
  isMine: z.boolean().default(false),
  likeCount: z.int().min(0),
  likedByViewer: z.boolean(),
})

const tableOrderLineSchema = z.object({
  id: z.string(),
  name: z.string(),
  menuItemId: z.string().nullish(),
  quantity: z.number(),
  unitPriceMillimes: z.number(),
  isNewAddition: z.boolean().default(false),
})

/**
 * An order of a café's table, as one of its guests sees it. A word that this version does not know must not hide the
 * order, or the guest would order again.
 */
export const tableOrderSchema = z.object({
  id: z.string(),
  status: z.enum(ORDER_STATUSES).catch('pending'),
  canCancel: z.boolean().default(false),
  canComment: z.boolean().default(true),
  ownerNote: z.string().nullable(),
  cancellationReason: z.string().nullable(),
  guestDescription: z.string().nullable(),
  guestReply: z.string().nullable(),
  totalMillimes: z.number(),
  createdAt: z.string(),
  updatedAt: z.string(),
  settlement: z.enum(['paid', 'unpaid']).nullable().catch(null),
  comments: readableItems(orderCommentSchema).catch([]),
  items: z.array(tableOrderLineSchema),
})

export type TableOrder = z.infer<typeof tableOrderSchema>
export type TableOrderLine = z.infer<typeof tableOrderLineSchema>
export type OrderComment = z.infer<typeof orderCommentSchema>

export const parseGuestOrders = (payload: unknown): TableOrder[] =>
  z.array(tableOrderSchema).parse(payload ?? [])
