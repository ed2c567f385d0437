/*
 * Asks for whatever a chosen card still needs, a colour, another player or both, and keeps no
 * state of its own. The selection, labels and readiness come in through the choice, and each tap
 * goes out through the actions, so a tapped option looks chosen only once a new choice says so.
 * Colours and players share one radio option, drawn in a roomy or a dense form. The answers go
 * into the sheet's footer, where confirming stays disabled until the choice is ready, and closing
 * the sheet does the same as cancelling.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { feltAccents } from '@/table/scene/feltAccents'
import { SeatAvatar } from '@/table/seats/SeatAvatar'
import { useTableShape } from '@/table/useTableShape'
import { ariaState } from '@/ui/controls/ariaState'
import { Button } from '@/ui/controls/Button'
import { Icon } from '@/ui/controls/Icon'
import { Sheet } from '@/ui/controls/Sheet'
import { Text } from '@/ui/controls/Text'
import { TimelyPressable } from '@/ui/controls/TimelyPressable'
import { haptic } from '@/ui/feedback/haptic'
import { withAlpha } from '@/ui/theme/colors'
import { useTheme } from '@/ui/theme/theme'
import { ColorSwatch } from './art/ColorSwatch'
import { w7aydaPalette } from './art/palette'
import { W7aydaCard } from './art/W7aydaCard'
import type { W7aydaChoiceView } from './choiceView'
import type { W7aydaSeatView } from './seatView'
import type { W7aydaTableActions } from './tableActions'

type Props = { actions: W7aydaTableActions; choice: W7aydaChoiceView | null }

/** More players than this, two to a row, run past the edge of any phone. */
const MOST_IN_PAIRS = 4

/** Completes a move whose card asks for a colour or another player. */
export function W7aydaChoiceSheet({ actions, choice }: Props) {
  const { short } = useTableShape()
  // This return has to stay below the hook, since React needs the same hooks in the same order
  // whether or not there is a choice.
  if (!choice) return null
  // A choice of colour alone is never dense, even at a short table. With players to choose from,
  // four at a table that is not short still get the roomy form in two rows, while a fifth would
  // start a third row and turns it dense. Dense drops the card picture and puts the card's label
  // in place of the description.
  const dense = choice.needsTarget && (short || choice.targets.length > MOST_IN_PAIRS)
  return (
    <Sheet
      visible
      tone="table"
      title={choice.title}
      description={dense ? choice.cardLabel : choice.description}
      onClose={actions.cancelChoice}
      footer={<Answers choice={choice} actions={actions} />}
    >
      {!dense && (
        <View style={styles.card}>
          <W7aydaCard card={choice.card} width={48} accessible={false} />
          <Text variant="heading" tone="table">
            {choice.cardLabel}
          </Text>
        </View>
      )}
      {choice.needsColor && <ColorChoice choice={choice} actions={actions} dense={dense} />}
      {choice.needsTarget && <TargetChoice choice={choice} actions={actions} dense={dense} />}
    </Sheet>
  )
}

/**
 * The choice is not null here: the sheet has returned before any of these parts is drawn.
 */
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

/** Dense options are small enough for four colours and nine players to be in sight together. */
type OptionsProps = PartProps & { dense: boolean }

/**
 * In the dense form the colours take one row with the random button beside them, and the button
 * shows only its icon. Its name is then given by the accessibility label alone, so that has to
 * stay. The tick is left out too, and the border and tint are what mark the chosen colour.
 */
const ColorChoice = ({ choice, actions, dense }: OptionsProps) => (
  <Choice heading={choice.colorHeading}>
    <View style={dense ? styles.colorsInRow : styles.colors}>
      <View
        accessibilityRole="radiogroup"
        accessibilityLabel={choice.colorHeading}
        style={[styles.options, dense && [styles.denseOptions, styles.grow]]}
      >
        {choice.colors.map(({ color, label, selected }) => (
          <Option
            key={color}
            label={label}
            selected={selected}
            tint={withAlpha(w7aydaPalette[color].fill, 0.34)}
            style={dense && [styles.denseOption, styles.quarter]}
            onPress={() => actions.chooseColor(color)}
          >
            <ColorSwatch color={color} size={dense ? 22 : 28} />
            <Text variant={dense ? 'caption' : 'label'} tone="table" style={!dense && styles.grow}>
              {label}
            </Text>
            {selected && !dense && <Icon name="check" size={18} color={feltAccents.gold} strokeWidth={2.6} />}
          </Option>
        ))}
      </View>
      <Button
        size="sm"
        variant="felt"
        icon="dice"
        label={dense ? undefined : choice.randomLabel}
        accessibilityLabel={choice.randomLabel}
        onPress={actions.chooseRandomColor}
      />
    </View>
  </Choice>
)

