/*
 * Draws a row of small labelled figures on translucent glass, plus a gold badge that stands on its
 * own. The strip lays its children out in one row, so the caller alternates cells and dividers
 * itself. Cells share the width equally, and a cell becomes a button only when it is given a press
 * handler.
 */
import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Icon, type IconName } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { haptic } from '@/ui/feedback/haptic'
import { fonts } from '@/ui/theme/fonts'
import { useNarrowPhone } from '@/ui/theme/useNarrowPhone'
import { FELT_GLASS, FELT_GLASS_LINE, FELT_GOLD, FELT_INK } from './feltColors'

/** A glass strip of small figures, side by side. */
export function FeltStrip({ children }: { children: ReactNode }) {
  return <View style={styles.strip}>{children}</View>
}

/**
 * The row stretches this hairline to its own height, and the vertical margin of 12 keeps it clear
 * of the strip's rounded border.
 */
export function FeltStripDivider() {
  return <View style={styles.divider} />
}

type CellProps = { label: string; children: ReactNode; accessibilityLabel: string; onPress?: () => void }

export function FeltStripCell({ label, children, accessibilityLabel, onPress }: CellProps) {
  // The hook runs before the early return below, so both kinds of cell call the same hooks in the
  // same order.
  const cell = [styles.cell, { paddingHorizontal: useNarrowPhone() ? 10 : 16 }]
  const content = (
    <>
      <Text variant="eyebrow" tone="cream" numberOfLines={1} style={styles.label}>
        {label}
      </Text>
      <View style={styles.value}>{children}</View>
    </>
  )
  if (!onPress) {
    // Being accessible makes label and value one stop for a screen reader, which reads the given
    // sentence instead of the two texts.
    return (
      <View accessible accessibilityLabel={accessibilityLabel} style={cell}>
        {content}
      </View>
    )
  }
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      onPress={() => {
        haptic('selection')
        onPress()
      }}
      style={({ pressed }) => [cell, pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  )
}

/**
 * Pill and label both may shrink, so a long label is cut to one line instead of pushing its
 * neighbours out.
 */
export function FeltGoldPill({ icon, label }: { icon: IconName; label: string }) {
  return (
    <View style={styles.goldPill}>
      <Icon name={icon} size={16} color={FELT_INK} />
      <Text numberOfLines={1} style={styles.goldLabel}>
        {label}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    marginTop: 18,
    borderRadius: 20,
    borderWidth: 1,
    backgroundColor: FELT_GLASS,
    borderColor: FELT_GLASS_LINE,
  },
  divider: { width: 1, marginVertical: 12, backgroundColor: FELT_GLASS_LINE },
  cell: {
    flex: 1,
    minWidth: 0,
    minHeight: 64,
    justifyContent: 'center',
    gap: 4,
    paddingVertical: 12,
  },
  pressed: { opacity: 0.7 },
  label: { fontSize: 10, lineHeight: 13, opacity: 0.72 },
  value: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  goldPill: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 999,
    backgroundColor: FELT_GOLD,
  },
  goldLabel: { flexShrink: 1, fontFamily: fonts.headingBold, fontSize: 14, lineHeight: 19, color: FELT_INK },
})
