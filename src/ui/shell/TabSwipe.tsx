import { router } from 'expo-router'
import { createContext, type ReactElement, type ReactNode, useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import {
  GestureDetector,
  type PanGesture,
  type PanGestureConfig,
  useNativeGesture,
  usePanGesture,
} from 'react-native-gesture-handler'
import { haptic } from '@/ui/feedback/haptic'
import { type SwipeStep, swipeStep, tabAfter, type TabName } from './swipe'

export type TabSwipeHandle = {
  gesture?: PanGesture
  /** Moves to the neighbouring tab, if there is one. */
  go: (step: SwipeStep) => void
}

const TabSwipeContext = createContext<TabSwipeHandle>({ go: () => {} })

/** What a pager inside a tab needs to hand a swipe over at its ends. */
export const useTabSwipe = () => useContext(TabSwipeContext)

type Props = { tab: TabName; children: ReactNode }

/** Wraps a tab's screen, so that a sideways swipe opens the neighbouring tab. */
export function TabSwipe({ tab, children }: Props) {
  const go = (step: SwipeStep) => {
    const target = tabAfter(tab, step)
    if (!target) return
    haptic('selection')
    router.navigate(`/${target}`)
  }
  const gesture = usePanGesture({
    activeOffsetX: [-26, 26],
    failOffsetY: [-16, 16],
    runOnJS: true,
    // Left to the browser. The detector's property of this name is lost whenever the gesture changes.
    touchAction: 'pan-y',
    onDeactivate: ({ canceled, translationX, velocityX }) => {
      const step = canceled ? undefined : swipeStep(translationX, velocityX)
      if (step) go(step)
    },
  } as PanGestureConfig)

  return (
    <TabSwipeContext value={{ gesture, go }}>
      <GestureDetector gesture={gesture}>
        <View collapsable={false} style={styles.screen}>
          {children}
        </View>
      </GestureDetector>
    </TabSwipeContext>
  )
}

/** The gesture of a scroller that keeps its drags to itself: `outer` waits until it is done. */
export function useScrollerGesture(outer?: PanGesture) {
  return useNativeGesture({ disallowInterruption: true, shouldCancelWhenOutside: false, block: outer })
}

/** Wraps a row that scrolls sideways, so that scrolling it does not change the tab. */
export function HorizontalScrollGuard({ children }: { children: ReactElement }) {
  const gesture = useScrollerGesture(useTabSwipe().gesture)
  return <GestureDetector gesture={gesture}>{children}</GestureDetector>
}

const styles = StyleSheet.create({ screen: { flex: 1 } })
