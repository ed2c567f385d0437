/*
 * Chooses between a loading screen, the signed-in player's profile and a prompt to sign in, based
 * on the auth state.
 */
import { SignInPrompt } from '@/account/SignInPrompt'
import { useAuth } from '@/core/auth'
import { t } from '@/messages'
import { AppHeader } from '@/ui/shell/AppHeader'
import { LoadingScreen } from '@/ui/shell/LoadingScreen'
import { Screen } from '@/ui/shell/Screen'
import { SignedInProfile } from './SignedInProfile'

export function ProfileRoute() {
  const { status, user } = useAuth()
  // This has to come before the test for a user: while auth is loading, a missing user proves
  // nothing, and the prompt could flash up for a player who is signed in.
  if (status === 'loading') return <LoadingScreen />
  if (user) return <SignedInProfile />
  return (
    <Screen bottomInset header={<AppHeader title={t('profile.title')} />}>
      <SignInPrompt icon="user" title={t('profile.title')} description={t('profile.description')} />
    </Screen>
  )
}
