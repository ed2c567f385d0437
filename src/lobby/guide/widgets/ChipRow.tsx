/*
 * Draws labels as a wrapping row of badges, outlined unless a chip sets its tone. Labels are the
 * React keys, so they must differ within a row.
 */
import { StyleSheet, View } from 'react-native'
import { Badge, type BadgeTone } from '@/ui/controls/Badge'

export type RuleChip = { label: string; tone?: BadgeTone }

export const ChipRow = ({ chips }: { chips: RuleChip[] }) => (
  <View style={styles.row}>
    {chips.map(({ label, tone = 'outline' }) => (
      <Badge key={label} label={label} tone={tone} />
    ))}
  </View>
)

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 } })
