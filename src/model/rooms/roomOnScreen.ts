import { parseRoomParam } from './roomCode'

type Claim = { id: number; code: string }

// A stack, newest last: when a table over its waiting room closes, the waiting room's claim counts again.
let claims: Claim[] = []
let nextId = 1
// Replaced, never changed: a listener may come or go while they are being called.
let listeners: ReadonlySet<() => void> = new Set()

function change(next: Claim[]) {
  claims = next
  for (const listener of listeners) listener()
}

export const normalizeRoomOnScreen = (value: unknown): string | null =>
  typeof value === 'string' ? parseRoomParam(value) : null

/** Tells the application which room the player is looking at. Null when the value is no room code. */
export function claimRoomOnScreen(value: unknown): number | null {
  const code = normalizeRoomOnScreen(value)
  if (!code) return null
  const id = nextId++
  change([...claims, { id, code }])
  return id
}

export function releaseRoomOnScreen(id: number | null) {
  if (claims.some(claim => claim.id === id)) change(claims.filter(claim => claim.id !== id))
}

/** Whether an open screen is one of this room's, also while others lie over it. */
export const isScreenOfRoom = ({ params }: { params?: object }, code: string): boolean =>
  params !== undefined && 'code' in params && params.code === code

/** The code of the room in front of the player. */
export const roomOnScreen = (): string | null => claims.at(-1)?.code ?? null

export function subscribeRoomOnScreen(listener: () => void): () => void {
  listeners = new Set([...listeners, listener])
  return () => {
    listeners = new Set([...listeners].filter(other => other !== listener))
  }
}
