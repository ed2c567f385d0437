/*
 * Covers the app with a window that asks the player to update and offers a single button. It holds
 * no state: visible shows or hides it, and the button only calls onUpdate. No close handler is
 * passed to ModalWindow, so the caller decides when the window goes.
 */
import { StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { Icon } from '@/ui/controls/Icon'
import { ModalWindow } from '@/ui/controls/ModalWindow'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'

/**
 * Serves both as the window's label and as the header on screen, so the two can't drift apart.
 */
const TITLE = 'Update Tarvelo to keep playing'

type Props = { visible: boolean; onUpdate: () => void }

export function RequiredUpdateScreen({ visible, onUpdate }: Props) {
  const { colors } = useTheme()
  return (
    <ModalWindow visible={visible} label={TITLE}>
      <SafeAreaView style={[styles.screen, { backgroundColor: colors.background }]}>
        <View style={styles.column}>
          <View style={[styles.tile, { backgroundColor: colors.goldSoft }]}>
            <Icon name="refresh" size={28} color={colors.red} />
          </View>
          <Text variant="title" align="center" accessibilityRole="header">
            {TITLE}
          </Text>
          <Text tone="subtle" align="center" style={styles.reason}>
            {t('error.updateRequired')}
          </Text>
          <Button block icon="refresh" label="Update" onPress={onUpdate} />
        </View>
      </SafeAreaView>
    </ModalWindow>
  )
}

/**
 * The reason's margin of 12 adds to the column's gap of 12, which leaves 24 above the button.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  column: { width: '100%', maxWidth: 420, alignItems: 'center', gap: 12, padding: 24 },
  tile: { width: 64, height: 64, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  reason: { marginBottom: 12 },
})
