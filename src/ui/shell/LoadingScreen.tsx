/*
 * Fills the screen with the tinted logo, a spinner and an optional label while something is
 * awaited. The outer view has the progressbar role, and the logo has no label, so it counts as
 * decoration.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { Text } from '@/ui/controls/Text'
import { brandLogo } from '@/ui/images/cardPictures'
import { Image } from '@/ui/images/Image'
import { useTheme } from '@/ui/theme/theme'

export function LoadingScreen({ label }: { label?: string }) {
  const { colors } = useTheme()
  return (
    <View accessibilityRole="progressbar" style={[styles.screen, { backgroundColor: colors.background }]}>
      <Image
        source={brandLogo}
        style={styles.logo}
        contentFit="contain"
        tintColor={colors.red}
        cachePolicy="memory"
      />
      <ActivityIndicator color={colors.gold} />
      {label ? (
        <Text variant="small" tone="subtle" align="center">
          {label}
        </Text>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 18, padding: 24 },
  logo: { width: 96, height: 96 },
})
