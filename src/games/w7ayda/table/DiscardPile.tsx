import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { css, cubicBezier } from 'react-native-reanimated'
import { useTheme } from '@/ui/theme/theme'
import type { UnoCard } from '../cards'
import { CARD_CORNER } from './art/palette'
import { W7aydaCard } from './art/W7aydaCard'

type Props = {
  card: UnoCard | null
  /** What shows from under it, the lowest first. */
  covered: readonly UnoCard[]
  width: number
  /** The bearing of whoever threw it. */
  thrownFrom: number
}

/** The top card, thrown onto those before it. Cards that make somebody draw come down hard. */
export function DiscardPile({ card: top, covered, width, thrownFrom }: Props) {
  const { reduceMotion } = useTheme()
  // The card that lay there when the table opened is not animated.
  const [landed, land] = useState({ id: top?.id, from: null as number | null })
  if (top?.id !== landed.id) land({ id: top?.id, from: thrownFrom })
  const from = reduceMotion ? null : landed.from
  const hard = top?.kind === 'draw2' || top?.kind === 'wild4'

  return (
    <>
      {covered.map(card => (
        <View key={card.id} style={[styles.card, askew(card)]}>
          <W7aydaCard card={card} width={width} accessible={false} dimmed />
        </View>
      ))}
      {from !== null && hard && (
        <Animated.View
          key={`shock ${top.id}`}
          style={[styles.shock, { borderRadius: CARD_CORNER * width }, shock]}
        />
      )}
      {top && (
        <Animated.View
          key={top.id}
          style={[
            styles.card,
            styles.top,
            { borderRadius: CARD_CORNER * width },
            from !== null && throwFrom(from, hard),
          ]}
        >
          <W7aydaCard card={top} width={width} accessible={false} />
        </Animated.View>
      )}
    </>
  )
}

const SLANTS = [-13, 15, -7, 10, -17]

/** A covered card keeps its slant for as long as it shows. */
function askew({ id }: UnoCard) {
  const sum = [...id].reduce((total, letter) => total + letter.charCodeAt(0), 0)
  return { transform: [{ rotate: `${SLANTS[sum % SLANTS.length]}deg` }] }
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

/** Cached: a browser recalculates the styles of the whole page for new keyframes. */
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
  top: { transform: [tilt], boxShadow: '0px 3px 8px rgba(0, 0, 0, 0.45)' },
  shock: {
    ...StyleSheet.absoluteFill,
    opacity: 0,
    borderWidth: 4,
    borderColor: '#ef846e',
    pointerEvents: 'none',
  },
})
