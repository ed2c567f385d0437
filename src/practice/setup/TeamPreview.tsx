/*
 * Shows one team as a label above a column of members, each with an avatar and a name of up to two
 * lines.
 */
import { StyleSheet, View } from 'react-native'
import { SeatAvatar } from '@/table/seats/SeatAvatar'
import { Text } from '@/ui/controls/Text'

export type TeamMember = { name: string; avatarColor: string; avatarUrl: string | null }

/**
 * Names serve as keys, so they have to differ within a team. TeamMember does not say who is a bot;
 * every avatar is drawn with `isBot: false`.
 */
export function TeamPreview({ label, members }: { label: string; members: TeamMember[] }) {
  return (
    <View style={styles.team}>
      <Text variant="eyebrow" tone="subtle">
        {label}
      </Text>
      {members.map(member => (
        <View key={member.name} style={styles.member}>
          <SeatAvatar seat={{ ...member, isBot: false }} size={28} />
          <Text variant="label" numberOfLines={2} style={styles.name}>
            {member.name}
          </Text>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  team: { flex: 1, minWidth: 0, gap: 8 },
  member: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
})
