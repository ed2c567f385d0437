/*
 * Draws one opponent's plate at the table: the portrait with its marks, a border and glow that
 * show the seat's state, and the name where the plate has room for it. Everything comes from the
 * seat view except the reaction, which is looked up by the seat's index. The plate is one element
 * to a screen reader, so what the small marks mean has to be put into words before the markup is
 * built. The plate kind decides both the portrait's size and which style entry applies.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { SeatReaction } from '@/reactions/SeatReaction'
import { useSeatReactionLabel } from '@/reactions/useTableReactions'
import { feltAccents } from '@/table/scene/feltAccents'
import { SeatAvatar } from '@/table/seats/SeatAvatar'
import { seatDescription } from '@/table/seats/seatView'
import { BareText } from '@/ui/controls/BareText'
import { Text } from '@/ui/controls/Text'
import { withAlpha } from '@/ui/theme/colors'
import { fonts } from '@/ui/theme/fonts'
import { useTheme } from '@/ui/theme/theme'
import type { PlateKind } from './feltPlan'
import type { W7aydaSeatView } from './seatView'

type Props = {
  seat: W7aydaSeatView
  /**
   * Doubles as a key of the styles below, so each kind needs an entry of the same name there.
   */
  plate: PlateKind
  /**
   * Sits at the portrait's top right corner; a null or other falsy node leaves out its wrapper
   * too.
   */
  timer: ReactNode
}

export function W7aydaOpponentSeat({ seat, plate, timer }: Props) {
  const { table } = useTheme()
  const { cardCount, exposed, isActive, low, name, seatIndex } = seat
  const reaction = useSeatReactionLabel(seatIndex)
  // The box, the avatar and the reaction all take this number, so they stay aligned: 36 on a roomy
  // plate, 30 on a small or compact one.
  const size = plate === 'roomy' ? 36 : 30
  // The filter drops a false flag and an absent reaction, so no stray commas are read. An exposed
  // seat without a reaction gives its description followed by ", missed W7ayda". The reaction is
  // spoken here, which is why SeatReaction below is told not to announce it.
  const spoken = [seatDescription(seat), exposed && 'missed W7ayda', reaction].filter(Boolean).join(', ')
  // Being exposed outranks having the turn. A seat that is both gets the red border but keeps the
  // gold glow and the active fill, since those look at isActive alone.
  const border = exposed
    ? withAlpha(feltAccents.red, 0.9)
    : isActive
      ? withAlpha(feltAccents.gold, 0.8)
      : table.line

  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={spoken}
      style={[
        styles.station,
        styles[plate],
        {
          borderColor: border,
          boxShadow: isActive
            ? `0px 0px 18px 2px ${withAlpha(feltAccents.gold, 0.55)}`
            : `0px 6px 16px ${table.shadow}`,
        },
      ]}
    >
      <View
        style={[
          styles.fill,
          plate === 'small' && styles.smallFill,
          { backgroundColor: isActive ? table.stationActive : table.station },
        ]}
      />
      <View style={[styles.portrait, { width: size, height: size }]}>
        <SeatAvatar seat={seat} size={size} active={isActive} />
        <View
          style={[
            styles.count,
            low ? styles.warning : { backgroundColor: table.panelStrong, borderColor: table.line },
          ]}
        >
          <BareText allowFontScaling={false} style={styles.figure}>
            {cardCount}
          </BareText>
        </View>
        {exposed && (
          <View style={[styles.missed, styles.warning]}>
            <BareText allowFontScaling={false} style={styles.figure}>
              !
            </BareText>
          </View>
        )}
        {timer && <View style={styles.timer}>{timer}</View>}
        <SeatReaction seatIndex={seatIndex} size={size} placement="on" announced={false} />
      </View>
      {plate !== 'compact' && (
        <Text
          variant="caption"
          tone="table"
          align="center"
          numberOfLines={2}
          maxFontSizeMultiplier={1.2}
          style={styles.name}
        >
          {name}
        </Text>
      )}
    </View>
  )
}

/**
 * The fill's radius is the plate's less its border of 1: 19 within 20, and 13 within the small
 * plate's 14. Change them together, or the corners show a gap. The plate's kind is merged after
 * station, which is how small replaces the radius of 20.
 */
const styles = StyleSheet.create({
  // The rail and the cards under a plate must not show through its fill.
  station: {
    maxWidth: '100%',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 20,
    backgroundColor: '#15172c',
  },
  fill: { ...StyleSheet.absoluteFill, borderRadius: 19 },
  smallFill: { borderRadius: 13 },
  roomy: { width: '100%', gap: 6, paddingHorizontal: 3, paddingTop: 5, paddingBottom: 5 },
  small: { width: '100%', gap: 4, padding: 2, borderRadius: 14 },
  compact: { padding: 4 },
  // A reaction on the portrait reaches over the name.
  portrait: { zIndex: 1 },
  name: { maxWidth: '100%', fontSize: 11, lineHeight: 12 },
  count: {
    position: 'absolute',
    left: -6,
    bottom: -6,
    minWidth: 18,
    height: 18,
    paddingHorizontal: 3,
    borderWidth: 1.5,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
  },
  warning: { backgroundColor: '#a73632', borderColor: '#fff8e8' },
  missed: {
    position: 'absolute',
    left: -6,
    top: -5,
    width: 17,
    height: 17,
    borderWidth: 1.5,
    borderRadius: 8.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  figure: {
    fontFamily: fonts.heading,
    fontSize: 10,
    lineHeight: 13,
    fontVariant: ['tabular-nums'],
    includeFontPadding: false,
    color: '#fff8e8',
  },
  timer: { position: 'absolute', top: -9, right: -14 },
})
