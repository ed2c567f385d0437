import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { ExpressAvoid } from '@/reactions/ExpressAvoid'
import { EXPRESS_COLUMN } from '@/reactions/expressGeometry'
import { HandFan } from '@/table/cards/HandFan'
import { useTableShape } from '@/table/useTableShape'
import { Text } from '@/ui/controls/Text'
import { BeloteCallRail } from './BeloteCallRail'
import { BeloteCapotPicker } from './BeloteCapotPicker'
import { BelotePlayChips } from './BelotePlayChips'
import { BeloteSeat } from './BeloteSeat'
import { beloteHandCardWidth } from './cardPlaces'
import type { BeloteTableActions } from './tableActions'
import type { BeloteTableView } from './tableView'

type Props = { actions: BeloteTableActions; view: BeloteTableView }

/** The player's own side of the table: their seat, their calls or the round's count, and their hand. */
export function BeloteDock({ actions, view }: Props) {
  const width = useTableShape().dockWidth
  const { calls, dealKey, hand, seats, timer } = view
  // Bound to its deal, so that the next one never begins with the picker open.
  const [capotDeal, setCapotDeal] = useState<string | null>(null)
  const capotOpen = calls !== null && calls.mode === 'bidding' && calls.canCapot && capotDeal === dealKey
  const seat = seats.find(({ position }) => position === 'bottom')

  return (
    <>
      <View style={styles.localRow}>
        <View style={styles.half}>
          {seat && (
            <ExpressAvoid style={styles.localSeat}>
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
            <ExpressAvoid>
              <BeloteCallRail
                calls={calls}
                capotOpen={capotOpen}
                onAccept={actions.acceptContre}
                onContre={actions.contre}
                onSurcontre={actions.surcontre}
                onToggleCapot={() => setCapotDeal(capotOpen ? null : dealKey)}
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
              setCapotDeal(null)
              actions.announceCapot(suit)
            }}
          />
        ) : (
          <Text
            variant="smallStrong"
            tone="tableMuted"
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
          deck="belote"
          cards={hand}
          locked={view.handLocked}
          onPressCard={actions.playCard}
          accessibilityHint={t('belote.error.chooseCard')}
          cardWidth={beloteHandCardWidth(width, hand.length)}
          maxWidth={width - 40}
          spreadDegrees={3}
        />
      </ExpressAvoid>
    </>
  )
}

const styles = StyleSheet.create({
  localRow: { flexDirection: 'row', alignItems: 'flex-end', gap: EXPRESS_COLUMN, zIndex: 2 },
  half: { flex: 1, flexDirection: 'row' },
  endHalf: { alignSelf: 'center', justifyContent: 'flex-end', gap: 6 },
  localSeat: { flexShrink: 1 },
})
