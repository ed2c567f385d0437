/*
 * Draws the cards around a table's orders that concern the person ordering: who they are, what
 * points they have, and an invitation to sign in or to play. Diner picks one block from the
 * diner's state, and the café's loyalty setting then decides whether points are mentioned at all.
 * The blocks hold no state and hand presses on to their callers.
 */
import { StyleSheet, View } from 'react-native'
import { formatNumber } from '@/cafes/cafeTexts'
import { t } from '@/messages'
import { Avatar } from '@/ui/controls/Avatar'
import { Badge } from '@/ui/controls/Badge'
import { Button } from '@/ui/controls/Button'
import { Icon } from '@/ui/controls/Icon'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { Skeleton } from '@/ui/feedback/Skeleton'
import { radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import type { DinerIdentity, DinerState } from './diner'

/**
 * Height of the placeholder only. The strip itself is sized by its content, so a change to its
 * padding or texts may call for a new number here, or the list jumps when the strip appears.
 */
const STRIP_HEIGHT = 72

type AtCafe = {
  cafeName: string
  /** The café gives loyalty points. */
  fidelity: boolean
}

/** The signed-in player and their points, or an invitation to sign in. */
export function Diner({ diner, ...cafe }: AtCafe & { diner: DinerState }) {
  if (diner.kind === 'staff') return null
  if (diner.kind === 'guest') return <PointsSignInCard onSignIn={diner.onSignIn} {...cafe} />
  // Points are waited for only where the café gives them. Without loyalty the strip comes at once,
  // even with pointsKnown false; with loyalty the same value shows the placeholder until the
  // points arrive or the read fails.
  if (diner.kind === 'loading' || (cafe.fidelity && !diner.pointsKnown && !diner.pointsFailed)) {
    return <Skeleton height={STRIP_HEIGHT} radius={radii.xxl} />
  }
  // Only a player is left here. With loyalty on, pointsKnown false now means that the read failed.
  return <IdentityStrip identity={diner.identity} pointsKnown={diner.pointsKnown} {...cafe} />
}

type IdentityProps = AtCafe & { identity: DinerIdentity; pointsKnown: boolean }

/**
 * The badge needs both loyalty and known points, but no minimum: a balance of 0 still gets one.
 */
export function IdentityStrip(props: IdentityProps) {
  const { identity, fidelity, pointsKnown } = props
  return (
    <Surface padding={12} style={styles.row}>
      <Avatar own name={identity.displayName} color={identity.avatarColor} uri={identity.avatarUrl} />
      <View style={styles.texts}>
        <View style={styles.nameRow}>
          <Text variant="subheading" numberOfLines={1} style={styles.name}>
            {identity.displayName}
          </Text>
          {fidelity && pointsKnown && (
            <Badge
              tone="gold"
              icon="loyalty"
              label={t('cafe.pointsBadge', { points: formatNumber(identity.points) })}
              style={styles.badge}
            />
          )}
        </View>
        <Text variant="small" tone="subtle">
          {identityLine(props)}
        </Text>
      </View>
    </Surface>
  )
}

/**
 * The order of the tests matters, since points is a real balance only once loyalty and pointsKnown
 * both hold. With both true, 120 points gives the line with the number, and 0 the line without.
 */
function identityLine({ identity: { points }, cafeName: cafe, fidelity, pointsKnown }: IdentityProps) {
  if (!fidelity) return t('cafe.identityNoLoyalty', { cafe })
  if (!pointsKnown) return 'Your points here could not be loaded. Pull down to try again.'
  if (points > 0) return t('cafe.identityPoints', { cafe, points: formatNumber(points) })
  return t('cafe.identityNoPoints', { cafe })
}

/**
 * Loyalty changes the tone and both texts together, so a café without points never promises any.
 * The button drops the press event, as onSignIn takes no argument.
 */
export const PointsSignInCard = ({ onSignIn, cafeName, fidelity }: AtCafe & { onSignIn: () => void }) => (
  <Surface tone={fidelity ? 'gold' : 'card'} padding={14} style={styles.row}>
    <Pitch
      title={fidelity ? t('cafe.pointsSignInTitle') : t('cafe.signInNeutralTitle', { cafe: cafeName })}
      description={t(fidelity ? 'cafe.pointsSignInDescription' : 'cafe.signInNeutralDescription')}
    />
    <Button size="sm" icon="user" label={t('cafe.pointsSignInCta')} onPress={() => onSignIn()} />
  </Surface>
)

/** Offers a game while an order is under way. */
export function PlayCard({ onPlay }: { onPlay: () => void }) {
  const { colors } = useTheme()
  return (
    <Surface padding={14} style={[styles.row, styles.wrapping]}>
      <View style={[styles.row, styles.invitation]}>
        <View style={[styles.tile, { backgroundColor: colors.goldSoft }]}>
          <Icon name="cards" size={24} color={colors.red} />
        </View>
        <Pitch title={t('cafe.playTitle')} description={t('cafe.playDescription')} />
      </View>
      <Button size="sm" label={t('cafe.playCta')} onPress={() => onPlay()} />
    </Surface>
  )
}

const Pitch = ({ title, description }: { title: string; description: string }) => (
  <View style={styles.texts}>
    <Text variant="subheading">{title}</Text>
    <Text variant="small" tone="subtle">
      {description}
    </Text>
  </View>
)

/**
 * In the name row only the name may shrink: a long one is cut to its single line while the points
 * badge stays whole.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  // On a narrow phone the button goes below, where it does not squeeze the words.
  wrapping: { flexWrap: 'wrap', justifyContent: 'flex-end', rowGap: 8 },
  invitation: { flexGrow: 1, flexBasis: 260 },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  nameRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
  badge: { alignSelf: 'center', flexShrink: 0 },
  tile: { width: 46, height: 46, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
})
