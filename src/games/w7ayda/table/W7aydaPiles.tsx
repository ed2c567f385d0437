/*
 * Lays out the middle of the table: the direction of play above the stock and the discard pile
 * side by side. The table view supplies what to show, while the card width and the tight flag come
 * from the caller and are handed on to the parts. The only input is a press on the stock, which
 * runs back through onDraw; the discard pile only shows. Both piles get their box from the same
 * helper, so their cards stand level.
 */
import { StyleSheet, View } from 'react-native'
import { ariaState } from '@/ui/controls/ariaState'
import { BareText } from '@/ui/controls/BareText'
import { Text } from '@/ui/controls/Text'
import { TimelyPressable } from '@/ui/controls/TimelyPressable'
import { haptic } from '@/ui/feedback/haptic'
import { fonts } from '@/ui/theme/fonts'
import type { UnoColor } from '../cards'
import { ColorSwatch } from './art/ColorSwatch'
import { CARD_CORNER, W7AYDA_CARD_RATIO, w7aydaPalette } from './art/palette'
import { W7aydaCardBack } from './art/W7aydaCardBack'
import { DirectionChip } from './DirectionChip'
import { DiscardPile } from './DiscardPile'
import type { W7aydaTableView } from './tableView'
import { W7aydaGlow } from './W7aydaGlow'

/**
 * Picked from the table view, so these four fields keep the view's own types when it changes.
 */
type Props = Pick<W7aydaTableView, 'activeColor' | 'direction' | 'discard' | 'stock'> & {
  cardWidth: number
  /** Everything moves closer together. */
  tight: boolean
  /** The bearing of whoever played the top card. */
  thrownFrom: number
  onDraw: () => void
}

/** The middle of the table. */
export function W7aydaPiles({
  activeColor,
  cardWidth,
  direction,
  discard,
  stock,
  thrownFrom,
  tight,
  onDraw,
}: Props) {
  // The discard pile and the colour caption are read as one image. Its label joins the card with
  // the colour to follow, because the two can differ when a card without a colour is on top.
  return (
    <View style={[styles.middle, tight && styles.tightMiddle]}>
      <DirectionChip direction={direction} />
      <View style={[styles.piles, tight && styles.tightPiles]}>
        <Stock stock={stock} cardWidth={cardWidth} tight={tight} onDraw={onDraw} />
        <View
          accessible
          accessibilityRole="image"
          accessibilityLabel={`${discard.accessibilityLabel}. ${activeColor.accessibilityLabel}`}
          style={[styles.pile, tight && styles.tightPile]}
        >
          <View style={slot(cardWidth)}>
            <ColorHalo color={activeColor.color} />
            <DiscardPile
              card={discard.card}
              covered={discard.covered}
              width={cardWidth}
              thrownFrom={thrownFrom}
            />
          </View>
          <View style={styles.caption}>
            <ColorSwatch color={activeColor.color} size={16} />
            <Text variant="caption" tone="table">
              {activeColor.label}
            </Text>
          </View>
        </View>
      </View>
    </View>
  )
}

/**
 * The height follows from the width alone, so resizing the cards takes a single number.
 */
const slot = (cardWidth: number) => ({ width: cardWidth, height: cardWidth * W7AYDA_CARD_RATIO })

/** Shows the colour to follow from afar, above all when a card without one lies on top. */
function ColorHalo({ color }: { color: UnoColor }) {
  const { fill } = w7aydaPalette[color]
  // Drawn before the discard pile and therefore behind it. The shadow spreads 14 and blurs 26
  // beyond the slot, and that rim is what stays visible around the card.
  return <View style={[styles.halo, { backgroundColor: fill, boxShadow: `0px 0px 26px 14px ${fill}` }]} />
}

/** The cards under the top one give the stock its height. */
const StockEdges = ({ radius }: { radius: number }) => (
  <View style={[styles.edges, { borderRadius: radius }]} />
)

/**
 * The children are stacked in order: edges, glow, card back, penalty mark. The glow appears only
 * while drawing is allowed. The penalty is tested with "> 0" because a bare 0 would be rendered as
 * text outside a Text element, which React Native refuses; a pending draw of 4 shows "+4".
 */
function Stock({ stock, cardWidth, tight, onDraw }: Pick<Props, 'stock' | 'cardWidth' | 'tight' | 'onDraw'>) {
  // The corner is a fraction of the card's width, so the edges and the glow keep the card's shape
  // at any size.
  const radius = CARD_CORNER * cardWidth
  return (
    <TimelyPressable
      accessibilityRole="button"
      accessibilityLabel={stock.accessibilityLabel}
      {...ariaState({ disabled: !stock.enabled })}
      disabled={!stock.enabled}
      onPress={() => {
        // Felt before the draw is asked for, so the touch is answered without waiting for the
        // game. A disabled stock gives neither.
        haptic('selection')
        onDraw()
      }}
      style={({ pressed }) => [styles.pile, tight && styles.tightPile, pressed && styles.pressed]}
    >
      <View style={slot(cardWidth)}>
        <StockEdges radius={radius} />
        {stock.enabled && <W7aydaGlow radius={radius} />}
        <W7aydaCardBack width={cardWidth} accessible={false} />
        {stock.pendingDraw > 0 && (
          <View style={styles.penalty}>
            <BareText allowFontScaling={false} style={styles.penaltyText}>
              +{stock.pendingDraw}
            </BareText>
          </View>
        )}
      </View>
      <Text variant="caption" tone={stock.enabled ? 'table' : 'tableMuted'}>
        {stock.pileLabel}
      </Text>
    </TimelyPressable>
  )
}

/**
 * The tight entries are merged over the regular ones and hold only what changes: the gap between
 * the piles goes from 22 to 14, and a pile's least width from 64 to 56. The first four shadows of
 * edges have no blur and lie one pixel apart, so they look like the sides of stacked cards; the
 * fifth is the soft shadow on the felt.
 */
const styles = StyleSheet.create({
  middle: { alignItems: 'center', gap: 11 },
  piles: { flexDirection: 'row', alignItems: 'flex-start', gap: 22 },
  pile: { minWidth: 64, alignItems: 'center', gap: 8 },
  tightMiddle: { gap: 5 },
  tightPiles: { gap: 14 },
  tightPile: { minWidth: 56, gap: 5 },
  edges: {
    ...StyleSheet.absoluteFill,
    boxShadow:
      '0px 1px 0px #6d5d40, 0px 2px 0px #decba6, 0px 3px 0px #6d5d40, 0px 4px 0px #c9b48a, 0px 8px 12px rgba(0, 0, 0, 0.55)',
  },
  halo: { position: 'absolute', inset: 0, borderRadius: 12 },
  pressed: { transform: [{ scale: 0.97 }] },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  penalty: {
    position: 'absolute',
    top: -8,
    right: -10,
    minWidth: 28,
    height: 28,
    paddingHorizontal: 4,
    borderWidth: 2,
    borderRadius: 14,
    borderColor: '#fff8e8',
    backgroundColor: '#a73632',
    alignItems: 'center',
    justifyContent: 'center',
  },
  penaltyText: {
    fontFamily: fonts.heading,
    fontSize: 12,
    lineHeight: 16,
    includeFontPadding: false,
    color: '#fff8e8',
  },
})
