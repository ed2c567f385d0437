/*
 * Draws one seat: the plate, a lead label on its edge and a bubble with the player's call. Label
 * and bubble are positioned absolutely, so neither moves the table when it comes or goes. The
 * caller chooses the form of the plate and the side on which the bubble opens.
 */
import { StyleSheet, Text, View } from 'react-native'
import type { TurnTimerSpec } from '@/table/clock/useTurnClock'
import { feltAccents } from '@/table/scene/feltAccents'
import { SeatStation } from '@/table/seats/SeatStation'
import { fonts } from '@/ui/theme/fonts'
import { radii } from '@/ui/theme/palettes'
import { CallBubble } from './CallBubble'
import type { BeloteSeatView } from './seatView'

type Props = {
  seat: BeloteSeatView
  timer: TurnTimerSpec | null
  layout?: 'row' | 'column'
  /** Where the seat's calls appear. They lie over what is there, and take no room. */
  bubble: keyof typeof bubbles
}

/**
 * The bubble is keyed by `call.key`, so a new call with the same words is mounted afresh and pops
 * in again.
 */
export function BeloteSeat({ seat, timer, layout = 'row', bubble }: Props) {
  const { call, isLocal, leadLabel } = seat
  // The column form hides the name, takes an avatar of 34 instead of 36 and hangs the lead label
  // from the bottom edge. A local seat has 32 in both forms, because `isLocal` is tested first.
  const column = layout === 'column'
  return (
    <View style={styles.seat}>
      <SeatStation
        seat={seat}
        layout={layout}
        avatarSize={isLocal ? 32 : column ? 34 : 36}
        showName={!column}
        showCount={!isLocal}
        timer={timer}
      >
        {leadLabel && (
          <View style={[styles.lead, column ? styles.leadBelow : styles.leadAbove]}>
            <Text allowFontScaling={false} style={styles.leadLabel}>
              {leadLabel}
            </Text>
          </View>
        )}
      </SeatStation>
      {call && (
        <View style={[styles.bubble, bubbles[bubble]]}>
          <CallBubble key={call.key} call={call} />
        </View>
      )}
    </View>
  )
}

/**
 * An offset of 100% starts the bubble just outside the seat, and the negative sides make its strip
 * wider than the seat. For a seat 54 wide, `belowStart` gets 6 + 54 + 96 = 156, enough for the 140
 * that `CallBubble` may take. `belowEnd` mirrors it, so the right seat's bubble grows to the left
 * and stays in the window.
 */
const bubbles = StyleSheet.create({
  above: { bottom: '100%', left: 0, right: -96, marginBottom: 4, alignItems: 'flex-start' },
  after: {
    left: '100%',
    top: 0,
    bottom: 0,
    width: 140,
    marginLeft: 6,
    justifyContent: 'center',
    alignItems: 'flex-start',
  },
  belowStart: { top: '100%', left: -6, right: -96, marginTop: 4, alignItems: 'flex-start' },
  belowEnd: { top: '100%', left: -96, right: -6, marginTop: 4, alignItems: 'flex-end' },
})

/**
 * The raised `zIndex` keeps the bubble above what follows the seat, and without pointer events it
 * doesn't block presses on what it covers.
 */
const styles = StyleSheet.create({
  seat: { zIndex: 5 },
  bubble: { position: 'absolute', pointerEvents: 'none' },
  // On the plate's edge, so that no plate changes its size as the lead goes round.
  lead: { position: 'absolute', alignItems: 'center' },
  leadAbove: { top: -8, right: 10 },
  leadBelow: { bottom: -8, left: 0, right: 0 },
  leadLabel: {
    paddingHorizontal: 6,
    borderRadius: radii.pill,
    overflow: 'hidden',
    backgroundColor: feltAccents.gold,
    color: feltAccents.ink,
    fontFamily: fonts.bodyHeavy,
    fontSize: 9,
    lineHeight: 15,
    textTransform: 'uppercase',
  },
})
