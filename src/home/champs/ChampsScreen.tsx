/*
 * Runs the Champs tab: it reads both leaderboards, the viewer, their profile and their points, and
 * picks the board to show. From that board it derives one view object, which head and body share,
 * and the list of places below the podium. The list area shows a skeleton, a failure with a retry,
 * an empty state or the rows, as the query for the chosen board stands.
 */
import { useState } from 'react'
import { useMyProfile } from '@/account/profile'
import { isMissingRpc } from '@/core/errors'
import { t } from '@/messages'
import { useGamePoints } from '@/model/points/useGamePoints'
import { useRefreshing } from '@/ui/feedback/useRefreshing'
import { FeltFrame } from '@/ui/felt/FeltFrame'
import { EmptyState } from '@/ui/shell/EmptyState'
import { TabSwipe } from '@/ui/shell/TabSwipe'
import { LoadFailure } from '../LoadFailure'
import { refetchAll, useRefetchOnFocus } from '../refetching'
import { useViewer } from '../useViewer'
import { ChampsBody } from './ChampsBody'
import { ChampsHead } from './ChampsHead'
import { emptyListTitle, WON_THIS_WEEK } from './champsTexts'
import type { Board, ChampsTopView } from './champsView'
import { splitPodium } from './leaderboard'
import { LeaderboardList, LeaderboardSkeleton } from './LeaderboardList'
import { useLeaderboard, useWeeklyLeaderboard } from './rankingQueries'
import { viewerStanding, weeklyViewerStanding } from './standing'

export function ChampsScreen() {
  const [chosen, setChosen] = useState<Board>('week')
  const viewer = useViewer()
  const allTime = useLeaderboard()
  const weekly = useWeeklyLeaderboard()
  const profile = useMyProfile()
  const points = useGamePoints()

  // An error that isMissingRpc accepts takes the weekly board and the tabs away. After any other
  // error the tabs stay, and the week shows its failure.
  const hasWeeks = !isMissingRpc(weekly.error)
  const boards = hasWeeks ? [allTime, weekly] : [allTime]
  // Points are asked for only when signed in. A pull also refetches the profile, which a mere
  // return to the tab does not.
  useRefetchOnFocus(() => refetchAll(viewer.signedIn ? [...boards, points] : boards))
  const pull = useRefreshing(() => refetchAll(viewer.signedIn ? [...boards, points, profile] : boards))

  // Overrides the choice without changing it, so the week is back as soon as its error is gone.
  const board = hasWeeks ? chosen : 'all'
  const week = board === 'week'
  const shown = week ? weekly : allTime
  const entries = (week ? weekly.data?.entries : allTime.data) ?? []
  const { podium, rest } = splitPodium(entries)
  // Null means not read, an empty list means read with nobody on it. Mixing them up would tell a
  // viewer they have no place before the answer is in.
  const lookup = { board: shown.isSuccess ? entries : null, viewerId: viewer.viewerId }

  const top: ChampsTopView = {
    ...viewer,
    board,
    onBoardChange: hasWeeks ? setChosen : undefined,
    loading: shown.isPending,
    podium,
    standing: week
      ? weeklyViewerStanding(lookup)
      : viewerStanding({ ...lookup, balance: points.data?.balance }),
    balanceFailed: week ? weekly.isError : points.isError,
    weekEndsAt: weekly.data?.endsAt ?? null,
    // Each visit refetches the board, so the time left needs no timer.
    now: weekly.dataUpdatedAt,
  }

  // The list is keyed by board, so a switch mounts a new one and its count of drawn rows starts
  // afresh.
  return (
    <TabSwipe tab="champs">
      <FeltFrame head={<ChampsHead {...top} />} body={<ChampsBody {...top} />} {...pull}>
        {shown.isPending && <LeaderboardSkeleton />}
        {shown.isError && <LoadFailure title={t('champs.error')} onRetry={() => void shown.refetch()} />}
        {shown.isSuccess &&
          (rest.length === 0 ? (
            <EmptyState icon="trophy" title={emptyListTitle(board, podium.length > 0)} />
          ) : (
            <LeaderboardList
              key={board}
              entries={rest}
              viewerId={viewer.viewerId}
              pointsLabel={week ? WON_THIS_WEEK : undefined}
            />
          ))}
      </FeltFrame>
    </TabSwipe>
  )
}
