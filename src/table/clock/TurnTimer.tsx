/*
 * Shows the seconds left in a turn inside a ring that empties. One reading of the clock feeds the
 * ring, the text and the screen reader's label, so the three agree.
 */
import { StyleSheet, Text, View } from 'react-native'
import Svg, { Circle } from 'react-native-svg'
import { fonts } from '@/ui/theme/fonts'
import { useTheme } from '@/ui/theme/theme'
import { feltAccents } from '../scene/feltAccents'
import { ClockArc } from './ClockArc'
import { spokenClock } from './spokenClock'
import type { TurnClock } from './turnClock'
import { type TurnTimerSpec, useTurnClock } from './useTurnClock'

/**
 * The same values that readTurnClock gives for a turn that has run out. They are used when the
 * hook returns no clock, so the timer keeps its place and shows 0.
 */
const OVER: TurnClock = { remainingSeconds: 0, progress: 0, expired: true, urgent: true }

/** A turn's clock on its own, away from a seat. */
export function TurnTimer({ size = 44, ...timer }: TurnTimerSpec & { size?: number }) {
  const { table } = useTheme()
  const clock = useTurnClock(timer) ?? OVER
  // The view box stays at 44 for any size, so radii and strokes scale with the drawing. The text
  // is scaled separately, to 11.88 at size 44, and ignores the system's font scale so that it
  // keeps its proportion to the ring.
  return (
    <View {...spokenClock(clock)} style={[styles.clock, { width: size, height: size }]}>
      <View style={styles.drawing}>
        <Svg width={size} height={size} viewBox="0 0 44 44">
          <Circle
            cx={22}
            cy={22}
            r={21.5}
            fill={clock.urgent ? feltAccents.redWash : table.panelStrong}
            stroke={table.line}
            strokeWidth={1}
          />
          <Circle cx={22} cy={22} r={19.5} fill="none" stroke={table.line} strokeWidth={2.5} />
          <ClockArc clock={clock} center={22} radius={19.5} width={3} />
        </Svg>
      </View>
      <Text allowFontScaling={false} style={[styles.seconds, { color: table.text, fontSize: 0.27 * size }]}>
        {clock.remainingSeconds}s
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  clock: { alignItems: 'center', justifyContent: 'center' },
  drawing: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  seconds: { fontFamily: fonts.heading, fontVariant: ['tabular-nums'], includeFontPadding: false },
})
