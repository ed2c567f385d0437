import { StyleSheet, View } from 'react-native'
import { PlayingCard } from '@/table/cards/PlayingCard'
import { feltAccents } from '@/table/scene/feltAccents'
import { useTableShape } from '@/table/useTableShape'
import { BareText } from '@/ui/controls/BareText'
import { Icon } from '@/ui/controls/Icon'
import { CARD_ASPECT } from '@/ui/images/cardSizes'
import { fonts } from '@/ui/theme/fonts'
import { useTheme } from '@/ui/theme/theme'
import type { ChkobbaPileView } from './tableView'

/** Kept free for a pile that is still to come, so that nothing moves when it does. */
export const pileHeight = (short: boolean) => (short ? 46 : 63)

/** The share of a sweep's card that the next one leaves in sight. */
const SWEEP_STEP = 0.4
/** What the pile adds to the width of its cards: border, padding, the stack's spread and the gap after it. */
const FRAME_WIDTH = 28

type Props = {
  pile: ChkobbaPileView
  /** The width it may take. Sweeps whose cards don't fit in it are counted instead. */
  room?: number
}

/** What a player has taken in this round. The cards of their sweeps lie across it. */
export function CardPile({ pile: { count, label, markers }, room = 0 }: Props) {
  const { table } = useTheme()
  const { short } = useTableShape()
  const width = short ? 24 : 32
  const height = width * CARD_ASPECT
  const sweeps = markers.length
  const compact = FRAME_WIDTH + width + height * (1 + SWEEP_STEP * (sweeps - 1)) > room
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={sweeps > 0 ? `${label}, ${sweeps} chkobba${sweeps > 1 ? 's' : ''}` : label}
      style={[
        styles.pile,
        {
          height: pileHeight(short),
          backgroundColor: table.capture,
          borderColor: table.line,
          boxShadow: `0px 6px 16px ${table.shadow}`,
        },
      ]}
    >
      <View style={{ width: width + 4, height: height + 4 }}>
        <Backs count={Math.min(3, count)} width={width} />
        <View style={[styles.badge, styles.count]}>
          <BareText allowFontScaling={false} style={styles.figure}>
            {count}
          </BareText>
        </View>
        {compact && sweeps > 0 && (
          <View style={[styles.badge, styles.sweeps, { backgroundColor: table.panelStrong }]}>
            <Icon name="star" size={9} strokeWidth={2.6} color={feltAccents.goldText} />
            <BareText allowFontScaling={false} style={[styles.figure, styles.goldFigure]}>
              {sweeps}
            </BareText>
          </View>
        )}
      </View>
      {!compact && sweeps > 0 && (
        <View style={styles.markers}>
          {markers.map(({ id, rank, suit }, index) => (
            <View
              key={id}
              style={[
                styles.marker,
                { width: height, height: width },
                index > 0 && { marginLeft: (SWEEP_STEP - 1) * height },
              ]}
            >
              <PlayingCard
                deck="chkobba"
                rank={rank}
                suit={suit}
                width={width}
                rotation={86 + (index % 3) * 4}
              />
            </View>
          ))}
        </View>
      )}
    </View>
  )
}

const Backs = ({ count, width }: { count: number; width: number }) =>
  Array.from({ length: count }, (_, index) => (
    <PlayingCard
      key={index}
      back
      deck="chkobba"
      rank=""
      suit=""
      width={width}
      rotation={(index - 1) * 3}
      style={{ position: 'absolute', left: index * 1.5, top: 3 - index * 1.5 }}
    />
  ))

const styles = StyleSheet.create({
  pile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 14,
  },
  badge: {
    position: 'absolute',
    minWidth: 20,
    height: 18,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 1,
    paddingHorizontal: 4,
    borderRadius: 9,
  },
  count: { right: -6, bottom: -6, backgroundColor: feltAccents.gold },
  sweeps: { left: -6, top: -6, borderWidth: 1, borderColor: feltAccents.gold },
  figure: {
    fontFamily: fonts.heading,
    fontSize: 11,
    lineHeight: 15,
    color: feltAccents.ink,
    fontVariant: ['tabular-nums'],
    includeFontPadding: false,
  },
  goldFigure: { color: feltAccents.goldText },
  markers: { flexDirection: 'row' },
  marker: { alignItems: 'center', justifyContent: 'center' },
})
