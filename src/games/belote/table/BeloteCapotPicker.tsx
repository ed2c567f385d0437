/*
 * Shows a row with the Capot label, a button for each suit on offer and a button to close. One tap
 * on a suit is the whole choice: it goes to the parent without a confirming step.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { Text } from '@/ui/controls/Text'
import { haptic } from '@/ui/feedback/haptic'
import { useTheme } from '@/ui/theme/theme'
import type { BeloteSuit } from '../cards'
import type { BeloteCallsView } from './auctionView'
import { SuitButton } from './SuitButton'

/**
 * Neither callback hides the picker by itself; the parent must stop rendering it after a pick as
 * well as after a close.
 */
type Props = { calls: BeloteCallsView; onPick: (suit: BeloteSuit) => void; onClose: () => void }

/** Asks for the trump of a Capot. */
export function BeloteCapotPicker({ calls, onClose, onPick }: Props) {
  const { table } = useTheme()
  return (
    <View style={[styles.picker, { backgroundColor: table.panelStrong, borderColor: table.line }]}>
      <Text variant="label" tone="table" numberOfLines={1}>
        {calls.capotLabel}
      </Text>
      {calls.capotSuits.map(({ label, suit }) => (
        <SuitButton
          key={suit}
          suit={suit}
          accessibilityRole="button"
          accessibilityLabel={label}
          disabled={!calls.canCapot}
          onPress={() => {
            // Stronger than the tick for choosing a trump in a normal bid, as this tap makes the
            // call.
            haptic('medium')
            onPick(suit)
          }}
        />
      ))}
      <Button
        size="sm"
        icon="close"
        variant="felt"
        accessibilityLabel={t('common.close')}
        haptics="selection"
        onPress={onClose}
      />
    </View>
  )
}

/**
 * Centred on its own, the row is only as wide as its contents and does not stretch across the
 * dock.
 */
const styles = StyleSheet.create({
  picker: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 6,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: 18,
  },
})
