/*
 * Draws the trick on the mat, with each card at the place of its seat. A card flies in from its
 * player's side, and a trick that has been replaced shrinks away towards its winner. For that,
 * `useTakenTrick` holds on to the old trick for a moment, so two tricks can lie here at once.
 * Places and card width are worked out from the measured area, so the cards wait for the first
 * layout. With reduced motion the cards simply appear and the old trick is gone at once.
 */
import { useEffect, useState } from 'react'
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native'
import Animated, { css, cubicBezier } from 'react-native-reanimated'
import { PlayingCard } from '@/table/cards/PlayingCard'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'
import { type Area, trickCardPlace, trickCardWidth } from './cardPlaces'
import type { BeloteSeatPosition } from './seenTable'
import type { BeloteTrickView } from './trickView'

/**
 * Shared by the timer and the gathering animation. A shorter timer would cut the animation off; a
 * longer one would keep a trick mounted that has already faded out.
 */
const GATHER_MS = 340

/** The trick on the mat. Taken, it goes to the player who won it. */
export function BeloteTrickArea({ trick }: { trick: BeloteTrickView }) {
  const { largeCards, reduceMotion, table } = useTheme()
  const [area, setArea] = useState<Area | null>(null)
  const taken = useTakenTrick(trick)

  function measure({ nativeEvent }: LayoutChangeEvent) {
    const { width, height } = nativeEvent.layout
    // With `area` still null the first comparison is already true, so `area.height` is never read
    // on null. Equal sizes set no state, as a new object would cause another render.
    if (width !== area?.width || height !== area.height) setArea({ width, height })
  }

  // The taken trick comes first, so the new cards lie above it. Each trick is keyed by its first
  // card's id and so keeps its view when it moves from `trick` to `taken`: its cards don't fly in
  // again, they only start to gather. A taken trick without a winner goes to the bottom.
  const lying = taken && !reduceMotion ? [taken, trick] : [trick]
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={trick.accessibilityLabel}
      onLayout={measure}
      style={styles.area}
    >
      {area !== null &&
        area.width > 0 &&
        lying.map(
          one =>
            one.cards.length > 0 && (
              <Animated.View
                key={one.cards[0].id}
                style={[styles.trick, one === taken && gathering[one.winnerPosition ?? 'bottom']]}
              >
                <TrickCards area={area} trick={one} cardWidth={trickCardWidth(area, largeCards)} />
              </Animated.View>
            ),
        )}
      {trick.message !== null && (
        <View style={styles.messageHost}>
          <View style={[styles.message, { backgroundColor: table.panel, borderColor: table.line }]}>
            <Text variant="smallStrong" tone="tableMuted" align="center">
              {trick.message}
            </Text>
          </View>
        </View>
      )}
    </View>
  )
}

/** The trick that has just left the mat, for as long as it takes to pick it up. */
function useTakenTrick(trick: BeloteTrickView): BeloteTrickView | null {
  const [laid, setLaid] = useState(trick)
  const [taken, setTaken] = useState<BeloteTrickView | null>(null)
  // State is set during the render on purpose: React renders again before anything is painted, so
  // the old trick doesn't vanish for a frame. `setLaid` makes the condition false on the next pass
  // and so ends the loop.
  if (laid !== trick) {
    setLaid(trick)
    // The first card's id tells a new trick from a grown one. Going from two cards to three keeps
    // the first card, so nothing is taken; going from four cards to none gives undefined on the
    // right, and the four are taken.
    if (laid.cards.length > 0 && laid.cards[0].id !== trick.cards.at(0)?.id) setTaken(laid)
  }

  useEffect(() => {
    if (!taken) return
    // The third argument is handed to `setTaken`, which clears the trick. If another trick is
    // taken before that, the cleanup stops this timer and the newer one gets its full time.
    const timer = setTimeout(setTaken, GATHER_MS, null)
    return () => clearTimeout(timer)
  }, [taken])

  return taken
}

type TrickCardsProps = { area: Area; trick: BeloteTrickView; cardWidth: number }

/**
 * No card is dimmed while `winnerPosition` is null; after that, all but the winning one are. The
 * cards aren't accessible on their own, because the area is read out as one image.
 */
function TrickCards({ area, trick, cardWidth }: TrickCardsProps) {
  const { reduceMotion } = useTheme()
  return trick.cards.map(card => {
    const { left, top, rotation } = trickCardPlace(area, cardWidth, card.position)
    // `left` and `top` fix the final place and the animation only adds a transform that ends at
    // zero. Keyed by id, cards already lying there stay mounted and don't arrive again when the
    // next one is played.
    return (
      <Animated.View
        key={card.id}
        style={[styles.card, { left, top }, !reduceMotion && arriving[card.position]]}
      >
        <PlayingCard
          deck="belote"
          rank={card.rank}
          suit={card.suit}
          width={cardWidth}
          rotation={rotation}
          glow={card.winning}
          dimmed={trick.winnerPosition !== null && !card.winning}
          accessibilityLabel={`${card.seatName}, ${card.label}`}
          accessible={false}
        />
      </Animated.View>
    )
  })
}

/**
 * Gives each side its direction as a unit step, with y growing downwards. So a card from the right
 * starts at 72 × 1 beside its place, and a trick won on the left moves by 130 × -1.
 */
const bySide = <Style,>(styleFor: (x: number, y: number) => Style): Record<BeloteSeatPosition, Style> => ({
  bottom: styleFor(0, 1),
  right: styleFor(1, 0),
  top: styleFor(0, -1),
  left: styleFor(-1, 0),
})

/** Thrown in from where its player sits. */
const arriving = bySide((x, y) => ({
  animationName: css.keyframes({
    from: { opacity: 0, transform: [{ translateX: 72 * x }, { translateY: 72 * y }, { scale: 1.08 }] },
    to: { opacity: 1, transform: [{ translateX: 0 }, { translateY: 0 }, { scale: 1 }] },
  }),
  animationDuration: 260,
  animationTimingFunction: cubicBezier(0.2, 0.75, 0.25, 1),
}))

/** Shrinking brings the four cards together on their way. */
const gathering = bySide(
  (x, y) =>
    ({
      animationName: css.keyframes({
        from: { opacity: 1, transform: [{ translateX: 0 }, { translateY: 0 }, { scale: 1 }] },
        '60%': { opacity: 0.9 },
        to: { opacity: 0, transform: [{ translateX: 130 * x }, { translateY: 130 * y }, { scale: 0.3 }] },
      }),
      animationDuration: GATHER_MS,
      animationTimingFunction: 'ease-in',
      animationFillMode: 'forwards',
    }) as const,
)

const styles = StyleSheet.create({
  area: { flex: 1 },
  trick: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  card: { position: 'absolute' },
  messageHost: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'none',
    alignItems: 'center',
    // Below the trump in the middle of the mat.
    justifyContent: 'flex-end',
    padding: 16,
  },
  message: {
    maxWidth: 220,
    paddingHorizontal: 14,
    paddingVertical: 5,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 16,
  },
})
