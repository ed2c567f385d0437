/*
 * Draws the bar at the top of a screen: an optional back button, the title with an optional
 * subtitle, and the screen's own buttons. It adds the status bar's inset itself, so what holds it
 * must not add that again; Screen leaves its own out when it has a header.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { Text } from '@/ui/controls/Text'
import { column } from '@/ui/theme/column'
import { useTheme } from '@/ui/theme/theme'
import { goBackOrHome } from './backNavigation'

type Props = {
  title: string
  subtitle?: string
  back?: boolean
  onBack?: () => void
  /** The screen's own buttons. */
  right?: ReactNode
  transparent?: boolean
}

export function AppHeader({
  title,
  subtitle,
  back = true,
  onBack = goBackOrHome,
  right,
  transparent,
}: Props) {
  const { colors } = useTheme()
  const { top } = useSafeAreaInsets()
  // The transparent look keeps the border and only hides its colour, so the bar is equally high in
  // both looks.
  const look = transparent
    ? { backgroundColor: 'transparent', borderBottomColor: 'transparent' }
    : { backgroundColor: colors.background, borderBottomColor: colors.line }

  return (
    <View style={[styles.bar, look, { paddingTop: top + 6 }]}>
      <View style={styles.row}>
        {back && (
          <Button
            icon="arrowLeft"
            variant="soft"
            size="sm"
            accessibilityLabel={t('common.back')}
            onPress={() => onBack()}
          />
        )}
        <View style={styles.titles}>
          <Text variant="heading" numberOfLines={1} accessibilityRole="header">
            {title}
          </Text>
          {subtitle ? (
            <Text variant="caption" tone="subtle" numberOfLines={2}>
              {subtitle}
            </Text>
          ) : null}
        </View>
        {right ? <View style={styles.right}>{right}</View> : null}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { paddingBottom: 10, borderBottomWidth: 1 },
  row: { ...column, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  titles: { flex: 1, minWidth: 0 },
  right: { flexDirection: 'row', alignItems: 'center', gap: 8 },
})
