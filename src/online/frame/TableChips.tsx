import { StyleSheet, useWindowDimensions, View } from 'react-native'
import type { ReadyTable } from '../onlineTable'
import { ConnectionChip } from './ConnectionChip'
import { WatchersChip } from './WatchersChip'

type Props = { table: Pick<ReadyTable, 'realtime' | 'spectating' | 'spectators'> }

/** What an online table adds to the top bar of its game: who watches, and the state of the connection. */
export function TableChips({ table: { realtime, spectating, spectators } }: Props) {
  const { fontScale, width } = useWindowDimensions()
  const watched = !spectating && spectators.watching.length > 0
  // On a narrow phone a live connection is not worth the room that the game's own chips need.
  const quiet = realtime === 'live' && width < 380
  return (
    <View style={styles.chips}>
      {watched && <WatchersChip watching={spectators.watching} />}
      <ConnectionChip status={realtime} compact={quiet || watched || fontScale > 1.1} />
    </View>
  )
}

const styles = StyleSheet.create({ chips: { flexDirection: 'row', gap: 6 } })
