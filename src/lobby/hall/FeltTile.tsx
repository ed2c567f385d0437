/*
 * Draws an icon in gold on a fixed 46 by 46 glass tile, for use on a felt panel. Its colours come
 * from the felt set and not from the theme.
 */
import { StyleSheet, View } from 'react-native'
import { Icon, type IconName } from '@/ui/controls/Icon'
import { FELT_GLASS, FELT_GLASS_LINE, FELT_GOLD } from '@/ui/felt/feltColors'

export const FeltTile = ({ icon }: { icon: IconName }) => (
  <View style={styles.tile}>
    <Icon name={icon} size={22} color={FELT_GOLD} />
  </View>
)

const styles = StyleSheet.create({
  tile: {
    width: 46,
    height: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 16,
    backgroundColor: FELT_GLASS,
    borderColor: FELT_GLASS_LINE,
  },
})
