/*
 * Turns the list of store tabs into labelled icon tabs and hands the choice straight back through
 * onChange. It keeps no state: the selected tab is whatever the parent passes as value.
 */
import { View } from 'react-native'
import { t } from '@/messages'
import { GiftArt } from '@/reactions/art/GiftArt'
import { ReactionArt } from '@/reactions/art/ReactionArt'
import { Icon } from '@/ui/controls/Icon'
import { IconTabs } from '@/ui/controls/IconTabs'
import { useTheme } from '@/ui/theme/theme'
import { STORE_TABS, type StoreTab, storeTabLabel } from './pages'

type Props = { value: StoreTab; onChange: (tab: StoreTab) => void }

export function StoreTabs({ value, onChange }: Props) {
  const tabs = STORE_TABS.map(key => ({
    key,
    label: storeTabLabel(key),
    icon: tabIcon(key),
  }))
  return <IconTabs tabs={tabs} value={value} onChange={onChange} accessibilityLabel={t('store.tabsLabel')} />
}

/**
 * Called in two steps: the first call fixes the tab, and the function it returns is called later
 * with whether that tab is selected.
 */
const tabIcon = (tab: StoreTab) => (selected: boolean) => <TabArt tab={tab} selected={selected} />

/**
 * Only the opacity tells a selected picture from the others, 1 against 0.55; size and colours stay
 * the same.
 */
function TabArt({ tab, selected }: { tab: StoreTab; selected: boolean }) {
  const { colors } = useTheme()
  return (
    <View style={{ opacity: selected ? 1 : 0.55 }}>
      {tab === 'characters' && <ReactionArt name="sahha" size={24} />}
      {tab === 'gifts' && <GiftArt name="rose" size={24} />}
      {tab === 'points' && <Icon name="cards" size={20} color={colors.gold} />}
    </View>
  )
}
