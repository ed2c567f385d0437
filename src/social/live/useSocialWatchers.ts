import { router, usePathname } from 'expo-router'
import { useEffect, useRef } from 'react'
import { useLeaseHeld } from '@/core/leaseHeld'
import { queryPersister } from '@/core/queryClient'
import { toast, toastStore } from '@/ui/feedback/toast'
import { socialKeys } from '../socialKeys'
import { socialLists } from '../socialLists'
import type { SocialSnapshot } from '../socialSnapshot'
import { useSocialSnapshot } from '../useSocialSnapshot'
import { useSpectateRequests } from '../useSpectateRequests'
import { watchHref } from '../watchHref'
import { newlyApprovedWatch, type SpectateRequest } from '../watchRequests'
import { arrivalToast, snapshotArrivals, spectateArrivals } from './arrivals'
import { useExpiryRefresh } from './useExpiryRefresh'

type Seen = { userId?: string; snapshot?: SocialSnapshot; requests?: SpectateRequest[] }

/** Announces what friends ask for, and opens the table that a friend lets the player watch. */
export function useSocialWatchers(userId?: string) {
  const leaseHeld = useLeaseHeld()
  const path = usePathname()
  const atTable = path.startsWith('/table')
  const amongFriends = path === '/friends'
  const social = useSocialSnapshot()
  const watching = useSpectateRequests()
  const requests = watching.data
  // The restored cache is no baseline: what arrived while the app was closed gets no toast.
  const snapshot = queryPersister.readThisRun(social.dataUpdatedAt) ? social.data : undefined

  const seen = useRef<Seen>({})
  const told = useRef<string | null>(null)
  useEffect(() => {
    const before = seen.current
    seen.current = { userId, snapshot, requests }
    if (before.userId !== userId || atTable || !leaseHeld) return

    const watch = newlyApprovedWatch(before.requests, requests)
    // The player's own match goes on behind its rules, say.
    if (watch && snapshot?.activeRoom?.status === 'playing') return
    if (watch) return router.push(watchHref(watch, socialLists(snapshot).friends))
    const news = arrivalToast([
      ...snapshotArrivals(before.snapshot, snapshot),
      ...spectateArrivals(before.requests, requests),
    ])
    if (!news || amongFriends) return
    told.current = news
    toast.info(news)
  }, [userId, snapshot, requests, atTable, amongFriends, leaseHeld])

  // The friends tab shows the same in a row, which the toast would cover.
  useEffect(() => {
    const { current, dismiss } = toastStore.getState()
    if (amongFriends && current && current.message === told.current) dismiss(current.id)
  }, [amongFriends])

  useExpiryRefresh({
    expiries: socialLists(snapshot).invitations.map(({ expiresAt }) => expiresAt),
    readAt: social.dataUpdatedAt,
    queryKey: socialKeys.snapshot(userId),
  })
  useExpiryRefresh({
    expiries: (requests ?? [])
      .filter(({ status }) => status === 'pending' || status === 'approved')
      .map(({ expiresAt }) => expiresAt),
    readAt: watching.dataUpdatedAt,
    queryKey: socialKeys.spectate(userId),
  })
}
