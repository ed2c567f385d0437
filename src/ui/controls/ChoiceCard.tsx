/*
 * Draws a wide radio option with a label, a sentence of description, optional media before them
 * and a round mark at the end. The parent owns the choice and passes selected down; the card
 * reports a press back through onPress, and only when it isn't the chosen one yet. Card and mark
 * take their colours from the same selected flag, so they change together.
 */
import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { haptic } from '@/ui/feedback/haptic'
import { withAlpha } from '@/ui/theme/colors'
import { radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import { ariaState } from './ariaState'
import { Icon } from './Icon'
import { Text } from './Text'

type Props = {
  label: string
  description: string
  /** A picture before the texts. */
  media?: ReactNode
  selected: boolean
  onPress: () => void
}

/** One of several: a choice that wants a sentence of its own. */
export function ChoiceCard({ label, description, media, selected, onPress }: Props) {
  const { colors } = useTheme()
  const look = selected
    ? { backgroundColor: withAlpha(colors.goldSoft, 0.55), borderColor: colors.gold }
    : { backgroundColor: colors.background2, borderColor: colors.line }

  // To the screen reader the card is one element, so the description is given as its hint instead
  // of being reached as a text of its own.
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={label}
      accessibilityHint={description}
      {...ariaState({ checked: selected })}
      onPress={() => {
        // Pressing the chosen card again neither plays the haptic nor calls the parent, so onPress
        // can be treated as a real change.
        if (selected) return
        haptic('selection')
        onPress()
      }}
      style={({ pressed }) => [styles.card, look, pressed && styles.pressed]}
    >
      {media}
      <View style={styles.texts}>
        <Text variant="subheading">{label}</Text>
        <Text variant="small" tone="subtle">
          {description}
        </Text>
      </View>
      <RadioMark selected={selected} />
    </Pressable>
  )
}

/**
 * Just a picture of the state: the Pressable around it carries the role and the checked value. The
 * check is drawn only when selected, but the fixed 24 by 24 box keeps the texts from moving.
 */
function RadioMark({ selected }: { selected: boolean }) {
  const { colors } = useTheme()
  const look = selected
    ? { backgroundColor: colors.gold, borderColor: colors.gold }
    : { borderColor: colors.input, backgroundColor: colors.card }
  return (
    <View style={[styles.mark, look]}>
      {selected && <Icon name="check" size={14} strokeWidth={3} color={colors.cream} />}
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingHorizontal: 14,
    paddingVertical: 11,
    borderWidth: 1.5,
    borderRadius: radii.xl,
  },
  pressed: { opacity: 0.85 },
  texts: { flex: 1, minWidth: 0, gap: 1 },
  mark: {
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 1.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
