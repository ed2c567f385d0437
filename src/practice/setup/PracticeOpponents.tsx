/*
 * Shows the part of the practice setup that concerns the bots: difficulty, number of players and,
 * where the game has partners, who the partner is. It keeps no state; the values come from the
 * form and each press goes back through its setters. The partner picker appears only when
 * practicePartnerSeat names a seat for this game and player count, so changing the count can show
 * or hide it. That test compares with undefined because a seat number may be 0.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import type { GameKey } from '@/model/games'
import { getPlayerCountOptions } from '@/model/launchDefaults'
import { Chip } from '@/ui/controls/Chip'
import { ChoiceCard } from '@/ui/controls/ChoiceCard'
import { Text } from '@/ui/controls/Text'
import { botDifficulties, practicePartnerSeat } from '../difficulty'
import { difficultyDescription, difficultyLabel, practiceText } from '../practiceTexts'
import { usePracticePlayer } from '../usePracticePlayer'
import { PartnerPicker } from './PartnerPicker'
import type { PracticeSetupForm } from './usePracticeSetupForm'

type Props = {
  /**
   * Decides which player counts are offered and, together with the chosen count, whether there is
   * a partner.
   */
  game: GameKey
  /**
   * Only the fields used here are asked for, so changes elsewhere in the form do not touch this
   * component.
   */
  form: Pick<
    PracticeSetupForm,
    'difficulty' | 'players' | 'partnerBotIndex' | 'setDifficulty' | 'setPlayers' | 'setPartnerBotIndex'
  >
}

/** How well the bots play, how many they are, and which of them sits across from the player. */
export function PracticeOpponents({ game, form }: Props) {
  // A hook has to run on every render, so the player is read here even while the picker that needs
  // it is hidden.
  const player = usePracticePlayer()
  return (
    <View style={styles.block}>
      <View accessibilityRole="radiogroup" accessibilityLabel="Bot difficulty" style={styles.list}>
        {botDifficulties.map(difficulty => (
          <ChoiceCard
            key={difficulty}
            label={difficultyLabel(difficulty)}
            description={difficultyDescription(difficulty)}
            selected={difficulty === form.difficulty}
            onPress={() => form.setDifficulty(difficulty)}
          />
        ))}
      </View>
      <View style={styles.list}>
        <Text variant="subheading">{t('lobby.players')}</Text>
        <View accessibilityRole="radiogroup" accessibilityLabel={t('lobby.players')} style={styles.chips}>
          {getPlayerCountOptions(game).map(players => (
            <Chip
              key={players}
              role="radio"
              label={String(players)}
              accessibilityLabel={`${players} players`}
              selected={players === form.players}
              onPress={() => {
                // A press on the chip already chosen does nothing, so setPlayers runs only for a
                // real change: with 4 selected, pressing 4 is ignored and pressing 2 goes through.
                if (players !== form.players) form.setPlayers(players)
              }}
            />
          ))}
        </View>
        <Text variant="small" tone="subtle">
          {practiceText('playersDescription')}
        </Text>
      </View>
      {practicePartnerSeat(game, form.players) !== undefined && (
        <PartnerPicker
          partnerBotIndex={form.partnerBotIndex}
          player={player}
          onChange={form.setPartnerBotIndex}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: 20 },
  list: { gap: 10 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
})
