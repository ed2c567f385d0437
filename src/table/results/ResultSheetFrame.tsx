import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Sheet } from '@/ui/controls/Sheet'
import { useTableHidden } from '../tableCover'
import { useTableShape } from '../useTableShape'
import { ResultActions } from './ResultActions'
import type { ResultActionsView } from './tableActions'

type Props = {
  /** The sheet's name for the screen reader. */
  label: string
  head: ReactNode
  scores: ReactNode
  actions: ResultActionsView
  /** Without it the player can't dismiss the sheet. */
  onDismiss?: () => void
}

/** Lays a result over the table. Head and scores scroll, side by side in a low window; the actions stay in sight. */
export function ResultSheetFrame({ label, head, scores, actions, onDismiss }: Props) {
  const { low } = useTableShape()
  // It waits while a question is in front of its table.
  const hidden = useTableHidden()
  return (
    <Sheet
      tone="table"
      visible={!hidden}
      accessibilityLabel={label}
      dismissable={onDismiss !== undefined}
      onClose={() => onDismiss?.()}
      footer={<ResultActions {...actions} />}
    >
      <View style={[styles.body, low && styles.columns]}>
        <View style={low && styles.column}>{head}</View>
        <View style={low && styles.column}>{scores}</View>
      </View>
    </Sheet>
  )
}

const styles = StyleSheet.create({
  body: { gap: 14, paddingBottom: 14 },
  columns: { flexDirection: 'row' },
  column: { flex: 1 },
})
