/*
 * Draws the ring of a running turn clock over a portrait: a full track, the arc of `ClockArc` on
 * top of it, and a badge with the remaining seconds. It is hidden from screen readers, which get
 * the time from `TurnClockLabel`.
 */
import { StyleSheet, View } from 'react-native'
import Svg, { Circle } from 'react-native-svg'
import { BareText } from '@/ui/controls/BareText'
import { fonts } from '@/ui/theme/fonts'
import { useTheme } from '@/ui/theme/theme'
import { ClockArc } from '../clock/ClockArc'
import type { TurnClock } from '../clock/turnClock'
import { feltAccents } from '../scene/feltAccents'

const WIDTH = 3

/** Lies around a portrait of the given size. */
export function TurnRing({ clock, size }: { clock: TurnClock; size: number }) {
  const { table } = useTheme()
  // A stroke is centred on its circle, so half its width is taken off to keep it inside the box.
  // For a size of 36 the radius is 16.5, and the outer edge lies at 18.
  const radius = size / 2 - WIDTH / 2
  const badge = clock.urgent
    ? { backgroundColor: feltAccents.red, borderColor: feltAccents.red }
    : { backgroundColor: table.panelStrong, borderColor: table.line }
  return (
    <View aria-hidden style={[styles.ring, { width: size, height: size }]}>
      <Svg width={size} height={size}>
        <Circle
          cx={size / 2}
          cy={size / 2}
          r={radius}
          fill="none"
          stroke={table.panelStrong}
          strokeWidth={WIDTH}
        />
        <ClockArc clock={clock} center={size / 2} radius={radius} width={WIDTH} />
      </Svg>
      <View style={[styles.badge, badge]}>
        <BareText allowFontScaling={false} style={[styles.seconds, { color: table.text }]}>
          {clock.remainingSeconds}
        </BareText>
      </View>
    </View>
  )
}

/**
 * The ring takes no touches, so a press reaches what lies beneath. Digits of equal width keep the
 * number from shifting as it counts down.
 */
const styles = StyleSheet.create({
  ring: { position: 'absolute', left: 0, top: 0, pointerEvents: 'none' },
  badge: {
    position: 'absolute',
    top: -6,
    right: -4,
    minWidth: 18,
    height: 16,
    paddingHorizontal: 3,
    borderRadius: 8,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  seconds: {
    fontFamily: fonts.heading,
    fontSize: 10,
    lineHeight: 13,
    fontVariant: ['tabular-nums'],
    includeFontPadding: false,
  },
})
