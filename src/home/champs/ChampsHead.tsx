/*
 * Fills the head of the Champs tab from the same view object as the body. Signed-in viewers get a
 * button to their friends and, when folded, a pill with their standing; others get ways to sign in
 * that name this tab as the place to return to. The title comes from the viewer's standing.
 */
import { router } from 'expo-router'
import { StyleSheet, View } from 'react-native'
import { goToSignIn } from '@/core/returnPath'
import { t } from '@/messages'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { FELT_CREAM_SOFT, FELT_GOLD } from '@/ui/felt/feltColors'
import { FeltGlassButton } from '@/ui/felt/FeltGlassButton'
import { FeltIdentity } from '@/ui/felt/FeltIdentity'
import { FeltHeadRow } from '@/ui/felt/foldingViews'
import { HeadPill, HeadPoints, HeadSignIn } from '@/ui/felt/HeadPill'
import { standingTitle } from './champsTexts'
import type { ChampsTopView } from './champsView'
import { standingPoints, type ViewerStanding } from './standing'

/**
 * The folded head stays empty for a signed-in viewer who is no player, and for an unlisted one,
 * whose points the board does not tell.
 */
export function ChampsHead(view: ChampsTopView) {
  const { signedIn, isPlayer, name, avatarColor, avatarUrl, standing } = view
  return (
    <FeltHeadRow
      start={
        <FeltIdentity
          signedIn={signedIn}
          name={name}
          avatarColor={avatarColor}
          avatarUrl={avatarUrl}
          eyebrow={name}
          title={standingTitle(view)}
        />
      }
      tools={
        signedIn ? (
          <FeltGlassButton
            icon="userAdd"
            label={t('champs.invite')}
            onPress={() => router.push('/friends')}
          />
        ) : (
          <FeltGlassButton icon="user" label={t('auth.login')} onPress={() => goToSignIn('/champs')} />
        )
      }
      folded={
        signedIn ? (
          isPlayer && standing.kind !== 'unlisted' && <StandingPill standing={standing} />
        ) : (
          <HeadSignIn returnTo="/champs" />
        )
      }
    />
  )
}

/**
 * A ranked viewer sees rank, dot and points, so rank 7 starts with #7. The other standings show
 * their points alone, and these may still be unknown.
 */
function StandingPill({ standing }: { standing: ViewerStanding }) {
  return (
    <HeadPill onPress={() => router.navigate('/daily-claim')}>
      {standing.kind === 'ranked' && (
        <>
          <Icon name="trophy" size={16} color={FELT_GOLD} />
          <Text variant="heading" tone="cream">{`#${standing.rank}`}</Text>
          <View style={styles.dot} />
        </>
      )}
      <HeadPoints balance={standingPoints(standing)} />
    </HeadPill>
  )
}

const styles = StyleSheet.create({
  dot: { width: 4, height: 4, borderRadius: 2, marginHorizontal: 2, backgroundColor: FELT_CREAM_SOFT },
})
