import { useState } from 'react'
import { Platform, Pressable, StyleSheet, Text, View } from 'react-native'
import Animated, { css } from 'react-native-reanimated'
import { ariaState } from '@/ui/controls/ariaState'
import { useMeantPress } from '@/ui/controls/doubleTap'
import { useTimelyAction } from '@/ui/controls/TimelyPressable'
import { haptic } from '@/ui/feedback/haptic'
import { fonts } from '@/ui/theme/fonts'
import { radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import { CARD_CORNER } from './art/palette'
import { W7aydaCard } from './art/W7aydaCard'
import type { W7aydaHandCardView } from './tableView'
import { W7AYDA_GLOW, W7aydaGlow } from './W7aydaGlow'

const LIFT = 10
const LAST_DELAYED = 12
const DELAY_MS = 35

type Props = {
  card: W7aydaHandCardView
  /** Its place in the hand. */
  index: number
  width: number
  /** How much of the card to its left it covers. */
  overlap: number
  onPress: (cardId: string) => void
}

export function HandCard({ card, index, width, overlap, onPress }: Props) {
  const { reduceMotion } = useTheme()
  const isMeant = useMeantPress()
  const inTurn = useTimelyAction(true)
  // Fixed at mount, so that the deal animation does not run again when the card changes its place in the hand.
  const [entrance] = useState(
    !reduceMotion && { ...arriving, animationDelay: Math.min(index, LAST_DELAYED) * DELAY_MS },
  )
  // Passed by value: a card that changes its place in the hand is a new object, and its face need not render again.
  const { color, kind, number } = card.card
  const live = card.state !== 'unavailable'
  const state = ariaState({ disabled: !live })
  const radius = CARD_CORNER * width
  const press = () => {
    if (live) haptic('selection')
    inTurn(() => onPress(card.id))
  }

  return (
    // The ARIA state is on this wrapper: in a browser a pressable that is not disabled overwrites `aria-disabled`.
    <Animated.View {...state} style={[{ marginLeft: -overlap }, entrance]}>
      <Animated.View style={[live && styles.live, !reduceMotion && rising]}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={card.label}
          accessibilityHint={card.hint}
          // Where a view takes no click itself, a screen reader touches its middle, on which the next card may lie.
          {...(Platform.OS !== 'android' && state)}
          onAccessibilityTap={press}
          hitSlop={{ top: 10, bottom: 4 }}
          onPress={event => isMeant(event) && press()}
          style={({ pressed }) => pressed && styles.pressed}
        >
          {live && <W7aydaGlow radius={radius} dashed={card.state === 'jump'} />}
          <View style={[styles.face, { borderRadius: radius }]}>
            <W7aydaCard card={{ color, kind, number }} width={width} accessible={false} />
          </View>
          {!live && <View style={[styles.shade, { borderRadius: radius }]} />}
          {card.marker !== null && (
            <View style={styles.markerRow}>
              <Text allowFontScaling={false} style={styles.marker}>
                {card.marker}
              </Text>
            </View>
          )}
        </Pressable>
      </Animated.View>
    </Animated.View>
  )
}

const arriving = {
  animationName: css.keyframes({ from: { opacity: 0, transform: [{ translateY: -25 }] } }),
  animationDuration: 240,
  animationTimingFunction: 'ease-out',
  animationFillMode: 'backwards',
} as const

const rising = { transitionProperty: 'transform', transitionDuration: 160 } as const

const styles = StyleSheet.create({
  live: { transform: [{ translateY: -LIFT }] },
  pressed: { transform: [{ scale: 0.97 }] },
  face: { boxShadow: '0px 3px 8px rgba(0, 0, 0, 0.35)' },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(12, 8, 4, 0.42)', pointerEvents: 'none' },
  markerRow: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 5,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  marker: {
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderRadius: radii.pill,
    overflow: 'hidden',
    backgroundColor: W7AYDA_GLOW,
    boxShadow: '0px 2px 6px rgba(0, 0, 0, 0.4)',
    color: '#21170d',
    fontFamily: fonts.bodyHeavy,
    fontSize: 9,
    lineHeight: 12,
  },
})
