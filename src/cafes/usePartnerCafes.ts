/*
 * Loads the partner cafés, or one of them, through React Query, and tells whether the current user
 * can hold points. Both queries wait until the sign-in state is known, but also run for someone
 * signed out. The user's id goes into the keys because the answers carry that player's own points.
 */
import { useQuery } from '@tanstack/react-query'
import { useMyProfile } from '@/account/profile'
import { useAuth } from '@/core/auth'
import { callProcedure } from '@/core/procedures'
import { cafesKeys } from './cafesKeys'
import { parsePartnerCafe, parsePartnerCafes } from './partnerCafe'

export async function fetchPartnerCafes() {
  const data = await callProcedure('read_partner_cafes')
  return parsePartnerCafes(data)
}

export async function fetchPartnerCafe(cafeId: string) {
  const data = await callProcedure('read_partner_cafe', { p_cafe_id: cafeId })
  return parsePartnerCafe(data)
}

export function usePartnerCafes() {
  const { status, user } = useAuth()
  return useQuery({
    queryKey: cafesKeys.partners(user?.id),
    queryFn: fetchPartnerCafes,
    enabled: status !== 'loading',
  })
}

export function usePartnerCafe(cafeId: string | undefined) {
  const { status, user } = useAuth()
  return useQuery({
    queryKey: cafesKeys.partner(user?.id, cafeId),
    // `enabled` below demands a non-empty cafeId, which the `!` relies on.
    queryFn: () => fetchPartnerCafe(cafeId!),
    enabled: status !== 'loading' && Boolean(cafeId),
  })
}

/** Café owners and their staff collect no points. Who is not known yet counts as a player. */
export function useCanHoldCafePoints(): boolean {
  const { user } = useAuth()
  const { data: profile } = useMyProfile()
  // An unloaded profile has no role and falls back to 'player'.
  return user !== null && (profile?.role ?? 'player') === 'player'
}
