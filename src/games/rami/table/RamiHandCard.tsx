/*
 * Draws one card of the hand and turns presses and accessibility actions into calls to the parent.
 * Three nested animated views each own one movement: the outer slides the card to its place, the
 * middle follows the finger, the inner plays the entrance. They stay apart because a view has a
 * single transform, and one movement would replace another. The drag values are shared by the
 * whole hand, so each card compares the dragged id with its own before it follows.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { css, cubicBezier, useAnimatedStyle } from 'react-native-reanimated'
import { PlayingCard } from '@/table/cards/PlayingCard'
import { feltAccents } from '@/table/scene/feltAccents'
import { ariaState } from '@/ui/controls/ariaState'
import { TimelyPressable } from '@/ui/controls/TimelyPressable'
import { haptic } from '@/ui/feedback/haptic'
import { useTheme } from '@/ui/theme/theme'
import type { CardDrag } from './cardDrag'
import type { RamiHandCardView } from './tableView'

/** Room above the hand, into which a selected card rises. */
export const CARD_RISE = 14

type Props = {
  card: RamiHandCardView
  drag: CardDrag
  dragged: boolean
  left: number
  width: number
  /**
   * Stacking order: the index in the hand, or above all other cards while this one is dragged.
   */
  layer: number
  /**
   * In milliseconds. Only the value at mount counts.
   */
  dealDelay: number
  locked: boolean
  /** Its neighbours, whose places it may take. Absent at the ends of the hand. */
  leftId?: string
  rightId?: string
  onToggle: (cardId: string) => void
  onMove: (cardId: string, targetId: string) => void
}

export function RamiHandCard({
  card,
  drag,
  dragged,
  left,
  width,
  layer,
  dealDelay,
  locked,
  leftId,
  rightId,
  onToggle,
  onMove,
}: Props) {
  const { reduceMotion } = useTheme()
  const { id } = card
  // Fixed at mount, so that the deal animation does not run again when the card changes its place in the hand.
  const [entrance] = useState(reduceMotion ? undefined : { ...rising, animationDelay: dealDelay })
  // Reads the shared values directly, so the card follows the finger without a render. The tilt
  // and growth scale with the lift: halfway up, at 0.5, the card is turned by -0.75 degrees and
  // scaled to 1.025.
  const following = useAnimatedStyle(() => {
    if (drag.cardId.get() !== id) return { transform: atRest }
    const lift = drag.lift.get()
    return {
      transform: [
        { translateX: drag.x.get() },
        { translateY: drag.y.get() },
        { rotate: `${-1.5 * lift}deg` },
        { scale: 1 + 0.05 * lift },
      ],
    }
  })

  return (
    <Animated.View
      style={[styles.place, { zIndex: layer, transform: [{ translateX: left }] }, !reduceMotion && sliding]}
    >
      <Animated.View style={following}>
        <Animated.View style={entrance}>
          <PressedCard
            card={card}
            drag={drag}
            dragged={dragged}
            width={width}
            locked={locked}
            leftId={leftId}
            rightId={rightId}
            onToggle={onToggle}
            onMove={onMove}
          />
          {card.fresh && <View style={styles.freshMark} />}
        </Animated.View>
      </Animated.View>
    </Animated.View>
  )
}

type PressedProps = Pick<
  Props,
  'card' | 'drag' | 'dragged' | 'width' | 'locked' | 'leftId' | 'rightId' | 'onToggle' | 'onMove'
>

function PressedCard({
  card,
  drag,
  dragged,
  width,
  locked,
  leftId,
  rightId,
  onToggle,
  onMove,
}: PressedProps) {
  const { fresh, id, label, placeable, selected } = card
  return (
    <TimelyPressable
      accessibilityRole="button"
      accessibilityLabel={fresh ? `${label}, just drawn` : label}
      accessibilityHint={placeable ? 'Fits a meld on the table' : undefined}
      {...ariaState({ disabled: locked, selected })}
      accessibilityActions={[
        ...(leftId ? [{ name: 'moveLeft', label: 'Move left' }] : []),
        ...(rightId ? [{ name: 'moveRight', label: 'Move right' }] : []),
      ]}
      onAccessibilityAction={({ nativeEvent: { actionName } }) => {
        // An end card lacks one neighbour, and an unknown action name matches neither side. Both
        // leave no target, and nothing moves.
        const targetId = actionName === 'moveLeft' ? leftId : actionName === 'moveRight' && rightId
        if (targetId) onMove(id, targetId)
      }}
      disabled={locked}
      touchGroup="rami-hand"
      hitSlop={{ top: CARD_RISE }}
      onPress={() => {
        // The pan gesture claims the touch once it lifts a card. The press that ends such a touch
        // must not also select the card, so it is swallowed, and the claim is cleared for the next
        // tap.
        if (drag.ownsTouch.get()) {
          drag.ownsTouch.set(false)
          return
        }
        haptic('selection')
        onToggle(id)
      }}
    >
      <PlayingCard
        deck="rami"
        rank={card.rank}
        suit={card.suit}
        deckVariant={card.deckVariant}
        width={width}
        accessible={false}
        selected={selected}
        glow={placeable && !selected && !dragged}
        style={dragged && styles.liftedShadow}
      />
    </TimelyPressable>
  )
}

/**
 * The same transforms in the same order as for a dragged card, with neutral values.
 */
const atRest = [{ translateX: 0 }, { translateY: 0 }, { rotate: '0deg' }, { scale: 1 }]

/**
 * The backwards fill holds a card invisible while it waits for its turn. In a fresh deal the fifth
 * card, at index 4, waits 140 ms.
 */
const rising = {
  animationName: css.keyframes({
    from: { opacity: 0, transform: [{ translateY: 24 }] },
    to: { opacity: 1, transform: [{ translateY: 0 }] },
  }),
  animationDuration: 240,
  animationTimingFunction: 'ease-out',
  animationFillMode: 'backwards',
} as const

/**
 * Same duration and curve as the settling of a released card in the hand, so a dropped card and
 * the neighbours that make way move alike.
 */
const sliding = {
  transitionProperty: 'transform',
  transitionDuration: 180,
  transitionTimingFunction: cubicBezier(0.2, 0.8, 0.2, 1),
} as const

/**
 * Cards start below the rise room. The mark for a fresh card sits at 2 - 14 = -12 from the card's
 * top, inside that room.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, top: CARD_RISE },
  freshMark: {
    position: 'absolute',
    left: 3,
    top: 2 - CARD_RISE,
    width: 7,
    height: 7,
    borderRadius: 4,
    backgroundColor: feltAccents.gold,
  },
  liftedShadow: { boxShadow: '0px 16px 28px rgba(43, 29, 16, 0.45)' },
})
