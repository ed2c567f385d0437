import { Children, type ReactNode } from 'react'
import { PixelRatio, Platform, StyleSheet, Text, type TextProps } from 'react-native'
import { cutInReadingOrder, TextIsland } from '@/platform/TextIsland'
import { centredOnIos } from '@/ui/theme/baloo'
import { hasArabic, isAllArabic, splitAtArabic } from './arabicRuns'

export type BareTextProps = TextProps & {
  /** Written by a person (a review, a message): it runs in the direction of its first letter. */
  prose?: boolean
}

/**
 * Text without a look of its own, for whatever may hold a name. It runs left to right with Arabic words as islands
 * (bidi isolation); the platform's text would turn an English sentence round that starts with an Arabic name.
 * Headings and figures with a line height need it too, to stand in the middle of their line on iOS.
 */
export function BareText({ prose, children, style, ...rest }: BareTextProps) {
  // A name alone keeps its direction too, so that a long one loses its end and not its beginning.
  const ownDirection = prose || (typeof children === 'string' && isAllArabic(children))
  const islands = !ownDirection && Children.toArray(children).some(isWithArabic)
  const cut = islands && rest.numberOfLines === 1 && cutInReadingOrder
  const line =
    Platform.OS === 'ios' ? centredOnIos(StyleSheet.flatten(style) ?? {}) : heldOnAndroid(style, rest)
  return (
    <Text {...rest} style={[ownDirection ? styles.atTheLeft : styles.leftToRight, cut, style, line]}>
      {islands ? Children.map(children, withIslands) : children}
    </Text>
  )
}

/** Android holds the letters to `maxFontSizeMultiplier`, but their line grows with the system's whole scale. */
function heldOnAndroid(style: TextProps['style'], { allowFontScaling, maxFontSizeMultiplier }: TextProps) {
  const [scale, most] = [PixelRatio.getFontScale(), maxFontSizeMultiplier ?? 0]
  if (Platform.OS !== 'android' || allowFontScaling === false || most < 1 || scale <= most) return
  const { lineHeight } = StyleSheet.flatten(style) ?? {}
  return lineHeight !== undefined && { lineHeight: (lineHeight * most) / scale }
}

const isWithArabic = (child: ReactNode): child is string => typeof child === 'string' && hasArabic(child)

function withIslands(child: ReactNode) {
  if (!isWithArabic(child)) return child
  return splitAtArabic(child).map((piece, place) =>
    place % 2 === 0 ? piece : <TextIsland key={place}>{piece}</TextIsland>,
  )
}

const styles = StyleSheet.create({
  leftToRight: { writingDirection: 'ltr' },
  atTheLeft: { textAlign: 'left' },
})
