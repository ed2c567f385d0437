/*
 * Draws one comment of an order's discussion in one of two layouts, chosen by who wrote it. A
 * guest's own comment returns early as a plain bubble; other comments get a badge, a byline and
 * either a like button or a bare count. The button only passes the comment's id upward. Count and
 * liked state are read from the comment prop, so a tap changes them only when a new comment object
 * comes in.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { formatShortDateTime } from '@/cafes/cafeTexts'
import type { OrderComment } from '@/cafes/tableOrder'
import { t } from '@/messages'
import { ariaState } from '@/ui/controls/ariaState'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { haptic } from '@/ui/feedback/haptic'
import { radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'

/**
 * Shared by the row and its button: CommentRow takes readOnly out and spreads the rest into
 * LikeButton unchanged.
 */
type LikeProps = { comment: OrderComment; busy: boolean; onToggleLike: (commentId: string) => void }

/** One message: the guest's own at the right, the café's and the other guests' at the left. */
export function CommentRow({ readOnly, ...like }: LikeProps & { readOnly: boolean }) {
  const { colors } = useTheme()
  const { author, isMine, body, createdAt, likeCount } = like.comment
  const fromCafe = author === 'owner'
  // Built once because both layouts place it, under the text in an own bubble and in the byline
  // otherwise.
  const time = (
    <Text variant="caption" tone="subtle" align="right">
      {formatShortDateTime(createdAt)}
    </Text>
  )

  // The café check comes first, so a comment by 'owner' keeps its byline and like button even when
  // isMine is set.
  if (!fromCafe && isMine) {
    return (
      <View style={[styles.bubble, styles.own, { backgroundColor: colors.goldSoft }]}>
        <Text prose variant="small">
          {body}
        </Text>
        {time}
      </View>
    )
  }
  // Only a café comment in an open discussion can be liked; elsewhere the count shows without a
  // button, and only from 1 up. The comparison with 0 matters: a bare likeCount would put the
  // number 0 straight into a View, and React Native accepts text only inside Text.
  return (
    <View style={styles.row}>
      <View style={[styles.badge, { backgroundColor: fromCafe ? colors.goldSoft : colors.background2 }]}>
        <Icon name={fromCafe ? 'coffee' : 'user'} size={16} color={fromCafe ? colors.red : colors.subtle} />
      </View>
      <View style={[styles.bubble, styles.theirs, { backgroundColor: colors.background2 }]}>
        <View style={styles.byline}>
          <Text variant="smallStrong">{t(fromCafe ? 'cafe.cafeTeam' : 'cafe.customer')}</Text>
          {time}
        </View>
        <Text prose variant="small">
          {body}
        </Text>
        {fromCafe && !readOnly ? (
          <LikeButton {...like} />
        ) : (
          likeCount > 0 && (
            <View style={styles.likes}>
              <Icon name="thumbsUp" size={13} color={colors.subtle} />
              <Text variant="caption" tone="subtle">
                {likeCount}
              </Text>
            </View>
          )
        )}
      </View>
    </View>
  )
}

/**
 * With 3 likes the label is the word followed by 3, with none the word alone. The button is
 * disabled while busy, and hitSlop widens the touch area by 8 on each side because the pill itself
 * is low.
 */
function LikeButton({ comment: { id, likeCount, likedByViewer: liked }, busy, onToggleLike }: LikeProps) {
  const { colors } = useTheme()
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t(liked ? 'cafe.unlike' : 'cafe.like')}
      {...ariaState({ selected: liked, disabled: busy })}
      disabled={busy}
      hitSlop={8}
      onPress={() => {
        // Felt at the press itself, before it is known whether the like was taken.
        haptic('selection')
        onToggleLike(id)
      }}
      style={[
        styles.likes,
        styles.pill,
        { backgroundColor: liked ? colors.goldSoft : colors.card },
        busy && styles.busy,
      ]}
    >
      <Icon name="thumbsUp" size={14} color={liked ? colors.red : colors.subtle} />
      <Text variant="caption" tone={liked ? 'red' : 'subtle'}>
        {likeCount > 0 ? `${t('cafe.like')} ${likeCount}` : t('cafe.like')}
      </Text>
    </Pressable>
  )
}

/**
 * An own bubble shrinks to its text up to 85% of the width, while the others fill what the badge
 * leaves. The likes style serves both the button and the bare count.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  badge: { width: 30, height: 30, borderRadius: 15, alignItems: 'center', justifyContent: 'center' },
  bubble: { gap: 3, paddingHorizontal: 12, paddingVertical: 9, borderRadius: radii.xl },
  own: { alignSelf: 'flex-end', maxWidth: '85%', borderBottomRightRadius: 4 },
  theirs: { flex: 1, borderTopLeftRadius: 4 },
  byline: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  likes: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 5, marginTop: 3 },
  pill: { minHeight: 28, paddingHorizontal: 10, borderRadius: radii.pill },
  busy: { opacity: 0.5 },
})
