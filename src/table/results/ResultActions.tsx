import { useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Button } from '@/ui/controls/Button'
import { Text } from '@/ui/controls/Text'
import { LeaveQuestion } from '../LeaveQuestion'
import { TableNotice } from '../notices/TableNotice'
import type { ResultActionsView, TableActionButton } from './tableActions'

/** In a lower window the buttons stand side by side, and leave the height to the scores. */
const ROOM_FOR_STACK = 700

/** The foot of every result sheet: what went wrong, the way on and the way out. */
export function ResultActions({ primary, secondary, hint, error }: ResultActionsView) {
  const sideBySide = useWindowDimensions().height < ROOM_FOR_STACK
  // With icons, two labels in a row would be cut on a narrow phone.
  const look = { sideBySide, withIcon: !(sideBySide && primary && secondary) }
  return (
    <View style={styles.stack}>
      {error ? (
        <View style={styles.centred}>
          <TableNotice tone="error" message={error} />
        </View>
      ) : (
        hint !== undefined && (
          <Text variant="smallStrong" tone="tableMuted" align="center" accessibilityLiveRegion="polite">
            {hint}
          </Text>
        )
      )}
      <View style={sideBySide ? styles.row : styles.stack}>
        {primary && <ActionButton action={primary} primary {...look} />}
        {secondary && <ActionButton action={secondary} primary={false} {...look} />}
      </View>
    </View>
  )
}

type ButtonProps = { action: TableActionButton; primary: boolean; sideBySide: boolean; withIcon: boolean }

function ActionButton({
  action: { confirm, icon, label, loading, onPress },
  primary,
  sideBySide,
  withIcon,
}: ButtonProps) {
  const [asking, setAsking] = useState(false)
  const confirmed = () => {
    setAsking(false)
    // Navigates a frame later, so that the question closes before its screen unmounts.
    requestAnimationFrame(() => onPress())
  }
  return (
    <>
      <Button
        block
        size={sideBySide ? 'md' : 'lg'}
        variant={primary ? 'primary' : 'felt'}
        haptics={primary ? 'medium' : 'light'}
        icon={withIcon ? icon : undefined}
        label={label}
        loading={loading}
        onPress={() => (confirm ? setAsking(true) : onPress())}
        style={sideBySide && styles.share}
      />
      {confirm && (
        <LeaveQuestion
          kind="exit"
          open={asking}
          texts={confirm}
          onConfirm={confirmed}
          onClose={() => setAsking(false)}
        />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  stack: { gap: 10 },
  centred: { alignItems: 'center' },
  row: { flexDirection: 'row-reverse', gap: 10 },
  share: { flexGrow: 1, flexShrink: 1 },
})
