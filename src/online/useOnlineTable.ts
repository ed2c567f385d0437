/*
 * Joins the room, the viewer's seat or watch, the match snapshot and the realtime channel into the
 * one object that a table screen draws from. Data runs downwards: the room gives the seat, a seat
 * or a watch gives access, access lets the match be read, and the chosen snapshot feeds the gate.
 * The gate then decides whether turns and dealing may run. The channel needs the room and the
 * match key, so its status goes back up to them through state.
 */
import { useState } from 'react'
import { useOnForeground } from '@/core/foreground'
import { queryClient } from '@/core/queryClient'
import { useSettings } from '@/core/settings'
import type { RealtimeStatus } from '@/core/topicRegistry'
import { roomKeys } from '@/model/rooms/roomKeys'
import { useTableReactionsController } from '@/reactions/useTableReactionsController'
import { useGameActions } from './actions/useGameActions'
import type { MatchSnapshot, OnlineAdapter } from './adapter'
import { useDeal } from './dealing/useDeal'
import { dealState } from './dealState'
import { recoversFinished, resolveTableGate, roomOver, viewerSeat } from './gate/tableGate'
import { useLeaveTable } from './leaving/useLeaveTable'
import { useReclaimSeat } from './leaving/useReclaimSeat'
import type { OnlineTable, OnlineTableProps } from './onlineTable'
import { onlineGamePolicies } from './policies'
import { whoControls } from './seatControl'
import { useMatchSnapshot } from './snapshot/useMatchSnapshot'
import { useRecoveredMatch } from './snapshot/useRecoveredMatch'
import { useTableChannel } from './snapshot/useTableChannel'
import { useTableSpectators, useWatchedRoom } from './spectators/useRoomSpectators'
import { useWatch } from './spectators/useWatch'
import { useTurns } from './turns/useTurns'
import { useRoomLife } from './useTableRoom'

type Options<Snapshot extends MatchSnapshot> = OnlineTableProps & { adapter: OnlineAdapter<Snapshot> }

/**
 * The life of an online table, the same for all games: who sits there, the newest state of the match, and everything
 * that moves it on. The server decides; this only chooses which of its snapshots to show.
 */
