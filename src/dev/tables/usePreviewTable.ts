/*
 * Composes the object that the live table components read, with a scene in place of the servers.
 * The scene and its game settle the room and the tick, and the clock and match follow from these.
 * The viewer is found next and then looked up among the seats, which decides what the reactions
 * and controls are given. Only the actions reach the network.
 */
import { initializeRequest } from '@/online/actions/gameAction'
import type { MatchSnapshot, OnlineAdapter } from '@/online/adapter'
import type { OnlineTable } from '@/online/onlineTable'
import { whoControls } from '@/online/seatControl'
import { tableSpectators } from '@/online/spectators/watchers'
import { leaveConfirm } from '@/table/leaveConfirm'
import { goBackOrHome } from '@/ui/shell/backNavigation'
import { people } from './previewSeats'
import type { GameScenes, TableScene } from './scenes'
import { usePreviewActions } from './usePreviewActions'
import { usePreviewReactions } from './usePreviewReactions'
import { useSceneMatch } from './useSceneMatch'

/**
 * For controls that do nothing in a preview: taking the seat back, retrying and answering a
 * spectator.
 */
const nothing = () => {}

/** What `useOnlineTable` puts together from the servers, put together from a scene. */
export function usePreviewTable<Snapshot extends MatchSnapshot>(
  adapter: OnlineAdapter<Snapshot>,
  usual: GameScenes<Snapshot>,
  scene: TableScene<Snapshot>,
): OnlineTable<Snapshot> {
  const { game } = adapter
  const room = scene.room ?? usual.room
  // The same `now` serves the match, the watch ticket and the spectators, so their times agree.
  const { now, snapshot } = useSceneMatch(scene, room, scene.tickMs ?? usual.tickMs)
  const watch = scene.watch?.(now) ?? null
  // With a watch ticket its spectator becomes the viewer, and `seat` is null unless that person
  // also sits in the room.
  const viewer = watch?.spectator ?? people.viewer
  const seat = room.seats.find(({ userId }) => userId === viewer.id) ?? null

  const actions = usePreviewActions<Snapshot>({
    adapter,
    roomCode: room.code,
    pinnedError: scene.error?.(adapter) ?? null,
    keepsErrors: usual.keepsErrors ?? false,
  })
  // The `&&` tests the seat object and not its index, so seat 0 stays 0 and a missing seat stays
  // null.
  const reactions = usePreviewReactions({
    game,
    otherSeat: scene.otherSeat,
    seats: room.seats,
    viewerSeat: seat && seat.seatIndex,
  })

  // Without a snapshot neither result flag is set, and the deal control shows instead: the scene's
  // own state, or the button.
  return {
    game,
    code: room.code,
    viewer,
    gate: { kind: 'ready' },
    room,
    seat,
    snapshot,
    snapshotPending: false,
    snapshotError: scene.loadFailed ?? false,
    showsResult: snapshot !== null && !adapter.isPlaying(snapshot),
    finished: snapshot !== null && adapter.isFinished(snapshot),
    recovered: false,
    actions,
    deal: {
      state: snapshot ? { kind: 'none' } : (scene.deal ?? { kind: 'button' }),
      dealing: actions.pendingAction === initializeRequest.action,
      // Goes out as a real request; while it is pending, `dealing` above is true.
      start: () => actions.run(initializeRequest),
    },
    control: {
      ...whoControls(seat),
      pending: false,
      take: nothing,
    },
    exit: { confirm: leaveConfirm(room, viewer.id), exiting: false, leave: goBackOrHome },
    retry: nothing,
    spectating: watch !== null,
    watch,
    spectators: {
      ...tableSpectators(scene.spectators?.(now) ?? [], viewer.id, now),
      respond: nothing,
      respondingId: null,
    },
    reactions,
    onlineUserIds: new Set(room.seats.flatMap(({ userId }) => userId ?? [])),
    realtime: scene.realtime ?? 'live',
  }
}
