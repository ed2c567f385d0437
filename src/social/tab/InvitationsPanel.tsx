/*
 * Lists table invitations, each with its details and the buttons to accept or decline. obstacleOf
 * turns an invitation's flags into one text, which serves both as the visible warning and as the
 * accept button's spoken hint. Answers go to onRespond together with the invitation, and the
 * parent's pendingKey comes back to mark the one that is being sent.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { formatPoints } from '@/model/points/formatPoints'
import { stakeBadge } from '@/model/points/tableStake'
import { Badge } from '@/ui/controls/Badge'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'
import { gameName } from '../friendStatus'
import type { RoomInvitation } from '../socialSnapshot'
import { AnswerButtons } from './AnswerButtons'
import { SocialRow } from './SocialRow'
import { SocialSection } from './SocialSection'

type Props = {
  invitations: RoomInvitation[]
  pendingKey: string | null
  onRespond: (invitation: RoomInvitation, accept: boolean) => void
}

export const InvitationsPanel = ({ invitations, pendingKey, onRespond }: Props) => (
  <SocialSection
    title={t('friends.invitations')}
    empty={invitations.length === 0}
    emptyText={t('friends.noInvitations')}
  >
    {invitations.map(invitation => {
      // The accept button is disabled by actionable, not by this text: with actionable true and
      // affordable false the warning shows and Accept can still be pressed. Declining stays
      // possible for a closed table.
      const obstacle = obstacleOf(invitation)
      return (
        <SocialRow key={invitation.id} tone="gold">
          <Invitation invitation={invitation} obstacle={obstacle} />
          <AnswerButtons
            name={invitation.room.name}
            answerKey={`respond-invitation:${invitation.id}`}
            pendingKey={pendingKey}
            onAnswer={accept => onRespond(invitation, accept)}
            accept={{ label: t('friends.accept'), disabled: !invitation.actionable, hint: obstacle }}
          />
        </SocialRow>
      )
    })}
  </SocialSection>
)

/** A player who is short of points may still try: only the server knows the current balance. */
function obstacleOf({ actionable, affordable, room }: RoomInvitation): string | undefined {
  // Points are tested first, so when both flags are false the player reads about the points while
  // Accept is disabled.
  if (!affordable) return t('points.insufficient', { stake: formatPoints(room.stakePoints) })
  return actionable ? undefined : 'This table is no longer open.'
}

/**
 * Without an obstacle no warning is drawn, and a stake of 0, also the schema's fallback for an
 * unreadable stake, draws no badge. The stake is compared with 0 because a bare 0 before && would
 * be rendered as text outside a Text element, which React Native rejects.
 */
function Invitation({ invitation, obstacle }: { invitation: RoomInvitation; obstacle?: string }) {
  const { colors } = useTheme()
  const { inviter, room } = invitation
  return (
    <View style={styles.head}>
      <View style={[styles.tile, { backgroundColor: colors.card }]}>
        <Icon name="send" size={18} color={colors.gold} />
      </View>
      <View style={styles.texts}>
        <Text variant="subheading" numberOfLines={2}>
          {room.name}
        </Text>
        <Text variant="small" tone="subtle" numberOfLines={1}>
          {`${gameName(room.game)} · ${t('friends.invitedBy', { name: inviter.displayName })}`}
        </Text>
        {room.stakePoints > 0 && (
          <Badge label={stakeBadge(room.stakePoints)} tone="ranked" icon="trophy" style={styles.apart} />
        )}
        {obstacle && (
          <Text variant="smallStrong" tone="red" style={styles.apart}>
            {obstacle}
          </Text>
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  tile: { width: 40, height: 40, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  apart: { marginTop: 4 },
})
