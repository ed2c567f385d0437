/*
 * Draws a centred panel in the table's colours that stacks a title, a description and a wrapping
 * row of controls, each only when given. It slides in and fades out as its parent mounts and
 * unmounts it, and holds no state of its own.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { FadeInDown, FadeOut } from 'react-native-reanimated'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'

type Props = {
  title?: string
  description?: string
  /** With hardly any margin around its controls. */
  tight?: boolean
  /**
   * Only undefined leaves the row of controls out. With null or false the row is still there,
   * empty, and adds a gap of 10.
   */
  children?: ReactNode
}

/** Asks the player something under the table: a title, a word of explanation, and what to answer with. */
export function ActionDock({ title, description, tight = false, children }: Props) {
  // With reduced motion both animations are undefined, so the dock appears and goes at once.
  const { table, reduceMotion } = useTheme()
  return (
    <Animated.View
      entering={reduceMotion ? undefined : FadeInDown.duration(220)}
      exiting={reduceMotion ? undefined : FadeOut.duration(150)}
      style={[
        styles.dock,
        tight && styles.tight,
        {
          backgroundColor: table.panelStrong,
          borderColor: table.line,
          boxShadow: `0px 10px 28px ${table.shadow}`,
        },
      ]}
    >
      {title !== undefined && (
        <Text variant="subheading" tone="table" align="center" accessibilityRole="header">
          {title}
        </Text>
      )}
      {description !== undefined && (
        <Text variant="small" tone="tableMuted" align="center">
          {description}
        </Text>
      )}
      {children !== undefined && <View style={styles.controls}>{children}</View>}
    </Animated.View>
  )
}

/**
 * `tight` comes after `dock` in the style array, so its padding of 6 replaces 16 and 12, and its
 * radius of 18 replaces 20.
 */
const styles = StyleSheet.create({
  dock: {
    alignSelf: 'center',
    maxWidth: 420,
    gap: 10,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderWidth: 1,
    borderRadius: 20,
  },
  tight: { paddingHorizontal: 6, paddingVertical: 6, borderRadius: 18 },
  controls: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
})
