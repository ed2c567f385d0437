/*
 * Shows a failure message with a retry button, either as a thin strip or as a full empty state,
 * and marks it as an alert for the screen reader.
 */
import { StyleSheet } from 'react-native'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { EmptyState } from '@/ui/shell/EmptyState'

type Props = {
  message: string
  onRetry: () => void
  retrying: boolean
  /** One line above the pages, which still show what they have. */
  compact?: boolean
}

export function FriendsError({ message, onRetry, retrying, compact = false }: Props) {
  // Shared by both layouts, which add only a size or an icon. The const assertion keeps 'outline'
  // a literal type; widened to string it would not fit a variant prop made of fixed names.
  const retry = { label: t('common.retry'), variant: 'outline', loading: retrying, onPress: onRetry } as const
  if (compact) {
    return (
      <Surface tone="outline" padding={12} accessibilityRole="alert" style={styles.strip}>
        <Text variant="smallStrong" tone="danger" style={styles.message}>
          {message}
        </Text>
        <Button {...retry} size="sm" />
      </Surface>
    )
  }
  return (
    <Surface accessibilityRole="alert">
      <EmptyState icon="alertCircle" title={message} action={<Button {...retry} icon="refresh" />} />
    </Surface>
  )
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  message: { flex: 1 },
})
