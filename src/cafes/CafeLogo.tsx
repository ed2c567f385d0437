/*
 * Draws a café's logo in a rounded square of the given size, or a coffee icon at half that size
 * when there is no picture.
 */
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/controls/Icon'
import { Image } from '@/ui/images/Image'
import { useTheme } from '@/ui/theme/theme'

export function CafeLogo({ uri, size }: { uri: string | null; size: number }) {
  const { colors } = useTheme()
  // The corners grow with the tile: a size of 48 gives a radius of 13.44, and the tile's overflow
  // cuts the picture to it.
  const tile = { width: size, height: size, borderRadius: size * 0.28, backgroundColor: colors.goldSoft }
  return (
    <View style={[styles.tile, tile]}>
      {uri ? (
        <Image
          source={uri}
          style={styles.picture}
          contentFit="cover"
          cachePolicy="disk"
          transition={150}
          accessibilityIgnoresInvertColors
        />
      ) : (
        <Icon name="coffee" size={size / 2} color={colors.red} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
})
