/*
 * Shows the player's own avatar and names on a felt panel, with the point balances and an edit
 * button below, and a skeleton for the time before the profile is there. The balances load apart
 * from the profile, so each has its own placeholder and the rest of the header need not wait for
 * them.
 */
import { StyleSheet, View } from 'react-native'
import type { PlayerProfile } from '@/account/playerProfile'
import { t } from '@/messages'
import { formatPoints } from '@/model/points/formatPoints'
import { Avatar } from '@/ui/controls/Avatar'
import { Button } from '@/ui/controls/Button'
import type { IconName } from '@/ui/controls/Icon'
import { IconTile } from '@/ui/controls/IconTile'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { Skeleton } from '@/ui/feedback/Skeleton'
import { Felt } from '@/ui/felt/Felt'
import { FELT_GOLD, feltStyles } from '@/ui/felt/feltColors'

type Props = {
  profile: PlayerProfile
  /**
   * When false, the game points tile is left out and the fidelity points stretch over the whole
   * row.
   */
  showGamePoints: boolean
  /**
   * Null is drawn as still loading. Zero is a real balance and is shown as a number.
   */
  gamePoints: number | null
  fidelityPoints: number | null
  onEdit: () => void
}

/**
 * The outer surface has no padding, so that the felt reaches its edges; the felt and the lower
 * part each bring their own 16.
 */
export function ProfileHeader({ profile, showGamePoints, gamePoints, fidelityPoints, onEdit }: Props) {
  return (
    <Surface padding={0} style={styles.panel}>
      <Felt style={[styles.identity, styles.padded]}>
        <View style={styles.ring}>
          <Avatar
            own
            size="xl"
            name={profile.displayName}
            color={profile.avatarColor}
            uri={profile.avatarUrl}
          />
        </View>
        <View style={styles.texts}>
          <Text variant="title" tone="cream" numberOfLines={2} accessibilityRole="header">
            {profile.displayName}
          </Text>
          <Text numberOfLines={1} style={feltStyles.soft}>{`@${profile.username}`}</Text>
        </View>
      </Felt>
      <View style={styles.padded}>
        <View style={styles.balances}>
          {showGamePoints && <Balance icon="cards" value={gamePoints} label={t('points.gamePoints')} />}
          <Balance icon="loyalty" value={fidelityPoints} label={t('common.fidelityPoints')} />
        </View>
        <Button block variant="outline" icon="edit" label={t('profile.edit')} onPress={onEdit} />
      </View>
    </Surface>
  )
}

/**
 * The value is compared with null because a plain truth test would keep a balance of 0 behind the
 * skeleton.
 */
function Balance({ icon, value, label }: { icon: IconName; value: number | null; label: string }) {
  // Once known, the number is spoken before its label. While loading, the label comes first, so a
  // listener hears which of the balances is still on its way.
  const spoken = value === null ? `${label}, ${t('common.loading')}` : `${formatPoints(value)} ${label}`
  return (
    <View accessible accessibilityLabel={spoken} style={styles.balance}>
      <IconTile icon={icon} size={36} />
      <View style={styles.texts}>
        {value === null ? (
          <Skeleton width={56} height={20} />
        ) : (
          <Text variant="heading" numberOfLines={1}>
            {formatPoints(value)}
          </Text>
        )}
        <Text variant="caption" tone="subtle">
          {label}
        </Text>
      </View>
    </View>
  )
}

/**
 * Reuses the identity and text styles of the real header, so the avatar and the two lines of text
 * appear roughly where their placeholders were. A radius of 44 is half of 88, which makes the
 * first block a circle.
 */
export function ProfileHeaderSkeleton() {
  return (
    <Surface style={styles.padded}>
      <View style={[styles.identity, styles.spaced]}>
        <Skeleton width={88} height={88} radius={44} />
        <View style={[styles.texts, styles.spaced]}>
          <Skeleton width="70%" height={24} />
          <Skeleton width="45%" height={16} />
        </View>
      </View>
      <Skeleton height={62} radius={16} />
    </Surface>
  )
}

/**
 * Hidden overflow clips the felt to the rounded corners of the panel. A minWidth of 0 lets the
 * text columns shrink below the width of their content, so a long name is cut off instead of
 * pushing its neighbours. The ring's radius of 999 is far more than half its size, which keeps it
 * round for any avatar size.
 */
const styles = StyleSheet.create({
  panel: { overflow: 'hidden' },
  padded: { padding: 16, gap: 16 },
  spaced: { gap: 12 },
  identity: { flexDirection: 'row', alignItems: 'center' },
  ring: {
    padding: 3,
    borderWidth: 2,
    borderRadius: 999,
    borderColor: FELT_GOLD,
    backgroundColor: 'rgba(12, 7, 3, 0.4)',
  },
  texts: { flex: 1, minWidth: 0 },
  balances: { flexDirection: 'row', gap: 10 },
  balance: { flex: 1, minWidth: 0, minHeight: 42, flexDirection: 'row', alignItems: 'center', gap: 10 },
})
