/*
 * Lays out one honour as an icon tile, a name with its description, and a state label at the end.
 * The earned flag alone switches the look between gold and a locked outline, while the wording of
 * the state is left to the caller. Children go below the description, where a progress bar or
 * medals fit.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Badge } from '@/ui/controls/Badge'
import type { IconName } from '@/ui/controls/Icon'
import { IconTile } from '@/ui/controls/IconTile'
import { rowStyles } from '@/ui/controls/ListRow'
import { Text } from '@/ui/controls/Text'

type Props = {
  /** Shown once it is earned; a lock until then. */
  icon: IconName
  earned: boolean
  name: string
  description: string
  state: string
  accessibilityLabel: string
  children?: ReactNode
}

/** A badge or an award. */
export function HonourRow({ icon, earned, name, description, state, accessibilityLabel, children }: Props) {
  // The row is a single stop for a screen reader and its label stands in for the texts inside, so
  // a caller has to put the name, state and description into accessibilityLabel.
  return (
    <View accessible accessibilityLabel={accessibilityLabel} style={[rowStyles.row, styles.row]}>
      <IconTile size={40} icon={earned ? icon : 'lock'} look={earned ? 'gold' : 'locked'} />
      <View style={rowStyles.texts}>
        <Text variant="subheading">{name}</Text>
        <Text variant="small" tone="subtle">
          {description}
        </Text>
        {children}
      </View>
      <Badge tone={earned ? 'gold' : 'outline'} label={state} style={styles.state} />
    </View>
  )
}

const styles = StyleSheet.create({ row: { paddingVertical: 12 }, state: { alignSelf: 'center' } })
