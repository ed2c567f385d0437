import type { ReactNode } from 'react'
import { PixelRatio, StyleSheet, View } from 'react-native'
import { ExpressAvoid } from '@/reactions/ExpressAvoid'
import { TurnTimer } from '@/table/clock/TurnTimer'
import { feltAccents } from '@/table/scene/feltAccents'
import { SeatStation } from '@/table/seats/SeatStation'
import { useTableShape } from '@/table/useTableShape'
import { Button } from '@/ui/controls/Button'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { withAlpha } from '@/ui/theme/colors'
import { radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import type { W7aydaTableView } from '../view/tableView'
import type { W7aydaTableActions } from './tableActions'
import { W7aydaCallButton } from './W7aydaCallButton'
import { W7aydaHand } from './W7aydaHand'
import { W7aydaPrompt } from './W7aydaPrompt'

type Props = { view: W7aydaTableView; actions: W7aydaTableActions }

type DockProps = Props & {
  /** Stands in the place of the hint. */
  notice?: ReactNode
}

/** The viewer's own side of the table: a hint, their seat and buttons, or what they are asked, and their hand. */
export function W7aydaDock({ view, actions, notice }: DockProps) {
  const { hand, handLabel, local, prompt, timer } = view
  const ownTimer =
    timer && timer.seatIndex === local?.seatIndex ? { ...timer, onExpire: actions.expireTurn } : null

  return (
    <>
      {prompt ? (
        <ExpressAvoid>
          <W7aydaPrompt
            prompt={prompt}
            onCatch={actions.catchCall}
            onRespond={actions.respondDrawFour}
            timer={ownTimer && <TurnTimer key={ownTimer.expiresAt} size={36} {...ownTimer} />}
          />
        </ExpressAvoid>
      ) : (
        <>
          <View style={styles.coachRow}>
            {notice ? (
              <ExpressAvoid style={styles.notice}>{notice}</ExpressAvoid>
            ) : (
              view.coach && <Coach coach={view.coach} />
            )}
          </View>
          <Controls view={view} actions={actions} timer={ownTimer} />
        </>
      )}
      <ExpressAvoid>
        <W7aydaHand cards={hand} label={handLabel} onPressCard={actions.playCard} />
      </ExpressAvoid>
    </>
  )
}

function Coach({ coach: { alert, text } }: { coach: NonNullable<W7aydaTableView['coach']> }) {
  const { table } = useTheme()
  const look = alert
    ? { backgroundColor: 'rgba(103, 28, 25, 0.9)', borderColor: withAlpha(feltAccents.red, 0.7) }
    : { backgroundColor: table.panel, borderColor: withAlpha(feltAccents.gold, 0.38) }
  return (
    <ExpressAvoid style={styles.coachPlace}>
      <View accessible accessibilityLiveRegion="polite" style={[styles.coach, look]}>
        <Icon name={alert ? 'alertCircle' : 'idea'} size={14} color={feltAccents.gold} />
        <Text variant="smallStrong" tone="table" numberOfLines={2} style={styles.coachText}>
          {text}
        </Text>
      </View>
    </ExpressAvoid>
  )
}

type ControlsProps = Props & {
  timer: (NonNullable<W7aydaTableView['timer']> & { onExpire?: () => void }) | null
}

/** Below this width, or with larger letters, the seat's card count makes way for the buttons. */
const COMPACT_BELOW = 400
const COMPACT_FONT_SCALE = 1.15

function Controls({ view, actions, timer }: ControlsProps) {
  const width = useTableShape().dockWidth
  const compact = width < COMPACT_BELOW || PixelRatio.getFontScale() > COMPACT_FONT_SCALE
  const { call, canPass, local, passLabel, stock } = view
  return (
    <View style={styles.controls}>
      {local && (
        <View style={styles.seat}>
          <ExpressAvoid style={styles.station}>
            <SeatStation seat={local} avatarSize={30} showName={false} showCount={!compact} timer={timer} />
          </ExpressAvoid>
        </View>
      )}
      <ExpressAvoid>
        {canPass ? (
          <Button variant="felt" label={passLabel} onPress={actions.pass} />
        ) : (
          <Button variant="felt" label={stock.buttonLabel} disabled={!stock.enabled} onPress={actions.draw} />
        )}
      </ExpressAvoid>
      <ExpressAvoid style={styles.call}>
        <W7aydaCallButton call={call} onPress={actions.toggleCall} />
      </ExpressAvoid>
    </View>
  )
}

const styles = StyleSheet.create({
  coachRow: { minHeight: 34, alignItems: 'center', justifyContent: 'center' },
  // It is taller than the row, and must not push the felt.
  notice: { position: 'absolute', bottom: -2, maxWidth: '100%' },
  coachPlace: { maxWidth: '100%' },
  coach: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderWidth: 1,
    borderRadius: radii.pill,
  },
  coachText: { flexShrink: 1 },
  controls: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  seat: { flex: 1, minWidth: 0, flexDirection: 'row' },
  station: { flexShrink: 1 },
  call: { flexShrink: 1 },
})
