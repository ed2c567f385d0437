import type { Fix, LocationPermission } from '@/platform/location'
import type { PresenceFailure } from '../refusals'

/** Why a guest may not order. */
export type Absence = 'explain' | 'denied' | 'services_off' | 'imprecise' | 'outside' | 'failed'
export type Presence = { kind: 'checking' | 'open' | Absence }

export const CHECKING: Presence = { kind: 'checking' }
export const OPEN: Presence = { kind: 'open' }

export const canOrder = ({ kind }: Presence) => kind === 'open'

const answers = ['inside', 'uncertain', 'unpinned', 'outside', 'imprecise', 'unknown'] as const

/** Where the server places the guest. "unpinned": the café has no position, so location plays no part. */
export type PresenceAnswer = (typeof answers)[number]

export const readPresenceAnswer = (data: unknown): PresenceAnswer =>
  answers.find(answer => answer === data) ?? 'unknown'

export function presenceFromAnswer(answer: PresenceAnswer): Presence {
  if (answer === 'inside' || answer === 'uncertain' || answer === 'unpinned') return OPEN
  return { kind: answer === 'outside' ? 'outside' : 'imprecise' }
}

export type LocateFailure = Exclude<LocationPermission, 'granted'> | 'services_off' | 'unavailable'
export type LocateOutcome = { ok: true; fix: Fix } | { ok: false; reason: LocateFailure }

const absences = {
  undetermined: 'explain',
  denied: 'denied',
  services_off: 'services_off',
  unavailable: 'imprecise',
  location_required: 'explain',
  location_imprecise: 'imprecise',
  not_at_cafe: 'outside',
} as const

/** For a failed location lookup. */
export const presenceFromFailure = (reason: LocateFailure): Presence => ({ kind: absences[reason] })

/** For an order that the server turned down. */
export const presenceFromRefusal = (refusal: PresenceFailure): Presence => ({ kind: absences[refusal] })

/** A location as the procedures' arguments. */
export const fixArguments = (fix: Fix | null) => ({
  p_latitude: fix?.latitude ?? null,
  p_longitude: fix?.longitude ?? null,
  p_accuracy_m: fix?.accuracy ?? null,
})
