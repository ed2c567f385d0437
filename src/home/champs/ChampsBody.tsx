/*
 * Stacks the part of the Champs felt below its head: tabs, the week's caption, the podium and the
 * viewer's own strip. Everything comes from one view object, and the parts that do not apply to it
 * are left out. While the board loads, a skeleton takes the podium's place and the rest stays.
 */
import { StyleSheet, View } from 'react-native'
import { WEEKLY_AWARDS } from '@/model/points/economy'
import { Text } from '@/ui/controls/Text'
import { feltStyles } from '@/ui/felt/feltColors'
import { BoardTabs } from './BoardTabs'
import { weekCaption } from './champsTexts'
import type { ChampsTopView } from './champsView'
import { Podium, PodiumSkeleton } from './Podium'
import { StandingStrip } from './StandingStrip'

export function ChampsBody(view: ChampsTopView) {
  const { board, onBoardChange, weekEndsAt, now, loading, podium, viewerId, isPlayer } = view
  // The caption and the prizes belong to the week; on the all-time board an open seat gets no
  // prize to name.
  const week = board === 'week'
  return (
    <View style={styles.column}>
      {onBoardChange && <BoardTabs value={board} onChange={onBoardChange} />}
      {week && <WeekCaption endsAt={weekEndsAt} now={now} />}
      {loading ? (
        <PodiumSkeleton />
      ) : (
        <Podium entries={podium} viewerId={viewerId} prizes={week ? WEEKLY_AWARDS.prizes : undefined} />
      )}
      {isPlayer && <StandingStrip {...view} />}
    </View>
  )
}

function WeekCaption({ endsAt, now }: { endsAt: string | null; now: number }) {
  return (
    <Text variant="small" align="center" style={[feltStyles.soft, styles.caption]}>
      {weekCaption(endsAt, now)}
    </Text>
  )
}

const styles = StyleSheet.create({ column: { paddingTop: 6 }, caption: { marginTop: 10 } })
