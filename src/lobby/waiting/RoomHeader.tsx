/*
 * Draws the card that sums up a room: a banner with picture, badges and name, and below it the
 * seat count, the cost of a seat and the rule chips. The stake is worked out once for this viewer
 * and handed to both the banner and the line below, so the two show the same figure. The wording
 * follows the room's status, and parts with nothing to say are left out.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { getGame } from '@/model/games'
import { payoutForStake } from '@/model/points/economy'
import { formatPoints } from '@/model/points/formatPoints'
import { stakeBadge, viewerStake } from '@/model/points/tableStake'
import { roomStatusLabel } from '@/model/rooms/roomLife'
import type { RoomSummary } from '@/model/roomSummary'
import { Badge } from '@/ui/controls/Badge'
import { Icon } from '@/ui/controls/Icon'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'
import { GamePicture } from '../GamePicture'
import { roomRuleChips } from './ruleChips'

type Props = { room: RoomSummary; viewerId: string; canAffordSeat: boolean }

/** What is played here, for how much, and by which rules. */
export function RoomHeader({ room, viewerId, canAffordSeat }: Props) {
  const { colors } = useTheme()
  // Zero means that nothing is at stake, and hides both the trophy badge and the stake line.
  const stake = viewerStake(room, viewerId)
  // Once the match plays, a live label replaces the seat count and the stake line goes, as there
  // is no seat left to pay for. The trophy badge in the banner stays.
  const playing = room.status === 'playing'
  // The chip texts also serve as React keys below, so two chips of one room must not read the
  // same.
  const chips = roomRuleChips(room)
  return (
    <Surface padding={0} style={styles.card}>
      <Banner room={room} stake={stake} />
      <View style={styles.body}>
        <View style={styles.row}>
          <Icon name="users" size={17} color={colors.subtle} />
          <Text variant="bodyStrong" style={styles.seated}>
            {playing
              ? t('match.live')
              : t('match.seats', { seated: room.seats.length, target: room.targetPlayers })}
          </Text>
          {room.visibility === 'private' && (
            <Badge tone="outline" icon="lock" label={t('lobby.privateTable')} />
          )}
        </View>
        {stake > 0 && !playing && <StakeLine stake={stake} affordable={canAffordSeat} />}
        {chips.length > 0 && (
          <View style={styles.badges}>
            {chips.map(chip => (
              <Badge key={chip} tone="outline" label={chip} />
            ))}
          </View>
        )}
      </View>
    </Surface>
  )
}

/**
 * Layers are painted in the order they are written: the picture, the dark gradient, then badges
 * and title. Moving the gradient further down would dim the text as well.
 */
function Banner({ room, stake }: { room: RoomSummary; stake: number }) {
  // A game that isn't found leaves the banner without a picture; the gradient still puts a dark
  // ground behind the cream title.
  const game = getGame(room.game)
  return (
    <View style={styles.banner}>
      {game && <GamePicture game={game} style={StyleSheet.absoluteFill} />}
      <View style={[StyleSheet.absoluteFill, styles.dusk]} />
      <View style={styles.badges}>
        <Badge tone="gold" label={t(`game.${room.game}`)} />
        {stake > 0 && <Badge tone="ranked" icon="trophy" label={stakeBadge(stake)} />}
        <Badge tone="table" label={roomStatusLabel(room.status)} style={styles.status} />
      </View>
      <Text variant="title" tone="cream" numberOfLines={2} accessibilityRole="header">
        {room.name}
      </Text>
    </View>
  )
}

/**
 * Shows what the seat costs and what it can pay out, or, for a viewer who can't afford it, a
 * warning that names the stake.
 */
function StakeLine({ stake, affordable }: { stake: number; affordable: boolean }) {
  const amount = formatPoints(stake)
  return affordable ? (
    <Text variant="small" tone="subtle">
      {t('points.rankedSeatHint', {
        stake: amount,
        payout: formatPoints(payoutForStake(stake)),
      })}
    </Text>
  ) : (
    <Text variant="smallStrong" tone="danger">
      {t('points.insufficient', { stake: amount })}
    </Text>
  )
}

/**
 * The banner pushes its content to the bottom, and the gradient reaches full strength at 75% of
 * the height, so the title sits on the darkest part. The card hides its overflow to clip the
 * picture at the edges.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  banner: { minHeight: 124, justifyContent: 'flex-end', gap: 6, padding: 16 },
  dusk: { backgroundImage: 'linear-gradient(to bottom, rgba(20, 12, 6, 0.3), rgba(20, 12, 6, 0.9) 75%)' },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  status: { backgroundColor: 'rgba(20, 12, 6, 0.7)' },
  body: { gap: 10, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  seated: { flex: 1 },
})
