/*
 * Flashes a cue's text over the table and takes it away again by a timer. An incoming cue is
 * compared by id with the last one seen, and a new one is copied into state of its own, so it
 * lives out its time even if the cue passed in becomes null meanwhile. The timer and the keyframes
 * are both built from the same durations and have to stay in step.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { css } from 'react-native-reanimated'
import { feltAccents } from '@/table/scene/feltAccents'
import { BareText } from '@/ui/controls/BareText'
import { withAlpha } from '@/ui/theme/colors'
import { fonts } from '@/ui/theme/fonts'
import { radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import type { W7aydaCueView } from './cue'

const SHOWN_MS = 1300
const ENTER_MS = 200
const LEAVE_MS = 180
const LIFE_MS = SHOWN_MS + LEAVE_MS

type Props = { cue: W7aydaCueView | null; top: number }

/** Shows each action's cue for a moment, but not the one that was there when the table opened. */
export function W7aydaCue({ cue, top }: Props) {
  const { reduceMotion } = useTheme()
  const [seen, setSeen] = useState(cue?.id)
  const [shown, show] = useState<W7aydaCueView | null>(null)
  // State is set during the render, which React repeats at once with the new values. Recording the
  // id is what ends the repetition, and it keeps later renders with the same cue from showing it
  // again.
  if (cue && cue.id !== seen) {
    setSeen(cue.id)
    if (seen !== undefined) show(cue)
  }

  // Without motion there is no fading out to wait for, so the cue goes after 1300 ms instead of
  // 1480.
  const life = reduceMotion ? SHOWN_MS : LIFE_MS
  useEffect(() => {
    if (!shown) return
    // The null is handed to the setter when the time is up. A newer cue clears this timer first,
    // so it gets its full time.
    const timer = setTimeout(show, life, null)
    return () => clearTimeout(timer)
  }, [shown, life])

  if (!shown) return null
  return (
    <View aria-hidden style={[styles.row, { top }]}>
      <Animated.View key={shown.id} style={[styles.pill, tones[shown.tone], !reduceMotion && flashing]}>
        <BareText numberOfLines={1} maxFontSizeMultiplier={1.2} style={styles.text}>
          {shown.text}
        </BareText>
      </Animated.View>
    </View>
  )
}

/**
 * Turns a moment into a share of the whole life: 200 ms of 1480 is about 13.5%, and 1300 ms about
 * 87.8%.
 */
const share = (ms: number) => `${(100 * ms) / LIFE_MS}%` as const

/**
 * The pill overshoots to 1.12 at 140 ms, settles at 200 and fades from 1300 on. Filling forwards
 * holds it invisible should the timer remove it a little late.
 */
const flashing = {
  animationName: css.keyframes({
    '0%': { opacity: 1, transform: [{ scale: 0 }] },
    [share(0.7 * ENTER_MS)]: { transform: [{ scale: 1.12 }] },
    [share(ENTER_MS)]: { transform: [{ scale: 1 }] },
    [share(SHOWN_MS)]: { opacity: 1, transform: [{ scale: 1 }] },
    '100%': { opacity: 0, transform: [{ scale: 1 }] },
  }),
  animationDuration: LIFE_MS,
  animationFillMode: 'forwards',
} as const

const tones = StyleSheet.create({
  alert: { backgroundColor: 'rgba(103, 28, 25, 0.94)', borderColor: withAlpha(feltAccents.red, 0.9) },
  info: { backgroundColor: 'rgba(75, 24, 20, 0.92)', borderColor: withAlpha(feltAccents.gold, 0.9) },
  success: { backgroundColor: 'rgba(58, 66, 28, 0.94)', borderColor: withAlpha(feltAccents.gold, 0.9) },
})

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    left: 16,
    right: 16,
    zIndex: 30,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  pill: {
    maxWidth: 320,
    paddingHorizontal: 18,
    paddingVertical: 4,
    borderWidth: 2,
    borderRadius: radii.pill,
    boxShadow: '0px 8px 22px rgba(0, 0, 0, 0.45)',
  },
  text: {
    fontFamily: fonts.heading,
    fontSize: 20,
    lineHeight: 26,
    textAlign: 'center',
    color: '#fff8e8',
  },
})
