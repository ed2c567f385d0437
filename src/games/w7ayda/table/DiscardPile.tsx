import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { css, cubicBezier } from 'react-native-reanimated'
import { useTheme } from '@/ui/theme/theme'
import { CARD_CORNER } from '../art/palette'
import { W7aydaCard } from '../art/W7aydaCard'
import type { UnoCard } from '../cards'

type Props = {
  card: UnoCard | null
  width: number
  /** The bearing of whoever threw it. */
  thrownFrom: number
}

/** The top card, thrown onto the one before it. Cards that make somebody draw come down hard. */
export function DiscardPile({ card, width, thrownFrom }: Props) {
  const { reduceMotion } = useTheme()
  const [pile, setPile] = useState({ top: card, below: null as UnoCard | null, thrownFrom })
  if (card?.id !== pile.top?.id) setPile({ top: card, below: pile.top, thrownFrom })
  const { top, below } = pile
  const thrown = below !== null && !reduceMotion
  const hard = top?.kind === 'draw2' || top?.kind === 'wild4'

  return (
    <>
      {below && top && (
        <View style={[styles.card, styles.below]}>
          <W7aydaCard card={below} width={width} accessible={false} />
        </View>
      )}
      {thrown && hard && (
        <Animated.View
          key={`shock ${top.id}`}
          style={[styles.shock, { borderRadius: CARD_CORNER * width }, shock]}
        />
      )}
      {top && (
        <Animated.View
          key={top.id}
          style={[styles.card, styles.top, thrown && throwFrom(pile.thrownFrom, hard)]}
        >
          <W7aydaCard card={top} width={width} accessible={false} />
        </Animated.View>
      )}
    </>
  )
}

const LAND_MS = 220
const SLAM_MS = 420
const FLIGHT = 130
/** Throws come from so many sides. */
const SIDES = 12

const tilt = { rotate: '3deg' }

function createThrow(side: number, hard: boolean) {
  const angle = (2 * Math.PI * side) / SIDES
  const start = [{ translateX: FLIGHT * Math.sin(angle) }, { translateY: -FLIGHT * Math.cos(angle) }]
  const rest = [{ translateX: 0 }, { translateY: 0 }, tilt]
  return hard
    ? ({
        // Lands when a lighter card would, and then gives way a little.
        animationName: css.keyframes({
          '0%': { opacity: 0, transform: [...start, { rotate: '-32deg' }, { scale: 2.2 }] },
          '12%': { opacity: 1 },
          '52%': { transform: [...rest, { scale: 0.9 }] },
          '72%': { transform: [...rest, { scale: 1.07 }] },
          '100%': { opacity: 1, transform: [...rest, { scale: 1 }] },
        }),
        animationDuration: SLAM_MS,
        animationTimingFunction: 'ease-in',
      } as const)
    : ({
        animationName: css.keyframes({
          '0%': { opacity: 0, transform: [...start, { rotate: '-24deg' }, { scale: 1.25 }] },
          '25%': { opacity: 1 },
          '100%': { opacity: 1, transform: [...rest, { scale: 1 }] },
        }),
        animationDuration: LAND_MS,
        animationTimingFunction: cubicBezier(0.2, 0.6, 0.4, 1),
      } as const)
}

const throws = new Map<string, ReturnType<typeof createThrow>>()

/** Each throw is made once: a browser looks at the whole page again for new keyframes. */
function throwFrom(bearing: number, hard: boolean) {
  const side = Math.round((bearing * SIDES) / 360) % SIDES
  const key = `${side} ${hard}`
  const known = throws.get(key) ?? createThrow(side, hard)
  throws.set(key, known)
  return known
}

const shock = {
  animationName: css.keyframes({
    from: { opacity: 0.9, transform: [{ scale: 0.9 }] },
    to: { opacity: 0, transform: [{ scale: 1.75 }] },
  }),
  animationDuration: 460,
  animationDelay: 0.52 * SLAM_MS,
  animationTimingFunction: 'ease-out',
  animationFillMode: 'forwards',
} as const

const styles = StyleSheet.create({
  card: { position: 'absolute', left: 0, top: 0 },
  top: { transform: [tilt] },
  below: { transform: [{ rotate: '-5deg' }] },
  shock: {
    ...StyleSheet.absoluteFill,
    opacity: 0,
    borderWidth: 4,
    borderColor: '#ef846e',
    pointerEvents: 'none',
  },
})
