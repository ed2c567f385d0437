import { queryOptions, useQuery } from '@tanstack/react-query'
import { cafesKeys } from '@/cafes/cafesKeys'
import { parseGuestMenu } from '@/cafes/guestMenu'
import { parseGuestOrders, type TableOrder } from '@/cafes/tableOrder'
import { useAuth } from '@/core/auth'
import { callProcedure } from '@/core/procedures'
import { queryClient } from '@/core/queryClient'
import { useRealtimeTopic } from '@/core/realtime'
import { rereadAfterFirst } from '@/core/rereadAfterFirst'
import { visibleGuestOrders } from './orderStatus'

const TABLE_POLL_MS = 5_000
const WATCH_POLL_MS = 30_000

export async function fetchGuestMenu(qrToken: string) {
  const data = await callProcedure('read_cafe_menu_by_qr', { p_qr_token: qrToken })
  return parseGuestMenu(data)
}

export async function fetchGuestOrders(qrToken: string, guestToken: string) {
  const data = await callProcedure('read_guest_orders', {
    p_qr_token: qrToken,
    p_guest_token: guestToken,
  })
  return parseGuestOrders(data)
}

/** Its data is null for a code that opens no table. */
export function useGuestMenu(qrToken: string | null) {
  const { status, user } = useAuth()
  return useQuery({
    // A sign-out empties the cache. Under a new key the menu is read again.
    queryKey: [...cafesKeys.guestMenu(qrToken ?? ''), user?.id ?? 'guest'],
    queryFn: () => fetchGuestMenu(qrToken!),
    enabled: status !== 'loading' && Boolean(qrToken),
  })
}

/** The table's screen and the order watch share this cache entry. */
const ordersQuery = (qrToken: string, guestToken: string) =>
  queryOptions({
    queryKey: cafesKeys.guestOrders(qrToken, guestToken),
    queryFn: () => fetchGuestOrders(qrToken, guestToken),
    enabled: Boolean(qrToken && guestToken),
  })

const selectVisible = (orders: TableOrder[]) => visibleGuestOrders(orders)

export const useGuestOrders = (qrToken: string, guestToken: string, live: boolean) =>
  useQuery({
    ...ordersQuery(qrToken, guestToken),
    staleTime: 2_000,
    refetchInterval: live ? false : TABLE_POLL_MS,
    select: selectVisible,
  })

export const useWatchedOrders = (qrToken: string | null, guestToken: string, poll: boolean) =>
  useQuery({
    ...ordersQuery(qrToken ?? '', guestToken),
    staleTime: 10_000,
    refetchInterval: poll ? WATCH_POLL_MS : false,
  })

// Each of these resolves when its refetch ends, also on failure, and at once while the phone is offline.

export const rereadMenu = (qrToken: string) =>
  queryClient.invalidateQueries({ queryKey: cafesKeys.guestMenu(qrToken) })

const refreshOrders = (qrToken: string) =>
  queryClient.invalidateQueries({ queryKey: cafesKeys.tableOrders(qrToken) })

/** After a guest's own change. A first read may be older than that, and would go on if it were only invalidated. */
export function rereadOrders(qrToken: string) {
  void queryClient.cancelQueries({ queryKey: cafesKeys.tableOrders(qrToken) })
  return refreshOrders(qrToken)
}

/** If each event of a busy table cut off the first read, none would end on a slow line. */
export const rereadOrdersAfterEvent = (qrToken: string) => rereadAfterFirst(cafesKeys.tableOrders(qrToken))

export const rereadOrdersAndPoints = (qrToken: string) =>
  Promise.all([rereadOrders(qrToken), queryClient.invalidateQueries({ queryKey: cafesKeys.loyalty })])

/** Everything that shows a player's points: the balance, the cafés' pages and their list. */
export function rereadPoints() {
  for (const queryKey of [cafesKeys.loyalty, cafesKeys.partnerAll, cafesKeys.partnersAll]) {
    void queryClient.invalidateQueries({ queryKey })
  }
}

/** Refetches the table's orders on every realtime event, and on every join, since events may have been missed. */
export function useTableOrdersRealtime(qrToken: string | null, { invalidate = true } = {}) {
  const read = (again: typeof rereadOrders) => {
    if (invalidate && qrToken) void again(qrToken)
  }
  return useRealtimeTopic(qrToken && `table:${qrToken}`, {
    onEvent: () => read(rereadOrdersAfterEvent),
    // Most joins come while the screen opens, and must not hold up its first read.
    onStatus: status => status === 'live' && read(refreshOrders),
  })
}
