import type { RealtimeStatus } from '@/core/topicRegistry'
import type { GameKey } from '@/model/games'
import type { RoomSeat, RoomSummary } from '@/model/roomSummary'
import type { TableReactionsController } from '@/reactions/tableReactions'
import type { SpectateRequest } from '@/social/watchRequests'
import type { TakeControl } from '@/table/tableController'
import type { PlayAgain } from '@/table/tableController'
import type { GameActions } from './actions/useGameActions'
import type { MatchSnapshot, OnlineViewer } from './adapter'
import type { DealState } from './dealState'
import type { TableGate } from './gate/tableGate'
import type { TableExit } from './leaving/useLeaveTable'
import type { SeatController } from './seatControl'
import type { TableSpectators } from './spectators/useRoomSpectators'

/** The props of every game's online table. */
export type OnlineTableProps = {
  code: string
  /** The viewer came to watch. */
  spectate: boolean
  viewer: OnlineViewer
}

/** An online table of any game, as its screens read it. */
export type OnlineTable<Snapshot extends MatchSnapshot = MatchSnapshot> = {
  game: GameKey
  code: string
  viewer: OnlineViewer
  /** What the screen may show. */
  gate: TableGate
  room: RoomSummary | null
  /** The viewer's own seat; null for a watcher. */
  seat: RoomSeat | null
  /** The newest that has reached this phone. It stays the same object while nothing in it changes. */
  snapshot: Snapshot | null
  snapshotPending: boolean
  /** The match could not be loaded, and there is none to show. */
  snapshotError: boolean
  /** The round or the match is over. */
  showsResult: boolean
  /** The match is over. */
  finished: boolean
  /** The snapshot is the end of the match as the results tell it, without its last cards. */
  recovered: boolean
  actions: GameActions<Snapshot>
  deal: { state: DealState; dealing: boolean; start: () => void }
  /** Who plays from the viewer's seat, and how they take it back from a bot. */
  control: SeatController & TakeControl
  exit: TableExit
  /** Reads the room and the match again. */
  retry: () => void
  spectating: boolean
  /** The viewer's approved watch request; its `target` is the friend whom they watch. */
  watch: SpectateRequest | null
  spectators: TableSpectators
  reactions: TableReactionsController
  onlineUserIds: ReadonlySet<string>
  /** The status of the room's realtime topic. */
  realtime: RealtimeStatus
}

/** A table whose gate is open. */
export type ReadyTable<Snapshot extends MatchSnapshot = MatchSnapshot> = OnlineTable<Snapshot> & {
  room: RoomSummary
  /** Null at a friends' table, which has no queue, and for a watcher. */
  playAgain: PlayAgain | null
}
