/*
 * Shows a sheet with two answers, for leaving a table or for dealing anew. It keeps no state: the
 * parent decides by `open` whether it shows and by `kind` which question it puts, and acts on the
 * answer.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/ui/controls/Button'
import { Sheet } from '@/ui/controls/Sheet'

export type ExitConfirm = { title: string; description: string; confirmLabel: string; cancelLabel: string }

export type LeaveKind = 'exit' | 'restart'

type Props = {
  kind: LeaveKind
  open: boolean
  /**
   * Used in full for an exit. A restart has its own title and description and takes only
   * `cancelLabel` from here.
   */
  texts: ExitConfirm
  /**
   * Labels the confirming button of a restart, which has no other text to fall back on.
   */
  restartLabel?: string
  /**
   * The sheet doesn't close itself on this answer, so the handler has to see to that.
   */
  onConfirm: () => void
  /**
   * Called by the cancel button and by the sheet's own way of closing.
   */
  onClose: () => void
}

/** Asks before a game in progress is given up. */
export function LeaveQuestion({ kind, open, texts, restartLabel, onConfirm, onClose }: Props) {
  const question =
    kind === 'exit'
      ? { title: texts.title, description: texts.description }
      : {
          title: 'Start a new game?',
          description: 'The game in progress will be lost, and a new one dealt.',
        }
  return (
    <Sheet tone="table" visible={open} onClose={onClose} {...question}>
      <View style={styles.answers}>
        <Button
          block
          size="lg"
          variant="danger"
          haptics="medium"
          icon={kind === 'exit' ? 'logout' : 'rotate'}
          label={kind === 'exit' ? texts.confirmLabel : restartLabel}
          onPress={onConfirm}
        />
        <Button block size="lg" variant="felt" label={texts.cancelLabel} onPress={onClose} />
      </View>
    </Sheet>
  )
}

const styles = StyleSheet.create({ answers: { gap: 10, paddingTop: 4 } })
