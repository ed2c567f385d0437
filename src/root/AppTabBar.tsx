/*
 * Draws the bottom tab bar from the navigator's state: one button for each route that has an entry
 * in `tabs`, with its badge count. A press goes through the navigator's event emitter first, and
 * only then moves to the other tab. The selected tab is wider and shows its label, while the rest
 * show an icon alone.
 */
import type { BottomTabBarProps } from 'expo-router/js-tabs'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { type MessageKey, t } from '@/messages'
import { Icon, type IconName } from '@/ui/controls/Icon'
import { haptic } from '@/ui/feedback/haptic'
import type { TabName } from '@/ui/shell/swipe'
import { column } from '@/ui/theme/column'
import { fonts } from '@/ui/theme/fonts'
import { useTheme } from '@/ui/theme/theme'
import { useTabBadges } from './tabBadges'

type Tab = { icon: IconName; label: MessageKey }

/**
 * Typed by TabName, so a new tab name fails to compile until it has an icon and a label here. The
 * order of the buttons comes from the navigator's routes and not from this record.
 */
const tabs: Record<TabName, Tab> = {
  home: { icon: 'home', label: 'nav.home' },
  store: { icon: 'bag', label: 'nav.store' },
  champs: { icon: 'trophy', label: 'nav.champs' },
  cafes: { icon: 'coffee', label: 'nav.cafes' },
  friends: { icon: 'users', label: 'nav.friends' },
}

type Props = Pick<BottomTabBarProps, 'state' | 'emitter' | 'navigateToTab' | 'insets'>

export function AppTabBar({ state, emitter, navigateToTab, insets }: Props) {
  const { colors } = useTheme()
  const badges = useTabBadges()

  // The event is emitted for the selected tab too, so that a screen can answer a second press on
  // its own tab. A listener that prevents the default, or a tab that is already selected, ends the
  // press before the haptic and the navigation.
  const press = (key: string, selected: boolean) => {
    const { defaultPrevented } = emitter.emit({ type: 'tabPress', target: key, canPreventDefault: true })
    if (selected || defaultPrevented) return
    haptic('selection')
    navigateToTab(key)
  }

  return (
    <View
      accessibilityRole="tablist"
      style={[
        styles.bar,
        {
          paddingBottom: Math.max(insets.bottom, 8),
          backgroundColor: colors.card,
          borderTopColor: colors.line,
        },
      ]}
    >
      <View style={styles.tabs}>
        {state.routes.map(({ key, name }, index) => {
          // The cast lets any route name through, hence the undefined in the type: a route without
          // an entry draws no button. The index still counts that route, so the selection stays
          // right for the others.
          const tab: Tab | undefined = tabs[name as TabName]
          const selected = index === state.index
          return (
            tab && (
              <TabButton
                key={key}
                tab={tab}
                selected={selected}
                count={badges[name as TabName] ?? 0}
                onPress={() => press(key, selected)}
              />
            )
          )
        })}
      </View>
    </View>
  )
}

type TabButtonProps = { tab: Tab; selected: boolean; count: number; onPress: () => void }

/**
 * An unselected tab has no visible text, so its name reaches a screen reader through the
 * accessibility label. That label carries the full count, while the badge stops at one digit: 9
 * shows as 9, and 12 shows as 9+ but is read as 12.
 */
function TabButton({ tab, selected, count, onPress }: TabButtonProps) {
  const { colors } = useTheme()
  const label = t(tab.label)
  return (
    <Pressable
      accessibilityRole="tab"
      aria-selected={selected}
      accessibilityLabel={count > 0 ? `${label}, ${count}` : label}
      onPress={onPress}
      style={({ pressed }) => [
        styles.tab,
        selected && [styles.selected, { backgroundColor: colors.goldSoft }],
        pressed && [styles.pressed, !selected && { backgroundColor: colors.muted }],
      ]}
    >
      <View style={selected && count > 0 && styles.roomForBadge}>
        <Icon name={tab.icon} size={21} color={selected ? colors.red : colors.subtle} />
        {count > 0 && (
          <View
            style={[
              styles.badge,
              { backgroundColor: colors.red, borderColor: selected ? colors.goldSoft : colors.card },
            ]}
          >
            <Text allowFontScaling={false} style={[styles.count, { color: colors.cream }]}>
              {count > 9 ? '9+' : count}
            </Text>
          </View>
        )}
      </View>
      {selected && (
        <Text
          numberOfLines={1}
          adjustsFontSizeToFit
          maxFontSizeMultiplier={1.2}
          style={[styles.label, { color: colors.red }]}
        >
          {label}
        </Text>
      )}
    </Pressable>
  )
}

/**
 * With a zero basis the widths follow flexGrow: beside four tabs of 1, the selected 1.75 takes
 * roughly 1.75 of 5.75 shares, about 30 percent. The badge starts at 13 and is at least 17 wide,
 * so it reaches 30, which is 9 past the 21 wide icon; the margin of 7 and the gap of 6 keep it off
 * the label.
 */
const styles = StyleSheet.create({
  bar: { paddingTop: 8, borderTopWidth: 1 },
  tabs: { ...column, flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 8 },
  tab: {
    flexGrow: 1,
    flexBasis: 0,
    minWidth: 0,
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: 10,
  },
  selected: { flexGrow: 1.75, paddingHorizontal: 8 },
  pressed: { transform: [{ scale: 0.96 }] },
  roomForBadge: { marginRight: 7 },
  badge: {
    position: 'absolute',
    top: -6,
    left: 13,
    minWidth: 17,
    height: 17,
    paddingHorizontal: 3,
    borderRadius: 9,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  count: { fontFamily: fonts.bodyHeavy, fontSize: 9, lineHeight: 11 },
  label: { flexShrink: 1, fontFamily: fonts.bodyHeavy, fontSize: 11.5 },
})
