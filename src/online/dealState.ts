import type { GameKey } from '@/model/games'
import { onlineGamePolicies } from './policies'

/** Who puts the cards on a table that has no match yet, as far as this player can see. */
export type DealState =
  | { kind: 'none' }
  /** This phone deals by itself, and tries until it has. */
  | { kind: 'auto' }
  /** `auto`: the phone also presses the button by itself a few times. */
  | { kind: 'button'; auto?: boolean }
  | { kind: 'host'; hostName: string | null }

type BareTable = {
  game: GameKey
  hasMatch: boolean
  /** The server was asked for a match, and answered. */
  settled: boolean
  roomPlaying: boolean
  seated: boolean
  /** No bot holds the player's seat. */
  canControl: boolean
  matchmade: boolean
  isHost: boolean
  hostName: string | null
}

export function dealState(table: BareTable): DealState {
  const { game, hasMatch, settled, roomPlaying, seated, canControl, matchmade, isHost, hostName } = table
  if (hasMatch || !settled || !roomPlaying || !seated) return { kind: 'none' }
  const { initialize } = onlineGamePolicies[game]
  if (initialize === 'open') return { kind: 'auto' }
  // A quick match has no host to wait for.
  if (matchmade) return { kind: 'button', auto: canControl }
  return initialize === 'seat' || isHost ? { kind: 'button' } : { kind: 'host', hostName }
}
