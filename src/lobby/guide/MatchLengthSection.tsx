/*
 * Lists the match lengths that a game offers, one row for each entry of matchLengthRows, with a
 * note on ties below the card. The rows come wholly from that function, so a change to the lengths
 * or their wording belongs there and not here.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import type { GameKey } from '@/model/games'
import { IconTile } from '@/ui/controls/IconTile'
import { SectionHeading } from '@/ui/controls/SectionHeading'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'
import { matchLengthRows } from '../rules/matchLengthRows'

/** How long a table of this game can be set to run. */
export function MatchLengthSection({ game }: { game: GameKey }) {
  const { colors } = useTheme()
  // Each row is a single stop for a screen reader, which reads the label and description joined by
  // a full stop. The dividing line is a top border on every row but the first, so three rows get
  // two lines and none touches the card's edge.
  return (
    <View style={styles.section}>
      <SectionHeading label={t('launch.step.length')} />
      <Surface style={styles.card}>
        {matchLengthRows(game).map(({ value, icon, label, description }, index) => (
          <View
            key={value}
            accessible
            accessibilityLabel={`${label}. ${description}`}
            style={[styles.row, index > 0 && { borderTopWidth: 1, borderTopColor: colors.line }]}
          >
            <IconTile icon={icon} size={38} />
            <View style={styles.texts}>
              <Text variant="subheading">{label}</Text>
              <Text variant="small" tone="subtle">
                {description}
              </Text>
            </View>
          </View>
        ))}
      </Surface>
      <Text variant="small" tone="subtle">
        {t('launch.length.tie')}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: 12, marginTop: 8 },
  card: { paddingVertical: 2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  texts: { flex: 1, minWidth: 0 },
})
