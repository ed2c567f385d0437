import { StyleSheet, Text as PlatformText, View } from 'react-native'
import { ActionDock } from '@/table/ActionDock'
import { SuitIcon } from '@/table/cards/SuitIcon'
import { Button } from '@/ui/controls/Button'
import { Text } from '@/ui/controls/Text'
import { haptic } from '@/ui/feedback/haptic'
import { fonts } from '@/ui/theme/fonts'
import { cardStock } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import type { BeloteAuctionView } from './auctionView'
import { SuitButton } from './SuitButton'
import type { BeloteTableActions } from './tableActions'

type Props = {
  auction: BeloteAuctionView
  actions: Pick<BeloteTableActions, 'bid' | 'lowerCall' | 'pass' | 'raiseCall' | 'selectTrump'>
  /** For a low stage. */
  compact: boolean
  pending: boolean
}

/** The player's turn to bid: a trump, a call, or a pass. */
export function BeloteAuctionPanel({ actions, auction, compact, pending }: Props) {
  const { standing, suits, title, trumpLabel } = auction
  return (
    <ActionDock
      title={compact ? undefined : title}
      description={compact ? undefined : (standing ?? undefined)}
    >
      <View style={[styles.body, compact && styles.compactBody]}>
        {compact && standing !== null && (
          <Text
            variant="smallStrong"
            tone="tableMuted"
            align="center"
            numberOfLines={1}
            style={styles.standing}
          >
            {standing}
          </Text>
        )}
        <View
          accessibilityRole="radiogroup"
          accessibilityLabel={trumpLabel}
          style={[styles.suits, compact && styles.compactSuits]}
        >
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
                haptic('selection')
                actions.selectTrump(suit)
              }}
            />
          ))}
        </View>
        <CallStepper auction={auction} actions={actions} />
        <View style={styles.answers}>
          <BidButton auction={auction} onPress={actions.bid} />
          <Button
            variant="felt"
            label={auction.passLabel}
            disabled={pending}
            haptics="selection"
            onPress={actions.pass}
          />
        </View>
      </View>
    </ActionDock>
  )
}

function CallStepper({ actions, auction }: Pick<Props, 'actions' | 'auction'>) {
  const { table } = useTheme()
  const { call, callLabel, callMax, callMin, canLower, canRaise, lowerLabel, raiseLabel } = auction
  return (
    <View style={styles.stepper}>
      <Button
        icon="minus"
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
        accessibilityValue={{ min: callMin, max: callMax, now: call, text: String(call) }}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) =>
          nativeEvent.actionName === 'increment' ? actions.raiseCall() : actions.lowerCall()
        }
        style={[styles.call, { backgroundColor: table.chip, borderColor: table.line }]}
      >
        <PlatformText allowFontScaling={false} style={[styles.callValue, { color: table.text }]}>
          {call}
        </PlatformText>
      </View>
      <Button
        icon="plus"
        variant="felt"
        accessibilityLabel={raiseLabel}
        disabled={!canRaise}
        haptics="selection"
        onPress={actions.raiseCall}
      />
    </View>
  )
}

function BidButton({ auction, onPress }: { auction: BeloteAuctionView; onPress: () => void }) {
  const { colors, suits } = useTheme()
  return (
    <Button
      accessibilityLabel={auction.bidAccessibilityLabel}
      disabled={!auction.canBid}
      haptics="medium"
      onPress={onPress}
    >
      <PlatformText
        numberOfLines={1}
        maxFontSizeMultiplier={1.25}
        style={[styles.bid, { color: colors.primaryForeground }]}
      >
        {auction.bidLabel}
      </PlatformText>
      <View style={styles.bidSuit}>
        <SuitIcon suit={auction.suit} size={13} color={suits[auction.suit]} />
      </View>
    </Button>
  )
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: 10 },
  compactBody: { gap: 8 },
  standing: { maxWidth: 194 },
  suits: { flexDirection: 'row', gap: 8 },
  compactSuits: { gap: 6 },
  stepper: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  call: {
    minWidth: 72,
    minHeight: 46,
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
  answers: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
  bid: { fontFamily: fonts.headingBold, fontSize: 15, includeFontPadding: false },
  bidSuit: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: cardStock.face,
  },
})
