/*
 * Shows the weekly top 3 award as a single honour row: locked with a hint on how to win it, or
 * earned with the number of wins, a line on the latest and the medals by place. Without a user id,
 * or when the awards fail to load, it draws nothing.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { Text } from '@/ui/controls/Text'
import { useWeeklyAwards } from '../champs/rankingQueries'
import { awardSummary, medalCounts } from './awardTexts'
import { HonourRow } from './HonourRow'
import { RowPanel } from './RowPanel'

const TITLE = 'Member of the week'

export function WeeklyAwardCard({ userId }: { userId: string | undefined }) {
  // The empty default makes the row look locked while loading. The description is a space until
  // then, which keeps a line open without showing a hint that may not apply.
  const { data: awards = [], isPending, isError } = useWeeklyAwards(userId)
  // Has to stay below the hook, as hooks must run on every render.
  if (!userId || isError) return null
  const earned = awards.length > 0
  // The texts from medalCounts serve as keys below; each begins with a different medal, so they
  // cannot clash.
  const summary = awardSummary(awards)
  return (
    <RowPanel>
      <HonourRow
        icon="trophy"
        earned={earned}
        name={TITLE}
        description={isPending ? ' ' : summary}
        state={earned ? `×${awards.length}` : t('profile.locked')}
        accessibilityLabel={`${TITLE}: ${earned ? 'earned' : 'locked'}. ${summary}`}
      >
        {earned && (
          <View style={styles.medals}>
            {medalCounts(awards).map(medals => (
              <Text key={medals} variant="smallStrong">
                {medals}
              </Text>
            ))}
          </View>
        )}
      </HonourRow>
    </RowPanel>
  )
}

const styles = StyleSheet.create({ medals: { flexDirection: 'row', gap: 12, marginTop: 4 } })
