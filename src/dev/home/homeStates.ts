/*
 * Holds the props of the home screen's top for each preview state, with fixed dates so that the
 * picture stays the same from day to day.
 */
import type { HomeTop } from '@/home/homeTop'
import { t } from '@/messages'

const points = {
  balance: 12_450,
  claimedToday: false,
  nextClaimPoints: 100,
  today: '2026-11-13',
  nextClaimAt: '2026-11-13T23:00:00.000Z',
}

/**
 * `changes` comes last and wins over the signed-in defaults. With no changes the points stay null
 * and nothing has failed, which is the loading state. `now` is 14:30 UTC, 8 hours 30 minutes
 * before `nextClaimAt`.
 */
const state = (label: string, changes: Partial<HomeTop> = {}): { label: string; top: HomeTop } => ({
  label,
  top: {
    signedIn: true,
    showPoints: true,
    name: 'Youssef',
    avatarColor: 'bg-blue',
    avatarUrl: null,
    points: null,
    fidelityPoints: null,
    onClaim: () => {},
    now: Date.parse('2026-11-13T15:30:00+01:00'),
    ...changes,
  },
})

export const HOME_PREVIEW_STATES = {
  unclaimed: state('Claim waiting', { points, fidelityPoints: 340 }),
  claimed: state('Claimed', { points: { ...points, claimedToday: true }, fidelityPoints: 0 }),
  loading: state('Loading'),
  failed: state('Balance failed', { pointsFailed: true, fidelityPoints: 0 }),
  owner: state('Café owner', { showPoints: false }),
  guest: state('Guest', { signedIn: false, showPoints: false, name: t('nav.guest') }),
}

export type HomePreviewState = keyof typeof HOME_PREVIEW_STATES

export const homePreviewKeys = Object.keys(HOME_PREVIEW_STATES) as HomePreviewState[]
