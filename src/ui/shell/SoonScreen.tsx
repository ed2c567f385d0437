import { StyleSheet } from 'react-native'
import { type MessageKey, t } from '@/messages'
import type { IconName } from '@/ui/controls/Icon'
import { AppHeader } from './AppHeader'
import { EmptyState } from './EmptyState'
import { Screen } from './Screen'
import type { TabName } from './swipe'
import { TabSwipe } from './TabSwipe'

type Props = {
  title: MessageKey
  icon?: IconName
  /** Given for the screen of a tab: it has nowhere to go back to, and a swipe leaves it. */
  tab?: TabName
}

/** Keeps the place of a screen that is not there yet. */
export function SoonScreen({ title, icon, tab }: Props) {
  const screen = (
    <Screen header={<AppHeader title={t(title)} back={!tab} />} contentStyle={styles.centred}>
      <EmptyState icon={icon} title={t('store.soon')} />
    </Screen>
  )
  return tab ? <TabSwipe tab={tab}>{screen}</TabSwipe> : screen
}

const styles = StyleSheet.create({ centred: { flexGrow: 1, justifyContent: 'center' } })
