import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { t } from '@/messages'
import { ExpressAvoid } from '@/reactions/ExpressAvoid'
import { EXPRESS_COLUMN } from '@/reactions/expressGeometry'
import { HandFan } from '@/table/cards/HandFan'
import { useTableShape } from '@/table/useTableShape'
import { Text } from '@/ui/controls/Text'
import { ChkobbaOpeningPrompt } from './ChkobbaOpeningPrompt'
import { LocalSeat, PileAt } from './ChkobbaPlaces'
import type { ChkobbaTableActions } from './tableActions'
import type { TablePieces } from './tablePieces'
import type { ChkobbaTableView } from './tableView'

type Props = { actions: ChkobbaTableActions; pending: boolean; pieces: TablePieces; view: ChkobbaTableView }

/** From this height on the mat has more room than its cards need, and the hand gets the rest. */
const TALL_FROM = 760

/** The player's own side of the table: their seat and pile, what they are asked, and their hand. */
export function ChkobbaDock({ actions, pending, pieces, view }: Props) {
  const { low, dockWidth } = useTableShape()
  const tall = useWindowDimensions().height >= TALL_FROM
  // In a low window the first card gives way to the question about it.
  const cardWidth = tall ? 88 : low && view.decisionPending ? 52 : 74
  return (
    <>
      <View style={styles.localRow}>
        <View style={styles.half}>
          <ExpressAvoid style={styles.seat}>
            <LocalSeat view={view} pieces={pieces} onExpire={actions.expireTurn} />
          </ExpressAvoid>
        </View>
        <View style={[styles.half, styles.endHalf]}>
          <ExpressAvoid style={styles.pile}>
            <PileAt view={view} pieces={pieces} position="bottom" />
          </ExpressAvoid>
        </View>
      </View>
      <ExpressAvoid>
        {view.decisionPending ? (
          <ChkobbaOpeningPrompt pending={pending} onDecide={actions.decideOpening} />
        ) : (
          <Text
            variant="smallStrong"
            tone="table"
            align="center"
            numberOfLines={1}
            accessibilityLiveRegion="polite"
          >
            {view.instruction ?? '\u00a0'}
          </Text>
        )}
      </ExpressAvoid>
      <ExpressAvoid>
        <HandFan
          deck="chkobba"
          deal="drop"
          cards={view.hand}
          cardWidth={cardWidth}
          locked={view.handLocked}
          onPressCard={actions.selectHandCard}
          accessibilityHint={t('chkobba.chooseHand')}
          maxWidth={dockWidth - 32}
          cardRef={pieces.cardRef}
        />
      </ExpressAvoid>
    </>
  )
}

const styles = StyleSheet.create({
  // As high as the seat's plate. The pile reaches over it, so that the mat keeps its size when the pile comes.
  localRow: { height: 46, flexDirection: 'row', gap: EXPRESS_COLUMN },
  // Seat and pile stand over the two ends of the hand, and take more of their half as they need it.
  half: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center' },
  endHalf: { flexDirection: 'row-reverse' },
  seat: { flexShrink: 1, minWidth: 100, marginHorizontal: 'auto' },
  pile: { marginHorizontal: 'auto' },
})
