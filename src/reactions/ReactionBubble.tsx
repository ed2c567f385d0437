/*
 * Draws one reaction as a picture on a pale badge, round for free reactions and a gold-rimmed
 * rounded square for premium ones. The caller decides its size, its place and whether it speaks
 * for itself; callers key it by reaction id, so a new reaction mounts afresh and plays its
 * entrance again.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import Animated, { FadeOut, ZoomIn } from 'react-native-reanimated'
import { t } from '@/messages'
import { useTheme } from '@/ui/theme/theme'
import { ReactionArt } from './art/ReactionArt'
import { isPremiumReaction, reactionLabelKey } from './catalogue'
import type { ShownReaction } from './tableReactions'

type Props = {
  reaction: ShownReaction
  /** The bubble's width and height. */
  disc: number
  /** A screen reader announces it. Otherwise the seat's own label includes it. */
  announced: boolean
  style?: StyleProp<ViewStyle>
}

export function ReactionBubble({ reaction, disc, announced, style }: Props) {
  const { colors, reduceMotion } = useTheme()
  const premium = isPremiumReaction(reaction.emoji)
  // Leaves a rim around the picture, a thinner one for premium: a disc of 40 holds a picture of
  // 34, or of 36 when premium.
  const picture = Math.round(disc * (premium ? 0.9 : 0.84))
  // Used in place of aria-hidden, never with it, so a reaction that the seat's label already
  // mentions isn't read twice.
  const spoken = {
    accessible: true,
    accessibilityRole: 'image',
    accessibilityLabel: t(reactionLabelKey(reaction.emoji)),
    accessibilityLiveRegion: 'polite',
  } as const

  return (
    <Animated.View
      entering={reduceMotion ? undefined : ZoomIn.duration(200)}
      exiting={reduceMotion ? undefined : FadeOut.duration(180)}
      {...(announced ? spoken : { 'aria-hidden': true })}
      style={[
        styles.bubble,
        { width: disc, height: disc, borderRadius: premium ? Math.round(disc * 0.3) : disc / 2 },
        premium && { borderWidth: 2, borderColor: colors.gold },
        style,
      ]}
    >
      <ReactionArt animate name={reaction.emoji} size={picture} />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  bubble: {
    zIndex: 30,
    pointerEvents: 'none',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#fbf3e4',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'rgba(43, 29, 16, 0.2)',
    boxShadow: '0px 4px 12px rgba(20, 10, 4, 0.32)',
  },
})
