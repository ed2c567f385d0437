/*
 * Shows a café's photos as pages to swipe, with dots for the current one. The frame is measured
 * first; its width then sizes each photo and turns the scroll offset into a page number, which
 * moves the dots.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { Image } from '@/ui/images/Image'
import { useEdgeExtra } from '@/ui/shell/edgeGutter'
import { radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'

export function PhotoCarousel({ photos }: { photos: readonly string[] }) {
  const { colors } = useTheme()
  const marginHorizontal = useEdgeExtra()
  // Zero until the first layout. No photos are drawn before that, so the scroll handler does not
  // divide by zero.
  const [width, setWidth] = useState(0)
  // The offset rounded to the nearest page: at width 360, an offset of 500 gives 1 and 560 gives
  // 2. Bouncing past an end can give -1 or one too many, so the value is clamped before it reaches
  // the dots.
  const [page, setPage] = useState(0)
  // The address serves as the key of photo and dot, so a repeated one must go.
  const pages = [...new Set(photos)]
  // This return has to stay below the hooks, which React needs to run in the same order on every
  // render.
  if (pages.length === 0) return null

  return (
    <View accessibilityLabel={t('cafes.photos')} style={[styles.column, { marginHorizontal }]}>
      <View
        style={[styles.frame, { backgroundColor: colors.background2 }]}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        {width > 0 && (
          <ScrollView
            horizontal
            pagingEnabled
            showsHorizontalScrollIndicator={false}
            scrollEventThrottle={32}
            onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / width))}
          >
            {pages.map((photo, index) => (
              <Image
                key={photo}
                accessible
                accessibilityLabel={t('cafes.photoAlt', { index: index + 1 })}
                accessibilityIgnoresInvertColors
                source={photo}
                contentFit="cover"
                cachePolicy="disk"
                transition={200}
                style={{ width, height: width / SHAPE }}
              />
            ))}
          </ScrollView>
        )}
      </View>
      {pages.length > 1 && <Dots pages={pages} current={Math.min(Math.max(0, page), pages.length - 1)} />}
    </View>
  )
}

/**
 * Hidden from screen readers, since each photo's label already tells its number.
 */
function Dots({ pages, current }: { pages: string[]; current: number }) {
  const { colors } = useTheme()
  const lit = { width: 18, backgroundColor: colors.red }
  return (
    <View aria-hidden style={styles.dots}>
      {pages.map((photo, index) => (
        <View key={photo} style={[styles.dot, index === current ? lit : { backgroundColor: colors.line }]} />
      ))}
    </View>
  )
}

/**
 * Width to height. The frame and the photos both use it, so a photo fills the frame: 360 wide is
 * 270 high.
 */
const SHAPE = 4 / 3

const styles = StyleSheet.create({
  column: { gap: 10 },
  frame: { aspectRatio: SHAPE, borderRadius: radii.xxxl, overflow: 'hidden' },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 6 },
  dot: { width: 7, height: 7, borderRadius: radii.pill },
})
