import { type RefCallback, useState } from 'react'
import { type HostInstance, Pressable, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import { ariaState } from '@/ui/controls/ariaState'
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
    <View style={[styles.fan, { minHeight: width * CARD_ASPECT + 18, paddingBottom: places[0]?.drop }]}>
      {cards.map((card, index) => (
        <DealtCard
          key={card.id}
          deal={deal}
          position={index}
          style={{
            top: places[index].drop,
            marginLeft: index === 0 ? 0 : -overlap,
            zIndex: card.selected ? cards.length + 1 : index,
          }}
        >
          <Pressable
            ref={cardRef?.(card.id)}
            accessibilityRole="button"
            accessibilityLabel={card.label}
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
              rotation={places[index].rotation}
            />
          </Pressable>
        </DealtCard>
      ))}
    </View>
  )
}

type DealtCardProps = {
  deal: Deal
  position: number
  style: { top: number; marginLeft: number; zIndex: number }
  children: React.ReactNode
}

function DealtCard({ deal, position, style, children }: DealtCardProps) {
  const { reduceMotion } = useTheme()
  // Kept from the first drawing on: a card that moves up in the hand is not dealt again.
  const [entrance] = useState(reduceMotion ? undefined : dealing(deal, position))
  return <Animated.View style={[style, styles.card, entrance]}>{children}</Animated.View>
}

const styles = StyleSheet.create({
  fan: { flexDirection: 'row', justifyContent: 'center', alignItems: 'flex-end', paddingTop: 12 },
  // Browsers then keep each card on a layer of its own, and need not paint the hand again as each one lands.
  card: { willChange: 'transform, opacity' } as ViewStyle,
  pressed: { transform: [{ scale: 0.97 }] },
})
