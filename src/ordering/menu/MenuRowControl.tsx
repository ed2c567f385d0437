/*
 * Shows the stepper of one row and reports each change as a step up or down. It keeps no count of
 * its own: quantity comes in from the caller, onStep goes out, and the display changes once a new
 * quantity is passed in. The lower end is kept by leaving out the minus at 0, the upper end by
 * AddButton, which compares the quantity with maxLineQuantity.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { formatNumber } from '@/cafes/cafeTexts'
import type { MenuItem } from '@/cafes/menuItem'
import { t } from '@/messages'
import { ariaState } from '@/ui/controls/ariaState'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { haptic } from '@/ui/feedback/haptic'
import { toast } from '@/ui/feedback/toast'
import { radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import { maxLineQuantity } from '../cart/cart'
import { addItemLabel, removeItemLabel } from './menuLabels'
import { MENU_METRICS } from './menuLayout'

/**
 * The step is a change and not the new quantity: with 2 in the cart, 1 asks for 3 and -1 asks for
 * 1.
 */
export type StepItem = (item: MenuItem, step: 1 | -1) => void

type Props = { item: MenuItem; name: string; quantity: number; onStep: StepItem }

/** A plus that grows into a minus, a count and a plus once the item is in the cart. */
export function MenuRowControl({ item, name, quantity, onStep }: Props) {
  const { colors } = useTheme()
  const step = (by: 1 | -1) => {
    // Plus and minus both come through here, so a step feels the same in either direction. A press
    // at the limit does not get here and shows a toast instead.
    haptic('selection')
    onStep(item, by)
  }
  const inCart = quantity > 0

  // The plus stays mounted, or it would lose the focus and a quick second tap.
  return (
    <View style={inCart && [styles.pill, { backgroundColor: colors.card }]}>
      {inCart && (
        <>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={removeItemLabel(name)}
            onPress={() => step(-1)}
            style={({ pressed }) => [styles.button, pressed && styles.removing]}
          >
            <Icon name="minus" size={18} strokeWidth={2.4} color={colors.subtle} />
          </Pressable>
          <Text
            variant="number"
            align="center"
            numberOfLines={1}
            accessibilityLiveRegion="polite"
            style={styles.count}
          >
            {formatNumber(quantity)}
          </Text>
        </>
      )}
      <AddButton item={item} name={name} quantity={quantity} onAdd={() => step(1)} />
      {inCart && <View style={[styles.outline, { borderColor: colors.line }]} />}
    </View>
  )
}

/**
 * onAdd replaces onStep, so the button can ask for one more and nothing else.
 */
type AddProps = Omit<Props, 'onStep'> & { onAdd: () => void }

function AddButton({ item, name, quantity, onAdd }: AddProps) {
  const { colors } = useTheme()
  const most = maxLineQuantity(item)
  // Also true for a quantity already above the limit. With most at 5, a quantity of 4 can still
  // grow, while 5 or 6 dims the button, adds the limit to its spoken label and turns a press into
  // the toast.
  const atLimit = quantity >= most
  const limit = t('cafe.quantityLimit', { count: most })

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={atLimit ? `${addItemLabel(name)}, ${limit}` : addItemLabel(name)}
      {...ariaState({ disabled: atLimit })}
      // Still pressable at the limit, to show the reason.
      onPress={atLimit ? () => toast.info(limit) : onAdd}
      style={({ pressed }) => [
        styles.button,
        styles.add,
        { backgroundColor: colors.primaryButton, borderColor: colors.card },
        { opacity: atLimit ? 0.4 : pressed ? 0.85 : 1 },
      ]}
    >
      <Icon name="plus" size={20} strokeWidth={2.4} color={colors.primaryForeground} />
    </Pressable>
  )
}

/**
 * control is the width of the whole pill and target the side of one button, so the count gets
 * control minus twice target. MenuRow gives its control column the same width and aligns it to the
 * end, which keeps the plus in place when the pill opens around it.
 */
const { control, target } = MENU_METRICS

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    width: control,
    height: target,
    borderRadius: radii.pill,
  },
  // Drawn last, or the border of the plus would cover part of it.
  outline: {
    ...StyleSheet.absoluteFill,
    borderWidth: 1,
    borderRadius: radii.pill,
    pointerEvents: 'none',
  },
  button: {
    width: target,
    height: target,
    borderRadius: target / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  add: { borderWidth: 2 },
  removing: { opacity: 0.6 },
  count: { flex: 1, fontSize: 16 },
})
