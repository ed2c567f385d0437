import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useTableShape } from '../useTableShape'

type Props = { head: ReactNode; scores: ReactNode; actions: ReactNode }

/** The blocks of a result sheet, one under the other. A low window gets two columns, to keep the actions in sight. */
export function ResultLayout({ head, scores, actions }: Props) {
  const { low } = useTableShape()
  if (!low) {
    return (
      <>
        {head}
        {scores}
        {actions}
      </>
    )
  }
  return (
    <View style={styles.columns}>
      <View style={styles.column}>{scores}</View>
      <View style={styles.column}>
        {head}
        {actions}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  column: { flex: 1, gap: 10 },
})
