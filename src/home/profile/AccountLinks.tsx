/*
 * Draws the rows for the settings and for signing out, and leaves the sign-out itself to the
 * caller.
 */
import { router } from 'expo-router'
import { t } from '@/messages'
import { ListRow } from '@/ui/controls/ListRow'
import { RowPanel } from './RowPanel'

/**
 * While `signingOut` is true the row has no press handler, so a second tap cannot start another.
 */
export function AccountLinks({ signingOut, onSignOut }: { signingOut: boolean; onSignOut: () => void }) {
  return (
    <RowPanel>
      <ListRow
        icon="settings"
        title={t('nav.settings')}
        subtitle="Theme, felt, sound and accessibility"
        onPress={() => router.navigate('/settings')}
      />
      <ListRow
        destructive
        icon="logout"
        title={t(signingOut ? 'common.working' : 'nav.logout')}
        onPress={signingOut ? undefined : onSignOut}
      />
    </RowPanel>
  )
}