/**
 * Options are keyed and reported by seat index, not by their place in the list, so the action gets
 * the right player however the targets are ordered. The label spells out the name and card count
 * because a screen reader reads it in place of the texts inside.
 */
const TargetChoice = ({ choice, actions, dense }: OptionsProps) => (
  <Choice heading={choice.targetHeading}>
    <View
      accessibilityRole="radiogroup"
      accessibilityLabel={choice.targetHeading}
      style={[styles.options, dense && styles.denseOptions]}
    >
      {choice.targets.map(seat => (
        <Option
          key={seat.seatIndex}
          label={`${seat.name}, ${cardsOf(seat)}`}
          selected={seat.selected}
          tint={withAlpha(feltAccents.gold, 0.16)}
          style={dense && styles.denseOption}
          onPress={() => actions.chooseTarget(seat.seatIndex)}
        >
          {dense ? <DenseTarget seat={seat} /> : <Target seat={seat} />}
        </Option>
      ))}
    </View>
  </Choice>
)

/**
 * Only exactly one is singular: 1 gives "1 card", while 0 gives "0 cards".
 */
const cardsOf = ({ cardCount }: W7aydaSeatView) => `${cardCount} ${cardCount === 1 ? 'card' : 'cards'}`

const Target = ({ seat }: { seat: W7aydaSeatView }) => (
  <>
    <SeatAvatar seat={seat} size={30} />
    <View style={styles.grow}>
      <Text variant="label" tone="table" numberOfLines={2}>
        {seat.name}
      </Text>
      <Text variant="caption" tone="tableMuted">
        {cardsOf(seat)}
      </Text>
    </View>
  </>
)

/**
 * Avatar and count share the first line, so the name below has the full width of a narrow option
 * before it is cut off.
 */
const DenseTarget = ({ seat }: { seat: W7aydaSeatView }) => (
  <>
    <View style={styles.holding}>
      <SeatAvatar seat={seat} size={22} />
      <Text variant="caption" tone="tableMuted">
        {cardsOf(seat)}
      </Text>
    </View>
    <Text variant="smallStrong" tone="table" numberOfLines={1} style={styles.name}>
      {seat.name}
    </Text>
  </>
)

/**
 * The heading is marked as a header here, and the groups inside repeat it as their own label, so
 * it is heard on entering the options as well.
 */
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
  /**
   * May be false, which React Native skips; the roomy form passes that.
   */
  style: StyleProp<ViewStyle>
  onPress: () => void
  children: ReactNode
}

/**
 * The order of the styles matters, as later ones win: the dense sizes replace the roomy ones, and
 * the look comes after both so that no size style can hide the selection. The two looks differ in
 * colour only, so choosing an option does not shift its neighbours.
 */
function Option({ label, selected, tint, style, onPress, children }: OptionProps) {
  const { table } = useTheme()
  const look = selected
    ? { backgroundColor: tint, borderColor: feltAccents.gold }
    : { backgroundColor: table.chip, borderColor: table.line }
  return (
    <TimelyPressable
      accessibilityRole="radio"
      accessibilityLabel={label}
      {...ariaState({ checked: selected })}
      onPress={() => {
        // Felt on each tap, also on the option that is already chosen.
        haptic('selection')
        onPress()
      }}
      style={({ pressed }) => [styles.option, style, look, pressed && styles.pressed]}
    >
      {children}
    </TimelyPressable>
  )
}

/**
 * The flex bases decide how many options fit a row before it wraps. At 46% two fit and a third
 * would need 138%; at 30% three fit, so nine players take three rows; at 20% four colours fit with
 * room for the gaps. Growing then fills what is left of a row.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  choice: { gap: 6, paddingBottom: 6 },
  colors: { alignItems: 'flex-start', gap: 8 },
  colorsInRow: { flexDirection: 'row', alignItems: 'center', gap: 6 },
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
  denseOptions: { gap: 6 },
  denseOption: {
    flexBasis: '30%',
    minHeight: 50,
    flexDirection: 'column',
    justifyContent: 'center',
    gap: 1,
    paddingHorizontal: 4,
    paddingVertical: 3,
    borderRadius: 14,
  },
  quarter: { flexBasis: '20%' },
  holding: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { maxWidth: '100%' },
  pressed: { opacity: 0.85 },
  grow: { flex: 1, minWidth: 0 },
  answers: { flexDirection: 'row', gap: 10 },
})
