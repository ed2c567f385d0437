/*
 * Splits the requests to watch by direction into two sections: those the player has to answer and
 * those the player has sent. Each row works out from the request's status and its expired mark
 * whether it shows a countdown or a badge, and which buttons go with it. Nothing is stored here:
 * presses go up through the callbacks, and the two pending ids come back down to mark the buttons.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { Badge } from '@/ui/controls/Badge'
import { Button } from '@/ui/controls/Button'
import { ExpiryCountdown } from '../ExpiryCountdown'
import {
  isApprovedWatch,
  isAwaitingAnswer,
  type SpectateRequest,
  spectateStatusLabel,
} from '../watchRequests'
import { AnswerButtons } from './AnswerButtons'
import { PersonLine } from './PersonLine'
import { SocialRow } from './SocialRow'
import { SocialSection } from './SocialSection'

type Props = {
  requests: SpectateRequest[]
  /** The request's id and the answer that is being sent. */
  respondingKey: string | null
  /**
   * The id of the request being cancelled, or null. While it is "a", the button of row "a" shows
   * the loading state, and the cancel buttons of the other rows are disabled too.
   */
  cancellingId: string | null
  onRespond: (request: SpectateRequest, approve: boolean) => void
  onCancel: (request: SpectateRequest) => void
  onOpen: (request: SpectateRequest) => void
}

export function SpectatingPanel({ requests, ...rest }: Props) {
  // The order within each direction stays as it was in the fetched list.
  const incoming = requests.filter(({ direction }) => direction === 'incoming')
  const outgoing = requests.filter(({ direction }) => direction === 'outgoing')
  return (
    <View style={styles.page}>
      <SocialSection
        title={t('friends.incomingSpectate')}
        empty={incoming.length === 0}
        emptyText={t('friends.noSpectateRequests')}
      >
        {incoming.map(request => (
          <IncomingRequest key={request.id} request={request} {...rest} />
        ))}
      </SocialSection>
      <SocialSection
        title={t('friends.outgoingSpectate')}
        empty={outgoing.length === 0}
        emptyText={t('friends.noOutgoingSpectate')}
      >
        {outgoing.map(request => (
          <OwnRequest key={request.id} request={request} {...rest} />
        ))}
      </SocialSection>
    </View>
  )
}

type RowProps = Omit<Props, 'requests'> & { request: SpectateRequest }

function IncomingRequest({ request, respondingKey, onRespond }: RowProps) {
  // One value picks both the trailing part and the buttons, so they can't disagree. A pending
  // request marked as expired gets the "Expired" badge and no buttons. The mark is set when the
  // list is parsed, so it changes with a new list and not with the clock.
  const waiting = isAwaitingAnswer(request)
  // The answer key is the bare request id, while the pending key also holds the answer, as in
  // "id:true", so that approving and declining can be told apart.
  return (
    <SocialRow>
      <PersonLine
        profile={request.spectator}
        subtitle={request.roomName}
        trailing={
          waiting ? (
            <ExpiryCountdown expiresAt={request.expiresAt} />
          ) : (
            <Badge label={spectateStatusLabel(request)} style={styles.badge} />
          )
        }
      />
      {waiting && (
        <AnswerButtons
          name={request.spectator.displayName}
          answerKey={request.id}
          pendingKey={respondingKey}
          onAnswer={approve => onRespond(request, approve)}
          accept={{ label: t('friends.approve'), icon: 'eye' }}
        />
      )}
    </SocialRow>
  )
}

/**
 * A request that waits shows a countdown and can be cancelled, an approved one has a green light
 * to open the table, and a declined or expired one shows only its badge.
 */
function OwnRequest({ request, cancellingId, onCancel, onOpen }: RowProps) {
  const waiting = isAwaitingAnswer(request)
  // Never true together with waiting, since the two need different statuses; at most one of the
  // buttons below appears.
  const approved = isApprovedWatch(request)
  // The name goes into the spoken labels, as several rows may carry buttons with the same visible
  // text.
  const { displayName } = request.target
  return (
    <SocialRow>
      <PersonLine
        profile={request.target}
        subtitle={request.roomName}
        trailing={
          waiting ? (
            <ExpiryCountdown expiresAt={request.expiresAt} />
          ) : (
            <Badge
              label={spectateStatusLabel(request)}
              tone={approved ? 'success' : 'default'}
              style={styles.badge}
            />
          )
        }
      />
      {waiting && (
        <Button
          label={t('friends.cancel')}
          accessibilityLabel={`${t('friends.cancel')}: ${t('friends.watch')} ${displayName}`}
          variant="ghost"
          size="sm"
          block
          loading={cancellingId === request.id}
          disabled={cancellingId !== null}
          onPress={() => onCancel(request)}
        />
      )}
      {approved && (
        <Button
          label={t('friends.watch')}
          accessibilityLabel={`${t('friends.watch')}: ${displayName}`}
          icon="eye"
          size="sm"
          block
          haptics="medium"
          onPress={() => onOpen(request)}
        />
      )}
    </SocialRow>
  )
}

const styles = StyleSheet.create({ page: { gap: 16 }, badge: { alignSelf: 'center' } })
