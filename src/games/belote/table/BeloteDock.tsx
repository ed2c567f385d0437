/*
 * Lays out the bottom of the table: a row with the player's seat on one side and chips and calls
 * on the other, then a line of text, then the hand. The line gives way to the Capot picker while
 * that is open. Whether it is open is the only state kept here; the rest comes from the view, and
 * moves go out through the actions.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { ExpressAvoid } from '@/reactions/ExpressAvoid'
import { EXPRESS_COLUMN } from '@/reactions/expressGeometry'
import { HandFan } from '@/table/cards/HandFan'
import { HandLine } from '@/table/notices/HandLine'
import { tableColumn } from '@/table/tableShape'
import { useTableShape } from '@/table/useTableShape'
import { BeloteCallRail } from './BeloteCallRail'
import { BeloteCapotPicker } from './BeloteCapotPicker'
import { BelotePlayChips } from './BelotePlayChips'
import { BeloteSeat } from './BeloteSeat'
import { beloteHandCardWidth } from './cardPlaces'
import type { BeloteTableActions } from './tableActions'
import type { BeloteTableView } from './tableView'

/**
 * The error comes beside the view and not in it; null means there is none to show.
 */
type Props = { actions: BeloteTableActions; error: string | null; view: BeloteTableView }

/** The player's own side of the table: their seat, their calls or the round's count, and their hand. */
export function BeloteDock({ actions, error, view }: Props) {
  const { dockWidth: width, widestHandCard } = useTableShape()
  const { calls, dealKey, hand, seats, timer } = view
  // Bound to its deal, so that the next one never begins with the picker open.
  const [capotDeal, setCapotDeal] = useState<string | null>(null)
  // The picker stands where a short phone shows an error, and must not hide it.
  const capotOpen = calls?.mode === 'bidding' && calls.canCapot && capotDeal === dealKey && !error
  // The player's own seat is the one at the bottom. If there is none, the left half stays empty
  // but keeps its width, so the calls don't move.
  const seat = seats.find(({ position }) => position === 'bottom')

  return (
    <>
      <View style={styles.localRow}>
        <View style={styles.half}>
          {seat && (
            <ExpressAvoid style={styles.yielding}>
              <BeloteSeat
                seat={seat}
                bubble="above"
                timer={
                  timer?.seatIndex === seat.seatIndex ? { ...timer, onExpire: actions.expireTurn } : null
                }
              />
            </ExpressAvoid>
          )}
        </View>
        <View style={[styles.half, styles.endHalf]}>
          <BelotePlayChips view={view} />
          {calls && (
            <ExpressAvoid style={styles.yielding}>
              <BeloteCallRail
                calls={calls}
                capotOpen={capotOpen}
                onAccept={actions.acceptContre}
                onContre={actions.contre}
                onSurcontre={actions.surcontre}
                onToggleCapot={() => {
                  // An error keeps the picker shut, so it has to go first or the tap would seem to
                  // do nothing.
                  actions.dismissError()
                  // Goes by what is seen, not by what is stored: if an error hid a picker that was
                  // already asked for, the tap brings it back and doesn't cancel it.
                  setCapotDeal(capotOpen ? null : dealKey)
                }}
              />
            </ExpressAvoid>
          )}
        </View>
      </View>
      <ExpressAvoid>
        {capotOpen ? (
          <BeloteCapotPicker
            calls={calls}
            onClose={() => setCapotDeal(null)}
            onPick={suit => {
              // Closed before the call goes out, so the line below the seat is free again to show
              // a notice or an error.
              setCapotDeal(null)
              actions.announceCapot(suit)
            }}
          />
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
          key={dealKey}
          deck="belote"
          cards={hand}
          locked={view.handLocked}
          onPressCard={actions.playCard}
          accessibilityHint={t('belote.error.chooseCard')}
          cardWidth={Math.min(widestHandCard, beloteHandCardWidth(width, hand.length))}
          maxWidth={width - 40}
          spreadDegrees={3}
        />
      </ExpressAvoid>
    </>
  )
}

/**
 * Equal halves keep the gap between them in the middle, however wide the seat or the calls are.
 * zIndex puts this row over the picker and the hand, which come later and would otherwise be drawn
 * on top. What is marked as yielding may shrink when a half gets too narrow.
 */
const styles = StyleSheet.create({
  localRow: { ...tableColumn, flexDirection: 'row', alignItems: 'flex-end', gap: EXPRESS_COLUMN, zIndex: 2 },
  half: { flex: 1, flexDirection: 'row' },
  endHalf: { alignSelf: 'center', justifyContent: 'flex-end', gap: 6 },
  yielding: { flexShrink: 1 },
})
