/*
 * Shows pending friend requests in two sections: those the player can answer, and those the player
 * sent, which only carry a badge. The lists arrive already split by direction, and an answer goes
 * to onRespond with the friendship it belongs to.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { Badge } from '@/ui/controls/Badge'
import type { Friendship } from '../socialSnapshot'
import { AnswerButtons } from './AnswerButtons'
import { PersonLine } from './PersonLine'
import { SocialRow } from './SocialRow'
import { SocialSection } from './SocialSection'

type Props = {
  incoming: Friendship[]
  sent: Friendship[]
  /**
   * AnswerButtons adds the answer to the row's key: 'respond-friend:f1:true' puts the spinner on
   * Accept in row f1. Any key that is not null disables the answer buttons of all rows.
   */
  pendingKey: string | null
  onRespond: (friendship: Friendship, accept: boolean) => void
}

/**
 * Each section is judged empty by its own list, so one can show its empty text while the other has
 * rows.
 */
export function RequestsPanel({ incoming, sent, pendingKey, onRespond }: Props) {
  return (
    <View style={styles.page}>
      <SocialSection
        title={t('friends.incoming')}
        empty={incoming.length === 0}
        emptyText={t('friends.noRequests')}
      >
        {incoming.map(friendship => (
          <SocialRow key={friendship.id}>
            <PersonLine profile={friendship.friend} subtitle={`@${friendship.friend.username}`} />
            <AnswerButtons
              name={friendship.friend.displayName}
              answerKey={`respond-friend:${friendship.id}`}
              pendingKey={pendingKey}
              onAnswer={accept => onRespond(friendship, accept)}
            />
          </SocialRow>
        ))}
      </SocialSection>
      <SocialSection title={t('friends.sent')} empty={sent.length === 0} emptyText={t('friends.noSent')}>
        {sent.map(({ id, friend }) => (
          <SocialRow key={id}>
            <PersonLine
              profile={friend}
              subtitle={`@${friend.username}`}
              trailing={<Badge label={t('friends.pending')} icon="clock" style={styles.badge} />}
            />
          </SocialRow>
        ))}
      </SocialSection>
    </View>
  )
}

const styles = StyleSheet.create({ page: { gap: 16 }, badge: { alignSelf: 'center' } })
