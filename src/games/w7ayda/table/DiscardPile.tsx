import { Fragment, useState } from 'react'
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
  const rounded = { borderRadius: CARD_CORNER * width }

  // One list, so that a card stays mounted when the next one covers it.
  return [...covered, ...(top ? [top] : [])].map(card => {
    const isTop = card === top
    const thrown = isTop && from !== null
    const bearing = thrown ? from : 0
    return (
      <Fragment key={card.id}>
        {thrown && hard && <Animated.View style={[styles.shock, rounded, shock]} />}
        <View style={[styles.card, turned(bearing)]}>
          <Animated.View style={[isTop ? styles.tilted : askew(card), thrown && (hard ? slam : toss)]}>
            <View style={[turned(-bearing), rounded, isTop && styles.shadow]}>
              <W7aydaCard card={card} width={width} accessible={false} dimmed={!isTop} />
            </View>
          </Animated.View>
        </View>
      </Fragment>
    )
  })
}

const turned = (degrees: number) => ({ transform: [{ rotate: `${degrees}deg` }] })

const SLANTS = [-13, 15, -7, 10, -17]

/** A covered card keeps its slant for as long as it shows. */
function askew({ id }: UnoCard) {
  const sum = [...id].reduce((total, letter) => total + letter.charCodeAt(0), 0)
  return turned(SLANTS[sum % SLANTS.length])
}

const LAND_MS = 220
const SLAM_MS = 420
const FLIGHT = 130

// A throw comes from above, in a view that is turned towards its player, and the card in it is turned back. Keyframes
// for each side would be simpler, but for every new set a browser styles all animated views again.
const tilt = { rotate: '3deg' }
const start = { translateY: -FLIGHT }
const rest = [{ translateY: 0 }, tilt]

const toss = {
  animationName: css.keyframes({
    '0%': { opacity: 0, transform: [start, { rotate: '-24deg' }, { scale: 1.25 }] },
    '25%': { opacity: 1 },
    '100%': { opacity: 1, transform: [...rest, { scale: 1 }] },
  }),
  animationDuration: LAND_MS,
  animationTimingFunction: cubicBezier(0.2, 0.6, 0.4, 1),
} as const

/** Lands when a lighter card would, and then gives way a little. */
const slam = {
  animationName: css.keyframes({
    '0%': { opacity: 0, transform: [start, { rotate: '-32deg' }, { scale: 2.2 }] },
    '12%': { opacity: 1 },
    '52%': { transform: [...rest, { scale: 0.9 }] },
    '72%': { transform: [...rest, { scale: 1.07 }] },
    '100%': { opacity: 1, transform: [...rest, { scale: 1 }] },
  }),
  animationDuration: SLAM_MS,
  animationTimingFunction: 'ease-in',
} as const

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
  tilted: { transform: [tilt] },
  shadow: { boxShadow: '0px 3px 8px rgba(0, 0, 0, 0.45)' },
  shock: {
    ...StyleSheet.absoluteFill,
    opacity: 0,
    borderWidth: 4,
    borderColor: '#ef846e',
    pointerEvents: 'none',
  },
})
