/*
 * Draws one occupied chair: avatar, name, badges for the viewer, host and bot, and the team if one
 * is given. What the badges and colours show is also gathered into one spoken label, because the
 * whole cell is a single accessible element. A new badge therefore needs its words there too.
 */
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { arriving } from '@/matchmaking/search/searchMotion'
import { t } from '@/messages'
import { showsAsBot } from '@/model/playedSeats'
import type { RoomSeat } from '@/model/roomSummary'
import { Avatar } from '@/ui/controls/Avatar'
import { Badge } from '@/ui/controls/Badge'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'
import { seatFrame } from './seatFrame'

type Props = {
  seat: RoomSeat
  own: boolean
  host: boolean
  /** Absent while presence is unknown. */
  online?: boolean
  team?: string
}

export function TakenSeat({ seat, own, host, online, team }: Props) {
  const { colors, reduceMotion } = useTheme()
  // A seat can show as a bot before its control mode says so; the badge then carries the pending
  // text.
  const bot = showsAsBot(seat)
  // Applied after the shared frame, so the viewer's border of 2 replaces the frame's 1.
  const look = own
    ? { backgroundColor: colors.goldSoft, borderColor: colors.gold, borderWidth: 2 }
    : { backgroundColor: colors.card, borderColor: colors.line }
  // The viewer's own seat as host, online, reads as the name followed by " (you), host, online".
  // Parts that are false drop out. Unknown presence adds nothing, while a known false says "away".
  const spoken = [
    seat.displayName,
    own && ' (you)',
    host && ', host',
    online !== undefined && (online ? ', online' : ', away'),
  ]
  return (
    <View accessible accessibilityLabel={spoken.filter(Boolean).join('')} style={[seatFrame.cell, look]}>
      <Animated.View style={!reduceMotion && arriving}>
        <Avatar
          name={seat.displayName}
          color={seat.avatarColor}
          uri={seat.avatarUrl}
          online={online}
          bot={bot}
        />
      </Animated.View>
      <Text variant="label" align="center" numberOfLines={1} style={styles.name}>
        {seat.displayName}
      </Text>
      {(own || host || bot) && (
        <View style={styles.tags}>
          {own && <Badge tone="gold" label="You" />}
          {host && <Badge tone="red" icon="crown" label="Host" />}
          {bot && <Badge label={t(seat.controlMode === 'bot' ? 'table.bot' : 'table.botPending')} />}
        </View>
      )}
      {team !== undefined && (
        <Text variant="caption" tone="subtle">
          {team}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  name: { maxWidth: '100%' },
  tags: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 4 },
})
