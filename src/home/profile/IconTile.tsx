/*
 * Draws an icon centred in a rounded square, with colours from the theme picked by the look.
 */
import { StyleSheet, View } from 'react-native'
import { Icon, type IconName } from '@/ui/controls/Icon'
import { useTheme } from '@/ui/theme/theme'

type Props = { icon: IconName; size?: number; look?: 'gold' | 'card' | 'locked' }

export function IconTile({ icon, size = 36, look = 'gold' }: Props) {
  const { colors } = useTheme()
  // A new look needs an entry in this map. The icon takes half the tile, so the default 36 gives
  // an icon of 18.
  const backgroundColor = { gold: colors.goldSoft, card: colors.card, locked: colors.background2 }[look]
  return (
    <View style={[styles.tile, { width: size, height: size, backgroundColor }]}>
      <Icon name={icon} size={size / 2} color={look === 'locked' ? colors.mutedForeground : colors.red} />
    </View>
  )
}

const styles = StyleSheet.create({
  tile: { borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
})
