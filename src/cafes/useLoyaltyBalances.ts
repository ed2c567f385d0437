/*
 * Loads the player's point balances through React Query. The query waits for a user and has the
 * user's id in its key; an unreadable answer becomes zero points, but a failed call still fails
 * the query.
 */
import { useQuery } from '@tanstack/react-query'
import { useAuth } from '@/core/auth'
import { callProcedure } from '@/core/procedures'
import { loyaltyKeys } from './cafesKeys'
import { parseLoyaltyBalances } from './loyalty'

async function fetchLoyaltyBalances() {
  const data = await callProcedure('read_my_loyalty_balances')
  return parseLoyaltyBalances(data)
}

/** The points that the signed-in player holds at each café. */
export function useLoyaltyBalances() {
  const { user } = useAuth()
  return useQuery({
    queryKey: loyaltyKeys.balances(user?.id),
    queryFn: fetchLoyaltyBalances,
    enabled: user !== null,
  })
}
