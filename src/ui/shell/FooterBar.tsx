/*
 * Draws a bar for buttons along the bottom of a screen, padded past the system's bottom inset: an
 * inset of 34 gives 46 points.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { column } from '@/ui/theme/column'
import { useTheme } from '@/ui/theme/theme'

/** Holds the buttons that decide about a whole screen, below whatever scrolls there. */
export function FooterBar({ children }: { children: ReactNode }) {
  const { colors } = useTheme()
  const { bottom } = useSafeAreaInsets()
  return (
    <View
      style={[
        styles.bar,
        {
          paddingBottom: bottom + 12,
          backgroundColor: colors.card,
          borderTopColor: colors.line,
          boxShadow: `0px -8px 22px ${colors.shadow}`,
        },
      ]}
    >
      <View style={styles.buttons}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { paddingTop: 10, borderTopWidth: 1 },
  buttons: { ...column, gap: 8, paddingHorizontal: 16 },
})
