import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { EarnPoints } from '@/lobby/EarnPoints'
import { isShortOfEveryStake } from '@/model/points/stakeChoice'
import { CARD_WIDTH, TierCard } from './TierCard'
import { tierCards } from './tiers'

const GAP = 12

/** From here on all cards stand side by side. */
const ROW_MIN_WIDTH = 560

type Props = {
  balance: number | null
  busy: boolean
  onPlay: (stake: number) => void
  onEarnMore: () => void
}

export function TierCards({ balance, busy, onPlay, onEarnMore }: Props) {
  const inRow = useWindowDimensions().width >= ROW_MIN_WIDTH
  const cards = tierCards(balance).map(card => (
    <TierCard key={card.stake} card={card} busy={busy} fill={inRow} onPlay={() => onPlay(card.stake)} />
  ))
  return (
    <View style={styles.tiers}>
      {inRow ? (
        <View style={styles.row}>{cards}</View>
      ) : (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          snapToInterval={CARD_WIDTH + GAP}
          decelerationRate="fast"
          style={styles.strip}
          contentContainerStyle={styles.stripContent}
        >
          {cards}
        </ScrollView>
      )}
      {isShortOfEveryStake(balance) && <EarnPoints onPress={onEarnMore} />}
    </View>
  )
}

const styles = StyleSheet.create({
  tiers: { gap: GAP },
  // The cards' shadows need room, or the sheet and the strip would cut them off.
  row: { flexDirection: 'row', gap: GAP, paddingBottom: 24 },
  strip: { marginTop: -12, marginHorizontal: -18 },
  stripContent: { gap: GAP, paddingTop: 16, paddingBottom: 36, paddingHorizontal: 20 },
})
