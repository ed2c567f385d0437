/*
 * Shows a score in a small pill and speaks it in full words instead of the shortened text. The
 * visible wording comes from pointsText, which is exported so that other plates can write points
 * the same way.
 */
import { StyleSheet, View } from 'react-native'
import { formatPoints } from '@/model/points/formatPoints'
import { Text } from '@/ui/controls/Text'
import { radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'

/** Penalty points: the fewer the better. */
export function RamiScoreTag({ score }: { score: number }) {
  const { table } = useTheme()
  return (
    <View
      accessible
      accessibilityLabel={`${score} penalty points`}
      style={[styles.tag, { backgroundColor: table.chip, borderColor: table.line }]}
    >
      <Text variant="caption" tone="table" numberOfLines={1}>
        {pointsText(score)}
      </Text>
    </View>
  )
}

/**
 * The number goes through formatPoints here, while the spoken label uses the raw score.
 */
export const pointsText = (score: number) => `${formatPoints(score)} pts`

const styles = StyleSheet.create({
  tag: { paddingHorizontal: 7, paddingVertical: 1, borderWidth: 1, borderRadius: radii.pill },
})
