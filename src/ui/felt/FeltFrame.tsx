import { type ReactNode, useState } from 'react'
import { type LayoutChangeEvent, Platform, StyleSheet, useWindowDimensions, View } from 'react-native'
import Animated, {
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { scheduleOnRN } from 'react-native-worklets'
import { RefreshControl } from '@/platform/RefreshControl'
import { column } from '@/ui/theme/column'
import { useTheme } from '@/ui/theme/theme'
import { Felt } from './Felt'
import { FELT_FOLDED_AT, FeltFoldContext } from './feltFold'

/** Height of the head bar below the status bar. */
export const FELT_HEAD_HEIGHT = 64

/** How far the sheet lies over the felt at rest, and the radius of its corners. */
export const FELT_SHEET_OVERLAP = 28

const ASSUMED_BODY_HEIGHT = 260
const FELT_BELOW_BODY = 320

type Props = {
  head?: ReactNode
  /** Stands on the felt below the head. */
  body?: ReactNode
  /** Lies on the sheet, which slides over the body. */
  children?: ReactNode
  onRefresh?: () => void
  refreshing?: boolean
}

export function FeltFrame({ head, body, children, onRefresh, refreshing = false }: Props) {
  const { colors, felt } = useTheme()
  const windowHeight = useWindowDimensions().height
  const { top } = useSafeAreaInsets()
  const headHeight = top + FELT_HEAD_HEIGHT
  const [bodyHeight, setBodyHeight] = useState(ASSUMED_BODY_HEIGHT)
  // Phones paint the cloth with the processor, and all of it again when its height changes.
  const clothHeight = Platform.OS === 'web' ? headHeight + bodyHeight + FELT_BELOW_BODY : windowHeight
  // Android never pulls the sheet down: nothing shows below its round corners.
  const shownHeight = Platform.OS === 'android' ? bodyHeight : clothHeight

  // The body is measured with its padding under the head bar, where the sheet's travel ends.
  const travel = Math.max(1, bodyHeight - FELT_SHEET_OVERLAP - headHeight)
  const { progress, folded, onScroll } = useSheetFold(travel)
  const bodyFade = useAnimatedStyle(() => ({
    opacity: 1 - 0.6 * progress.get(),
    transform: [{ scale: 1 - 0.05 * progress.get() }],
  }))
  const measureBody = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const height = Math.round(layout.height)
    if (height > FELT_SHEET_OVERLAP) setBodyHeight(height)
  }

  return (
    <FeltFoldContext value={{ progress, folded }}>
      <View style={[styles.fill, styles.clipped, { backgroundColor: colors.background }]}>
        <View
          pointerEvents="none"
          style={[styles.cloth, { height: clothHeight, backgroundColor: felt.edge }]}
        >
          <Felt clothHeight={clothHeight} style={{ height: shownHeight }} />
        </View>
        {/* Before the page: Tab reaches its tools first, while the head has not folded them away. */}
        <View pointerEvents="box-none" style={[styles.head, { height: headHeight }]}>
          <View pointerEvents="none" style={styles.headCloth}>
            {/* The top of the same cloth as behind the page, so that the weave runs on without a seam. */}
            <Felt clothHeight={clothHeight} style={styles.fill} />
          </View>
          <View style={[styles.headRow, { marginTop: top }]}>{head}</View>
        </View>
        <Animated.ScrollView
          style={styles.fill}
          contentContainerStyle={styles.content}
          stickyHeaderIndices={[0]}
          scrollEventThrottle={16}
          onScroll={onScroll}
          showsVerticalScrollIndicator={false}
          refreshControl={
            onRefresh && (
              <RefreshControl
                refreshing={refreshing}
                onRefresh={onRefresh}
                tintColor={colors.gold}
                colors={[colors.gold]}
                progressViewOffset={headHeight + 8}
              />
            )
          }
        >
          <View>
            <Animated.View onLayout={measureBody} style={[styles.body, { paddingTop: headHeight }, bodyFade]}>
              {body}
            </Animated.View>
          </View>
          <View style={[styles.sheet, { backgroundColor: colors.background }]}>
            <View style={styles.column}>{children}</View>
          </View>
        </Animated.ScrollView>
      </View>
    </FeltFoldContext>
  )
}

/** Follows the sheet on the UI thread; the JavaScript thread is told only of the head folding and unfolding. */
function useSheetFold(travel: number) {
  const [folded, setFolded] = useState(false)
  const offset = useSharedValue(0)
  const progress = useDerivedValue(() => Math.min(1, Math.max(0, offset.get() / travel)))
  const onScroll = useAnimatedScrollHandler(event => offset.set(event.contentOffset.y))
  useAnimatedReaction(
    () => progress.get() >= FELT_FOLDED_AT,
    (now, before) => {
      if (before !== null && now !== before) scheduleOnRN(setFolded, now)
    },
  )
  return { progress, folded, onScroll }
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  clipped: { overflow: 'hidden' },
  cloth: { position: 'absolute', top: 0, left: 0, right: 0 },
  content: { flexGrow: 1 },
  body: { ...column, paddingHorizontal: 20, paddingBottom: 50 },
  sheet: {
    flexGrow: 1,
    // Above the body, which the scroller holds at the top of the view.
    zIndex: 20,
    marginTop: -FELT_SHEET_OVERLAP,
    borderTopLeftRadius: FELT_SHEET_OVERLAP,
    borderTopRightRadius: FELT_SHEET_OVERLAP,
    paddingTop: 22,
    paddingBottom: 28,
  },
  column: { ...column, gap: 18, paddingHorizontal: 16 },
  head: { position: 'absolute', zIndex: 1, top: 0, left: 0, right: 0 },
  headCloth: {
    position: 'absolute',
    inset: 0,
    overflow: 'hidden',
    borderBottomLeftRadius: 22,
    borderBottomRightRadius: 22,
  },
  headRow: { ...column, height: FELT_HEAD_HEIGHT, justifyContent: 'center', paddingHorizontal: 20 },
})
