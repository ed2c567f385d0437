import { StyleSheet, View } from 'react-native'
import Animated, { css } from 'react-native-reanimated'
import { useTheme } from '@/ui/theme/theme'
import { W7AYDA_CARD_RATIO } from './art/palette'
import type { Point } from './rail'

/** The badge on the plate tells the rest. */
const MOST_SHOWN = 9
const SPREAD_DEGREES = 10

const roomy = { width: 24, reach: 48 }
const compact = { width: 15, reach: 27 }

type Props = {
  count: number
  /** The middle of the player's plate, about which the cards are fanned. */
  seat: Point
  /** How the rail runs there. */
  heading: number
  small: boolean
}

/** Another player's hand from behind, reaching out from under their plate. New cards slide in from the table. */
export function HeldCards({ count, seat, heading, small }: Props) {
  const { reduceMotion } = useTheme()
  const { width, reach } = small ? compact : roomy
  const height = width * W7AYDA_CARD_RATIO
  const shown = Math.min(count, MOST_SHOWN)
  const box = { left: seat.x - width / 2, top: seat.y - height / 2, width, height }
  const back = (
    <Animated.View style={[styles.back, !reduceMotion && drawn]}>
      <View style={styles.emblem} />
    </Animated.View>
  )

  return Array.from({ length: shown }, (_, index) => {
    const rotate = `${heading + (index - (shown - 1) / 2) * SPREAD_DEGREES}deg`
    return (
      <Animated.View
        key={index}
        style={[
          styles.place,
          box,
          { transform: [{ rotate }, { translateY: reach }] },
          !reduceMotion && fanning,
        ]}
      >
        {back}
      </Animated.View>
    )
  })
}

const fanning = { transitionProperty: 'transform', transitionDuration: 240 } as const

const drawn = {
  animationName: css.keyframes({ from: { opacity: 0, transform: [{ translateY: 80 }, { scale: 1.6 }] } }),
  animationDuration: 380,
  animationTimingFunction: 'ease-out',
} as const

const styles = StyleSheet.create({
  place: { position: 'absolute', pointerEvents: 'none' },
  back: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 3,
    borderColor: '#decba6',
    backgroundColor: '#0b1417',
    boxShadow: '0px 1px 3px rgba(0, 0, 0, 0.5)',
  },
  emblem: { width: '34%', aspectRatio: 1, backgroundColor: '#c2552f', transform: [{ rotate: '45deg' }] },
})
