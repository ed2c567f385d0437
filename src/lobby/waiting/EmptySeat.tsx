/*
 * Draws a free seat, either as a button to sit down or as a plain marker. The presence of onSelect
 * decides between them, and with it the label and the colours. Both forms share one frame and one
 * content, so a seat keeps its shape when it becomes available.
 */
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { ariaState } from '@/ui/controls/ariaState'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { haptic } from '@/ui/feedback/haptic'
import { FELT_CREAM_SOFT, FELT_GLASS_LINE, FELT_GOLD, feltStyles } from '@/ui/felt/feltColors'
import { seatFrame } from './seatFrame'

type Props = {
  seatIndex: number
  team?: string
  /** The viewer is being seated here. */
  pending: boolean
  /** Absent when the viewer may not sit down. */
  onSelect?: () => void
}

export function EmptySeat({ seatIndex, team, pending, onSelect }: Props) {
  // Seats count from 0 in the code and from 1 for players: seatIndex 0 reads as seat 1.
  const label = onSelect ? t('lobby.sitHere') : t('lobby.seat', { seat: seatIndex + 1 })
  const ink = onSelect ? FELT_GOLD : FELT_CREAM_SOFT
  const border = onSelect ? FELT_GOLD : FELT_GLASS_LINE
  const frame = [seatFrame.cell, styles.open, { borderColor: border }]
  const content = (
    <>
      <View style={[styles.chair, { borderColor: border }]}>
        {pending ? <ActivityIndicator color={FELT_GOLD} /> : <Icon name="plus" size={20} color={ink} />}
      </View>
      <Text variant="label" align="center" style={{ color: ink }}>
        {label}
      </Text>
      {team !== undefined && (
        <Text variant="caption" style={feltStyles.soft}>
          {team}
        </Text>
      )}
    </>
  )
  // A plain view, so that a screen reader does not announce a button that cannot be pressed.
  if (!onSelect) {
    return (
      <View accessible accessibilityLabel={label} style={frame}>
        {content}
      </View>
    )
  }
  // While the viewer is being seated the button is disabled, so a second tap cannot ask for the
  // seat again. The same state goes to ariaState, so that assistive technology learns of it too.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={team === undefined ? label : `${label} · ${team}`}
      {...ariaState({ busy: pending, disabled: pending })}
      disabled={pending}
      onPress={() => {
        haptic('selection')
        onSelect()
      }}
      style={({ pressed }) => [frame, pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  open: { borderStyle: 'dashed', backgroundColor: 'rgba(0, 0, 0, 0.18)' },
  pressed: { opacity: 0.8 },
  chair: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderRadius: 24,
  },
})
