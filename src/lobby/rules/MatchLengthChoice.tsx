/*
 * Offers the match lengths of a game as a radio group of cards. Which card is selected follows
 * from the rules on each render, and a press passes on a new rule set with that card's value, so
 * no choice is stored here. A note about ties stands below the cards while a quick length is
 * chosen.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import type { GameRuleSet } from '@/model/gameRoom'
import type { GameKey } from '@/model/games'
import { readMatchLengthValue, withMatchLength } from '@/model/matchLength'
import { ChoiceCard } from '@/ui/controls/ChoiceCard'
import { IconTile } from '@/ui/controls/IconTile'
import { Text } from '@/ui/controls/Text'
import { matchLengthRows } from './matchLengthRows'

type Props = { game: GameKey; rules: GameRuleSet; onChange: (rules: GameRuleSet) => void }

export function MatchLengthChoice({ game, rules, onChange }: Props) {
  const rows = matchLengthRows(game)
  // Compared with the value of each row: if none is equal, no card is selected and the note stays
  // away.
  const chosen = readMatchLengthValue(game, rules)
  return (
    <View accessibilityRole="radiogroup" accessibilityLabel={t('launch.step.length')} style={styles.list}>
      {rows.map(({ value, icon, label, description }) => (
        <ChoiceCard
          key={value}
          label={label}
          description={description}
          media={<IconTile icon={icon} size={38} />}
          selected={value === chosen}
          onPress={() => onChange(withMatchLength(game, rules, value))}
        />
      ))}
      {rows.some(({ quick, value }) => quick && value === chosen) && (
        <Text variant="small" tone="subtle">
          {t('launch.length.tie')}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ list: { gap: 10 } })
