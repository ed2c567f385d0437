/*
 * Turns raw café payloads into typed cafés, either as a list or as one page with menu, ratings,
 * reviews and leaderboard. Both schemas spread the same base fields, so a change there reaches
 * both. After the schema has filled in defaults and converted words and times, a second step
 * clears the points of a café whose loyalty programme is off.
 */
import { z } from 'zod'
import { asCafeAmenities, asCafeKind, asClockTime } from './cafeVocabulary'
import { asGovernorate } from './governorates'
import { pageMenuItemSchema, withoutPoints } from './menuItem'

const count = z.int().min(0)
const stars = z.int().min(1).max(5)
const textOrNone = z.string().nullable().default(null)
const numberOrNone = z.number().nullable().default(null)
/**
 * Accepts numbers sent as text, such as '4.25'. Null is let through before the coercion, which
 * would otherwise make it 0 stars.
 */
const averageStars = z.coerce.number().nullable().default(null)
/**
 * The default comes before the transform, so asClockTime gets a string or null; a number is
 * refused earlier.
 */
const clockTime = textOrNone.transform(asClockTime)

/** Only an explicit false switches the loyalty programme off. */
export const loyaltySwitch = z.boolean().catch(true)

const cafe = {
  id: z.string(),
  name: z.string(),
  arabicName: z.string().default(''),
  logoUrl: textOrNone,
  photoUrls: z.array(z.string()).nullable().default([]),
  tagline: textOrNone,
  address: textOrNone,
  latitude: numberOrNone,
  longitude: numberOrNone,
  governorate: textOrNone.transform(asGovernorate),
  myPoints: count.default(0),
  loyaltyEnabled: loyaltySwitch,
  kind: textOrNone.transform(asCafeKind),
  amenities: z.array(z.string()).catch([]).transform(asCafeAmenities),
  opensAt: clockTime,
  closesAt: clockTime,
  phone: textOrNone,
  googlePlaceId: textOrNone,
  updatedAt: textOrNone,
}

/**
 * Here the review total and average lie flat on the café; on the page they sit inside `ratings`.
 */
const listedCafeSchema = z.object({ ...cafe, totalReviews: count.default(0), averageStars })

/** One café as its own page shows it. */
export const partnerCafeSchema = z.object({
  ...cafe,
  ratings: z.object({
    totalReviews: count.default(0),
    averageStars,
    /** How many gave one star, two stars, up to five. */
    counts: z.array(count).length(5).default([0, 0, 0, 0, 0]),
  }),
  myRating: z.object({ stars, body: textOrNone }).nullable().default(null),
  canRate: z.boolean().default(false),
  menu: z.array(pageMenuItemSchema).default([]),
  reviews: z
    .array(
      z.object({
        userId: z.string(),
        displayName: z.string(),
        stars,
        body: textOrNone,
        updatedAt: z.string(),
      }),
    )
    .default([]),
  leaderboard: z
    .array(
      z.object({
        userId: z.string(),
        displayName: z.string(),
        avatarColor: textOrNone,
        wins: count,
        games: count,
      }),
    )
    .default([]),
})

export type PartnerCafe = z.infer<typeof listedCafeSchema>
export type PartnerCafeDetail = z.infer<typeof partnerCafeSchema>

/**
 * A missing switch counts as on, in line with loyaltySwitch.
 */
export const hasFidelity = ({ loyaltyEnabled }: { loyaltyEnabled?: boolean }) => loyaltyEnabled !== false

const forgetPoints = <Cafe extends { loyaltyEnabled: boolean; myPoints: number }>(cafe: Cafe): Cafe =>
  hasFidelity(cafe) ? cafe : { ...cafe, myPoints: 0 }

/**
 * No payload gives an empty list, but a single café that breaks the schema makes the whole call
 * throw.
 */
export const parsePartnerCafes = (payload: unknown): PartnerCafe[] =>
  z
    .array(listedCafeSchema)
    .parse(payload ?? [])
    .map(forgetPoints)

/** Null for a café that is not listed. */
export function parsePartnerCafe(payload: unknown): PartnerCafeDetail | null {
  if (payload === null || payload === undefined) return null
  const cafe = forgetPoints(partnerCafeSchema.parse(payload))
  // forgetPoints has cleared only myPoints, so the menu's points need a step of their own.
  return hasFidelity(cafe) ? cafe : { ...cafe, menu: withoutPoints(cafe.menu) }
}
