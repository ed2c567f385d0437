import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useTableShape } from '@/table/useTableShape'
import type { ReadyTable } from '../onlineTable'
import { ConnectionChip } from './ConnectionChip'
import { SpectatorRequests } from './SpectatorRequests'
import { TakeControlBanner } from './TakeControlBanner'
import { tableTopBarBottom, tableTopBarChipTop } from './topBarMeasures'
import { WatchersChip } from './WatchersChip'

type Props = {
  table: Pick<ReadyTable, 'control' | 'realtime' | 'room' | 'snapshot' | 'spectating' | 'spectators'>
}

/** What every online table lays over its game: the connection, the watchers, and who wants something. */
export function OnlineTableOverlay({ table }: Props) {
  const { control, realtime, room, snapshot, spectating, spectators } = table
  const insets = useSafeAreaInsets()
  const { fontScale } = useWindowDimensions()
  const bar = { fontScale, insetTop: insets.top }
  const sides = { left: insets.left + 12, right: insets.right + 12 }
  // The bar of a low window ends where its info row would be.
  const underBar = useTableShape().low ? 12 : 0
  // Until the cards are dealt the bar has no info row, but room beside its title.
  const chipPlace = snapshot
    ? { top: tableTopBarChipTop(bar) + underBar, right: sides.right }
    : { top: insets.top + 17, right: sides.right + 54 }
  const watched = !spectating && spectators.watching.length > 0

  return (
    <>
      <View style={[styles.chips, chipPlace]}>
        {watched && <WatchersChip watching={spectators.watching} />}
        <ConnectionChip status={realtime} compact={watched || fontScale > 1.1} />
      </View>
      {!spectating && spectators.pending.length > 0 && (
        <View style={[styles.cards, sides, { top: tableTopBarBottom(bar) + 8 }]}>
          <SpectatorRequests
            requests={spectators.pending}
            respondingId={spectators.respondingId}
            onRespond={spectators.respond}
            roomName={room.name}
          />
        </View>
      )}
      {!spectating && control.heldBy && (
        <View style={[styles.cards, sides, { bottom: Math.max(insets.bottom, 10) + 8 }]}>
          <TakeControlBanner heldBy={control.heldBy} pending={control.pending} onTakeControl={control.take} />
        </View>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  chips: { position: 'absolute', zIndex: 20, flexDirection: 'row', gap: 6, pointerEvents: 'none' },
  cards: { position: 'absolute', zIndex: 30, alignItems: 'center', gap: 8, pointerEvents: 'box-none' },
})
