/*
 * Shows the daily claim as a felt hero with the coin, the balance, and below them either the offer
 * to claim or the wait for the next one. `summary.claimedToday` alone decides between the two, in
 * the hero and in the body alike, so both turn over together when a new summary comes in. The
 * panel sends no request itself: the state of the claim comes in through the props, and presses go
 * out through the callbacks.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { GAME_POINTS } from '@/model/points/economy'
import { formatPoints } from '@/model/points/formatPoints'
import type { GamePointsSummary } from '@/model/points/gamePoints'
import { Button } from '@/ui/controls/Button'
import { Icon } from '@/ui/controls/Icon'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { Skeleton } from '@/ui/feedback/Skeleton'
import { Felt } from '@/ui/felt/Felt'
import { feltStyles } from '@/ui/felt/feltColors'
import { useTheme } from '@/ui/theme/theme'
import { Sunburst } from '../Sunburst'
import { useClock } from '../useClock'
import { ClaimCoin } from './ClaimCoin'
import { timeUntilNextClaim } from './nextClaim'

/**
 * A button whose optional callback is left out is not drawn.
 */
type Props = {
  summary: GamePointsSummary
  claiming: boolean
  /**
   * `DailyClaimRoute` takes this from the mutation's error state, so the message goes away as soon
   * as another try starts.
   */
  failed: boolean
  onClaim: () => void
  onLater?: () => void
  onClose?: () => void
}

/**
 * `offer` gathers the props that only matter before the claim. After it `Offer` is gone, and with
 * it the button for later, which leaves the close button as the panel's own way out.
 */
export function DailyClaimPanel({ summary, onClose, ...offer }: Props) {
  return (
    <View>
      <Hero claimed={summary.claimedToday} onClose={onClose} />
      <View style={styles.body}>
        <Purse balance={summary.balance} />
        {summary.claimedToday ? <Claimed nextClaimAt={summary.nextClaimAt} /> : <Offer {...offer} />}
      </View>
    </View>
  )
}

/**
 * The blocks stand in for the hero, the purse and the main button, in that order, and share the
 * `body` style with the real panel so that the spacing stays the same when the points arrive.
 */
export function DailyClaimPanelSkeleton() {
  return (
    <View accessibilityRole="progressbar" accessibilityLabel={t('common.loading')}>
      <Skeleton height={260} radius={0} />
      <View style={styles.body}>
        <Skeleton height={54} radius={18} />
        <Skeleton height={52} radius={26} />
      </View>
    </View>
  )
}

/**
 * The sunburst comes before the coin so that the coin is painted on top of it. The close button is
 * positioned absolutely and takes no room in the centred column.
 */
function Hero({ claimed, onClose }: { claimed: boolean; onClose?: () => void }) {
  return (
    <Felt style={styles.hero}>
      <Text variant="eyebrow" style={feltStyles.soft}>
        {t('points.claimTitle')}
      </Text>
      <View style={styles.coin}>
        <Sunburst size={300} />
        <ClaimCoin claimed={claimed} />
      </View>
      <Text variant="title" tone="cream" align="center" accessibilityRole="header">
        {t(claimed ? 'points.claimedHeadline' : 'points.claimHeadline')}
      </Text>
      <Text variant="small" align="center" style={feltStyles.soft}>
        {t('points.claimRange', GAME_POINTS.dailyClaim)}
      </Text>
      {onClose && (
        <Button
          icon="close"
          size="sm"
          variant="felt"
          accessibilityLabel={t('common.close')}
          onPress={onClose}
          style={styles.close}
        />
      )}
    </Felt>
  )
}

/**
 * To a screen reader the purse is one element with one label. Without that the label, the amount
 * and the unit would be read as separate pieces.
 */
function Purse({ balance }: { balance: number }) {
  const { colors } = useTheme()
  // The visible texts and the spoken label are built from the same three strings, so they cannot
  // drift apart.
  const [label, amount, unit] = [t('points.balanceLabel'), formatPoints(balance), t('points.gamePoints')]
  return (
    <Surface
      tone="gold"
      padding={14}
      accessible
      accessibilityLabel={`${label}: ${amount} ${unit}`}
      style={styles.purse}
    >
      <Text variant="eyebrow" tone="goldForeground" style={[styles.purseWords, styles.purseLabel]}>
        {label}
      </Text>
      <Icon name="trophy" size={18} color={colors.gold} />
      <Text variant="heading">{amount}</Text>
      <Text variant="eyebrow" tone="goldForeground" style={styles.purseWords}>
        {unit}
      </Text>
    </Surface>
  )
}

/**
 * After a failure the claim button stays in place above the message, so the player can try again
 * from here.
 */
function Offer({ claiming, failed, onClaim, onLater }: Omit<Props, 'summary' | 'onClose'>) {
  return (
    <View style={styles.actions}>
      <Button
        block
        size="lg"
        variant="gold"
        icon="coins"
        haptics="medium"
        label={claiming ? t('points.claiming') : t('points.claimCta', GAME_POINTS.dailyClaim)}
        loading={claiming}
        onPress={onClaim}
      />
      {failed && (
        <Text variant="small" tone="danger" align="center" accessibilityRole="alert">
          {t('points.claimFailed')}
        </Text>
      )}
      {onLater && (
        <Button variant="ghost" haptics="selection" label={t('points.claimLater')} onPress={onLater} />
      )}
    </View>
  )
}

/**
 * The disabled button only shows the state and has no press handler.
 */
function Claimed({ nextClaimAt }: { nextClaimAt: string }) {
  return (
    <View style={styles.actions}>
      <Button block disabled size="lg" variant="soft" icon="checkCircle" label={t('points.claimed')} />
      <Text variant="small" tone="subtle" align="center">
        {t('points.claimNext')}
      </Text>
      <NextClaimCountdown at={nextClaimAt} />
    </View>
  )
}

/**
 * Nothing is drawn once the claim is due or when the time cannot be parsed, as
 * `timeUntilNextClaim` gives null for both. With 90.5 minutes left it rounds up to 91 and shows 1
 * hour and 31 minutes.
 */
function NextClaimCountdown({ at }: { at: string }) {
  // Reading the clock here rather than in the panel keeps its rerenders to this one line.
  const left = timeUntilNextClaim(at, useClock(true))
  return (
    left && (
      <Text variant="eyebrow" tone="goldForeground" align="center">
        {t('points.nextClaimIn', left)}
      </Text>
    )
  )
}

/**
 * `body` has no padding at the bottom: the scroll view in `DailyClaimRoute` adds it, together with
 * the safe area's inset.
 */
const styles = StyleSheet.create({
  hero: { alignItems: 'center', gap: 4, paddingTop: 28, paddingBottom: 24, paddingHorizontal: 16 },
  coin: { alignItems: 'center', justifyContent: 'center', marginVertical: 20 },
  close: { position: 'absolute', top: 14, right: 14 },
  body: { gap: 16, paddingTop: 20, paddingHorizontal: 20 },
  purse: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  purseWords: { fontSize: 10, letterSpacing: 0.8 },
  purseLabel: { flex: 1 },
  actions: { gap: 10 },
})
