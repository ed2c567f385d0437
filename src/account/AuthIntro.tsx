/*
 * Draws the centred head of a screen around signing in: an icon on a tinted tile, an optional
 * heading and a description. It keeps no state; the colours come from the current theme and the
 * rest from the props.
 */
import { StyleSheet, View } from 'react-native'
import { Icon, type IconName } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'

/**
 * Leave `title` out where the header bar already names the screen: only undefined drops the
 * heading.
 */
type Props = { icon: IconName; title?: string; description: string }

export function AuthIntro({ icon, title, description }: Props) {
  const { colors } = useTheme()
  return (
    <View style={styles.column}>
      <View style={[styles.tile, { backgroundColor: colors.goldSoft }]}>
        <Icon name={icon} size={26} color={colors.red} />
      </View>
      {title !== undefined && (
        <Text variant="title" align="center" accessibilityRole="header">
          {title}
        </Text>
      )}
      <Text tone="subtle" align="center" style={styles.description}>
        {description}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  // Hangs below the lamps.
  column: { alignItems: 'center', gap: 8, paddingTop: 22 },
  tile: {
    width: 60,
    height: 60,
    borderRadius: 20,
    marginBottom: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  description: { width: '100%', maxWidth: 340 },
})
