/*
 * Draws a gold-edged panel over the table, with a title and perhaps a line below it. The outer
 * view only places the panel and lets touches through to the table, while the animated inner view
 * carries the look and is read out as one element.
 */
import { StyleSheet, View } from 'react-native'
import Animated, { FadeOut, ZoomIn } from 'react-native-reanimated'
import { BareText } from '@/ui/controls/BareText'
import { Text } from '@/ui/controls/Text'
import { withAlpha } from '@/ui/theme/colors'
import { fonts } from '@/ui/theme/fonts'
import { useTheme } from '@/ui/theme/theme'
import { feltAccents } from '../scene/feltAccents'

type Props = { title: string; message?: string; placement?: 'top' | 'center' }

/** A banner for an event of the game. Give each event its own `key`, so that the animation runs again. */
export function TableBanner({ title, message, placement = 'top' }: Props) {
  // With reduced motion both animations are undefined, so the banner appears and goes at once.
  const { table, reduceMotion } = useTheme()
  // The offset is 12 points from the top, or 42% of the parent's height for the centre. An empty
  // `message` still takes a line, because only undefined leaves it out.
  return (
    <View style={[styles.host, { top: placement === 'top' ? 12 : '42%' }]}>
      <Animated.View
        accessible
        accessibilityRole="text"
        accessibilityLiveRegion="polite"
        entering={reduceMotion ? undefined : ZoomIn.duration(240)}
        exiting={reduceMotion ? undefined : FadeOut.duration(200)}
        style={[
          styles.banner,
          { backgroundColor: table.panelStrong, boxShadow: `0px 16px 40px ${table.shadow}` },
        ]}
      >
        <BareText
          maxFontSizeMultiplier={1.2}
          style={[styles.title, placement === 'center' && styles.centerTitle]}
        >
          {title}
        </BareText>
        {message !== undefined && (
          <Text variant="bodyStrong" tone="table" align="center">
            {message}
          </Text>
        )}
      </Animated.View>
    </View>
  )
}

/**
 * `centerTitle` comes after `title` in the style list, so it replaces just the size and line
 * height.
 */
const styles = StyleSheet.create({
  host: {
    position: 'absolute',
    left: 16,
    right: 16,
    zIndex: 60,
    pointerEvents: 'none',
    alignItems: 'center',
  },
  banner: {
    maxWidth: 360,
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: withAlpha(feltAccents.gold, 0.6),
  },
  title: {
    fontFamily: fonts.heading,
    fontSize: 22,
    lineHeight: 28,
    textAlign: 'center',
    color: feltAccents.gold,
  },
  centerTitle: { fontSize: 28, lineHeight: 34 },
})
