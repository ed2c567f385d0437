/*
 * Draws a centred notice from top to bottom: an icon on a tinted tile, a title, an optional
 * explanation and an optional action. The action is rendered as given, so the caller brings a
 * finished element with its own press handling.
 */
import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon, type IconName } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'

type Props = { icon?: IconName; title: string; description?: string; action?: ReactElement }

/** The notice in place of a list or a screen that has nothing to show. */
export function EmptyState({ icon = 'info', title, description, action }: Props) {
  const { colors } = useTheme()
  return (
    <View style={styles.column}>
      <View style={[styles.tile, { backgroundColor: colors.goldSoft }]}>
        <Icon name={icon} size={26} color={colors.red} />
      </View>
      <Text variant="subheading" align="center">
        {title}
      </Text>
      {description ? (
        <Text variant="small" tone="subtle" align="center" style={styles.description}>
          {description}
        </Text>
      ) : null}
      {action}
    </View>
  )
}

/**
 * The margins add to the column's gap of 8: 12 points below the tile and 14 below the description.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 8, paddingVertical: 28, paddingHorizontal: 16 },
  tile: {
    width: 56,
    height: 56,
    borderRadius: 18,
    marginBottom: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  description: { maxWidth: 300, marginBottom: 6 },
})
