/*
 * Draws a bordered card in the table's theme colours around the children it is given and marks it
 * as an alert for screen readers. The card keeps no state and handles no presses, so what it asks
 * and what an answer does lie with its caller.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { FadeInDown } from 'react-native-reanimated'
import { feltAccents } from '@/table/scene/feltAccents'
import { withAlpha } from '@/ui/theme/colors'
import { useTheme } from '@/ui/theme/theme'

type Props = { urgency: 'polite' | 'assertive'; children: ReactNode }

/** A question to the player, over a game that goes on. */
export function OverlayCard({ urgency, children }: Props) {
  const { table, reduceMotion } = useTheme()
  // With reduced motion on, `entering` is undefined, so the card appears at once instead of
  // sliding in over 210 ms.
  return (
    <Animated.View
      accessibilityRole="alert"
      accessibilityLiveRegion={urgency}
      entering={reduceMotion ? undefined : FadeInDown.duration(210)}
      style={[
        styles.card,
        {
          backgroundColor: table.panelStrong,
          borderColor: withAlpha(feltAccents.gold, 0.5),
          boxShadow: `0px 14px 30px ${table.shadow}`,
        },
      ]}
    >
      {children}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 460,
    gap: 12,
    padding: 14,
    borderWidth: 1,
    borderRadius: 20,
  },
})
