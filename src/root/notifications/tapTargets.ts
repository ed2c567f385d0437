import type { AuthState } from '@/core/authState'
import type { GameKey } from '@/model/games'
import { parseGameParam, parseRoomParam } from '@/model/rooms/roomCode'
import { type PushData, readPushData } from '@/services/push/pushKinds'

export type TapRoute =
  | { pathname: '/home' | '/daily-claim' | '/champs' | '/cafes' }
  | { pathname: '/friends'; params: { tab: 'requests' | 'friends' | 'invitations' } }
  | { pathname: '/match/[code]'; params: { code: string } }
  | { pathname: '/table/[game]/[code]'; params: { game: GameKey; code: string } }
  | { pathname: '/order/[token]'; params: { token: string } }

export type NotificationTarget = { kind: 'open'; route: TapRoute } | { kind: 'check-update' }

/** Gives the token of the café table at which an order was made, if this phone still knows it. */
type TableLookup = (orderId: string) => string | null

export function notificationTarget(data: unknown, tableOf: TableLookup): NotificationTarget {
  const push = readPushData(data)
  return push.kind === 'app_update'
    ? { kind: 'check-update' }
    : { kind: 'open', route: routeOf(push, tableOf) }
}

function routeOf({ kind, roomCode, game, orderId }: PushData, tableOf: TableLookup): TapRoute {
  switch (kind) {
    case 'friend_request':
      return { pathname: '/friends', params: { tab: 'requests' } }
    case 'friend_accepted':
      return { pathname: '/friends', params: { tab: 'friends' } }
    case 'room_invite':
      return { pathname: '/friends', params: { tab: 'invitations' } }
    case 'match_ready':
    case 'seat_taken':
      return roomRoute(parseRoomParam(roomCode), parseGameParam(game))
    case 'daily_ready':
      return { pathname: '/daily-claim' }
    case 'order_status': {
      const token = orderId && tableOf(orderId)
      return token ? { pathname: '/order/[token]', params: { token } } : { pathname: '/cafes' }
    }
    case 'weekly_award':
      return { pathname: '/champs' }
    default:
      return { pathname: '/home' }
  }
}

function roomRoute(code: string | null, game: GameKey | null): TapRoute {
  if (!code) return { pathname: '/home' }
  if (!game) return { pathname: '/match/[code]', params: { code } }
  return { pathname: '/table/[game]/[code]', params: { game, code } }
}

export function tapRoutePath(route: TapRoute): string {
  switch (route.pathname) {
    case '/friends':
      return route.params.tab === 'friends' ? '/friends' : `/friends?tab=${route.params.tab}`
    case '/match/[code]':
      return `/match/${route.params.code}`
    case '/table/[game]/[code]':
      return `/table/${route.params.game}/${route.params.code}`
    case '/order/[token]':
      return `/order/${encodeURIComponent(route.params.token)}`
    default:
      return route.pathname
  }
}

export type TapSituation = {
  status: AuthState['status']
  leaseHeld: boolean
  path: string
  /** The code of the room on screen. */
  room: string | null
}

/** What to do with a notification tap now. One that has to wait is decided again at the next change. */
export function tapStep(route: TapRoute, { status, leaseHeld, path, room }: TapSituation) {
  // The start route is about to replace itself, and would take any screen opened over it along.
  if (status === 'loading' || path === '/') return 'wait'
  if (status === 'signedOut') return path === '/sign-in' ? 'remember' : 'sign-in'
  if (!leaseHeld) return 'wait'
  const table = 'params' in route && 'code' in route.params ? route.params.code : null
  // A café table's token may stand in capitals in the link that opened it.
  if ((table && table === room) || path.toLowerCase() === tapRoutePath(route).toLowerCase()) return 'stay'
  // The table may lie beneath its rules, and is not to be opened twice.
  return table && path.startsWith('/rules/') ? 'return' : 'open'
}
