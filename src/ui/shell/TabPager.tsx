import {
  createContext,
  memo,
  type ReactNode,
  startTransition,
  useContext,
  useEffect,
  useRef,
  useState,
} from 'react'
import { type LayoutChangeEvent, StyleSheet, useWindowDimensions, View } from 'react-native'
import {
  GestureDetector,
  type PanGestureConfig,
  useSimultaneousGestures,
  usePanGesture,
} from 'react-native-gesture-handler'
import Animated, { type SharedValue, useAnimatedRef, useAnimatedScrollHandler } from 'react-native-reanimated'
import { inertWhen } from '@/ui/controls/inert'
import { useTheme } from '@/ui/theme/theme'
import { useScrollSettled } from './scrollSettled'
import { nextPageToWarm, pageAt, type SwipeStep, swipeStep } from './swipe'
import { type TabSwipeHandle, useScrollerGesture } from './TabSwipe'

const WARM_DELAY_MS = 400
const WARM_IDLE_TIMEOUT_MS = 1000

type Props<Page extends string> = {
  pages: readonly Page[]
  value: Page
  /** The player settled on another page. */
  onChange: (page: Page) => void
  renderPage: (page: Page) => ReactNode
  renderPlaceholder: (page: Page) => ReactNode
  /** The tab's own swipe, which takes over past the first and the last page. */
  outerSwipe?: TabSwipeHandle
  /** Kept at the place of the page in view: 1.5 is halfway between the second and the third. */
  position?: SharedValue<number>
  /** How many pages on each side are mounted ahead of time. */
  warm?: number
}

export function TabPager<Page extends string>({
  pages,
  value,
  onChange,
  renderPage,
  renderPlaceholder,
  outerSwipe,
  position,
  warm = 1,
}: Props<Page>) {
  const { reduceMotion } = useTheme()
  const scroller = useAnimatedRef<Animated.ScrollView>()
  const selected = Math.max(0, pages.indexOf(value))
  const [width, setWidth] = useState(useWindowDimensions().width)
  // Phones jump to a changed offset at once, so only the first page is told this way.
  const [firstOffset] = useState({ x: selected * width, y: 0 })
  const mounted = useMountedPages(pages, selected, warm)
  /** The page last settled on: only a `value` that differs from it makes the pager scroll. */
  const resting = useRef(selected)

  useEffect(() => {
    if (selected === resting.current) return
    resting.current = selected
    scroller.current?.scrollTo({ x: selected * width, animated: !reduceMotion })
  }, [selected, width, reduceMotion, scroller])

  useEffect(() => {
    scroller.current?.scrollTo({ x: resting.current * width, animated: false })
    position?.set(resting.current)
  }, [width, position, scroller])

  const settled = useScrollSettled(scroller, { width, selected }, offset => {
    resting.current = pageAt(offset, width, pages.length)
    const page = pages[resting.current]
    if (page !== value) onChange(page)
  })
  const trackPosition = useAnimatedScrollHandler(event => {
    if (position && width > 0) position.set(event.contentOffset.x / width)
  })
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.width > 0 && Math.abs(layout.width - width) > 0.5) setWidth(layout.width)
  }

  return (
    <PagerGestures outerSwipe={outerSwipe} resting={resting} selected={selected} count={pages.length}>
      <Animated.ScrollView
        ref={scroller}
        horizontal
        pagingEnabled
        disableIntervalMomentum
        nestedScrollEnabled
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentOffset={firstOffset}
        scrollEventThrottle={16}
        onScroll={trackPosition}
        onLayout={measure}
        style={styles.fill}
        {...settled}
      >
        {pages.map((page, index) => (
          <View key={page} style={[styles.page, { width }]} {...inertWhen(index !== selected)}>
            <PageShownContext value={index === selected}>
              {mounted.has(page) ? (
                <PageContent page={page} render={renderPage} />
              ) : (
                Math.abs(index - selected) <= 1 && renderPlaceholder(page)
              )}
            </PageShownContext>
          </View>
        ))}
      </Animated.ScrollView>
    </PagerGestures>
  )
}

const PageShownContext = createContext(true)

/** Whether the page around the caller is the selected one, so that drawings off screen can rest. */
export const usePageShown = () => useContext(PageShownContext)

type PageContentProps<Page> = { page: Page; render: (page: Page) => ReactNode }

// Pages are heavy: scrolling and settling must not render them again.
const PageContent = memo(({ page, render }: PageContentProps<string>) => render(page)) as <Page>(
  props: PageContentProps<Page>,
) => ReactNode

/** The pages whose content exists: the selected one at once, then its neighbours, one in each idle moment. */
function useMountedPages<Page extends string>(pages: readonly Page[], selected: number, warm: number) {
  const [mounted, setMounted] = useState<ReadonlySet<Page>>(new Set())
  const value = pages[selected]

  useEffect(() => {
    const mount = (page: Page) => startTransition(() => setMounted(before => new Set(before).add(page)))
    if (!mounted.has(value)) return mount(value)

    const places = new Set([...mounted].map(page => pages.indexOf(page)))
    const next = nextPageToWarm(pages.length, selected, places, warm)
    if (next === undefined) return
    return afterIdleDelay(() => mount(pages[next]))
  }, [mounted, pages, selected, value, warm])

  return mounted
}

/** Returns what cancels it. */
function afterIdleDelay(work: () => void) {
  let idle: number | undefined
  const timer = setTimeout(() => {
    if (typeof requestIdleCallback === 'undefined') work()
    else idle = requestIdleCallback(work, { timeout: WARM_IDLE_TIMEOUT_MS })
  }, WARM_DELAY_MS)
  return () => {
    clearTimeout(timer)
    if (idle !== undefined) cancelIdleCallback(idle)
  }
}

type GesturesProps = {
  outerSwipe?: TabSwipeHandle
  resting: { readonly current: number }
  selected: number
  count: number
  children: ReactNode
}

/** The scroller keeps its drags from the tab swipe, except those that lead out at either end. */
function PagerGestures({ outerSwipe, resting, selected, count, children }: GesturesProps) {
  const origin = useRef(0)
  const scrolling = useScrollerGesture(outerSwipe?.gesture)
  const edge = usePanGesture({
    enabled: outerSwipe !== undefined,
    activeOffsetX: [-12, 12],
    failOffsetY: [-12, 12],
    runOnJS: true,
    touchAction: browserPans(selected, count),
    onActivate: () => {
      origin.current = resting.current
    },
    onDeactivate: ({ canceled, translationX, velocityX }) => {
      const step = canceled ? undefined : swipeStep(translationX, velocityX)
      if (step && leadsOut(step, origin.current, count)) outerSwipe?.go(step)
    },
  } as PanGestureConfig)
  return <GestureDetector gesture={useSimultaneousGestures(scrolling, edge)}>{children}</GestureDetector>
}

/** The browser scrolls between the pages, and leaves a drag that leads out at an end to the gesture. */
function browserPans(page: number, count: number) {
  if (count === 1) return 'pan-y'
  if (page === 0) return 'pan-right pan-y'
  return page === count - 1 ? 'pan-left pan-y' : 'pan-x pan-y'
}

const leadsOut = (step: SwipeStep, page: number, count: number) => page === (step === 1 ? count - 1 : 0)

const styles = StyleSheet.create({ fill: { flex: 1 }, page: { height: '100%' } })
