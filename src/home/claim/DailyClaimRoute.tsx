/*
 * Puts the daily claim in a sheet and connects the panel to the points, the claim request and the
 * navigation. `SheetContent` picks what to show for the state of the sign-in and the points, and
 * `Claim` runs the request. A successful claim updates the cached summary, which comes back down
 * as `claimedToday` and turns the panel over. Closing the sheet before that is remembered as a
 * dismissal.
 */
import { useIsFocused, useLocalSearchParams, useNavigation } from 'expo-router'
import { useEffect } from 'react'
import { ScrollView } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { SignInPrompt } from '@/account/SignInPrompt'
import { useAuth } from '@/core/auth'
import { t } from '@/messages'
import type { GamePointsSummary } from '@/model/points/gamePoints'
import { useGamePoints } from '@/model/points/useGamePoints'
import { FormSheet } from '@/platform/formSheet'
import { Button } from '@/ui/controls/Button'
import { haptic } from '@/ui/feedback/haptic'
import { toast } from '@/ui/feedback/toast'
import { goBackOrHome } from '@/ui/shell/backNavigation'
import { EmptyState } from '@/ui/shell/EmptyState'
import { COLUMN_WIDTH } from '@/ui/theme/column'
import { useTheme } from '@/ui/theme/theme'
import { claimedToastMessage, useClaimDailyGamePoints } from './claimRequest'
import { DailyClaimPanel, DailyClaimPanelSkeleton } from './DailyClaimPanel'
import { rememberDailyClaimDismissed } from './dismissedDays'

/** A sheet that opened by itself closes this long after the claim. */
const AUTO_CLOSE_MS = 1600

export function DailyClaimRoute() {
  const { colors } = useTheme()
  const { bottom } = useSafeAreaInsets()
  return (
    <FormSheet
      label={t('points.claimTitle')}
      backdropColor={colors.overlay}
      maxWidth={COLUMN_WIDTH}
      onDismiss={goBackOrHome}
    >
      <ScrollView
        style={{ backgroundColor: colors.background }}
        contentContainerStyle={{ paddingBottom: bottom + 24 }}
      >
        <SheetContent />
      </ScrollView>
    </FormSheet>
  )
}

function SheetContent() {
  const { status } = useAuth()
  const { data: summary, isError, refetch } = useGamePoints()
  if (status === 'signedOut') return <SignInPrompt icon="trophy" title={t('points.claimTitle')} />
  // Checked before the error, so points that are already known stay on screen when a later reread
  // fails.
  if (summary) return <Claim summary={summary} />
  if (!isError) return <DailyClaimPanelSkeleton />
  return (
    <EmptyState
      icon="alert"
      title="Could not load your game points."
      action={
        <Button variant="secondary" icon="refresh" label={t('common.retry')} onPress={() => void refetch()} />
      }
    />
  )
}

function Claim({ summary }: { summary: GamePointsSummary }) {
  const { today, claimedToday } = summary
  const { auto } = useLocalSearchParams()
  const navigation = useNavigation()
  const claim = useClaimDailyGamePoints()
  // `auto` is '1' when `DailyClaimPrompt` opened the sheet; one the player opened stays until they
  // close it. The focus check stops the timer from navigating back while another screen is in
  // front.
  const closing = useIsFocused() && auto === '1' && claim.isSuccess

  // Listening for the removal covers every way of closing, be it a button, a swipe or the back
  // key. Once the day is claimed the effect runs again without a listener, so closing then stores
  // nothing.
  useEffect(() => {
    if (claimedToday) return
    const stop = navigation.addListener('removed', () => rememberDailyClaimDismissed(today))
    // The navigator emits "removed" only after the screen's effects have been cleaned up.
    return () => queueMicrotask(stop)
  }, [navigation, today, claimedToday])

  useEffect(() => {
    if (!closing) return
    // The delay leaves time to see the claimed coin. The cleanup drops the timer if the sheet
    // closes sooner, as a second step back would leave the screen beneath.
    const timer = setTimeout(goBackOrHome, AUTO_CLOSE_MS)
    return () => clearTimeout(timer)
  }, [closing])

  const onClaim = () =>
    claim.mutate(undefined, {
      onSuccess: result => {
        // Null when the day had been claimed before: there is no toast, yet the request succeeded
        // and the panel still shows the claimed state.
        const message = claimedToastMessage(result)
        if (message) toast.success(message)
      },
      onError: () => haptic('error'),
    })

  return (
    <DailyClaimPanel
      summary={summary}
      claiming={claim.isPending}
      failed={claim.isError}
      onClaim={onClaim}
      onLater={goBackOrHome}
      onClose={goBackOrHome}
    />
  )
}
