/*
 * Shows the menu of the café named by the route, opened at the section that the link asks for.
 * Until the café is there, the same header stands over the reason for its absence.
 */
import { useLocalSearchParams } from 'expo-router'
import { firstParam } from '@/core/routeParam'
import { t } from '@/messages'
import { AppHeader } from '@/ui/shell/AppHeader'
import { EmptyState } from '@/ui/shell/EmptyState'
import { Screen } from '@/ui/shell/Screen'
import { MenuList } from '../menu/MenuList'
import { CafeAbsence } from './CafeAbsence'
import { useRouteCafe } from './useRouteCafe'

/** A café's menu for reading. Orders are taken at its tables. */
export function CafeMenuRoute() {
  const { stage, cafe, refetch } = useRouteCafe()
  const { section } = useLocalSearchParams()

  // Past this check the café is known to exist, so the code below reads it without a fallback.
  if (stage !== 'shown') {
    return (
      <Screen bottomInset header={<AppHeader title={cafe?.name ?? t('cafes.menu')} />}>
        <CafeAbsence
          reason={stage}
          failure="We could not load this café's menu. Check your connection and try again."
          onRetry={refetch}
        />
      </Screen>
    )
  }
  // The section arrives as text: '2' opens the section at index 2, while a missing or unreadable
  // one parses to NaN and falls back to 0, the first.
  return (
    <Screen
      scroll={false}
      padding={0}
      contentStyle={{ paddingTop: 0, paddingBottom: 0 }}
      header={<AppHeader title={cafe.name} subtitle={t('cafes.menu')} />}
    >
      <MenuList
        mode="browse"
        bottomInset
        items={cafe.menu}
        initialSectionIndex={Number.parseInt(firstParam(section) ?? '', 10) || 0}
        empty={<EmptyState icon="coffee" title={t('cafe.menuEmpty')} />}
      />
    </Screen>
  )
}
