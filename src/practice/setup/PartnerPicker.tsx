/*
 * Lets the player choose which bot is their partner and shows the two teams that follow from it.
 * The choice is held by the parent: a pressed card reports its bot through onChange, and the new
 * partnerBotIndex comes back as a prop. Both the marked card and the team preview are drawn from
 * that prop, so they cannot disagree.
 */
import { StyleSheet, View } from 'react-native'
import { seatPortrait } from '@/table/seats/seatPortrait'
import { Avatar } from '@/ui/controls/Avatar'
import { ChoiceCard } from '@/ui/controls/ChoiceCard'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { type BotIdentity, botRoster, botSeatIdentity } from '../difficulty'
import type { PracticePlayer } from '../practiceRoom'
import { botBlurb, practiceText } from '../practiceTexts'
import { type TeamMember, TeamPreview } from './TeamPreview'

/**
 * partnerBotIndex is the index a bot carries in the roster, not a seat at the table.
 */
type Props = { partnerBotIndex: number; player: PracticePlayer; onChange: (partnerBotIndex: number) => void }

export function PartnerPicker({ partnerBotIndex, player, onChange }: Props) {
  // The first two bots of the roster that are not the partner. If the roster begins with indexes
  // 0, 1, 2, partner 1 leaves 0 and 2, and partner 2 leaves 0 and 1.
  const opponents = botRoster.filter(({ index }) => index !== partnerBotIndex).slice(0, 2)
  return (
    <View style={styles.picker}>
      <View>
        <Text variant="subheading" accessibilityRole="header">
          {practiceText('partner')}
        </Text>
        <Text variant="small" tone="subtle">
          {practiceText('partnerDescription')}
        </Text>
      </View>
      <View accessibilityRole="radiogroup" accessibilityLabel={practiceText('partner')} style={styles.list}>
        {botRoster.map(({ index, key, name, color, avatar }) => (
          <ChoiceCard
            key={key}
            label={name}
            description={botBlurb(key)}
            media={<Avatar name={name} color={color} source={seatPortrait(avatar)} size={44} />}
            selected={index === partnerBotIndex}
            onPress={() => onChange(index)}
          />
        ))}
      </View>
      <Surface tone="soft" padding={14} style={styles.teams}>
        <TeamPreview
          label={practiceText('teamUs')}
          members={[
            { name: player.displayName, avatarColor: player.avatarColor, avatarUrl: player.avatarUrl },
            memberOf(botSeatIdentity(partnerBotIndex)),
          ]}
        />
        <TeamPreview label={practiceText('teamThem')} members={opponents.map(memberOf)} />
      </Surface>
    </View>
  )
}

/**
 * Brings a bot into the form TeamPreview also takes for the player, so one component draws both
 * teams. The avatar is passed on as it is, while the cards above turn it into a picture with
 * seatPortrait.
 */
const memberOf = ({ name, color, avatar }: BotIdentity): TeamMember => ({
  name,
  avatarColor: color,
  avatarUrl: avatar,
})

const styles = StyleSheet.create({
  picker: { gap: 12 },
  list: { gap: 10 },
  teams: { flexDirection: 'row', gap: 14 },
})
