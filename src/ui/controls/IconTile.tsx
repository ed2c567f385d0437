/*
 * Draws an icon in the middle of a rounded square, with colours chosen by look.
 */
import { StyleSheet, View } from 'react-native'
import { useTheme } from '@/ui/theme/theme'
import { Icon, type IconName } from './Icon'

type Props = { icon: IconName; size?: number; look?: 'gold' | 'card' | 'locked' }

/** An icon on a rounded tile, at the start of a section or a row. */
export function IconTile({ icon, size = 42, look = 'gold' }: Props) {
  const { colors } = useTheme()
  // A type-checked lookup: a look added to Props without a colour here won't compile. Corners and
  // icon scale with the tile, so a size of 42 gives a radius of 14 and an icon of 20 (19.74
  // rounded).
  const backgroundColor = { gold: colors.goldSoft, card: colors.card, locked: colors.background2 }[look]
  return (
    <View style={[styles.tile, { width: size, height: size, borderRadius: size / 3, backgroundColor }]}>
      <Icon
        name={icon}
        size={Math.round(size * 0.47)}
        color={look === 'locked' ? colors.mutedForeground : colors.red}
      />
    </View>
  )
}

const styles = StyleSheet.create({ tile: { alignItems: 'center', justifyContent: 'center' } })
