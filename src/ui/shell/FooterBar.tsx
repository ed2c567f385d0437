import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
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
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { gap: 8, paddingTop: 10, paddingHorizontal: 16, borderTopWidth: 1 },
})
