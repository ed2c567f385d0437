/*
 * Connects the route's café to its page: it supplies the rating form, the way to the menu, and a
 * refetch shared by pulling down and by the retry button.
 */
import { router } from 'expo-router'
import { t } from '@/messages'
import { usePullToRefresh } from '@/ui/feedback/usePullToRefresh'
import { AppHeader } from '@/ui/shell/AppHeader'
import { Screen } from '@/ui/shell/Screen'
import { CafeAbsence } from './CafeAbsence'
import { CafeDetailView } from './CafeDetailView'
import { CafeRateForm } from './ratings/CafeRateForm'
import { useRouteCafe } from './useRouteCafe'

/**
 * Route parameters are text, so the index travels as a string and CafeMenuRoute parses it back.
 */
const openMenu = (id: string, sectionIndex: number) =>
  router.navigate({ pathname: '/cafe/[id]/menu', params: { id, section: String(sectionIndex) } })

export function CafeRoute() {
  const { stage, cafe, refetch } = useRouteCafe()
  // The hook has to run on every render, but its control is handed on only once there is a café.
  // Before that, the retry button does the work.
  const refreshControl = usePullToRefresh(refetch)
  return (
    <Screen
      bottomInset
      header={<AppHeader title={cafe?.name ?? t('nav.cafes')} />}
      refreshControl={cafe ? refreshControl : undefined}
    >
      {stage === 'shown' ? (
        <CafeDetailView
          key={cafe.id}
          cafe={cafe}
          rateSlot={<CafeRateForm cafe={cafe} />}
          onOpenMenu={sectionIndex => openMenu(cafe.id, sectionIndex)}
        />
      ) : (
        <CafeAbsence
          reason={stage}
          failure="We could not load this café. Check your connection and try again."
          onRetry={refetch}
        />
      )}
    </Screen>
  )
}
