import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { isShortOfEveryStake } from '@/model/points/stakeChoice'
import { EarnPoints } from '../EarnPoints'
import { TierCard } from './TierCard'
import { tierCards } from './tiers'

/** In a narrower window the cards are drawn small, so that all three are in sight. */
const FULL_SIZE_MIN_WIDTH = 560

type Props = {
  balance: number | null
  busy: boolean
  onPlay: (stake: number) => void
  onEarnMore: () => void
}

export function TierCards({ balance, busy, onPlay, onEarnMore }: Props) {
  const small = useWindowDimensions().width < FULL_SIZE_MIN_WIDTH
  return (
    <View>
      <View style={[styles.row, small && styles.smallRow]}>
        {tierCards(balance).map(card => (
          <TierCard
            key={card.stake}
            card={card}
            busy={busy}
            small={small}
            onPlay={() => onPlay(card.stake)}
          />
        ))}
      </View>
      {isShortOfEveryStake(balance) && <EarnPoints onPress={onEarnMore} />}
    </View>
  )
}

const styles = StyleSheet.create({
  // The cards' shadows need room, or the sheet would cut them off.
  row: { flexDirection: 'row', gap: 12, paddingBottom: 28 },
  smallRow: { gap: 8, marginHorizontal: -6, paddingBottom: 18 },
})
