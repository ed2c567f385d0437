import type { QueryClient, QueryKey } from '@tanstack/react-query'
import { TIMED_OUT, withDeadline } from '@/core/deadline'
import { t } from '@/messages'
import type { GameKey } from '@/model/games'
import type { MatchSnapshot } from '../adapter'
import { newerSnapshot } from '../snapshot/snapshotOrder'
import {
  actionErrorMessage,
  type ActionState,
  type AnswerReader,
  gameActionPath,
  type GameActionRequest,
  readActionState,
} from './gameAction'
import { OVERTAKEN, unlessOvertaken } from './newerMatch'

const MOVE_TIMEOUT_MS = 12_000

const offlineMessage = 'You are offline. Play your move once you are connected again.'

/** The player's own requests, and background requests such as a turn's timeout. Neither waits for the other. */
export type ActionLane = 'player' | 'driver'

export type ActionTable<Snapshot extends MatchSnapshot> = {
  adapter: { game: GameKey } & AnswerReader<Snapshot>
  roomCode: string
  snapshotKey: QueryKey | null
  /** The player's own seat. */
  seatIndex: number | null
}

export type ActionOptions<Snapshot extends MatchSnapshot> = {
  lane?: ActionLane
  /** Told when the request is over; null when it failed or got no answer in time. */
  onDone?: (outcome: ActionState<Snapshot> | null) => void
}

type Parts = {
  post: (path: string, body: object, options: { signal: AbortSignal }) => Promise<unknown>
  cache: QueryClient
  isOnline: () => boolean
  /** Called with the name of the player's request in flight, and with null when it is over. */
  onPending: (action: string | null) => void
  /** Shows the player what went wrong; null takes that back. */
  onError: (message: string | null) => void
}

/** Posts the actions of one table, at most one at a time on each lane, and brings their answers into the cache. */
export function createActionLanes<Snapshot extends MatchSnapshot>(parts: Parts) {
  const { post, cache, isOnline, onPending, onError } = parts
  const busy = new Set<ActionLane>()

  async function send(
    table: ActionTable<Snapshot>,
    { action, body }: GameActionRequest,
  ): Promise<ActionState<Snapshot>> {
    const { adapter, roomCode, snapshotKey } = table
    const giveUp = new AbortController()
    const request = post(
      gameActionPath(adapter.game, action),
      { ...body, roomCode },
      { signal: giveUp.signal },
    )
    const inTime = withDeadline(request, MOVE_TIMEOUT_MS).then(answer => {
      if (answer !== TIMED_OUT) return readActionState(answer, adapter)
      giveUp.abort()
      return TIMED_OUT
    })
    const outcome = await unlessOvertaken(inTime, cache, table)
    if (outcome === TIMED_OUT) throw new OutOfTime()
    if (outcome !== OVERTAKEN) return outcome

    // The answer may still be the first to bring an even newer match.
    inTime.then(
      late => late !== TIMED_OUT && take(table, late),
      () => {},
    )
    // Whatever became of the request shows in the match that the phone has by now.
    return { kind: 'applied', snapshot: cache.getQueryData<Snapshot>(snapshotKey!) ?? null }
  }

  const readMatchAgain = ({ snapshotKey }: ActionTable<Snapshot>) => {
    if (snapshotKey) void cache.invalidateQueries({ queryKey: snapshotKey, exact: true })
  }

  function take(table: ActionTable<Snapshot>, outcome: ActionState<Snapshot>) {
    if (outcome.kind !== 'applied' || !outcome.snapshot) return readMatchAgain(table)
    if (!table.snapshotKey) return
    cache.setQueryData<Snapshot | null>(table.snapshotKey, held => newerSnapshot(held, outcome.snapshot))
  }

  async function perform(
    table: ActionTable<Snapshot>,
    request: GameActionRequest,
    tell: (message: string | null) => void,
  ): Promise<ActionState<Snapshot> | null> {
    try {
      const outcome = await send(table, request)
      take(table, outcome)
      if (outcome.kind === 'refused') tell(outcome.message)
      if (outcome.kind === 'applied') tell(null)
      return outcome
    } catch (error) {
      readMatchAgain(table)
      const message = error instanceof OutOfTime ? t('table.moveNotConfirmed') : actionErrorMessage(error)
      if (message) tell(message)
      return null
    }
  }

  /** False when nothing was sent. */
  return (
    table: ActionTable<Snapshot>,
    request: GameActionRequest,
    { lane = 'player', onDone }: ActionOptions<Snapshot> = {},
  ): boolean => {
    const isPlayer = lane === 'player'
    if (busy.has(lane) || table.roomCode === '') return false
    if (!isOnline()) {
      if (isPlayer) onError(offlineMessage)
      return false
    }
    busy.add(lane)
    if (isPlayer) onPending(request.action)
    void perform(table, request, isPlayer ? onError : () => {})
      .then(onDone)
      .finally(() => {
        busy.delete(lane)
        if (isPlayer) onPending(null)
      })
    return true
  }
}

class OutOfTime extends Error {}
