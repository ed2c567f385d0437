/*
 * Works out when the current turn ends and acts on it in two ways: a driver asks the server to
 * play the turn, and a separate timer refetches the match if it has not moved on. Both start from
 * the same `dueAt`, where NaN means that there is nothing to wait for. The driver also needs a
 * table at which the viewer plays; the refetch only needs the match to be live. Each snapshot's
 * `updatedAt` feeds the server clock that both timings use.
 */
import { useEffect, useState } from 'react'
import { useLatest } from '@/core/hooks/useLatest'
import type { RoomSeat, RoomSummary } from '@/model/roomSummary'
import { timeoutRequest } from '../actions/gameAction'
import type { GameActions } from '../actions/useGameActions'
import type { MatchSnapshot, OnlineAdapter } from '../adapter'
import { timeoutRefusedMessage } from '../tableTexts'
import { recordServerStamp } from './serverClock'
import { watchStaleTurn } from './staleTurn'
import { storedTurnDueAt, type TurnDeadline, turnDeadline } from './turnDeadline'
import { createRefusalReporter, type DriverAnswer, driverAnswer } from './turnDriver'
import { useTurnDriver } from './useTurnDriver'

type Options<Snapshot extends MatchSnapshot> = {
  adapter: OnlineAdapter<Snapshot>
  actions: GameActions<Snapshot>
  snapshot: Snapshot | null
  /** The match is still polled. */
  live: boolean
  /** The table at which the viewer plays; null while they may not act there. */
  playedRoom: RoomSummary | null
  seat: RoomSeat | null
  refetch: () => void
}

/** When a turn runs out: sends its timeout request, and refetches the match if no snapshot follows. */
export function useTurns<Snapshot extends MatchSnapshot>(options: Options<Snapshot>) {
  const { adapter, actions, snapshot, live, playedRoom, seat, refetch } = options
  const playing = snapshot !== null && adapter.isPlaying(snapshot)
  // The adapter's own time goes first; the stored one is used only if that is null or undefined.
  const dueAt = playing ? (adapter.turnDueAt?.(snapshot) ?? storedTurnDueAt(snapshot)) : NaN
  useStaleTurnRefetch({ dueAt: live ? dueAt : NaN, snapshot, refetch })

  const deadline =
    playedRoom && snapshot
      ? turnDeadline({
          dueAt,
          playing,
          room: playedRoom,
          snapshot,
          viewerSeatIndex: seat && seat.seatIndex,
        })
      : null
  // `useState` calls the factory once and keeps the function it returns, whose memory of the turn
  // must outlast a render.
  const [reports] = useState(createRefusalReporter)

  /** Asks the server to play the turn. The player is told when their own could not be played. */
  const playTurn = ({ key }: TurnDeadline, match: Snapshot) =>
    new Promise<DriverAnswer | null>(resolve => {
      const started = actions.run(timeoutRequest(adapter.game, match), {
        lane: 'driver',
        onDone: outcome => {
          const own = match.turnSeat === seat?.seatIndex
          // Without a server time this is -Infinity, so the refusal counts as early and is told
          // only if a second follows for the same turn.
          const wasDue = (outcome?.serverNow ?? -Infinity) >= dueAt
          if (outcome?.kind === 'refused' && own && reports(key, wasDue)) {
            actions.showError(timeoutRefusedMessage)
          }
          resolve(driverAnswer(outcome))
        },
      })
      // An action that did not start resolves as null, which the driver treats as no answer and
      // tries again later.
      if (!started) resolve(null)
    })

  useTurnDriver({
    deadline,
    send: async () => (deadline && snapshot ? playTurn(deadline, snapshot) : null),
    onStall: refetch,
  })
}

type Turn = { dueAt: number; snapshot: MatchSnapshot | null; refetch: () => void }

function useStaleTurnRefetch({ dueAt, snapshot, refetch }: Turn) {
  const latest = useLatest(refetch)
  const { updatedAt, version } = snapshot ?? {}

  // Runs before the effect below, so the stale-turn delay is already worked out with this stamp.
  useEffect(() => {
    if (updatedAt) recordServerStamp(updatedAt)
  }, [updatedAt])

  // `version` is a dependency so that a new snapshot restarts the wait even when `dueAt` is
  // unchanged; the returned function cancels the old timer.
  useEffect(() => {
    if (version !== undefined && Number.isFinite(dueAt)) return watchStaleTurn({ dueAt, refetch: latest })
  }, [dueAt, version, latest])
}
