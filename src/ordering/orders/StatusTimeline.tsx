/*
 * Shows how far an order has come as a row of dots joined by lines, with a label under each dot.
 * When orderTimeline gives no steps, a cross with the cancelled text takes the row's place. Step
 * states decide the colours of dots, lines and labels, and either form is announced to a screen
 * reader as one element.
 */
import { StyleSheet, View } from 'react-native'
import type { OrderStatus } from '@/cafes/tableOrder'
import { t } from '@/messages'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { palettes } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import { ORDER_STATUS_LABEL, orderTimeline, type StatusStep, type StepState } from '../orderStatus'

export function StatusTimeline({ status }: { status: OrderStatus }) {
  const { colors } = useTheme()
  const steps = orderTimeline(status)
  // Being accessible, the outer View groups its children, so a screen reader speaks this one label
  // instead of going through each step.
  const spoken = { accessible: true, accessibilityLabel: `Order status: ${t(ORDER_STATUS_LABEL[status])}` }

  // The text below is fixed, so this branch relies on orderTimeline leaving out the steps for a
  // cancelled order only.
  if (!steps) {
    return (
      <View {...spoken} style={styles.cancelled}>
        <Icon name="close" size={16} color={colors.destructive} />
        <Text variant="smallStrong" tone="danger">
          {t('cafe.statusCancelled')}
        </Text>
      </View>
    )
  }

  // A line takes its colour from the step it leads to. Each gap is drawn in two halves, one by
  // either neighbour, and both must ask about the same step to match. With done, current,
  // upcoming, both halves of the first gap are olive and both of the second have the line colour.
  const leadingTo = (step?: StatusStep) =>
    step && { backgroundColor: step.state === 'upcoming' ? colors.line : colors.olive }
  // The first dot's left half and the last dot's right half get no colour but are still laid out,
  // which keeps those dots centred above their labels.
  return (
    <View {...spoken} style={styles.steps}>
      {steps.map((step, position) => (
        <View key={position} style={styles.step}>
          <View style={styles.track}>
            <View style={[styles.connector, position > 0 && leadingTo(step)]} />
            <StepDot state={step.state} />
            <View style={[styles.connector, leadingTo(steps[position + 1])]} />
          </View>
          <Text
            variant="caption"
            tone={step.state === 'upcoming' ? 'muted' : 'default'}
            align="center"
            numberOfLines={1}
          >
            {t(step.label)}
          </Text>
        </View>
      ))}
    </View>
  )
}

function StepDot({ state }: { state: StepState }) {
  const { colors } = useTheme()
  // Fill and border for each state. A new StepState needs an entry here, or the destructuring has
  // nothing to take apart.
  const [backgroundColor, borderColor] = {
    done: [colors.olive, colors.olive],
    current: [colors.goldSoft, colors.gold],
    attention: [colors.gold, colors.gold],
    upcoming: [colors.card, colors.line],
  }[state]

  // An upcoming dot stays empty. The exclamation mark ignores the system's font scale because the
  // dot has a fixed size of 26 and larger text would outgrow it.
  return (
    <View style={[styles.dot, { backgroundColor, borderColor }]}>
      {state === 'done' && <Icon name="check" size={14} strokeWidth={3} color={colors.cream} />}
      {state === 'current' && <View style={[styles.core, { backgroundColor: colors.gold }]} />}
      {state === 'attention' && (
        <Text variant="smallStrong" allowFontScaling={false} style={styles.mark}>
          !
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  cancelled: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  steps: { flexDirection: 'row' },
  step: { flex: 1, gap: 6 },
  track: { flexDirection: 'row', alignItems: 'center' },
  connector: { flex: 1, height: 2 },
  dot: {
    width: 26,
    height: 26,
    borderRadius: 13,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  core: { width: 10, height: 10, borderRadius: 5 },
  // Dark in both themes, since the gold behind it is bright in both.
  mark: { color: palettes.light.foreground },
})
