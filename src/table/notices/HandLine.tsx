import { StyleSheet, View } from 'react-native'
import { Text } from '@/ui/controls/Text'
import { useSaidOnIos } from '@/ui/feedback/announce'
import { feltAccents } from '../scene/feltAccents'
import { useTableShape } from '../useTableShape'

type Props = { instruction: string | null; heading: string; notice: string | null; error: string | null }

/**
 * The line over the hand, which tells the player what to do. On a short phone the turn's heading and the notices
 * stand here too: on the stage they would take the room of the cards, or cover them.
 */
export function HandLine({ instruction, heading, notice, error }: Props) {
  const { short } = useTableShape()
  const news = short ? (error ?? notice) : null
  const told = news ?? instruction
  useSaidOnIos(short ? error : null)
  return (
    <View style={styles.line}>
      <View style={styles.twoLines}>
        <Text
          variant="smallStrong"
          tone="table"
          align="center"
          numberOfLines={2}
          accessibilityRole={short && error ? 'alert' : undefined}
          // Each move is announced as it is made, so the heading need not be.
          accessibilityLiveRegion={told === null && short ? 'none' : 'polite'}
          style={news !== null && styles.news}
        >
          {told ?? (short ? heading : '\u00a0')}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  line: { height: 18 },
  // A second line uses the gaps above and below, so that the table doesn't move.
  twoLines: {
    ...StyleSheet.absoluteFill,
    top: -9,
    bottom: -9,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  news: { color: feltAccents.goldText },
})
