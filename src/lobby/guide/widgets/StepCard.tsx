/*
 * Draws one numbered card of a rules page: a disc with the number, the title, the description,
 * then whatever examples the caller nests inside. The number is passed in, so the caller keeps the
 * steps in order.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'

type Props = { step: number; title: string; description: string; children?: ReactNode }

/** A numbered step of a game's rules, with its examples as children. */
export function StepCard({ step, title, description, children }: Props) {
  // The disc is hidden from screen readers, and the title's label carries the number instead, so
  // it is read once, as "Step 3: " and the title.
  const { colors } = useTheme()
  return (
    <Surface style={styles.card}>
      <View style={styles.head}>
        <View aria-hidden style={[styles.disc, { backgroundColor: colors.goldSoft }]}>
          <Text variant="label" tone="goldForeground">
            {step}
          </Text>
        </View>
        <Text
          variant="heading"
          accessibilityRole="header"
          accessibilityLabel={`Step ${step}: ${title}`}
          style={styles.title}
        >
          {title}
        </Text>
      </View>
      <Text tone="subtle">{description}</Text>
      {children}
    </Surface>
  )
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  disc: { width: 34, height: 34, borderRadius: 17, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1 },
})
