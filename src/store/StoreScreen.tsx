/*
 * Lays out the store as a row of tabs above a pager. Both get the same tab and the same setTab, so
 * a tap on a tab and a change reported by the pager end in one state. The pager calls renderPage
 * for a page's shelf and has a skeleton of the same tab as its placeholder.
 */
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { TabPager } from '@/ui/shell/TabPager'
import { useTabSwipe } from '@/ui/shell/TabSwipe'
import { useTheme } from '@/ui/theme/theme'
import { ReactionShelf } from './characters/ReactionShelf'
import { useReactionUnlock } from './characters/useReactionUnlock'
import { StoreShelf } from './counter/StoreShelf'
import { GiftShelf } from './gifts/GiftShelf'
import { STORE_TABS, type StoreTab, storeTabLabel } from './pages'
import { useStoreColumn } from './shelf/useStoreColumn'
import { StorePageSkeleton } from './StorePageSkeleton'
import { StoreTabs } from './StoreTabs'
import { useStoreTab } from './useStoreTab'

export function StoreScreen() {
  const { colors } = useTheme()
  const { top } = useSafeAreaInsets()
  const { inset } = useStoreColumn()
  const [tab, setTab] = useStoreTab()
  // Kept above the pager, so a pending unlock and its outcome do not depend on the characters'
  // page staying mounted.
  const unlocking = useReactionUnlock()

  // Each tab needs its own line here: a key added to STORE_TABS without one would give an empty
  // panel.
  const renderPage = (page: StoreTab) => (
    <View role="tabpanel" aria-label={storeTabLabel(page)} style={styles.fill}>
      {page === 'characters' && <ReactionShelf handle={unlocking} />}
      {page === 'gifts' && <GiftShelf />}
      {page === 'points' && <StoreShelf />}
    </View>
  )

  return (
    <View style={[styles.fill, { backgroundColor: colors.background }]}>
      <View style={[styles.tabs, { paddingTop: top + 8, paddingHorizontal: inset }]}>
        <StoreTabs value={tab} onChange={setTab} />
      </View>
      <TabPager
        pages={STORE_TABS}
        value={tab}
        onChange={setTab}
        outerSwipe={useTabSwipe()}
        renderPage={renderPage}
        renderPlaceholder={page => <StorePageSkeleton tab={page} />}
      />
    </View>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 }, tabs: { paddingBottom: 4 } })
