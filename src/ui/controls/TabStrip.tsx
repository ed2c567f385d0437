/*
 * Holds the parts from which tab bars are built: a well that names the list of tabs, the tab, its
 * label and its counter. Which tab is selected is the caller's state; a tab only reports a press
 * through `onSelect` and is drawn raised once `selected` comes back true.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native'
import { haptic } from '@/ui/feedback/haptic'
import { fonts } from '@/ui/theme/fonts'
import { useTheme } from '@/ui/theme/theme'
import { cardShadow } from './Surface'
import { TimelyPressable } from './TimelyPressable'

/** The rounded well in which `IconTabs` and `Segmented` lay their tabs. */
export function TabWell({
  accessibilityLabel,
  children,
}: {
  accessibilityLabel: string
  children: ReactNode
}) {
  const { colors } = useTheme()
  return (
    <View
      accessibilityRole="tablist"
      accessibilityLabel={accessibilityLabel}
      style={[styles.well, { backgroundColor: colors.background2, borderColor: colors.line }]}
    >
      {children}
    </View>
  )
}

type TabProps = {
  selected: boolean
  accessibilityLabel: string
  onSelect: () => void
  /**
   * Widens the touch area above and below only, because the neighbouring tabs stand close on
   * either side.
   */
  hitSlop?: { top: number; bottom: number }
  /** Given whether the finger is down. */
  style: (pressed: boolean) => StyleProp<ViewStyle>
  children: ReactNode
}

export function WellTab({ selected, accessibilityLabel, onSelect, hitSlop, style, children }: TabProps) {
  const { name: theme, colors } = useTheme()
  // The selected tab takes the fill and shadow of a card, so it seems to lie on the well. For the
  // others this is `false`, which a style list skips.
  const raised = selected && { backgroundColor: colors.card, boxShadow: cardShadow(theme) }
  return (
    <TimelyPressable
      accessibilityRole="tab"
      aria-selected={selected}
      accessibilityLabel={accessibilityLabel}
      hitSlop={hitSlop}
      onPress={() => {
        // Pressing the tab that is already open gives neither a haptic nor a call, so `onSelect`
        // always means a change.
        if (selected) return
        haptic('selection')
        onSelect()
      }}
      style={({ pressed }) => [styles.tab, raised, style(pressed)]}
    >
      {children}
    </TimelyPressable>
  )
}

/**
 * Large system text enlarges the label by 1.2 at most. It stays on one line and may shrink, so a
 * long label is cut off rather than widening the tab.
 */
export function WellTabLabel({ color, children }: { color: string; children: string }) {
  return (
    <Text numberOfLines={1} maxFontSizeMultiplier={1.2} style={[styles.label, { color }]}>
      {children}
    </Text>
  )
}

/** A counter on a tab, cut at `most`: 12 reads "9+" when `most` is 9. */
export function TabCount({ count, most }: { count: number; most: number }) {
  // A count equal to `most` is still shown in full, and 0 is drawn as "0": whether a tab has a
  // counter at all is up to the caller.
  const { colors } = useTheme()
  return (
    <View style={[styles.badge, { backgroundColor: colors.red }]}>
      <Text allowFontScaling={false} style={[styles.count, { color: colors.cream }]}>
        {count > most ? `${most}+` : count}
      </Text>
    </View>
  )
}

/**
 * The badge is a circle of 18 for one digit and stretches sideways for "9+". Its height is fixed,
 * which is why the count ignores the system's text size.
 */
const styles = StyleSheet.create({
  well: { flexDirection: 'row', gap: 4, padding: 4, borderRadius: 16, borderWidth: 1 },
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minWidth: 0,
    borderRadius: 12,
  },
  label: { flexShrink: 1, fontFamily: fonts.headingBold, fontSize: 14 },
  badge: {
    minWidth: 18,
    height: 18,
    paddingHorizontal: 4,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
  },
  count: { fontFamily: fonts.bodyHeavy, fontSize: 10 },
})
