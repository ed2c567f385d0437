import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { feltAccents } from '@/table/scene/feltAccents'
import { SeatAvatar } from '@/table/seats/SeatAvatar'
import { ariaState } from '@/ui/controls/ariaState'
import { Button } from '@/ui/controls/Button'
import { Icon } from '@/ui/controls/Icon'
import { Sheet } from '@/ui/controls/Sheet'
import { Text } from '@/ui/controls/Text'
import { haptic } from '@/ui/feedback/haptic'
import { withAlpha } from '@/ui/theme/colors'
import { useTheme } from '@/ui/theme/theme'
import { ColorSwatch } from '../art/ColorSwatch'
import { w7aydaPalette } from '../art/palette'
import { W7aydaCard } from '../art/W7aydaCard'
import type { W7aydaChoiceView } from '../view/choiceView'
import type { W7aydaTableActions } from './tableActions'

type Props = { actions: W7aydaTableActions; choice: W7aydaChoiceView | null }

/** Completes a move whose card asks for a colour or another player. */
export function W7aydaChoiceSheet({ actions, choice }: Props) {
  if (!choice) return null
  return (
    <Sheet
      visible
      tone="table"
      title={choice.title}
      description={choice.description}
      onClose={actions.cancelChoice}
      footer={<Answers choice={choice} actions={actions} />}
    >
      <View style={styles.card}>
        <W7aydaCard card={choice.card} width={48} accessible={false} />
        <Text variant="heading" tone="table">
          {choice.cardLabel}
        </Text>
      </View>
      {choice.needsColor && <ColorChoice choice={choice} actions={actions} />}
      {choice.needsTarget && <TargetChoice choice={choice} actions={actions} />}
    </Sheet>
  )
}

type PartProps = { actions: W7aydaTableActions; choice: W7aydaChoiceView }

/** Side by side and always in sight: the clock runs on, and nine players to choose from fill a small phone. */
const Answers = ({ choice, actions }: PartProps) => (
  <View style={styles.answers}>
    <Button size="lg" variant="felt" label={choice.cancelLabel} onPress={actions.cancelChoice} />
    <View style={styles.grow}>
      <Button
        block
        size="lg"
        icon="play"
        haptics="medium"
        label={choice.confirmLabel}
        disabled={!choice.ready}
        onPress={actions.confirmChoice}
      />
    </View>
  </View>
)

const ColorChoice = ({ choice, actions }: PartProps) => (
  <Choice heading={choice.colorHeading}>
    <View accessibilityRole="radiogroup" accessibilityLabel={choice.colorHeading} style={styles.options}>
      {choice.colors.map(({ color, label, selected }) => (
        <Option
          key={color}
          label={label}
          selected={selected}
          tint={withAlpha(w7aydaPalette[color].fill, 0.34)}
          onPress={() => actions.chooseColor(color)}
        >
          <ColorSwatch color={color} size={28} />
          <Text variant="label" tone="table" style={styles.grow}>
            {label}
          </Text>
          {selected && <Icon name="check" size={18} color={feltAccents.gold} strokeWidth={2.6} />}
        </Option>
      ))}
    </View>
    <Button
      size="sm"
      variant="felt"
      icon="dice"
      label={choice.randomLabel}
      onPress={actions.chooseRandomColor}
    />
  </Choice>
)

const TargetChoice = ({ choice, actions }: PartProps) => (
  <Choice heading={choice.targetHeading}>
    <View accessibilityRole="radiogroup" accessibilityLabel={choice.targetHeading} style={styles.options}>
      {choice.targets.map(seat => {
        const cards = `${seat.cardCount} ${seat.cardCount === 1 ? 'card' : 'cards'}`
        return (
          <Option
            key={seat.seatIndex}
            label={`${seat.name}, ${cards}`}
            selected={seat.selected}
            tint={withAlpha(feltAccents.gold, 0.16)}
            onPress={() => actions.chooseTarget(seat.seatIndex)}
          >
            <SeatAvatar seat={seat} size={30} />
            <View style={styles.grow}>
              <Text variant="label" tone="table" numberOfLines={2}>
                {seat.name}
              </Text>
              <Text variant="caption" tone="tableMuted">
                {cards}
              </Text>
            </View>
          </Option>
        )
      })}
    </View>
  </Choice>
)

const Choice = ({ heading, children }: { heading: string; children: ReactNode }) => (
  <View style={styles.choice}>
    <Text variant="subheading" tone="table" accessibilityRole="header">
      {heading}
    </Text>
    {children}
  </View>
)

type OptionProps = {
  label: string
  selected: boolean
  /** Behind the option once it is chosen. */
  tint: string
  onPress: () => void
  children: ReactNode
}

function Option({ label, selected, tint, onPress, children }: OptionProps) {
  const { table } = useTheme()
  const look = selected
    ? { backgroundColor: tint, borderColor: feltAccents.gold }
    : { backgroundColor: table.chip, borderColor: table.line }
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={label}
      {...ariaState({ checked: selected })}
      onPress={() => {
        haptic('selection')
        onPress()
      }}
      style={({ pressed }) => [styles.option, look, pressed && styles.pressed]}
    >
      {children}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  choice: { alignItems: 'flex-start', gap: 8, paddingBottom: 8 },
  options: { alignSelf: 'stretch', flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  option: {
    flexGrow: 1,
    flexBasis: '46%',
    minWidth: 0,
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1.5,
    borderRadius: 16,
  },
  pressed: { opacity: 0.85 },
  grow: { flex: 1, minWidth: 0 },
  answers: { flexDirection: 'row', gap: 10 },
})
