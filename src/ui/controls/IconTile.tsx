import { StyleSheet, View } from 'react-native'
import { useTheme } from '@/ui/theme/theme'
import { Icon, type IconName } from './Icon'

type Props = { icon: IconName; size?: number }

/** The red sign on soft gold that leads a section or a row. */
export function IconTile({ icon, size = 42 }: Props) {
  const { colors } = useTheme()
  return (
    <View
      style={[
        styles.tile,
        { width: size, height: size, borderRadius: size / 3, backgroundColor: colors.goldSoft },
      ]}
    >
      <Icon name={icon} size={Math.round(size * 0.47)} color={colors.red} />
    </View>
  )
}

const styles = StyleSheet.create({ tile: { alignItems: 'center', justifyContent: 'center' } })
