import { type RefCallback, useState } from 'react'
import { type HostInstance, Platform, StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { ownLayer } from '@/platform/ownLayer'
import { ariaState } from '@/ui/controls/ariaState'
import { TimelyPressable } from '@/ui/controls/TimelyPressable'
import { haptic } from '@/ui/feedback/haptic'
import { CARD_ASPECT, LARGE_CARD_SCALE } from '@/ui/images/cardSizes'
import { useTheme } from '@/ui/theme/theme'
import type { CardDeck } from './cardDeck'
import { type Deal, dealing } from './dealing'
import { fanGeometry } from './fanGeometry'
import { PlayingCard } from './PlayingCard'

export type FanCard = {
  id: string
  rank: string
  suit: string
  /** For screen readers. */
  label: string
  selected: boolean
  /** A legal move. */
  glow: boolean
  /** Not playable now. It can still be pressed: the game says why. */
  dimmed: boolean
}

type Props = {
  cards: readonly FanCard[]
  deck: CardDeck
  /** Before it grows for players who want large cards. */
  cardWidth?: number
  maxWidth?: number
  spreadDegrees?: number
  deal?: Deal
  locked?: boolean
  onPressCard?: (id: string) => void
  accessibilityHint?: string
  /** Gives a card's view to a caller that must know where the card is. */
  cardRef?: (id: string) => RefCallback<HostInstance>
}

/** A dimmed card can be pressed, and Android drops the clicks of a disabled view: there the card's name says it. */
const saysDimmed = Platform.OS === 'android'

/** For the arc and a lifted card. */
const ROOM_ABOVE = 12
/** For the corners of the turned cards and their glow. */
const ROOM_BELOW = 10

/** The viewer's own hand. */
export function HandFan({
  cards,
  deck,
  cardWidth = 74,
  maxWidth,
  spreadDegrees = 4,
  deal = 'rise',
  locked = false,
  onPressCard,
  accessibilityHint,
  cardRef,
}: Props) {
  const { largeCards } = useTheme()
  const width = Math.round(cardWidth * (largeCards ? LARGE_CARD_SCALE : 1))
  const { overlap, places } = fanGeometry({ count: cards.length, cardWidth: width, maxWidth, spreadDegrees })

  return (
    <View style={[styles.fan, { minHeight: width * CARD_ASPECT + ROOM_ABOVE + ROOM_BELOW }]}>
      {cards.map((card, index) => (
        <HandCard
          key={card.id}
          card={card}
          deck={deck}
          width={width}
          deal={deal}
          position={index}
          // The outer cards stay on one line, so that the fan is equally high with any number of cards.
          top={places[index].drop - places[0].drop}
          rotation={places[index].rotation}
          overlap={index === 0 ? 0 : overlap}
          level={card.selected ? cards.length + 1 : index}
          locked={locked}
          onPressCard={onPressCard}
          accessibilityHint={accessibilityHint}
          cardRef={cardRef}
        />
      ))}
    </View>
  )
}

type HandCardProps = Pick<Props, 'deck' | 'onPressCard' | 'accessibilityHint' | 'cardRef'> & {
  card: FanCard
  width: number
  deal: Deal
  position: number
  top: number
  rotation: number
  overlap: number
  level: number
  locked: boolean
}

function HandCard({
  card,
  deck,
  width,
  deal,
  position,
  top,
  rotation,
  overlap,
  level,
  locked,
  onPressCard,
  accessibilityHint,
  cardRef,
}: HandCardProps) {
  const { reduceMotion } = useTheme()
  // Fixed at mount, so that the deal animation does not run again when the card changes its place in the hand.
  const [entrance] = useState(reduceMotion ? undefined : dealing(deal, position))
  return (
    <Animated.View style={[{ top, marginLeft: -overlap, zIndex: level }, ownLayer, entrance]}>
      <TimelyPressable
        ref={cardRef?.(card.id)}
        accessibilityRole="button"
        accessibilityLabel={saysDimmed && card.dimmed ? `${card.label}, cannot be played now` : card.label}
        accessibilityHint={accessibilityHint}
        {...ariaState({ disabled: locked || card.dimmed, selected: card.selected })}
        disabled={locked || !onPressCard}
        hitSlop={{ top: 12, bottom: 4 }}
        onPress={() => {
          haptic('selection')
          onPressCard?.(card.id)
        }}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <PlayingCard
          deck={deck}
          rank={card.rank}
          suit={card.suit}
          width={width}
          selected={card.selected}
          glow={card.glow}
          dimmed={card.dimmed}
          rotation={rotation}
          accessible={false}
        />
      </TimelyPressable>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  fan: { flexDirection: 'row', justifyContent: 'center', alignItems: 'flex-end', paddingBottom: ROOM_BELOW },
  pressed: { transform: [{ scale: 0.97 }] },
})
