import { StyleSheet, Text, View } from 'react-native'
import { PlayingCard } from '@/table/cards/PlayingCard'
import { feltAccents } from '@/table/scene/feltAccents'
import { Icon } from '@/ui/controls/Icon'
import { CARD_ASPECT } from '@/ui/images/cardSizes'
import { fonts } from '@/ui/theme/fonts'
import { useTheme } from '@/ui/theme/theme'
import type { ChkobbaPileView } from './tableView'

const CARD_WIDTH = 32
const CARD_HEIGHT = CARD_WIDTH * CARD_ASPECT

/** Kept free for a pile that is still to come, so that nothing moves when it does. */
export const PILE_HEIGHT = 63

type Props = {
  pile: ChkobbaPileView
  /** Counts the sweeps instead of showing their cards. */
  compact?: boolean
}

/** What a player has taken in this round. The cards of their sweeps lie across it. */
export function CardPile({ pile: { count, label, markers }, compact = false }: Props) {
  const { table } = useTheme()
  const sweeps = markers.length
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={sweeps > 0 ? `${label}, ${sweeps} chkobba${sweeps > 1 ? 's' : ''}` : label}
      style={[
        styles.pile,
        {
          backgroundColor: table.capture,
          borderColor: table.line,
          boxShadow: `0px 6px 16px ${table.shadow}`,
        },
      ]}
    >
      <View style={styles.stack}>
        <Backs count={Math.min(3, count)} />
        <View style={[styles.badge, styles.count]}>
          <Text allowFontScaling={false} style={styles.figure}>
            {count}
          </Text>
        </View>
        {compact && sweeps > 0 && (
          <View style={[styles.badge, styles.sweeps, { backgroundColor: table.panelStrong }]}>
            <Icon name="star" size={9} strokeWidth={2.6} color={feltAccents.goldText} />
            <Text allowFontScaling={false} style={[styles.figure, styles.goldFigure]}>
              {sweeps}
            </Text>
          </View>
        )}
      </View>
      {!compact && sweeps > 0 && (
        <View style={styles.markers}>
          {markers.map(({ id, rank, suit }, index) => (
            <View key={id} style={[styles.marker, index > 0 && styles.overlapping]}>
              <PlayingCard
                deck="chkobba"
                rank={rank}
                suit={suit}
                width={CARD_WIDTH}
                rotation={86 + (index % 3) * 4}
              />
            </View>
          ))}
        </View>
      )}
    </View>
  )
}

const Backs = ({ count }: { count: number }) =>
  Array.from({ length: count }, (_, index) => (
    <PlayingCard
      key={index}
      back
      deck="chkobba"
      rank=""
      suit=""
      width={CARD_WIDTH}
      rotation={(index - 1) * 3}
      style={{ position: 'absolute', left: index * 1.5, top: 3 - index * 1.5 }}
    />
  ))

const styles = StyleSheet.create({
  pile: {
    height: PILE_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 14,
  },
  stack: { width: CARD_WIDTH + 4, height: CARD_HEIGHT + 4 },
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
  marker: { width: CARD_HEIGHT, height: CARD_WIDTH, alignItems: 'center', justifyContent: 'center' },
  overlapping: { marginLeft: -0.6 * CARD_HEIGHT },
})
