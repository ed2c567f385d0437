/*
 * Draws a themed card with an icon, a title, a description and optional actions, centred on an
 * empty mat. Colours of the card come from the theme's table palette and are applied inline, while
 * sizes and spacing stay in the static styles. The icon keeps the same gold accent in every theme.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { feltAccents } from '@/table/scene/feltAccents'
import { Icon, type IconName } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'
import { BareFelt } from './BareFelt'

/**
 * `icon` falls back to the alert circle, so a message about a normal wait should name its own.
 */
type Props = { title: string; description: string; icon?: IconName; actions?: ReactNode }

/** A card in the middle of the felt, for a table that has nothing else to show. */
export function FeltMessage({ title, description, icon = 'alertCircle', actions }: Props) {
  const { table } = useTheme()
  return (
    <BareFelt>
      <View
        style={[
          styles.card,
          {
            backgroundColor: table.panelStrong,
            borderColor: table.line,
            boxShadow: `0px 14px 34px ${table.shadow}`,
          },
        ]}
      >
        <View style={[styles.tile, { backgroundColor: table.chip }]}>
          <Icon name={icon} size={26} color={feltAccents.gold} />
        </View>
        <Text variant="title" tone="table" align="center" accessibilityRole="header">
          {title}
        </Text>
        <Text tone="tableMuted" align="center">
          {description}
        </Text>
        {actions && <View style={styles.actions}>{actions}</View>}
      </View>
    </BareFelt>
  )
}

/**
 * The card fills the width of the felt up to 420. As it centres its children, `actions` has to
 * stretch itself, or block buttons would have no full width to fill. Without actions that wrapper
 * is not rendered, so its top margin leaves no gap.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 420,
    alignItems: 'center',
    gap: 10,
    padding: 22,
    borderWidth: 1,
    borderRadius: 24,
  },
  tile: {
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
  },
  actions: { alignSelf: 'stretch', gap: 10, marginTop: 6 },
})
