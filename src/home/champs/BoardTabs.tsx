/*
 * Draws a pill-shaped switch between the week's board and that of all time. It holds no state: the
 * parent passes in the board on show and hears of a press on the other one, so the highlight moves
 * once the parent passes the new board back.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { Text } from '@/ui/controls/Text'
import { haptic } from '@/ui/feedback/haptic'
import { FELT_CREAM_SOFT, FELT_GLASS, FELT_GLASS_LINE, FELT_INK } from '@/ui/felt/feltColors'
import type { Board } from './champsView'

/**
 * The const assertion keeps the keys as literals; widened to string they would not fit the Board
 * that onChange takes.
 */
const BOARD_TABS = [
  { key: 'week', label: 'This week' },
  { key: 'all', label: 'All time' },
] as const

export function BoardTabs({ value, onChange }: { value: Board; onChange: (board: Board) => void }) {
  return (
    <View accessibilityRole="tablist" accessibilityLabel="Champs boards" style={styles.track}>
      {BOARD_TABS.map(({ key, label }) => {
        // The selected look wins over the pressed one, so the tab on show does not dim under a
        // finger.
        const selected = key === value
        return (
          <Pressable
            key={key}
            accessibilityRole="tab"
            aria-selected={selected}
            onPress={() => {
              // A second press on the same tab neither ticks nor calls the parent.
              if (selected) return
              haptic('selection')
              onChange(key)
            }}
            style={({ pressed }) => [styles.tab, selected ? styles.selected : pressed && styles.pressed]}
          >
            <Text
              variant="label"
              maxFontSizeMultiplier={1.2}
              style={{ color: selected ? FELT_INK : FELT_CREAM_SOFT }}
            >
              {label}
            </Text>
          </Pressable>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    padding: 3,
    borderRadius: 999,
    borderWidth: 1,
    backgroundColor: FELT_GLASS,
    borderColor: FELT_GLASS_LINE,
  },
  tab: { flex: 1, minHeight: 40, borderRadius: 999, alignItems: 'center', justifyContent: 'center' },
  selected: { backgroundColor: 'rgba(251, 243, 228, 0.94)' },
  pressed: { opacity: 0.7 },
})
