/*
 * Places two kinds of cards over the game: requests to watch below the top bar, and the banner for
 * taking back a seat at the bottom. Both can show at once, and spectators see neither.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { ReadyTable } from '../onlineTable'
import { SpectatorRequests } from './SpectatorRequests'
import { TakeControlBanner } from './TakeControlBanner'
import { tableTopBarBottom } from './topBarMeasures'

type Props = {
  table: Pick<ReadyTable, 'control' | 'room' | 'showsResult' | 'spectating' | 'spectators'>
}

/** What every online table lays over its game: who asks to watch, and the way back to a seat that a bot holds. */
export function OnlineTableOverlay({ table }: Props) {
  const { control, room, showsResult, spectating, spectators } = table
  const insets = useSafeAreaInsets()
  const { fontScale } = useWindowDimensions()
  const sides = { left: insets.left + 12, right: insets.right + 12 }
  const top = tableTopBarBottom({ fontScale, insetTop: insets.top }) + 8
  // Keeps at least 18 from the edge: an inset of 0 gives 10 + 8 = 18, and one of 34 gives 42.
  const bottom = Math.max(insets.bottom, 10) + 8
  // Stays below the hooks, which have to run in the same order on every render, also when
  // `spectating` changes.
  if (spectating) return null

  return (
    <>
      {spectators.pending.length > 0 && (
        <View style={[styles.cards, sides, { top }]}>
          <SpectatorRequests
            requests={spectators.pending}
            respondingId={spectators.respondingId}
            onRespond={spectators.respond}
            roomName={room.name}
          />
        </View>
      )}
      {/* A result sheet has its own button for this. */}
      {control.heldBy && !showsResult && (
        <View style={[styles.cards, sides, { bottom }]}>
          <TakeControlBanner heldBy={control.heldBy} pending={control.pending} onTakeControl={control.take} />
        </View>
      )}
    </>
  )
}

/**
 * With `box-none` the strip itself takes no touches, so taps beside a card reach the game beneath,
 * while the cards still respond.
 */
const styles = StyleSheet.create({
  cards: { position: 'absolute', zIndex: 30, alignItems: 'center', gap: 8, pointerEvents: 'box-none' },
})
