/*
 * Shows a place string beside a red pin icon. The text takes the width that the icon leaves, so a
 * long address wraps inside the row instead of pushing past its edge.
 */
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'

export function AddressLine({ place }: { place: string }) {
  const { colors } = useTheme()
  return (
    <View style={styles.row}>
      <Icon name="mapPin" size={18} color={colors.red} />
      <Text variant="bodyStrong" style={styles.place}>
        {place}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  place: { flex: 1 },
})
