/*
 * Lists an order's comments in the order given and ends with either a form or a line saying that
 * the discussion is closed, depending on readOnly. The thread binds the order's id, so the form
 * deals with text alone. A posted comment is not added here; it appears when the comments prop
 * brings it.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { OrderComment } from '@/cafes/tableOrder'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { Field } from '@/ui/controls/Field'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { radii } from '@/ui/theme/palettes'
import { GUEST_TEXT_LENGTH } from '../guestInputs'
import { containsBlockedChatWord } from './blockedWords'
import { CommentRow } from './CommentRow'

/**
 * What the thread needs from its owner. OrderCard extends this type and passes the values through,
 * so one busy flag holds back comments and likes alike.
 */
export type DiscussionActions = {
  /** A cancellation, comment or like is being sent. */
  busy: boolean
  /** Tells whether the café took the comment. */
  onComment: (orderId: string, text: string) => Promise<boolean>
  /**
   * Returns nothing, so a failed like can only be reported by whoever supplies this function.
   */
  onToggleLike: (commentId: string) => void
}

type Props = DiscussionActions & { orderId: string; comments: readonly OrderComment[]; readOnly: boolean }

/** What the table and the counter say to each other about an order. */
export function CommentThread({ orderId, comments, readOnly, busy, onComment, onToggleLike }: Props) {
  // The form is mounted only while the discussion is open, so its draft does not outlive a change
  // to readOnly.
  return (
    <View style={styles.thread}>
      <Text variant="label" accessibilityRole="header">
        {t('cafe.discussion')}
      </Text>
      {comments.map(comment => (
        <CommentRow
          key={comment.id}
          comment={comment}
          readOnly={readOnly}
          busy={busy}
          onToggleLike={onToggleLike}
        />
      ))}
      {/* A closed discussion shows no invitation to write. */}
      {comments.length === 0 && !readOnly && (
        <Surface tone="soft" padding={10} radius={radii.lg}>
          <Text variant="small" tone="subtle">
            {t('cafe.noComments')}
          </Text>
        </Surface>
      )}
      {readOnly ? (
        <Text variant="small" tone="subtle">
          {t('cafe.discussionClosed')}
        </Text>
      ) : (
        <CommentForm busy={busy} onPost={text => onComment(orderId, text)} />
      )}
    </View>
  )
}

/**
 * Holds the draft and sends it through onPost, which must tell whether the comment was taken.
 */
function CommentForm({ busy, onPost }: { busy: boolean; onPost: (text: string) => Promise<boolean> }) {
  const [text, setText] = useState('')
  // Covers this form's own sending and drives the spinner, whereas busy also stands for other
  // actions and merely disables the button.
  const [posting, setPosting] = useState(false)
  // Worked out again at each render, so the error and the disabled button follow the text as it is
  // typed.
  const blocked = containsBlockedChatWord(text)

  async function post() {
    setPosting(true)
    // Sent without outer blanks, matching the button's check that refuses text of blanks alone. A
    // rejection becomes false, so posting is reset below in that case too.
    const taken = await onPost(text.trim()).catch(() => false)
    setPosting(false)
    // A comment that was not taken stays in the field, so the guest need not type it again.
    if (taken) setText('')
  }

  return (
    <>
      <Field
        placeholder={t('cafe.commentPlaceholder')}
        accessibilityLabel={t('cafe.commentPlaceholder')}
        error={blocked ? t('cafe.commentBlocked') : undefined}
        value={text}
        onChangeText={setText}
        maxLength={GUEST_TEXT_LENGTH}
        multiline
        textAlignVertical="top"
        style={styles.input}
      />
      <Button
        size="sm"
        icon="send"
        label={t('cafe.postComment')}
        loading={posting}
        disabled={busy || blocked || text.trim() === ''}
        onPress={post}
        style={styles.post}
      />
    </>
  )
}

const styles = StyleSheet.create({
  thread: { gap: 10 },
  input: { minHeight: 60, paddingVertical: 10 },
  post: { alignSelf: 'flex-end' },
})
