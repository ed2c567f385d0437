import type { GameRuleSet } from './gameRoom'
import type { GameKey } from './games'
import type { SeatControl } from './playedSeats'
import type { Team } from './teams'

/** A room as every screen reads it, and as the table of a game is built from it. */
export type RoomSummary = {
  id: string
  code: string
  name: string
  game: GameKey
  hostId: string
  status: 'waiting' | 'matchmaking' | 'playing' | 'finished' | 'cancelled'
  endReason: RoomEndReason | null
  mode: string
  visibility: string
  minPlayers: number
  maxPlayers: number
  targetPlayers: number
  rules: GameRuleSet
  /** 0 for a table without a stake. */
  stakePoints: number
  /** When bots take the seats still free; only matchmade rooms have such a time. */
  fillAt: string | null
  createdAt: string
  updatedAt: string
  /** In the order of their seat index. */
  seats: RoomSeat[]
}

export type RoomEndReason = 'host_closed' | 'player_left' | 'abandoned' | 'completed'

export type RoomSeat = Required<SeatControl> & {
  id: string
  roomId: string
  /** Null for a seat that was never a player's. */
  userId: string | null
  seatIndex: number
  team: Team
  ready: boolean
  displayName: string
  username: string | null
  avatarColor: string
  avatarUrl: string | null
  /** Absent, the room's stake applies. */
  stakePoints?: number
  joinedAt: string | null
  controlChangedAt: string | null
}
