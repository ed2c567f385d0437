import type { ReactNode } from 'react'
import { StyleSheet, Text as PlatformText, View } from 'react-native'
import { SeatReaction } from '@/reactions/SeatReaction'
import { useSeatReactionLabel } from '@/reactions/useTableReactions'
import { feltAccents } from '@/table/scene/feltAccents'
import { SeatAvatar } from '@/table/seats/SeatAvatar'
import { seatDescription } from '@/table/seats/seatView'
import { Text } from '@/ui/controls/Text'
import { withAlpha } from '@/ui/theme/colors'
import { fonts } from '@/ui/theme/fonts'
import { useTheme } from '@/ui/theme/theme'
import type { W7aydaSeatView } from '../view/seatView'

type Props = {
  seat: W7aydaSeatView
  /** Without the name, at a crowded table. */
  compact: boolean
  timer: ReactNode
}

export function W7aydaOpponentSeat({ seat, compact, timer }: Props) {
  const { table } = useTheme()
  const { cardCount, exposed, isActive, low, name, seatIndex } = seat
  const reaction = useSeatReactionLabel(seatIndex)
  const size = compact ? 30 : 36
  const spoken = [seatDescription(seat), exposed && 'missed W7ayda', reaction].filter(Boolean).join(', ')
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
        compact ? styles.compact : styles.roomy,
        {
          borderColor: border,
          boxShadow: isActive
            ? `0px 0px 18px 2px ${withAlpha(feltAccents.gold, 0.55)}`
            : `0px 6px 16px ${table.shadow}`,
        },
      ]}
    >
      <View style={[styles.fill, { backgroundColor: isActive ? table.stationActive : table.station }]} />
      <View style={[styles.portrait, { width: size, height: size }]}>
        <SeatAvatar seat={seat} size={size} active={isActive} />
        <View
          style={[
            styles.count,
            low ? styles.warning : { backgroundColor: table.panelStrong, borderColor: table.line },
          ]}
        >
          <PlatformText allowFontScaling={false} style={styles.figure}>
            {cardCount}
          </PlatformText>
        </View>
        {exposed && (
          <View style={[styles.missed, styles.warning]}>
            <PlatformText allowFontScaling={false} style={styles.figure}>
              !
            </PlatformText>
          </View>
        )}
        {timer && <View style={styles.timer}>{timer}</View>}
        <SeatReaction seatIndex={seatIndex} size={size} placement="on" announced={false} />
      </View>
      {!compact && (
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
  roomy: { width: '100%', gap: 6, paddingHorizontal: 3, paddingTop: 5, paddingBottom: 5 },
  compact: { padding: 4 },
  // A reaction on the portrait reaches over the name.
  portrait: { zIndex: 1 },
  name: { maxWidth: 70, fontSize: 11, lineHeight: 12 },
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
