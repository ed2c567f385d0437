/*
 * Gathers the viewer, points, loyalty and active room into one object for the frame, and sets the
 * cards and actions below it. The same queries are refetched when the player pulls to refresh.
 */
import { router, useLocalSearchParams } from 'expo-router'
import { useMyProfile } from '@/account/profile'
import { useLoyaltyBalances } from '@/cafes/useLoyaltyBalances'
import { readCafeAttribution } from '@/lobby/cafeAttribution'
import { useGamePoints } from '@/model/points/useGamePoints'
import { useActiveRoom } from '@/model/rooms/useActiveRoom'
import { useRefreshing } from '@/ui/feedback/useRefreshing'
import { TabSwipe } from '@/ui/shell/TabSwipe'
import { HomeFrame } from './HomeFrame'
import { HomeGames } from './HomeGames'
import type { HomeTop } from './homeTop'
import { QuickActions } from './QuickActions'
import { refetchAll } from './refetching'
import { ResumeCard } from './ResumeCard'
import { useViewer } from './useViewer'

const openDailyClaim = () => router.navigate('/daily-claim')

export function HomeScreen() {
  const viewer = useViewer()
  const profile = useMyProfile()
  const points = useGamePoints()
  const loyalty = useLoyaltyBalances()
  const room = useActiveRoom()
  const params = useLocalSearchParams()
  // A guest's pull is given an empty list, so none of the four queries is asked again.
  const pull = useRefreshing(() => refetchAll(viewer.signedIn ? [profile, points, loyalty, room] : []))

  // Missing data becomes null. A failure counts only when there is no data, so a refetch that
  // fails after an earlier success keeps showing the known balance.
  const top: HomeTop = {
    ...viewer,
    showPoints: viewer.isPlayer,
    points: points.data ?? null,
    pointsFailed: points.isError && !points.data,
    fidelityPoints: loyalty.data?.totalPoints ?? null,
    onClaim: openDailyClaim,
  }

  return (
    <TabSwipe tab="home">
      <HomeFrame top={top} {...pull}>
        {room.data && <ResumeCard room={room.data} />}
        <QuickActions />
        <HomeGames signedIn={viewer.signedIn} cafe={() => readCafeAttribution(params)} />
      </HomeFrame>
    </TabSwipe>
  )
}
