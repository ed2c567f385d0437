/*
 * Asks the player to confirm before a table is closed. It keeps no state: the parent runs the
 * request and reports on it through pending and error.
 */
import { StyleSheet, View } from 'react-native'
import { type MessageKey, t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { Sheet } from '@/ui/controls/Sheet'
import { ErrorText } from '../ErrorText'

type Props = {
  visible: boolean
  pending: boolean
  error: MessageKey | null
  onCancel: () => void
  onConfirm: () => void
}

/**
 * While the request is pending the sheet can be neither cancelled nor dismissed, since hiding it
 * would not stop the request. It also has to stay for the error, which is shown above the buttons
 * so that the player can try again.
 */
export function CloseTableSheet({ visible, pending, error, onCancel, onConfirm }: Props) {
  return (
    <Sheet
      visible={visible}
      onClose={onCancel}
      title={t('table.closeConfirmTitle')}
      description={t('table.closeConfirmDescription')}
      dismissable={!pending}
    >
      {error && <ErrorText>{t(error)}</ErrorText>}
      <View style={styles.buttons}>
        <Button
          variant="outline"
          label={t('common.cancel')}
          disabled={pending}
          onPress={onCancel}
          style={styles.button}
        />
        <Button
          variant="danger"
          icon="door"
          haptics="heavy"
          label={t('table.close')}
          loading={pending}
          onPress={onConfirm}
          style={styles.button}
        />
      </View>
    </Sheet>
  )
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 10 },
  button: { flex: 1, paddingHorizontal: 10 },
})
