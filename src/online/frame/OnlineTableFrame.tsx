/*
 * Chooses what an online table shows: a leaving screen, the gate, or the game itself. Once the
 * gate is ready and the room is known, the inner component adds `room` and `playAgain` to the
 * table and hands the result to both the game and the overlay. Reactions and the server's clock
 * reach the game through providers around it.
 */
import type { ReactNode } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { RoomSummary } from '@/model/roomSummary'
import { GiftLayer } from '@/reactions/GiftLayer'
import { UnplacedReactions } from '@/reactions/UnplacedReactions'
import { TableReactionsProvider } from '@/reactions/useTableReactions'
import { TableClockProvider } from '@/table/clock/tableClock'
import { goBackOrHome } from '@/ui/shell/backNavigation'
import { KeepScreenOn } from '@/ui/shell/KeepScreenOn'
import type { MatchSnapshot } from '../adapter'
import { FeltSpinner, GateLayout } from '../gate/GateLayout'
import { OnlineTableGate } from '../gate/OnlineTableGate'
import type { OnlineTable, ReadyTable } from '../onlineTable'
import { leavingMessage } from '../tableTexts'
import { serverNow } from '../turns/serverClock'
import { usePlayAgain } from '../usePlayAgain'
import { OnlineTableOverlay } from './OnlineTableOverlay'
import { tableTopBarBottom } from './topBarMeasures'

type Props<Snapshot extends MatchSnapshot> = {
  table: OnlineTable<Snapshot>
  /** Draws the game, once there is something to show. */
  children: (table: ReadyTable<Snapshot>) => ReactNode
}

/** Stands around the game of every online table. */
export function OnlineTableFrame<Snapshot extends MatchSnapshot>({ table, children }: Props<Snapshot>) {
  const { code, game, gate, room } = table
  // A room with a `fillAt` counts as matchmade, and a room that isn't there yet doesn't.
  const place = { code, game, matchmade: Boolean(room?.fillAt) }

  // Comes before the gate, so that leaving keeps its own screen whatever the gate says meanwhile.
  if (table.exit.exiting) {
    return (
      <GateLayout {...place} onExit={goBackOrHome}>
        <FeltSpinner label={leavingMessage} labelShown />
      </GateLayout>
    )
  }
  // The check for `room` also narrows its type, so `OpenTable` can rely on having one.
  if (gate.kind !== 'ready' || !room) {
    return <OnlineTableGate {...place} gate={gate} onRetry={table.retry} />
  }
  return (
    <OpenTable table={table} room={room}>
      {children}
    </OpenTable>
  )
}

/**
 * A component of its own because `usePlayAgain` needs a room, and a hook can't be called after the
 * early returns above.
 */
function OpenTable<Snapshot extends MatchSnapshot>({
  table,
  room,
  children,
}: Props<Snapshot> & { room: RoomSummary }) {
  const { fontScale } = useWindowDimensions()
  const { top: insetTop } = useSafeAreaInsets()
  const playAgain = usePlayAgain(room, table.viewer.id)
  // Spectators get null for `playAgain`; the hook still runs for them, as hooks can't be
  // conditional.
  const ready = { ...table, room, playAgain: table.spectating ? null : playAgain }
  // The screen is kept on only until the match is finished, and only for a player in control or a
  // spectator. A player whose seat is held by a bot doesn't keep it on.
  return (
    <TableReactionsProvider value={table.reactions}>
      <View style={styles.table}>
        <TableClockProvider value={serverNow}>{children(ready)}</TableClockProvider>
        <OnlineTableOverlay table={ready} />
        <GiftLayer />
        {!table.finished && (table.control.inControl || table.spectating) && <KeepScreenOn />}
        <UnplacedReactions top={tableTopBarBottom({ fontScale, insetTop }) + 8} />
      </View>
    </TableReactionsProvider>
  )
}

const styles = StyleSheet.create({ table: { flex: 1 } })
