/*
 * Sets the search panel below a top bar and lets it scroll when it is taller than the space left.
 * The bar reads the game and the phase from the same props that go on to the panel.
 */
import { StatusBar } from 'expo-status-bar'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { t } from '@/messages'
import type { ExitConfirm } from '@/table/LeaveQuestion'
import { TABLE_ROOM } from '@/table/scene/sceneBackgrounds'
import { TableTopBar } from '@/table/TableTopBar'
import { SearchPanel, type SearchPanelProps } from './SearchPanel'

/**
 * Without `compact`, the panel here keeps to its wider spacing and its height limits for a screen.
 */
type Props = Omit<SearchPanelProps, 'compact'> & {
  onExit: () => void
  exitConfirm?: ExitConfirm
  onRules: () => void
}

/** The search on a screen of its own. */
export function SearchTableView({ onExit, exitConfirm, onRules, ...search }: Props) {
  const { bottom, left, right } = useSafeAreaInsets()
  // The bottom padding is at least 24: an inset of 0 gives 12 + 12, and one of 34 gives 46.
  return (
    <View style={styles.room}>
      <StatusBar style="light" />
      <TableTopBar
        title={t(`game.${search.room.game}`)}
        exitLabel={t(search.phase === 'lost' ? 'nav.home' : 'matchmaking.leave')}
        onExit={onExit}
        exitConfirm={exitConfirm}
        onRules={onRules}
      />
      <ScrollView
        contentContainerStyle={[
          styles.content,
          { paddingBottom: Math.max(bottom, 12) + 12, paddingLeft: left + 12, paddingRight: right + 12 },
        ]}
      >
        <SearchPanel {...search} />
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  room: { flex: 1, backgroundColor: TABLE_ROOM.color },
  content: { flexGrow: 1, justifyContent: 'center', paddingTop: 14 },
})
