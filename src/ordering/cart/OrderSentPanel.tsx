/*
 * Confirms a sent order with a tinted check mark and offers two ways on: playing a game or
 * closing. The panel holds no state and doesn't dismiss itself; both buttons only call back, so
 * the parent decides what happens next.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { withAlpha } from '@/ui/theme/colors'
import { useTheme } from '@/ui/theme/theme'

type Props = { onPlay: () => void; onClose: () => void }

/** The confirmation after an order, which offers a game. */
export function OrderSentPanel({ onPlay, onClose }: Props) {
  const { colors } = useTheme()
  // The tile uses the icon's own colour at 14% opacity, so the two match in any theme.
  return (
    <View style={styles.panel}>
      <View style={[styles.tile, { backgroundColor: withAlpha(colors.success, 0.14) }]}>
        <Icon name="checkCircle" size={32} color={colors.success} />
      </View>
      <Text variant="heading" align="center">
        {t('cafe.playWhileWaitingTitle')}
      </Text>
      <Text tone="subtle" align="center">
        {t('cafe.playWhileWaitingDescription')}
      </Text>
      <View style={styles.actions}>
        <Button block size="lg" icon="cards" label={t('cafe.playCta')} onPress={onPlay} />
        <Button block variant="ghost" label={t('cafe.playLater')} onPress={onClose} />
      </View>
    </View>
  )
}

/**
 * The panel centres its children, which would shrink the actions to their content; stretching them
 * gives the block buttons the full width.
 */
const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: 10 },
  tile: { width: 64, height: 64, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  actions: { alignSelf: 'stretch', gap: 8, marginTop: 8 },
})
