import { StyleSheet, View } from 'react-native'
import { Badge } from '@/ui/controls/Badge'
import { Button } from '@/ui/controls/Button'
import { Sheet } from '@/ui/controls/Sheet'
import { Text } from '@/ui/controls/Text'
import { ResultLayout } from './ResultLayout'
import { ResultPanel, type ResultPanelView } from './ResultPanel'
import type { TableActionButton } from './tableActions'

type ActionsProps = {
  primary?: TableActionButton
  secondary?: TableActionButton
  /** The table is waiting for an answer. */
  pending?: boolean
  /** Stands in the place of a missing primary action. */
  waitingLabel?: string
  /** What went wrong. */
  note?: string | null
}

type Props = ActionsProps & {
  visible: boolean
  title: string
  eyebrow?: string
  description?: string
  panels: readonly ResultPanelView[]
  /** Without it only the game closes the sheet. */
  onDismiss?: () => void
}

/** Closes a round or a match. */
export function TableResultSheet({
  visible,
  title,
  eyebrow,
  description,
  panels,
  onDismiss,
  ...actions
}: Props) {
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
  const sides = (
    <View style={styles.panels}>
      {panels.map(panel => (
        <ResultPanel key={panel.key} panel={panel} />
      ))}
    </View>
  )

  return (
    <Sheet tone="table" visible={visible} dismissable={onDismiss !== undefined} onClose={() => onDismiss?.()}>
      <ResultLayout head={head} scores={sides} actions={<Actions {...actions} />} />
    </Sheet>
  )
}

function Actions({ primary, secondary, pending = false, waitingLabel, note }: ActionsProps) {
  return (
    <View style={styles.actions}>
      {primary ? (
        <Button
          block
          size="lg"
          haptics="medium"
          icon={primary.icon}
          label={primary.label}
          loading={primary.loading ?? pending}
          onPress={primary.onPress}
        />
      ) : (
        waitingLabel !== undefined && (
          <Text variant="bodyStrong" tone="tableMuted" align="center">
            {waitingLabel}
          </Text>
        )
      )}
      {secondary && (
        <Button
          block
          size="lg"
          variant="felt"
          icon={secondary.icon}
          label={secondary.label}
          onPress={secondary.onPress}
        />
      )}
      {Boolean(note) && (
        <Text variant="smallStrong" tone="danger" align="center" accessibilityRole="alert">
          {note}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 6, paddingTop: 8 },
  eyebrow: { alignSelf: 'center' },
  panels: { flexDirection: 'row', gap: 10 },
  actions: { gap: 10, paddingTop: 4 },
})
