/*
 * Builds the profile screen of a signed-in player from separate queries for the profile, game
 * points, loyalty, stats and match history. Sections take their own data and status, so a slow or
 * failed query does not hold up the rest. The chosen game is shared state: picking it in the stats
 * panel also switches the history below. Identity puts the editor in the header's place and back.
 */
import { useMutation } from '@tanstack/react-query'
import { router, useNavigation } from 'expo-router'
import { useState } from 'react'
import { computeBadges } from '@/account/badges'
import { useMatchHistory, useMyGameStats, useMyProfile } from '@/account/profile'
import { signOutPlayer } from '@/account/signOut'
import { useLoyaltyBalances } from '@/cafes/useLoyaltyBalances'
import { t } from '@/messages'
import type { GameKey } from '@/model/games'
import { useGamePoints } from '@/model/points/useGamePoints'
import { SectionHeading } from '@/ui/controls/SectionHeading'
import { usePullToRefresh } from '@/ui/feedback/usePullToRefresh'
import { AppHeader } from '@/ui/shell/AppHeader'
import { Screen } from '@/ui/shell/Screen'
import { LoadFailure } from '../LoadFailure'
import { refetchAll, useRefetchOnFocus } from '../refetching'
import { hasGamePoints } from '../useViewer'
import { AccountLinks } from './AccountLinks'
import { BadgeList } from './BadgeList'
import { MatchHistory } from './MatchHistory'
import { PhotoNote } from './PhotoNote'
import { ProfileEditor } from './ProfileEditor'
import { ProfileHeader, ProfileHeaderSkeleton } from './ProfileHeader'
import { StatsPanel } from './StatsPanel'
import { WeeklyAwardCard } from './WeeklyAwardCard'

export function SignedInProfile() {
  const [game, setGame] = useState<GameKey>('chkobba')
  const profile = useMyProfile()
  const points = useGamePoints()
  const loyalty = useLoyaltyBalances()
  const stats = useMyGameStats()
  const history = useMatchHistory(game)
  const navigation = useNavigation()
  const signOut = useMutation({
    mutationFn: signOutPlayer,
    // The player may have moved on by the time the sign-out ends. Going home only while this
    // screen has the focus keeps them from being pulled off another one.
    onSuccess: () => navigation.isFocused() && router.dismissTo('/home'),
  })

  // The history is left out here and joins in on the pull below. It is a paged query, and a
  // refetch of one loads again every page fetched so far.
  useRefetchOnFocus(() => refetchAll([profile, points, loyalty, stats]))
  const refreshControl = usePullToRefresh(() => refetchAll([profile, points, loyalty, stats, history]))

  // A history without data yet becomes an empty list, and MatchHistory tells this from "no
  // matches" by the status. The badges are computed from the stats, so their section waits for
  // them, and the weekly award inside it waits along.
  return (
    <Screen bottomInset header={<AppHeader title={t('profile.title')} />} refreshControl={refreshControl}>
      <Identity
        gamePoints={points.data?.balance ?? null}
        fidelityPoints={loyalty.data?.totalPoints ?? null}
      />
      <SectionHeading label="Records" />
      <StatsPanel
        game={game}
        onGameChange={setGame}
        stats={stats.data}
        status={stats.status}
        onRetry={() => void stats.refetch()}
      />
      <MatchHistory
        items={history.data?.pages.flatMap(page => page.items) ?? []}
        status={history.status}
        hasNextPage={history.hasNextPage}
        loadingMore={history.isFetchingNextPage}
        onLoadMore={() => void history.fetchNextPage()}
        onRetry={() => void history.refetch()}
      />
      {stats.data && (
        <>
          <SectionHeading label="Badges" />
          {hasGamePoints(profile.data) && <WeeklyAwardCard userId={profile.data?.id} />}
          <BadgeList badges={computeBadges(stats.data)} />
        </>
      )}
      <PhotoNote />
      <AccountLinks signingOut={signOut.isPending} onSignOut={() => signOut.mutate()} />
    </Screen>
  )
}

/** The header, or the editor in its place. */
function Identity(balances: { gamePoints: number | null; fidelityPoints: number | null }) {
  // Held here and not in the screen above, so opening the editor does not render the other
  // sections again.
  const [editing, setEditing] = useState(false)
  const { data: profile, isPending, refetch } = useMyProfile()
  // Pending is tested first because the profile is missing then as well. The failure message
  // depends on missing data and not on the error, so a failed refetch leaves a profile that is
  // already loaded on the screen.
  if (isPending) return <ProfileHeaderSkeleton />
  if (!profile)
    return <LoadFailure title="Your profile could not be loaded." onRetry={() => void refetch()} />
  // Closing the editor unmounts the form and drops its draft, so the next edit starts from the
  // profile as it is then.
  if (editing) return <ProfileEditor profile={profile} onDone={() => setEditing(false)} />
  return (
    <ProfileHeader
      profile={profile}
      showGamePoints={hasGamePoints(profile)}
      {...balances}
      onEdit={() => setEditing(true)}
    />
  )
}
