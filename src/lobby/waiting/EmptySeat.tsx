import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { ariaState } from '@/ui/controls/ariaState'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { haptic } from '@/ui/feedback/haptic'
import { useTheme } from '@/ui/theme/theme'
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
  const { colors } = useTheme()
  const label = onSelect ? t('lobby.sitHere') : t('lobby.seat', { seat: seatIndex + 1 })
  const border = onSelect ? colors.gold : colors.line
  const frame = [seatFrame.cell, styles.open, { borderColor: border }]
  const content = (
    <>
      <View style={[styles.chair, { borderColor: border }]}>
        {pending ? (
          <ActivityIndicator color={colors.gold} />
        ) : (
          <Icon name="plus" size={20} color={onSelect ? colors.red : colors.subtle} />
        )}
      </View>
      <Text variant="label" tone={onSelect ? 'red' : 'subtle'} align="center">
        {label}
      </Text>
      {team !== undefined && (
        <Text variant="caption" tone="subtle">
          {team}
        </Text>
      )}
    </>
  )
  if (!onSelect) {
    return (
      <View accessible accessibilityLabel={label} style={frame}>
        {content}
      </View>
    )
  }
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
  open: { borderStyle: 'dashed' },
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