export function useOnlineTable<Snapshot extends MatchSnapshot>({
  adapter,
  code,
  spectate,
  viewer,
}: Options<Snapshot>): OnlineTable<Snapshot> {
  const { game } = adapter
  const policy = onlineGamePolicies[game]
  const emotes = useSettings(settings => settings.emotes)

  // The realtime topic needs the room and the match, which poll by the topic's status: this copy lags by one render.
  const [realtime, setRealtime] = useState<RealtimeStatus>('connecting')
  const life = useRoomLife(code, realtime)
  const seat = viewerSeat(life.room, viewer.id)
  // Null without a seat. Presence is tested on the seat itself further down, since an index of 0
  // would count as absent in a truth test.
  const seatIndex = seat && seat.seatIndex
  // A seat outranks the wish to watch, so a player who opens a spectator link to their own table
  // stays a player. The gate gets this wish and the policy separately, while spectating needs
  // both.
  const comesToWatch = spectate && !seat
  const spectating = comesToWatch && policy.spectate
  const { watch, state: watchState } = useWatch({ code, viewerId: viewer.id, spectating })
  const room = useWatchedRoom({
    room: life.room,
    realtime,
    viewerId: viewer.id,
    watching: watch !== null,
  })

  const hasAccess = room !== null && (seat !== null || watch !== null)
  const started = room?.status !== 'waiting' && room?.status !== 'matchmaking'
  // The match is read only while this holds. A missing room passes the test of started, because
  // undefined is neither status, but hasAccess has already ruled it out.
  const live = hasAccess && started && !life.ended && !life.vanished
  const match = useMatchSnapshot({
    adapter,
    viewer,
    room,
    seatIndex,
    watchId: watch?.id,
    enabled: live,
    realtime,
  })
  const end = { ended: life.ended, room, roomVanished: life.vanished }
  // Recovery works only from a held match that has not finished. Once the held match is finished
  // this is null, and match.held itself is shown.
  const unfinished = match.held && !adapter.isFinished(match.held) ? match.held : null
  const recovery = useRecoveredMatch({
    adapter,
    held: unfinished,
    viewerId: viewer.id,
    enabled: recoversFinished({
      ...end,
      seated: seat !== null,
      seenPlaying: life.seenPlaying,
      hasUnfinishedMatch: unfinished !== null,
    }),
  })
  const recovered = unfinished !== null && recovery.match !== null
  const snapshot = recovered ? recovery.match : match.held

  const reactions = useTableReactionsController({
    enabled: emotes,
    game,
    roomCode: room && room.code,
    seats: room?.seats ?? [],
    viewerSeat: seatIndex,
  })
  const channel = useTableChannel({
    game,
    room: hasAccess ? room : null,
    seated: seat !== null,
    snapshotKey: match.key,
    viewer,
    onEnded: life.setEnded,
    onGift: reactions.receiveGift,
    onReaction: reactions.receive,
  })
  // Setting state during render makes React run this component again at once with the new status.
  // The comparison is what ends that: without it every render would ask for another.
  if (channel.status !== realtime) setRealtime(channel.status)

  const finished = snapshot !== null && adapter.isFinished(snapshot)
  // A failed read counts as an error only when there is nothing to show. With an older snapshot in
  // hand the table stays up.
  const snapshotError = match.failed && snapshot === null
  const gate = resolveTableGate({
    ...end,
    game,
    matchFailed: live && snapshotError,
    matchFinished: finished,
    matchLoading: match.firstRead,
    recovering: recovery.recovering,
    roomFailed: life.failed,
    roomLoading: life.loading,
    seated: seat !== null,
    seenPlaying: life.seenPlaying,
    spectate: comesToWatch,
    spectateSupported: policy.spectate,
    watch: watchState,
  })

  const actions = useGameActions({
    adapter,
    roomCode: room?.code ?? code,
    snapshotKey: match.key,
    seatIndex,
  })
  const exit = useLeaveTable({ finished, room, viewerId: viewer.id, watchId: watch && watch.id })

  const refetchMatch = () => {
    // Without a key there is no match query to refresh. The exact match leaves alone other queries
    // whose keys merely begin with this one.
    if (match.key) void queryClient.invalidateQueries({ queryKey: match.key, exact: true })
  }
  const retry = () => {
    void queryClient.invalidateQueries({ queryKey: roomKeys.detail(code), exact: true })
    refetchMatch()
  }
  useOnForeground(retry)

  // Turns and dealing both hang on this. As soon as the viewer starts to leave, useTurns gets no
  // room and the deal state becomes none, even though the gate may still be ready.
  const open = gate.kind === 'ready' && !exit.exiting
  useTurns({
    adapter,
    actions,
    snapshot,
    live,
    playedRoom: open && !roomOver(end) ? room : null,
    seat,
    refetch: refetchMatch,
  })

  const controller = whoControls(seat)
  const state = open
    ? dealState({
        game,
        hasMatch: snapshot !== null,
        settled: match.settled,
        roomPlaying: room?.status === 'playing',
        seated: seat !== null,
        canControl: controller.inControl,
        matchmade: Boolean(room?.fillAt),
        isHost: room?.hostId === viewer.id,
        hostName: room?.seats.find(({ userId }) => userId === room.hostId)?.displayName ?? null,
      })
    : ({ kind: 'none' } as const)
  const deal = useDeal({ run: actions.run, state })

  const reclaim = useReclaimSeat({ code: room?.code ?? code, snapshotKey: match.key })
  // Only a seated player at a ready table asks who is watching; a spectator does not.
  const spectators = useTableSpectators({
    enabled: gate.kind === 'ready' && seat !== null && policy.spectate,
    realtime,
    roomId: room?.id ?? '',
    viewerId: viewer.id,
  })

  return {
    game,
    code,
    viewer,
    gate,
    room,
    seat,
    snapshot,
    snapshotPending: match.pending,
    snapshotError,
    showsResult: snapshot !== null && !adapter.isPlaying(snapshot),
    finished,
    recovered,
    actions,
    deal: { ...deal, state },
    control: {
      ...controller,
      pending: reclaim.isPending,
      // A second press while the first request is running does nothing, so the seat is not claimed
      // twice at once.
      take: () => {
        if (!reclaim.isPending) reclaim.mutate()
      },
    },
    exit,
    retry,
    spectating,
    watch,
    spectators,
    reactions,
    onlineUserIds: channel.onlineUserIds,
    realtime: channel.status,
  }
}
