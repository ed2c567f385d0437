/*
 * Lays out the viewer's side of the table from the view and sends their taps to the actions. A
 * prompt takes the place of both the hint and the controls, while the hand stays below in either
 * case. The turn's timer is narrowed down once, at the top, to the viewer's own and then passed to
 * whichever of the two is drawn. Within the controls, passing and drawing share one place, with
 * the call button beside them.
 */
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
import type { W7aydaTableActions } from './tableActions'
import type { W7aydaTableView } from './tableView'
import { W7aydaCallButton } from './W7aydaCallButton'
import { W7aydaHand } from './W7aydaHand'
import { W7aydaPrompt } from './W7aydaPrompt'

type Props = { view: W7aydaTableView; actions: W7aydaTableActions }

type DockProps = Props & {
  /** Stands in the place of the hint, where it lies on no pile and no player. */
  notice: ReactNode
}

/** The viewer's own side of the table: a hint, their seat and buttons, or what they are asked, and their hand. */
export function W7aydaDock({ view, actions, notice }: DockProps) {
  const { hand, handLabel, local, prompt, timer } = view
  // Only the viewer's own timer gets an expiry handler here. With no local seat the comparison is
  // against undefined, which no seat index equals, so the result is null and nothing is timed in
  // the dock.
  const ownTimer =
    timer && timer.seatIndex === local?.seatIndex ? { ...timer, onExpire: actions.expireTurn } : null

  // The keys decide what starts afresh. A new deadline mounts a new timer in the prompt, and a new
  // deal key mounts a new hand, which drops its measured width and scroll offset. A notice wins
  // over the coach's hint, which shows only when the notice is empty.
  return (
    <>
      <ExpressAvoid style={styles.head}>
        {prompt ? (
          <W7aydaPrompt
            prompt={prompt}
            notice={notice}
            onCatch={actions.catchCall}
            onRespond={actions.respondDrawFour}
            timer={ownTimer && <TurnTimer key={ownTimer.expiresAt} size={36} {...ownTimer} />}
          />
        ) : (
          <>
            <View style={styles.coachRow}>{notice || (view.coach && <Coach coach={view.coach} />)}</View>
            <Controls view={view} actions={actions} timer={ownTimer} />
          </>
        )}
      </ExpressAvoid>
      <W7aydaHand key={view.dealKey} cards={hand} label={handLabel} onPressCard={actions.playCard} />
    </>
  )
}

/**
 * An alert changes the colours and the icon but not the box. The polite live region lets a screen
 * reader announce a new hint without cutting off what it is saying.
 */
function Coach({ coach: { alert, text } }: { coach: NonNullable<W7aydaTableView['coach']> }) {
  const { table } = useTheme()
  const look = alert
    ? { backgroundColor: 'rgba(103, 28, 25, 0.9)', borderColor: withAlpha(feltAccents.red, 0.7) }
    : { backgroundColor: table.panel, borderColor: withAlpha(feltAccents.gold, 0.38) }
  return (
    <View accessible accessibilityLiveRegion="polite" style={[styles.coach, look]}>
      <Icon name={alert ? 'alertCircle' : 'idea'} size={14} color={feltAccents.gold} />
      <Text variant="smallStrong" tone="table" numberOfLines={2} style={styles.coachText}>
        {text}
      </Text>
    </View>
  )
}

type ControlsProps = Props & {
  /**
   * Null whenever the turn is not the viewer's, so their seat then shows no clock.
   */
  timer: (NonNullable<W7aydaTableView['timer']> & { onExpire?: () => void }) | null
}

/** Below this width, or with larger letters, the seat's card count makes way for the buttons. */
const COMPACT_BELOW = 400
const COMPACT_FONT_SCALE = 1.15

function Controls({ view, actions, timer }: ControlsProps) {
  const width = useTableShape().dockWidth
  // Either reason is enough: a dock 380 wide is compact at normal letters, and one 420 wide is
  // compact at a font scale of 1.3. Exactly 400 and 1.15 is not.
  const compact = width < COMPACT_BELOW || PixelRatio.getFontScale() > COMPACT_FONT_SCALE
  // The two buttons have different keys, so React replaces one with the other instead of
  // relabelling it, and no pressed state carries over from drawing to passing.
  const { call, canPass, local, passLabel, stock } = view
  return (
    <View style={styles.controls}>
      {local && (
        <View style={styles.seat}>
          <SeatStation seat={local} avatarSize={30} showName={false} showCount={!compact} timer={timer} />
        </View>
      )}
      {canPass ? (
        <Button key="pass" variant="felt" label={passLabel} onPress={actions.pass} />
      ) : (
        <Button
          key="draw"
          variant="felt"
          label={stock.buttonLabel}
          disabled={!stock.enabled}
          onPress={actions.draw}
        />
      )}
      <W7aydaCallButton call={call} onPress={actions.toggleCall} />
    </View>
  )
}

/**
 * The hint's row grows into the spare part of the minimum height, which keeps the controls at the
 * bottom of the head whether the hint has no line, one or two.
 */
const styles = StyleSheet.create({
  // A hint of two lines over the buttons, or a prompt: neither moves the table or the button for reactions.
  head: { alignSelf: 'center', width: '100%', maxWidth: 520, minHeight: 100, gap: 6 },
  coachRow: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  coach: {
    maxWidth: '100%',
    minHeight: 30,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    paddingVertical: 2,
    borderWidth: 1,
    borderRadius: radii.pill,
  },
  coachText: { flexShrink: 1 },
  controls: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  seat: { flex: 1, minWidth: 0, flexDirection: 'row' },
})
