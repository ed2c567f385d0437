import type { User } from '@supabase/supabase-js'
import { z } from 'zod'
import { parseJson } from '@/platform/storedJson'

export type PlayerUser = Pick<User, 'id' | 'email'>

/** The part of the backend's session that the application reads. Times are in seconds. */
export type PlayerSession = {
  access_token: string
  refresh_token: string
  expires_at?: number
  user: PlayerUser
}

export type AuthState = {
  status: 'loading' | 'signedIn' | 'signedOut'
  session: PlayerSession | null
  /** The session is the device's own record, which the backend has not confirmed. */
  offline: boolean
  /** The backend, or a later event, has decided the state. */
  settled: boolean
  /** A request may have been answered as a guest's while the player was signed in. */
  guestReads: boolean
}

export const initialAuthState: AuthState = {
  status: 'loading',
  session: null,
  offline: false,
  settled: false,
  guestReads: false,
}

const signedOut: AuthState = { ...initialAuthState, status: 'signedOut', settled: true }

const confirmed = (session: PlayerSession): AuthState => ({
  ...initialAuthState,
  status: 'signedIn',
  session,
  settled: true,
})

const storedSessionSchema = z.looseObject({
  access_token: z.string(),
  refresh_token: z.string(),
  expires_at: z.number(),
  user: z.looseObject({ id: z.string() }),
})

/** Reads the session that the backend client keeps on the device. Anything else counts as none. */
export const parseStoredSession = (stored: unknown): PlayerSession | null =>
  storedSessionSchema.safeParse(typeof stored === 'string' ? parseJson(stored) : stored).data ?? null

export const isExpired = ({ expires_at }: Pick<PlayerSession, 'expires_at'>, now: number) =>
  expires_at !== undefined && expires_at * 1000 <= now

/** Start-up: the device's session has been read. It is shown at once while the backend has not answered. */
export function authStateAfterWait(state: AuthState, stored: PlayerSession | null): AuthState {
  if (state.status !== 'loading' || !stored) return state
  return { ...initialAuthState, status: 'signedIn', session: stored, offline: true }
}

type BackendAnswer = { session: PlayerSession | null; unreachable: boolean; stored: PlayerSession | null }

/** Start-up: the backend has answered, or could not be reached. */
export function authStateAfterLoad(
  state: AuthState,
  { session, unreachable, stored }: BackendAnswer,
): AuthState {
  if (state.settled) return state
  if (session) return confirmed(session)
  if (!stored || !unreachable) return signedOut
  return { ...confirmed(stored), offline: true, guestReads: true }
}

export function authStateAfterEvent(
  state: AuthState,
  event: string,
  session: PlayerSession | null,
): AuthState {
  if (event === 'SIGNED_OUT') return signedOut
  return session ? confirmed(session) : state
}

export const authStateAfterAnonymousRead = (state: AuthState): AuthState =>
  state.status === 'signedIn' && !state.guestReads ? { ...state, guestReads: true } : state

/** What was read without the player's token must not be saved as the player's. */
export const holdsSavedReads = ({ status, offline, guestReads }: AuthState) =>
  status === 'signedIn' && (offline || guestReads)

/** Answers that a guest got are read again once the same player is confirmed. */
export const shouldRefetchAfter = (before: AuthState, after: AuthState) =>
  before.guestReads &&
  before.status === 'signedIn' &&
  after.status === 'signedIn' &&
  !after.offline &&
  before.session !== null &&
  before.session.user.id === after.session?.user.id
