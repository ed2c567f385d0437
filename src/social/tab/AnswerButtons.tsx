import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import type { IconName } from '@/ui/controls/Icon'

type Props = {
  /** Who or what is answered, for the screen reader. */
  name: string
  /** The key of this row's answers, without the answer at its end. */
  answerKey: string
  /** The key of whatever is being sent on the page. */
  pendingKey: string | null
  onAnswer: (accept: boolean) => void
  accept?: { label: string; icon?: IconName; disabled?: boolean; hint?: string }
}

export function AnswerButtons({
  name,
  answerKey,
  pendingKey,
  onAnswer,
  accept = { label: t('friends.accept') },
}: Props) {
  const decline = t('friends.decline')
  const busy = pendingKey !== null
  return (
    <View style={styles.row}>
      <Button
        label={decline}
        accessibilityLabel={`${decline}: ${name}`}
        variant="outline"
        size="sm"
        loading={pendingKey === `${answerKey}:false`}
        disabled={busy}
        onPress={() => onAnswer(false)}
        style={styles.button}
      />
      <Button
        label={accept.label}
        icon={accept.icon}
        accessibilityLabel={`${accept.label}: ${name}`}
        accessibilityHint={accept.hint}
        size="sm"
        loading={pendingKey === `${answerKey}:true`}
        disabled={busy || accept.disabled}
        onPress={() => onAnswer(true)}
        style={styles.button}
      />
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 10 }, button: { flex: 1 } })
