/*
 * Asks for confirmation before a friend is removed. The parent opens the sheet by passing a
 * friendship and closes it by passing null; the removal itself is left to onConfirm.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { Sheet } from '@/ui/controls/Sheet'
import type { Friendship } from '../socialSnapshot'

type Props = {
  /** Null hides the sheet. */
  friendship: Friendship | null
  pending: boolean
  onCancel: () => void
  onConfirm: (friendship: Friendship) => void
}

export function RemoveFriendSheet({ friendship, pending, onCancel, onConfirm }: Props) {
  // Keeps the name in the title while the sheet slides away.
  const [held, setHeld] = useState(friendship)
  // Set during render, so React renders again with the new name before it draws the children, and
  // the comparison keeps this from looping. Null is skipped, so the last friend stays held after
  // closing, and the confirm button passes on that held value.
  if (friendship && friendship !== held) setHeld(friendship)

  return (
    <Sheet
      visible={friendship !== null}
      onClose={onCancel}
      title={`Remove ${held?.friend.displayName ?? ''} from your friends?`}
      description="You can send them a new friend request later."
    >
      <View style={styles.row}>
        <Button label={t('common.cancel')} variant="outline" onPress={onCancel} style={styles.button} />
        <Button
          label={t('friends.remove')}
          variant="danger"
          icon="trash"
          haptics="warning"
          loading={pending}
          onPress={() => held && onConfirm(held)}
          style={styles.button}
        />
      </View>
    </Sheet>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, paddingTop: 4 },
  button: { flex: 1 },
})
