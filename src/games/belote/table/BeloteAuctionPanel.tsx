/*
 * Lets the player choose a trump, step the call up or down, and then bid or pass. Nothing is kept
 * here: labels, limits and the current choice come in with the auction view, and each press goes
 * out through an action, whose effect returns as a new view. The panel's size changes how much
 * text is shown and how tightly the parts are set, but the same controls are there in each size.
 */
import { StyleSheet, View } from 'react-native'
import { ActionDock } from '@/table/ActionDock'
import { SuitIcon } from '@/table/cards/SuitIcon'
import { BareText } from '@/ui/controls/BareText'
import { Button } from '@/ui/controls/Button'
import { Text } from '@/ui/controls/Text'
import { haptic } from '@/ui/feedback/haptic'
import { fonts } from '@/ui/theme/fonts'
import { cardStock } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import type { BeloteAuctionView } from './auctionView'
import { SuitButton } from './SuitButton'
import type { BeloteTableActions } from './tableActions'

/** "compact" leaves the title out, "tight" also the standing call, which the top bar and the seats show too. */
export type AuctionPanelSize = 'full' | 'compact' | 'tight'

type Props = {
  auction: BeloteAuctionView
  /**
   * Just the actions of a turn to bid; contre, surcontre and Capot belong to other controls.
   */
  actions: Pick<BeloteTableActions, 'bid' | 'lowerCall' | 'pass' | 'raiseCall' | 'selectTrump'>
  size: AuctionPanelSize
  /**
   * Locks the suits and the pass button. The stepper and the bid button don't read it; they follow
   * canLower, canRaise and canBid in the view.
   */
  pending: boolean
}

/** The player's turn to bid: a trump, a call, or a pass. */
export function BeloteAuctionPanel({ actions, auction, size, pending }: Props) {
  // standing may be null. Then the full panel passes no description to the dock, and the compact
  // one leaves out its line instead of drawing an empty one.
  const { standing, suits, title, trumpLabel } = auction
  const full = size === 'full'
  const tight = size === 'tight'
  return (
    <ActionDock title={full ? title : undefined} description={(full && standing) || undefined} tight={tight}>
      <View style={bodies[size]}>
        {size === 'compact' && standing !== null && (
          <Text variant="smallStrong" tone="tableMuted" align="center" numberOfLines={1}>
            {standing}
          </Text>
        )}
        <View accessibilityRole="radiogroup" accessibilityLabel={trumpLabel} style={styles.suits}>
          {suits.map(({ label, selected, suit }) => (
            <SuitButton
              key={suit}
              suit={suit}
              chosen={selected}
              accessibilityRole="radio"
              accessibilityLabel={label}
              aria-checked={selected}
              disabled={pending}
              onPress={() => {
                // SuitButton is given no haptics setting, as the Buttons below are, so the tick is
                // set off by hand. It comes before the action, so the player feels the press at
                // once.
                haptic('selection')
                actions.selectTrump(suit)
              }}
            />
          ))}
        </View>
        <CallStepper auction={auction} actions={actions} small={tight} />
        <View style={styles.answers}>
          <BidButton auction={auction} onPress={actions.bid} />
          <Button
            variant="felt"
            label={auction.passLabel}
            disabled={pending}
            haptics="selection"
            onPress={actions.pass}
            style={styles.pass}
          />
        </View>
      </View>
    </ActionDock>
  )
}

/**
 * Minus, the call and plus. For screen readers the number in the middle is also an adjustable
 * control, so the call can be changed there without looking for the two buttons.
 */
function CallStepper({ actions, auction, small }: Pick<Props, 'actions' | 'auction'> & { small: boolean }) {
  const { table } = useTheme()
  // callMin and callMax are only told to screen readers; the buttons go by canLower and canRaise.
  // The adjustable control declares two actions, so whatever is not 'increment' is a step down.
  const { call, callLabel, callMax, callMin, canLower, canRaise, lowerLabel, raiseLabel } = auction
  return (
    <View style={styles.stepper}>
      <Button
        icon="minus"
        size={small ? 'sm' : 'md'}
        variant="felt"
        accessibilityLabel={lowerLabel}
        disabled={!canLower}
        haptics="selection"
        onPress={actions.lowerCall}
      />
      <View
        accessible
        accessibilityRole="adjustable"
        accessibilityLabel={callLabel}
        aria-valuemin={callMin}
        aria-valuemax={callMax}
        aria-valuenow={call}
        aria-valuetext={String(call)}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) =>
          nativeEvent.actionName === 'increment' ? actions.raiseCall() : actions.lowerCall()
        }
        style={[styles.call, { backgroundColor: table.chip, borderColor: table.line }]}
      >
        <BareText allowFontScaling={false} style={[styles.callValue, { color: table.text }]}>
          {call}
        </BareText>
      </View>
      <Button
        icon="plus"
        size={small ? 'sm' : 'md'}
        variant="felt"
        accessibilityLabel={raiseLabel}
        disabled={!canRaise}
        haptics="selection"
        onPress={actions.raiseCall}
      />
    </View>
  )
}

/**
 * The call and its suit in one button. The suit is an icon without words, so the whole bid is
 * spoken through bidAccessibilityLabel.
 */
function BidButton({ auction, onPress }: { auction: BeloteAuctionView; onPress: () => void }) {
  // These suit colours are those for a card face: the icon sits on a small disc of card stock, not
  // directly on the button's own colour.
  const { colors, suits } = useTheme()
  return (
    <Button
      accessibilityLabel={auction.bidAccessibilityLabel}
      disabled={!auction.canBid}
      haptics="medium"
      onPress={onPress}
      style={styles.bidButton}
    >
      <BareText
        numberOfLines={1}
        maxFontSizeMultiplier={1.25}
        style={[styles.bid, { color: colors.primaryForeground }]}
      >
        {auction.bidLabel}
      </BareText>
      <View style={styles.bidSuit}>
        <SuitIcon suit={auction.suit} size={13} color={suits[auction.suit]} />
      </View>
    </Button>
  )
}

/**
 * Looked up by the panel's size, so a new AuctionPanelSize needs an entry here too. The width is
 * fixed, which keeps the panel from changing size as the labels change; 'tight' is 20 narrower and
 * less than half as widely spaced as 'full'.
 */
const bodies = StyleSheet.create({
  full: { width: 194, gap: 10 },
  compact: { width: 194, gap: 8 },
  tight: { width: 174, gap: 4 },
})

/**
 * The bid button takes the room that pass leaves. Inside it the label may shrink, while the suit's
 * disc keeps its 20 points. Tabular figures give each digit of the call the same width, so the
 * number doesn't jitter as it is stepped.
 */
const styles = StyleSheet.create({
  suits: { flexDirection: 'row', justifyContent: 'space-between', gap: 4 },
  stepper: { flexDirection: 'row', gap: 8 },
  call: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 14,
  },
  callValue: {
    fontFamily: fonts.heading,
    fontSize: 24,
    lineHeight: 30,
    fontVariant: ['tabular-nums'],
    includeFontPadding: false,
  },
  answers: { flexDirection: 'row', gap: 6 },
  bidButton: { flex: 1, paddingHorizontal: 0 },
  pass: { paddingHorizontal: 14 },
  bid: { flexShrink: 1, fontFamily: fonts.headingBold, fontSize: 15, includeFontPadding: false },
  bidSuit: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: cardStock.face,
  },
})
