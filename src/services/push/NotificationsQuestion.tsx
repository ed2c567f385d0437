/*
 * Shows the question with a sample notification above its two answers. It keeps no state: the
 * caller decides on visibility, and closing the sheet counts as 'Not now'.
 */
import { StyleSheet } from 'react-native'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { Sheet } from '@/ui/controls/Sheet'
import { Felt } from '@/ui/felt/Felt'
import { radii } from '@/ui/theme/palettes'
import { NotificationCard } from './NotificationCard'

type Props = { visible: boolean; onAllow: () => void; onNotNow: () => void }

export function NotificationsQuestion({ visible, onAllow, onNotNow }: Props) {
  // The sample borrows the real texts of a ready match, so it changes with them. It is hidden from
  // screen readers, which could otherwise read it out as a notification that has arrived.
  return (
    <Sheet
      visible={visible}
      onClose={onNotNow}
      title="Turn on notifications"
      description="Get told when your table is ready, a friend invites you, or your daily points are waiting."
    >
      <Felt radius={radii.xxl} style={styles.sample}>
        <NotificationCard
          aria-hidden
          title={t('push.matchReady.title')}
          body={t('push.matchReady.body', { game: t('game.chkobba') })}
        />
      </Felt>
      <Button block icon="bell" label="Allow" onPress={onAllow} />
      <Button block variant="ghost" label="Not now" onPress={onNotNow} />
    </Sheet>
  )
}

const styles = StyleSheet.create({ sample: { paddingHorizontal: 16, paddingVertical: 22 } })
