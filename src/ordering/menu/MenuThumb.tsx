/*
 * Shows an item's picture as a square, trying the small copy first, then the full picture, and
 * drawing a monogram when there is no address. A small copy that fails is noted in a set shared by
 * all thumbnails and in this one's state.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { BareText } from '@/ui/controls/BareText'
import { Image } from '@/ui/images/Image'
import { fonts } from '@/ui/theme/fonts'
import { useTheme } from '@/ui/theme/theme'
import { menuThumbUrl, monogramLook } from './menuPicture'
import { itemMonogram, type MonogramTone } from './monogram'

type Props = { uri: string | null; name: string; tone: MonogramTone; size: number; radius: number }

/** Thumbnails that failed to load, so that each is requested only once. */
const missingThumbs = new Set<string>()

/** The small square picture of a menu item, or its initial where the café has no picture. */
export function MenuThumb({ uri, name, tone, size, radius }: Props) {
  const { colors, reduceMotion } = useTheme()
  // Adding to the shared set does not cause a render, this state does. It holds the failed address
  // and not a flag, so a new uri starts again with its own small copy.
  const [missing, setMissing] = useState<string | null>(null)
  const square = { width: size, height: size, borderRadius: radius }
  const thumb = menuThumbUrl(uri)

  if (!uri || !thumb) {
    const { background, foreground } = monogramLook(colors, tone)
    // At size 50 the letter is 18 on a line of 22. Font scaling is off because the square does not
    // grow.
    const letter = { fontSize: Math.round(size * 0.36), lineHeight: Math.round(size * 0.44) }
    return (
      <View aria-hidden style={[styles.monogram, square, { backgroundColor: background }]}>
        <BareText allowFontScaling={false} style={[styles.letter, letter, { color: foreground }]}>
          {itemMonogram(name)}
        </BareText>
      </View>
    )
  }

  const shown = thumb === missing || missingThumbs.has(thumb) ? uri : thumb
  return (
    <Image
      aria-hidden
      source={shown}
      recyclingKey={uri}
      contentFit="cover"
      cachePolicy="disk"
      transition={reduceMotion ? 0 : 120}
      onError={() => {
        // The full picture has failed as well, and there is nothing further to fall back on.
        if (shown === uri) return
        missingThumbs.add(shown)
        setMissing(shown)
      }}
      style={[square, { backgroundColor: colors.background2 }]}
    />
  )
}

const styles = StyleSheet.create({
  monogram: { alignItems: 'center', justifyContent: 'center' },
  letter: { fontFamily: fonts.heading, includeFontPadding: false },
})
