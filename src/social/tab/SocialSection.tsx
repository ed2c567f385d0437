/*
 * Shows either the rows or one centred text under a heading, as the caller's flag says; children
 * passed along with a true flag are not rendered.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'

/**
 * The flag is needed because an empty list mapped to rows is still an array, so the children alone
 * don't readily tell that there is nothing to show.
 */
type Props = { title: string; empty: boolean; emptyText: string; children?: ReactNode }

/** A titled card of rows, or its empty text. */
export function SocialSection({ title, empty, emptyText, children }: Props) {
  const { colors } = useTheme()
  return (
    <Surface style={styles.card}>
      <Text variant="heading" accessibilityRole="header">
        {title}
      </Text>
      {empty ? (
        <View style={[styles.empty, { backgroundColor: colors.background2 }]}>
          <Text variant="smallStrong" tone="subtle" align="center">
            {emptyText}
          </Text>
        </View>
      ) : (
        <View style={styles.rows}>{children}</View>
      )}
    </Surface>
  )
}

const styles = StyleSheet.create({
  card: { gap: 14 },
  empty: { padding: 16, borderRadius: 14 },
  rows: { gap: 10 },
})
