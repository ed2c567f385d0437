/*
 * Shows a card that invites a guest to scan the code on their table and opens the scan screen when
 * its button is pressed. It takes no props and depends on the theme and the width of the phone
 * alone.
 */
import { router } from 'expo-router'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/ui/controls/Button'
import { Icon } from '@/ui/controls/Icon'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'
import { useNarrowPhone } from '@/ui/theme/useNarrowPhone'

/** For a guest who already sits in one of the cafés. */
export function ScanTableCard() {
  const { colors } = useTheme()
  // On a narrow phone the icon tile is left out, which gives the texts 56 more: the tile's 44 and
  // one gap of 12. Nothing is lost, as the button carries the same icon and the action.
  const narrow = useNarrowPhone()
  return (
    <Surface tone="gold" style={styles.row}>
      {!narrow && (
        <View style={[styles.tile, { backgroundColor: colors.card }]}>
          <Icon name="qr" size={22} color={colors.red} />
        </View>
      )}
      <View style={styles.texts}>
        <Text variant="subheading">At a café on Tarvelo?</Text>
        <Text variant="small" tone="subtle">
          Scan the QR code on your table to see the menu and order from your seat.
        </Text>
      </View>
      <Button
        size="sm"
        icon="qr"
        label="Scan"
        accessibilityLabel="Scan a café table QR code"
        onPress={() => router.navigate('/scan')}
      />
    </Surface>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  tile: { width: 44, height: 44, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, gap: 2 },
})
