/*
 * Lays out a titled part of a form: the mark stands beside the title and description, and the
 * children follow below at full width. The title carries the header role, so screen readers can
 * jump to it.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from './Text'

export type SectionProps = { title: string; description?: string; children: ReactNode }

/** A part of a form, under a heading that a sign or a number leads. */
export function MarkedSection({ mark, title, description, children }: SectionProps & { mark: ReactNode }) {
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        {mark}
        <View style={styles.texts}>
          <Text variant="heading" accessibilityRole="header">
            {title}
          </Text>
          {description !== undefined && (
            <Text variant="small" tone="subtle">
              {description}
            </Text>
          )}
        </View>
      </View>
      {children}
    </View>
  )
}

/**
 * The texts take the width that the mark leaves and wrap within it.
 */
const styles = StyleSheet.create({
  section: { gap: 14 },
  head: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, minWidth: 0, gap: 2 },
})
