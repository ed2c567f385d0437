/*
 * Draws a row with something at the start, a title with an optional subtitle, and something at the
 * end. Whether onPress is given decides the form: with it the row is a button with a haptic and an
 * arrow, without it a plain view. Both forms hand their whole props to RowContent, so the contents
 * are laid out alike.
 */
import type { ReactElement, ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { haptic } from '@/ui/feedback/haptic'
import { useTheme } from '@/ui/theme/theme'
import { Icon, type IconName } from './Icon'
import { Text } from './Text'

type Props = {
  title: string
  subtitle?: string
  subtitleLines?: number
  icon?: IconName
  /** Takes the icon's place. */
  leading?: ReactElement
  /** Takes the arrow's place. */
  trailing?: ReactElement
  /** Without it the row is read as its texts and takes no presses. */
  onPress?: () => void
  /**
   * Colours the title and the row's own icon; a leading element keeps the colours it brings.
   */
  destructive?: boolean
  accessibilityLabel?: string
}

export function ListRow(props: Props) {
  const { title, onPress, accessibilityLabel = title } = props
  // Returning early also tells TypeScript that onPress is defined in the handler below.
  if (!onPress) {
    return (
      <View style={rowStyles.row}>
        <RowContent {...props} />
      </View>
    )
  }
  // The button's label replaces the texts inside it for the screen reader. By default that is the
  // title alone, so a subtitle that must be heard has to be put into accessibilityLabel.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      onPress={() => {
        haptic('selection')
        onPress()
      }}
      style={({ pressed }) => [rowStyles.row, pressed && styles.pressed]}
    >
      <RowContent {...props} />
    </Pressable>
  )
}

/**
 * Gets onPress just to know whether to draw the arrow; the press itself is handled by the
 * Pressable around it.
 */
function RowContent({
  title,
  subtitle,
  subtitleLines = 2,
  icon,
  leading,
  trailing,
  onPress,
  destructive,
}: Props) {
  const { colors } = useTheme()
  // The leading and trailing elements are chosen with ??, so null counts as left out: a null
  // trailing on a pressable row still gives the arrow.
  return (
    <>
      {leading ?? (icon && <RowIcon name={icon} color={destructive ? colors.destructive : colors.subtle} />)}
      <View style={rowStyles.texts}>
        <Text variant="bodyStrong" tone={destructive ? 'danger' : 'default'} numberOfLines={1}>
          {title}
        </Text>
        {subtitle ? (
          <Text variant="small" tone="subtle" numberOfLines={subtitleLines}>
            {subtitle}
          </Text>
        ) : null}
      </View>
      {trailing ?? (onPress && <Icon name="arrowRight" size={18} color={colors.mutedForeground} />)}
    </>
  )
}

/** The tile at the start of a row of settings. */
export function RowIcon({ name, color }: { name: IconName; color: string }): ReactNode {
  const { colors } = useTheme()
  return (
    <View style={[styles.tile, { backgroundColor: colors.background2 }]}>
      <Icon name={name} size={18} color={color} />
    </View>
  )
}

/**
 * Exported so that other rows can share these measures. The minWidth of 0 lets long texts shrink
 * and be cut instead of pushing the end of the row out.
 */
export const rowStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, paddingVertical: 8 },
  texts: { flex: 1, minWidth: 0, gap: 2 },
})

const styles = StyleSheet.create({
  pressed: { opacity: 0.7 },
  tile: { width: 36, height: 36, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
})
