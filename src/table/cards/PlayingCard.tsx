/*
 * Draws one playing card, face up or face down. The width is settled first, and height and corner
 * radius are derived from it; then one of two sides takes over. Both sides share the pose and the
 * coloured band, and stack their layers in the same order: picture or art, then the frame, and on
 * a face the shade of a dimmed card. Turning, lifting and dimming are animated on a face unless
 * the theme asks for less motion, while a back changes at once.
 */
import { useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, { css } from 'react-native-reanimated'
import { cardBack } from '@/ui/images/cardPictures'
import { CARD_ASPECT, type CardSize, cardWidths, LARGE_CARD_SCALE } from '@/ui/images/cardSizes'
import { cardStock } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import { type CardDeck, cardLabel, deckBands, type DeckVariant } from './cardDeck'
import { CardPicture } from './CardPicture'
import { FaceArt } from './FaceArt'
import { LegalGlow } from './LegalGlow'

type Props = {
  deck: CardDeck
  rank: string
  suit: string
  /** Face down. */
  back?: boolean
  size?: CardSize
  /** Wins over `size`, and is left as it is for players who want large cards. */
  width?: number
  selected?: boolean
  dimmed?: boolean
  /** Marks a legal card. */
  glow?: boolean
  /** In degrees. */
  rotation?: number
  /**
   * Shows only on rami cards, as the colour of their lower edge. Both sides take red where it is
   * left out.
   */
  deckVariant?: DeckVariant
  /**
   * Where it is left out, a face is named by its rank and suit, and a back is only called face
   * down.
   */
  accessibilityLabel?: string
  /** False where a control around the card has the screen reader's label. */
  accessible?: boolean
  style?: StyleProp<ViewStyle>
}

/**
 * HandFan keeps 12 above its cards for the arc and this lift together, so a higher lift needs more
 * room there.
 */
const LIFT = 10
/**
 * In milliseconds. The pose and the shade share it, so that a card that is moved and dimmed in one
 * step finishes both together.
 */
const CHANGE_MS = 200

export function PlayingCard({ back = false, size = 'md', width: asked, ...card }: Props) {
  const { largeCards } = useTheme()
  // An asked width is not scaled, because HandFan has already applied the same factor: doing it
  // again would enlarge the card twice.
  const width = asked ?? cardWidths[size] * (largeCards ? LARGE_CARD_SCALE : 1)
  // Turning a card over changes the component type, so React mounts the other side afresh, and a
  // face forgets that its shade was ever used.
  const Side = back ? CardBack : CardFace
  // At a width of 74 the radius is 8.88.
  return <Side {...card} width={width} height={width * CARD_ASPECT} radius={0.12 * width} />
}

type SideProps = Omit<Props, 'back' | 'size' | 'width'> & { width: number; height: number; radius: number }

function CardBack({
  deck,
  deckVariant = 'red',
  width,
  height,
  radius,
  selected,
  rotation,
  accessibilityLabel = 'Face-down card',
  accessible = true,
  style,
}: SideProps) {
  // The caller's style comes last and wins: a transform in it replaces the whole pose, both turn
  // and lift.
  return (
    <View
      accessible={accessible}
      accessibilityRole="image"
      accessibilityLabel={accessibilityLabel}
      style={[
        { width, height, borderRadius: radius, transform: pose(selected, rotation) },
        styles.backShadow,
        style,
      ]}
    >
      <View style={[styles.stock, { borderRadius: radius, backgroundColor: cardStock.parchment }]}>
        <CardPicture
          source={cardBack(deck)}
          fit="cover"
          fallback={<View style={[styles.drawnBack, { inset: 0.08 * width, borderRadius: radius / 2 }]} />}
          style={StyleSheet.absoluteFill}
        />
        <View style={[styles.frame, { borderRadius: radius }, styles.backFrame, band(deck, deckVariant)]} />
      </View>
    </View>
  )
}

function CardFace({
  deck,
  rank,
  suit,
  deckVariant = 'red',
  width,
  height,
  radius,
  selected = false,
  dimmed = false,
  glow = false,
  rotation,
  accessibilityLabel = cardLabel(rank, suit),
  accessible = true,
  style,
}: SideProps) {
  const { suits, reduceMotion } = useTheme()
  // The cast lets any string through: a suit that the theme does not list gives an undefined
  // colour.
  const color = suits[suit as keyof typeof suits]

  // The glow lies beside the stock, not in it: its ring reaches 4 beyond the card, and the stock
  // clips whatever overflows.
  return (
    <Animated.View
      accessible={accessible}
      accessibilityRole="image"
      accessibilityLabel={accessibilityLabel}
      style={[
        { width, height, borderRadius: radius, transform: pose(selected, rotation) },
        !reduceMotion && turning,
        selected ? styles.liftedShadow : styles.faceShadow,
        style,
      ]}
    >
      {glow && <LegalGlow radius={radius} />}
      <View
        style={[
          styles.stock,
          {
            borderRadius: radius,
            backgroundColor: deck === 'belote' ? cardStock.face : cardStock.parchment,
          },
        ]}
      >
        <FaceArt deck={deck} rank={rank} suit={suit} color={color} width={width} height={height} />
        <View
          style={[
            styles.frame,
            { borderRadius: radius },
            deck === 'belote' ? styles.beloteFrame : styles.plainFrame,
            selected && styles.selectedFrame,
            band(deck, deckVariant),
          ]}
        />
        <Dimming dimmed={dimmed} />
      </View>
    </Animated.View>
  )
}

/** The shade over a dimmed card. It is mounted only once the card is first dimmed, which most never are. */
function Dimming({ dimmed }: { dimmed: boolean }) {
  const { reduceMotion } = useTheme()
  // Once used, the shade stays mounted at opacity 0, so that it can fade out and in again.
  // Unmounting it would make it vanish at once.
  const [used, setUsed] = useState(dimmed)
  // Setting state during rendering makes React render this component again before its children.
  // The check of `used` keeps that from repeating without end.
  if (dimmed && !used) setUsed(true)
  if (!used) return null
  return <Animated.View style={[styles.dim, { opacity: dimmed ? 1 : 0 }, !reduceMotion && dimming]} />
}

/**
 * The keyframes cover the mount, when there is no earlier opacity for a transition to start from;
 * the transition covers later changes. Without a `to`, the animation ends at the opacity of the
 * style itself.
 */
const dimming = {
  animationName: css.keyframes({ from: { opacity: 0 } }),
  animationDuration: CHANGE_MS,
  transitionProperty: 'opacity',
  transitionDuration: CHANGE_MS,
} as const

/**
 * Only the transform is eased: the shadow and frame of a selected card switch at once.
 */
const turning = { transitionProperty: 'transform', transitionDuration: CHANGE_MS } as const

/** A chosen card rises along its own axis. */
const pose = (selected = false, rotation = 0) => [
  { rotate: `${rotation}deg` },
  { translateY: selected ? -LIFT : 0 },
]

/**
 * Sets the bottom edge alone, so the other three keep the frame or the selected ring. Other decks
 * give false, which a style list skips.
 */
const band = (deck: CardDeck, variant: DeckVariant) =>
  deck === 'rami' && { borderBottomWidth: 3, borderBottomColor: deckBands[variant] }

const styles = StyleSheet.create({
  stock: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  // Lies over the art, so that the art stays in place when the frame grows.
  frame: StyleSheet.absoluteFill,
  plainFrame: { borderWidth: 1, borderColor: 'rgba(201, 165, 106, 0.6)' },
  beloteFrame: { borderWidth: 2, borderColor: 'rgba(216, 183, 107, 0.65)' },
  backFrame: { borderWidth: 1, borderColor: 'rgba(140, 47, 32, 0.25)' },
  selectedFrame: { borderWidth: 3, borderColor: cardStock.selectedRing },
  drawnBack: { position: 'absolute', backgroundColor: '#8c2f20' },
  dim: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(38, 24, 12, 0.34)' },
  faceShadow: { boxShadow: '0px 4px 12px rgba(20, 10, 4, 0.28)' },
  liftedShadow: { boxShadow: '0px 12px 22px rgba(20, 10, 4, 0.38)' },
  backShadow: { boxShadow: '0px 4px 12px rgba(20, 10, 4, 0.32)' },
})
