/*
 * Wraps each child in a view of its own and draws the line above every row but the first, so the
 * rows need not know their position.
 */
import { Children, type ReactNode } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { Surface } from '@/ui/controls/Surface'
import { useTheme } from '@/ui/theme/theme'

/** A panel of rows with a rule between each two. */
export function RowPanel({ children, ...panel }: ViewProps & { children: ReactNode }) {
  // Children.map counts a null or false child as a row too, and it would get a line. Padding and
  // style come after the spread, so a caller cannot override them.
  const { colors } = useTheme()
  return (
    <Surface {...panel} padding={14} style={styles.panel}>
      {Children.map(children, (row, index) => (
        <View style={index > 0 && { borderTopWidth: 1, borderTopColor: colors.line }}>{row}</View>
      ))}
    </Surface>
  )
}

const styles = StyleSheet.create({ panel: { paddingVertical: 4 } })
