/*
 * Sorts whoever opens a table's page into loading, guest, staff or player, and gives a player the
 * points they hold at this café.
 */
import { useMyProfile } from '@/account/profile'
import { pointsAtCafe } from '@/cafes/loyalty'
import { useLoyaltyBalances } from '@/cafes/useLoyaltyBalances'
import { useAuth } from '@/core/auth'
import { goToSignIn } from '@/core/returnPath'
import type { DinerState } from './diner'

export function useDiner(qrToken: string, cafeId: string): DinerState {
  const { status, user } = useAuth()
  const { data: profile, isPending } = useMyProfile()
  const balances = useLoyaltyBalances()

  if (status === 'loading') return { kind: 'loading' }
  if (!user) return { kind: 'guest', onSignIn: () => goToSignIn(`/order/${qrToken}`) }
  // While the profile loads it is undefined, so the role check fails and isPending tells "loading"
  // from "staff". A profile that could not be read also ends as "staff".
  if (profile?.role !== 'player') return { kind: isPending ? 'loading' : 'staff' }

  const { displayName, avatarColor, avatarUrl } = profile
  return {
    kind: 'player',
    identity: {
      id: user.id,
      displayName,
      avatarColor,
      avatarUrl,
      points: pointsAtCafe(balances.data, cafeId),
    },
    pointsKnown: balances.isSuccess,
    pointsFailed: balances.isError,
  }
}
