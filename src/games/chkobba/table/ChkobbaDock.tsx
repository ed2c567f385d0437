import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { t } from '@/messages'
import { ExpressAvoid } from '@/reactions/ExpressAvoid'
import { EXPRESS_COLUMN } from '@/reactions/expressGeometry'
import { HandFan } from '@/table/cards/HandFan'
import { HandLine } from '@/table/notices/HandLine'
import { tableColumn } from '@/table/tableShape'
import { useTableShape } from '@/table/useTableShape'
import { ChkobbaOpeningPrompt } from './ChkobbaOpeningPrompt'
import { LocalSeat, PileAt } from './ChkobbaPlaces'
import type { ChkobbaTableActions } from './tableActions'
import type { TablePieces } from './tablePieces'
import type { ChkobbaTableView } from './tableView'

type Props = {
  actions: ChkobbaTableActions
  error: string | null
  pending: boolean
  pieces: TablePieces
  view: ChkobbaTableView
}

/** From this height on the mat has more room than its cards need, and the hand gets the rest. */
const TALL_FROM = 760

/** The player's own side of the table: their seat and pile, what they are asked, and their hand. */
export function ChkobbaDock({ actions, error, pending, pieces, view }: Props) {
  const { dockWidth, short, widestHandCard } = useTableShape()
  const tall = useWindowDimensions().height >= TALL_FROM
  const cardWidth = Math.min(widestHandCard, tall ? 88 : 74)
  const halfWidth = (Math.min(dockWidth - 20, tableColumn.maxWidth) - EXPRESS_COLUMN) / 2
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
            <PileAt view={view} pieces={pieces} position="bottom" room={halfWidth} />
          </ExpressAvoid>
        </View>
      </View>
      <ExpressAvoid>
        {view.decisionPending ? (
          <ChkobbaOpeningPrompt bare={short || !tall} pending={pending} onDecide={actions.decideOpening} />
        ) : (
          <HandLine
            instruction={view.instruction}
            heading={view.heading}
            notice={view.notice}
            error={error}
          />
        )}
      </ExpressAvoid>
      <ExpressAvoid>
        <HandFan
          key={view.dealKey}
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
  localRow: { ...tableColumn, height: 46, flexDirection: 'row', gap: EXPRESS_COLUMN },
  // Seat and pile stand over the two ends of the hand, and take more of their half as they need it.
  half: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center' },
  endHalf: { flexDirection: 'row-reverse' },
  seat: { flexShrink: 1, minWidth: 100, marginHorizontal: 'auto' },
  pile: { marginHorizontal: 'auto' },
})
