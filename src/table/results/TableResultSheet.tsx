/*
 * Builds the head and the row of side panels of a result, and hands both to `ResultSheetFrame`.
 * The frame decides how they are arranged and whether the sheet is visible, and puts the actions
 * into its footer.
 */
import { StyleSheet, View } from 'react-native'
import { Badge } from '@/ui/controls/Badge'
import { Text } from '@/ui/controls/Text'
import { ResultPanel, type ResultPanelView } from './ResultPanel'
import { ResultSheetFrame } from './ResultSheetFrame'
import type { ResultActionsView } from './tableActions'

type Props = {
  title: string
  eyebrow?: string
  description?: string
  panels: readonly ResultPanelView[]
  actions: ResultActionsView
  /** Without it the player can't dismiss the sheet. */
  onDismiss?: () => void
}

/** Closes a round or a match between two sides. */
export function TableResultSheet({ title, eyebrow, description, panels, actions, onDismiss }: Props) {
  // `eyebrow` and `description` are left out only when undefined; an empty string would still take
  // its place and the gap.
  const head = (
    <View style={styles.head}>
      {eyebrow !== undefined && <Badge tone="gold" label={eyebrow} style={styles.eyebrow} />}
      <Text variant="title" tone="table" align="center" accessibilityRole="header">
        {title}
      </Text>
      {description !== undefined && (
        <Text variant="small" tone="tableMuted" align="center">
          {description}
        </Text>
      )}
    </View>
  )
  // The panels share the row equally, since each one has `flex: 1`.
  const sides = (
    <View style={styles.panels}>
      {panels.map(panel => (
        <ResultPanel key={panel.key} panel={panel} />
      ))}
    </View>
  )

  // The title is also the sheet's name for the screen reader.
  return <ResultSheetFrame label={title} head={head} scores={sides} actions={actions} onDismiss={onDismiss} />
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 6, paddingTop: 8 },
  eyebrow: { alignSelf: 'center' },
  panels: { flexDirection: 'row', gap: 10 },
})
