/*
 * Checks what a guest receives at a café's table and sets the menu's point fields to 0 when the
 * café's loyalty programme is off. A payload that breaks the schema throws.
 */
import { z } from 'zod'
import { tableMenuItemSchema, withoutPoints } from './menuItem'
import { hasFidelity, loyaltySwitch } from './partnerCafe'

const textOrNone = z.string().nullable().default(null)

/** What a guest reads at a café's table. */
export const guestMenuSchema = z.object({
  cafe: z.object({
    id: z.string(),
    name: z.string(),
    arabicName: z.string(),
    logoUrl: textOrNone,
    introHeadline: textOrNone,
    tagline: textOrNone,
    loyaltyEnabled: loyaltySwitch,
  }),
  table: z.object({ id: z.string(), label: z.string(), qrToken: z.string() }),
  menu: z.array(tableMenuItemSchema),
})
export type GuestMenu = z.infer<typeof guestMenuSchema>

/**
 * Needs a parsed menu: by then loyaltySwitch has turned a missing or odd value into true.
 */
export const menuForFidelity = (guestMenu: GuestMenu): GuestMenu =>
  hasFidelity(guestMenu.cafe) ? guestMenu : { ...guestMenu, menu: withoutPoints(guestMenu.menu) }

/** Null for a code that opens no table. */
export const parseGuestMenu = (payload: unknown): GuestMenu | null =>
  payload === null || payload === undefined ? null : menuForFidelity(guestMenuSchema.parse(payload))
