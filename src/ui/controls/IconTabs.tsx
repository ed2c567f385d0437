/*
 * Draws a strip of tabs in which the selected one is wider and shows its label, while the others
 * show their icons and counts. The selected key belongs to the caller: a tab reports its own key
 * through onChange, and the next value decides which one opens up.
 */
import type { ReactElement } from 'react'
import { useTheme } from '@/ui/theme/theme'
import { useNarrowPhone } from '@/ui/theme/useNarrowPhone'
import { TabCount, TabWell, WellTab, WellTabLabel } from './TabStrip'

export type IconTab<Key extends string> = {
  key: Key
  /** Drawn on the selected tab alone, always spoken. */
  label: string
  /**
   * A function, so that the icon can be drawn differently on the selected tab.
   */
  icon: (selected: boolean) => ReactElement
  count?: number
  /** What the count means, spoken after the label. */
  countLabel?: string
}

type Props<Key extends string> = {
  tabs: readonly IconTab<Key>[]
  value: Key
  onChange: (key: Key) => void
  accessibilityLabel: string
}

export function IconTabs<Key extends string>({ tabs, value, onChange, accessibilityLabel }: Props<Key>) {
  const { colors } = useTheme()
  const narrow = useNarrowPhone()
  return (
    <TabWell accessibilityLabel={accessibilityLabel}>
      {tabs.map(({ key, label, icon, count = 0, countLabel }) => {
        const selected = key === value
        // On a narrow phone the selected tab has no room for icon, label and count together, so
        // the icon gives way. Without a count it stays.
        const crowded = narrow && selected && count > 0
        // With a basis of 0 the widths follow flexGrow alone: among four tabs the selected one
        // gets 2.4 of 5.4 shares, about 44%. A count is spoken only if it is above zero and has a
        // countLabel.
        return (
          <WellTab
            key={key}
            selected={selected}
            accessibilityLabel={count > 0 && countLabel ? `${label}, ${countLabel}` : label}
            onSelect={() => onChange(key)}
            style={pressed => ({
              flexGrow: selected ? 2.4 : 1,
              flexBasis: 0,
              minHeight: 44,
              paddingHorizontal: selected ? 10 : 0,
              opacity: pressed && !selected ? 0.7 : 1,
            })}
          >
            {!crowded && icon(selected)}
            {selected && <WellTabLabel color={colors.foreground}>{label}</WellTabLabel>}
            {count > 0 && <TabCount count={count} most={9} />}
          </WellTab>
        )
      })}
    </TabWell>
  )
}
