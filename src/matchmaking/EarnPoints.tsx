/*
 * Draws a hint with the lowest stake written into it, next to a button that passes the tap to the
 * caller.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { LOWEST_STAKE } from '@/model/points/economy'
import { formatPoints } from '@/model/points/formatPoints'
import { Button } from '@/ui/controls/Button'
import { Text } from '@/ui/controls/Text'

/** For a player who can pay no stake at all. */
export const EarnPoints = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.row}>
    <Text variant="small" tone="subtle" style={styles.text}>
      {`You need ${formatPoints(LOWEST_STAKE)} game points to sit at a table. Claim your daily points to get there.`}
    </Text>
    <Button size="sm" variant="soft" icon="coins" label={t('points.earnMore')} onPress={onPress} />
  </View>
)

/**
 * The text starts at a width of 180 and takes the spare room; where the button does not fit beside
 * that, it wraps below.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
  text: { flexGrow: 1, flexShrink: 1, flexBasis: 180 },
})
