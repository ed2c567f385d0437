/*
 * Chooses between the friends page, a loading skeleton and a sign-in prompt from the state of
 * authentication.
 */
import { StyleSheet } from 'react-native'
import { SignInPrompt } from '@/account/SignInPrompt'
import { useAuth } from '@/core/auth'
import { t } from '@/messages'
import { Screen } from '@/ui/shell/Screen'
import { FriendsSkeleton } from './FriendsSkeleton'
import { SignedInFriends } from './SignedInFriends'

/** `initialTab` is whatever the route says. */
export function FriendsScreen({ initialTab }: { initialTab?: string }) {
  const { status, user } = useAuth()
  // Tested before status, so a known user sees the page even while status is loading. The key
  // remounts the page when the account changes, so component state of one player does not carry
  // over to the next.
  if (user) return <SignedInFriends key={user.id} userId={user.id} initialTab={initialTab} />
  if (status === 'loading') {
    return (
      <Screen>
        <FriendsSkeleton />
      </Screen>
    )
  }
  return (
    <Screen contentStyle={styles.centred}>
      <SignInPrompt icon="users" title={t('friends.title')} description={t('friends.description')} />
    </Screen>
  )
}

const styles = StyleSheet.create({ centred: { flexGrow: 1, justifyContent: 'center' } })
