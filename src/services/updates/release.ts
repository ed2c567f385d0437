/*
 * Reads the site's release record and decides what it means for the player. parseAppRelease turns
 * an unknown answer into a release or null, updateVerdict compares that with the installed build,
 * and updatePrompt weighs the verdict against what the player is doing. Nothing here keeps state,
 * so the caller supplies the facts and acts on the result.
 */
import { z } from 'zod'

/**
 * A blank string is refused before Number would turn it into 0. Text like 'x' becomes NaN, which
 * z.int refuses.
 */
const wholeNumber = z.union([z.number(), z.string().trim().min(1).transform(Number)]).pipe(z.int())

export const versionCodeSchema = wholeNumber.pipe(z.number().positive())

const latestSchema = z.object({
  version: z.string().trim().min(1).max(24),
  versionCode: versionCodeSchema,
  url: z.string().trim().max(300),
})

/** An odd half of the answer must not hide the other: a required update needs no latest release. */
export const appReleaseSchema = z.object({
  android: z.object({
    latest: latestSchema.nullable().catch(null),
    minVersionCode: wholeNumber.pipe(z.number().nonnegative()).catch(0),
  }),
})

export type AppRelease = z.infer<typeof appReleaseSchema>
export type LatestRelease = z.infer<typeof latestSchema>

export const parseAppRelease = (value: unknown) => appReleaseSchema.safeParse(value).data ?? null

export type UpdatePromptDecision = { kind: 'required' } | { kind: 'available'; latest: LatestRelease }
export type UpdateVerdict = { kind: 'none' } | UpdatePromptDecision

export function updateVerdict(release: AppRelease | null, installed: number | null): UpdateVerdict {
  if (!release || installed === null) return { kind: 'none' }
  const { latest, minVersionCode } = release.android
  // Build 41 under a minimum of 42 must update; build 42 need not.
  if (installed < minVersionCode) return { kind: 'required' }
  return latest && latest.versionCode > installed ? { kind: 'available', latest } : { kind: 'none' }
}

const busySegments = ['table', 'match', 'daily-claim']

export const isBusyRoute = (route: string) => route.split('/').some(segment => busySegments.includes(segment))

export type UpdatePromptInput = {
  platform: string
  verdict: UpdateVerdict
  /** The web site has refused this build. */
  turnedAway: boolean
  leaseHeld: boolean
  active: boolean
  busy: boolean
  laterVersionCode: number | null
  openedVersionCode: number | null
  requested: boolean
}

/** A required update interrupts anything. An optional one waits for a free moment, and can be postponed. */
export function updatePrompt({ verdict, ...now }: UpdatePromptInput): UpdatePromptDecision | null {
  // Off Android or without the lease, even a required update stays hidden.
  if (now.platform !== 'android' || !now.leaseHeld) return null
  if (now.turnedAway || verdict.kind === 'required') return { kind: 'required' }
  if (verdict.kind !== 'available' || !now.active || now.busy) return null
  const { versionCode } = verdict.latest
  // A version whose download was opened is not offered again, even when requested.
  if (now.openedVersionCode === versionCode) return null
  // Only the very version that was postponed is held back: after 44 was postponed, 45 is still
  // offered.
  return now.laterVersionCode !== versionCode || now.requested ? verdict : null
}
