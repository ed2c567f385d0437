/*
 * Shows the possible stakes as a row of radio cards, built from the tiers that `stakeTierViews`
 * returns for the balance. The chosen stake belongs to the parent: a press reports it through
 * `onChange`, and the card lights up once the new value comes back. A player who is short of every
 * stake also gets a button that leads to the daily claim.
 */
import { router } from 'expo-router'
import { Pressable, StyleSheet, View } from 'react-native'
import { EarnPoints } from '@/matchmaking/EarnPoints'
import { t } from '@/messages'
import { formatPoints } from '@/model/points/formatPoints'
import { isShortOfEveryStake, type StakeTierView, stakeTierViews } from '@/model/points/stakeChoice'
import { ariaState } from '@/ui/controls/ariaState'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { haptic } from '@/ui/feedback/haptic'
import { radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import { ErrorText } from '../ErrorText'

type Props = {
  /** Null until it is known. */
  balance: number | null
  /**
   * Null selects no card.
   */
  value: number | null
  onChange: (stake: number) => void
  error?: string
}

/**
 * A tier's stake is both its React key and what is compared with `value`, so no two tiers may
 * share one.
 */
export function StakeTierPicker({ balance, value, onChange, error }: Props) {
  return (
    <View style={styles.picker}>
      <View accessibilityRole="radiogroup" accessibilityLabel={t('points.stakeLegend')} style={styles.row}>
        {stakeTierViews(balance).map(tier => (
          <StakeCard
            key={tier.stake}
            tier={tier}
            selected={tier.stake === value}
            onChoose={() => onChange(tier.stake)}
          />
        ))}
      </View>
      {isShortOfEveryStake(balance) && <EarnPoints onPress={() => router.navigate('/daily-claim')} />}
      {error && <ErrorText>{error}</ErrorText>}
    </View>
  )
}

type CardProps = { tier: StakeTierView; selected: boolean; onChoose: () => void }

function StakeCard({ tier: { stake, payout, short, locked }, selected, onChoose }: CardProps) {
  const { colors } = useTheme()
  const amount = formatPoints(stake)
  // A locked card names the points that are missing, an open one the payout. The spoken label
  // repeats this text, so the lock is not told by the icon alone.
  const caption = locked
    ? t('points.stakeShort', { points: formatPoints(short) })
    : t('points.stakeWin', { payout: formatPoints(payout) })
  // Selection sets the colours, while locking fades the card and swaps its icon. A card that is
  // both shows both.
  const look = selected
    ? { backgroundColor: colors.goldSoft, borderColor: colors.gold }
    : { backgroundColor: colors.card, borderColor: colors.line }
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={`${amount} ${t('points.gamePoints')}, ${caption}`}
      {...ariaState({ checked: selected, disabled: locked })}
      disabled={locked}
      onPress={() => {
        // Pressing the chosen card again gives no haptic and no `onChange`, as nothing would
        // change.
        if (selected) return
        haptic('selection')
        onChoose()
      }}
      style={({ pressed }) => [styles.card, look, locked && styles.locked, pressed && styles.pressed]}
    >
      <Icon name={locked ? 'lock' : 'coins'} size={20} color={selected ? colors.red : colors.gold} />
      <Text variant="heading" numberOfLines={1}>
        {amount}
      </Text>
      <Text variant="caption" tone={selected ? 'goldForeground' : 'subtle'} align="center" numberOfLines={2}>
        {caption}
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  picker: { gap: 12 },
  row: { flexDirection: 'row', gap: 10 },
  card: {
    flex: 1,
    minWidth: 0,
    alignItems: 'center',
    gap: 2,
    paddingVertical: 14,
    paddingHorizontal: 6,
    borderWidth: 1.5,
    borderRadius: radii.xl,
  },
  locked: { opacity: 0.55 },
  pressed: { opacity: 0.85 },
})
