/*
 * Draws a call as a small pill with its label and, where the call has one, a suit icon. Screen
 * readers get the pill as one text with its own wording. The pop runs when the pill is mounted and
 * is left out with reduced motion.
 */
import { StyleSheet } from 'react-native'
import Animated, { css, cubicBezier } from 'react-native-reanimated'
import { SuitIcon } from '@/table/cards/SuitIcon'
import { feltAccents } from '@/table/scene/feltAccents'
import { BareText } from '@/ui/controls/BareText'
import { withAlpha } from '@/ui/theme/colors'
import { fonts } from '@/ui/theme/fonts'
import { radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import { feltSuitColor } from './feltSuitColor'
import type { BeloteSeatCall } from './seatView'

/** What a player has just said. Give each call its own `key`, so that the animation runs again. */
export function CallBubble({ call }: { call: BeloteSeatCall }) {
  const { table, reduceMotion } = useTheme()
  const { accessibilityLabel, kind, label, suit } = call
  // These two kinds turn the pill gold. Its label must then change to ink as well, since the usual
  // gold text would hardly show on it.
  const doubling = kind === 'contre' || kind === 'surcontre'
  return (
    <Animated.View
      accessible
      accessibilityRole="text"
      accessibilityLabel={accessibilityLabel}
      style={[
        styles.bubble,
        {
          backgroundColor: doubling ? feltAccents.gold : table.panelStrong,
          boxShadow: `0px 6px 16px ${table.shadow}`,
        },
        !reduceMotion && popping,
      ]}
    >
      <BareText
        numberOfLines={1}
        allowFontScaling={false}
        style={[styles.label, doubling && styles.doublingLabel]}
      >
        {label}
      </BareText>
      {suit && <SuitIcon suit={suit} size={12} color={feltSuitColor(suit, table.text)} />}
    </Animated.View>
  )
}

/**
 * Only the start is given, so the animation ends at the pill's own style, opaque and at full size.
 * The last control value of 1.3 carries the scale slightly past 1 before it settles.
 */
const popping = {
  animationName: css.keyframes({ from: { opacity: 0, transform: [{ scale: 0.4 }] } }),
  animationDuration: 200,
  animationTimingFunction: cubicBezier(0.2, 0.9, 0.3, 1.3),
} as const

/**
 * The label may shrink and the pill stops at 140, so a long call is cut off within its single line
 * and the icon keeps its place. The `after` strip in `BeloteSeat` has the same width.
 */
const styles = StyleSheet.create({
  bubble: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    maxWidth: 140,
    paddingHorizontal: 7,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: radii.pill,
    borderColor: withAlpha(feltAccents.gold, 0.6),
  },
  label: {
    flexShrink: 1,
    fontFamily: fonts.headingBold,
    fontSize: 13,
    lineHeight: 17,
    color: feltAccents.goldText,
  },
  doublingLabel: { color: feltAccents.ink },
})
