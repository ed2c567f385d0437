/*
 * Shows two cells side by side: the loyalty total, which opens the cafés, and the daily claim,
 * which calls the handler it was given. Each cell draws a placeholder until its value is known,
 * and its spoken label then ends in an ellipsis.
 */
import { router } from 'expo-router'
import { View } from 'react-native'
import { t } from '@/messages'
import { formatPoints } from '@/model/points/formatPoints'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { FeltGoldPill, FeltStrip, FeltStripCell, FeltStripDivider } from '@/ui/felt/FeltStrip'
import { useTheme } from '@/ui/theme/theme'
import type { HomeTop } from './homeTop'
import { StripFigure, StripPlaceholder } from './StripFigure'

const CLAIM_NOW = 'Claim now'

export function HomeStrip({
  fidelityPoints,
  points,
  onClaim,
}: Pick<HomeTop, 'fidelityPoints' | 'points' | 'onClaim'>) {
  // Missing points make claimed undefined, which the claim cell keeps apart from false.
  return (
    <FeltStrip>
      <LoyaltyCell total={fidelityPoints} />
      <FeltStripDivider />
      <ClaimCell claimed={points?.claimedToday} onPress={onClaim} />
    </FeltStrip>
  )
}

/**
 * Null means that the total is not known, which differs from a total of 0. The spoken label gets a
 * capital first letter, so "some points" would be read as "Some points"; this needs a label that
 * is not empty.
 */
function LoyaltyCell({ total }: { total: number | null }) {
  const label = t('common.fidelityPoints')
  const value = total === null ? null : formatPoints(total)
  return (
    <FeltStripCell
      label={label}
      accessibilityLabel={`${label[0].toUpperCase()}${label.slice(1)}: ${value ?? '…'}`}
      onPress={() => router.push('/cafes')}
    >
      {value ? <StripFigure icon="loyalty" value={value} /> : <StripPlaceholder width={44} />}
    </FeltStripCell>
  )
}

/**
 * There are three cases: undefined gives the placeholder, false the gold pill and true the check
 * mark. The tests compare with undefined and false by identity, so that an unknown state never
 * invites a claim.
 */
function ClaimCell({ claimed, onPress }: { claimed: boolean | undefined; onPress: () => void }) {
  const { colors } = useTheme()
  const label = t('points.claimTitle')
  const state = claimed === undefined ? '…' : claimed ? t('points.claimed') : CLAIM_NOW
  return (
    <FeltStripCell label={label} accessibilityLabel={`${label}: ${state}`} onPress={onPress}>
      {claimed === undefined && <StripPlaceholder width={96} height={24} />}
      {claimed === false && <FeltGoldPill icon="coins" label={state} />}
      {claimed && (
        <>
          {/* On cream, because green is lost on the olive felt. */}
          <View style={{ borderRadius: 9, backgroundColor: colors.cream }}>
            <Icon name="checkCircle" size={18} color={colors.success} />
          </View>
          <Text variant="label" tone="cream" numberOfLines={1}>
            {state}
          </Text>
        </>
      )}
    </FeltStripCell>
  )
}
