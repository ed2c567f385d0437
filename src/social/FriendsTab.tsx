import { StyleSheet } from 'react-native'
import { SignInPrompt } from '@/account/SignInPrompt'
import { useAuth } from '@/core/auth'
import { t } from '@/messages'
import { Screen } from '@/ui/shell/Screen'
import { SoonScreen } from '@/ui/shell/SoonScreen'
import { TabSwipe } from '@/ui/shell/TabSwipe'

export function FriendsTab() {
  const { status } = useAuth()
  if (status !== 'signedOut') return <SoonScreen tab="friends" title="friends.title" icon="users" />
  return (
    <TabSwipe tab="friends">
      <Screen contentStyle={styles.centred}>
        <SignInPrompt icon="users" title={t('friends.title')} description={t('friends.description')} />
      </Screen>
    </TabSwipe>
  )
}

const styles = StyleSheet.create({ centred: { flexGrow: 1, justifyContent: 'center' } })
