import { type ReactElement, type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react'
import { Platform, SectionList, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { MenuItem } from '@/cafes/menuItem'
import { RefreshControl } from '@/platform/RefreshControl'
import { useTheme } from '@/ui/theme/theme'
import type { Cart } from '../cart/cart'
import { useListTouch } from './listTouch'
import { MenuCategoryBar } from './MenuCategoryBar'
import { MenuItemSheet } from './MenuItemSheet'
import { sectionTitle } from './menuLabels'
import {
  buildMenuLayout,
  cellLayout,
  clampFontScale,
  legendHeight,
  MENU_METRICS,
  type MenuMode,
  menuRowProps,
  rowContent,
  sectionHeaderHeight,
} from './menuLayout'
import { MenuPointsLegend } from './MenuPoints'
import { MenuRow } from './MenuRow'
import type { StepItem } from './MenuRowControl'
import { filterMenuSections } from './menuSearch'
import { MenuSectionHeader } from './MenuSectionHeader'
import { buildMenuSections, menuNeedsNav, type MenuSection } from './menuSections'
import { NoResults } from './NoResults'
import { useMenuSearch } from './useMenuSearch'
import { useMenuSpy } from './useMenuSpy'
import { useOpeningSection } from './useOpeningSection'

type Props = {
  mode: MenuMode
  items: readonly MenuItem[]
  cart?: Cart
  /** Given while the guest may order. */
  onStep?: StepItem
  /** Scrolls with the menu, above its first section. */
  header?: ReactNode
  /** Shown when the café has put nothing on its menu. */
  empty?: ReactElement
  refreshing?: boolean
  onRefresh?: () => void
  /** The section to open at. */
  initialSectionIndex?: number
  bottomInset?: boolean
}

const emptyCart: Cart = new Map()

/** A café's whole menu, with its category bar and search. */
export function MenuList({
  mode,
  items,
  cart = emptyCart,
  onStep,
  header,
  empty,
  refreshing = false,
  onRefresh,
  initialSectionIndex = 0,
  bottomInset = false,
}: Props) {
  const { colors } = useTheme()
  const { bottom } = useSafeAreaInsets()
  const { width, fontScale: systemFontScale } = useWindowDimensions()
  const fontScale = clampFontScale(systemFontScale)
  const list = useRef<SectionList<MenuItem, MenuSection>>(null)
  const search = useMenuSearch()

  const sections = buildMenuSections(items)
  const shown = filterMenuSections(sections, search.query)
  const layout = buildMenuLayout(shown, { fontScale, width, mode })

  const explainsPoints = items.some(item => rowContent(item).points)
  const estimatedTop = !header && explainsPoints ? legendHeight(fontScale) : 0
  const [measuredTop, setMeasuredTop] = useState(0)
  const top = measuredTop || estimatedTop
  const scrolled = useRef(0)
  const viewportHeight = useRef(0)
  // Orders can fill all the room that the list looks through for cells: three screens beyond the one in view. It would
  // find none there, and draw them all. So the first one counts as beginning within that room, but never in view: there
  // the list would take itself for late, and draw nothing after the next jump.
  const lead = () => (header ? Math.max(0, top - scrolled.current - 3 * viewportHeight.current) : 0)

  const { spy, onViewableItemsChanged, onSettled, jumpTo } = useMenuSpy(list, shown, layout, {
    viewportHeight,
    lead,
  })
  const opening = useOpeningSection(list, {
    wanted: initialSectionIndex,
    sectionCount: shown.length,
    measuredTop,
    estimatedTop,
  })
  const touch = useListTouch(list, {
    onTaken: () => {
      opening.letGo()
      spy.release()
    },
    onRest: onSettled,
  })

  const showResults = useEffectEvent(() => {
    spy.release()
    if (shown.length === 0) return
    list.current?.scrollToLocation({ sectionIndex: 0, itemIndex: 0, viewOffset: -lead(), animated: false })
  })
  const actedOn = useRef('')
  useEffect(() => {
    if (search.query === actedOn.current) return
    actedOn.current = search.query
    showResults()
  }, [search.query])

  const [details, setDetails] = useState<{ item: MenuItem | null; open: boolean }>({
    item: null,
    open: false,
  })
  const openDetails = (item: MenuItem) => setDetails({ item, open: true })
  // The sheet follows the menu: it shows the item's latest price and stock, and closes when the item is gone.
  const offered = items.find(item => item.id === details.item?.id)
  if (details.open && !offered) setDetails({ ...details, open: false })

  const hasTop = Boolean(header) || explainsPoints
  return (
    <View style={styles.fill}>
      {menuNeedsNav(sections) && (
        <MenuCategoryBar sections={shown} spy={spy} onJump={jumpTo} search={search} />
      )}
      <SectionList
        ref={list}
        style={styles.fill}
        sections={shown.map(section => ({ ...section, data: section.items }))}
        keyExtractor={item => item.id}
        getItemLayout={(_, index) => cellLayout(layout, top, index, lead())}
        stickySectionHeadersEnabled={false}
        renderSectionHeader={({ section }) => (
          <MenuSectionHeader
            title={sectionTitle(section)}
            count={section.items.length}
            height={sectionHeaderHeight(fontScale)}
          />
        )}
        renderItem={({ item, section }) => (
          <MenuRow
            {...menuRowProps(item, section, { mode, fontScale, width, cart })}
            onStep={onStep}
            onOpen={openDetails}
          />
        )}
        ListHeaderComponent={
          hasTop ? (
            <View onLayout={({ nativeEvent }) => setMeasuredTop(Math.round(nativeEvent.layout.height))}>
              {header}
              {explainsPoints && (
                <View style={styles.legend}>
                  <MenuPointsLegend />
                </View>
              )}
            </View>
          ) : undefined
        }
        ListEmptyComponent={sections.length > 0 ? <NoResults onClear={search.clear} /> : empty}
        contentContainerStyle={{ paddingBottom: 24 + (bottomInset ? bottom : 0) }}
        refreshControl={
          onRefresh && (
            <RefreshControl
              refreshing={refreshing}
              onRefresh={onRefresh}
              tintColor={colors.gold}
              colors={[colors.gold]}
            />
          )
        }
        {...touch}
        keyboardShouldPersistTaps="handled"
        viewabilityConfig={viewability}
        onViewableItemsChanged={onViewableItemsChanged}
        onLayout={event => {
          viewportHeight.current = event.nativeEvent.layout.height
          // A menu that fits on the screen never scrolls to where it opens.
          if (top + layout.total <= event.nativeEvent.layout.height) opening.markOpened()
        }}
        initialScrollIndex={opening.startsAt && layout.sectionStarts[opening.startsAt]}
        onScroll={({ nativeEvent }) => {
          scrolled.current = nativeEvent.contentOffset.y
          if (opening.startsAt !== undefined) opening.markOpened()
        }}
        initialNumToRender={8}
        maxToRenderPerBatch={8}
        updateCellsBatchingPeriod={50}
        windowSize={7}
        // On iOS the menu would jump when orders arrive above it.
        removeClippedSubviews={Platform.OS === 'android'}
        // Orders that arrive above the menu must not push it away under the guest's finger. The list itself
        // counts from behind its header.
        maintainVisibleContentPosition={{ minIndexForVisible: hasTop ? 0 : 1, autoscrollToTopThreshold: 48 }}
      />
      <MenuItemSheet
        item={offered ?? details.item}
        visible={details.open}
        quantity={details.item ? (cart.get(details.item.id) ?? 0) : 0}
        onStep={onStep}
        onClose={() => setDetails({ ...details, open: false })}
      />
    </View>
  )
}

const viewability = { itemVisiblePercentThreshold: 10, minimumViewTime: 0 }

const styles = StyleSheet.create({
  fill: { flex: 1 },
  legend: { paddingTop: MENU_METRICS.legendTop, paddingHorizontal: MENU_METRICS.inset },
})
