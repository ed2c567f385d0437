/*
 * Tells the player that a bot holds their seat, or is about to, and offers one button to take
 * control. The caller supplies both the reason and the pending state, and the press goes straight
 * back to it.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { feltAccents } from '@/table/scene/feltAccents'
import { Button } from '@/ui/controls/Button'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'
import { OverlayCard } from './OverlayCard'

type Props = {
  /** "bot_pending": the bot only sits down when the running turn is over. */
  heldBy: 'bot' | 'bot_pending'
  /**
   * Shown as the button's loading state. The banner never sets it, so the caller has to clear it
   * when the attempt ends.
   */
  pending: boolean
  onTakeControl: () => void
}

/**
 * `heldBy` changes the caption alone. The title and the button are the same for both values, so
 * control can be taken back before the bot has sat down too.
 */
export function TakeControlBanner({ heldBy, pending, onTakeControl }: Props) {
  const { table } = useTheme()
  return (
    <OverlayCard urgency="assertive">
      <View style={styles.row}>
        <View style={[styles.tile, { backgroundColor: table.chip }]}>
          <Icon name="bot" size={20} color={feltAccents.gold} />
        </View>
        <View style={styles.texts}>
          <Text variant="label" tone="table">
            {t('banner.botHoldingSeat')}
          </Text>
          <Text variant="caption" tone="tableMuted">
            {t(heldBy === 'bot' ? 'table.botTakeoverDescription' : 'table.botPendingDescription')}
          </Text>
        </View>
      </View>
      <Button
        block
        variant="gold"
        icon="user"
        haptics="medium"
        label={t('table.takeControl')}
        loading={pending}
        onPress={onTakeControl}
      />
    </OverlayCard>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  tile: { width: 38, height: 38, alignItems: 'center', justifyContent: 'center', borderRadius: 13 },
  texts: { flex: 1, minWidth: 0 },
})
