/*
 * Shows one overlay card for each request in the list, so several can stand together and an empty
 * list draws nothing. Each card names the spectator, counts down to the request's expiry and
 * offers decline and approve. Both buttons report to the same callback, and the caller owns the
 * list and the state of a running answer.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { ExpiryCountdown } from '@/social/ExpiryCountdown'
import type { RoomSpectatorRequest } from '@/social/watchRequests'
import { Avatar } from '@/ui/controls/Avatar'
import { Button } from '@/ui/controls/Button'
import { Text } from '@/ui/controls/Text'
import { OverlayCard } from './OverlayCard'

type Props = {
  requests: RoomSpectatorRequest[]
  /**
   * The id of the request whose answer is under way, or null when there is none. Any id disables
   * the buttons of every card, so answers go out one at a time. With requests a and b and the
   * value a, all four buttons are disabled and only a's approve button shows as loading.
   */
  respondingId: string | null
  onRespond: (requestId: string, approve: boolean) => void
  roomName: string
}

/** Friends who would like to watch; the player answers without leaving the table. */
export const SpectatorRequests = ({ requests, respondingId, onRespond, roomName }: Props) =>
  requests.map(({ id, expiresAt, spectator }) => (
    <OverlayCard key={id} urgency="polite">
      <View style={styles.row}>
        <Avatar name={spectator.displayName} color={spectator.avatarColor} size={34} />
        <View style={styles.texts}>
          <Text variant="label" tone="table" numberOfLines={1}>
            {t('friends.spectateAlertTitle')}
          </Text>
          <Text variant="caption" tone="tableMuted">
            {t('friends.spectateAlertDescription', { name: spectator.displayName, room: roomName })}
          </Text>
        </View>
        <ExpiryCountdown expiresAt={expiresAt} />
      </View>
      <View style={styles.row}>
        <Button
          variant="felt"
          icon="close"
          label={t('friends.decline')}
          disabled={respondingId !== null}
          onPress={() => onRespond(id, false)}
          style={styles.answer}
        />
        <Button
          variant="gold"
          icon="check"
          haptics="medium"
          label={t('friends.approve')}
          disabled={respondingId !== null}
          loading={respondingId === id}
          onPress={() => onRespond(id, true)}
          style={styles.answer}
        />
      </View>
    </OverlayCard>
  ))

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1, minWidth: 0 },
  answer: { flex: 1 },
})
