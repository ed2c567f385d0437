/*
 * Lays out the form on which a player sets up a practice game: match length, opponents and house
 * rules, with the start button in the footer. The form state lives in the object from
 * usePracticeSetupForm, which the screen creates once and hands to the sections and the footer.
 * Match length and house rules edit the same `rules` object, and `setRules` replaces it whole, so
 * each control has to pass back a complete rule set. The rule rows are worked out again from the
 * current player count on every render.
 */
import { StyleSheet, View } from 'react-native'
import { GamePicture } from '@/lobby/GamePicture'
import { MatchLengthChoice } from '@/lobby/rules/MatchLengthChoice'
import { RuleFields } from '@/lobby/rules/RuleFields'
import { t } from '@/messages'
import type { GameCatalogEntry } from '@/model/games'
import { Button } from '@/ui/controls/Button'
import { Icon } from '@/ui/controls/Icon'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { AppHeader } from '@/ui/shell/AppHeader'
import { FooterBar } from '@/ui/shell/FooterBar'
import { Screen } from '@/ui/shell/Screen'
import { useTheme } from '@/ui/theme/theme'
import { practiceSetupDescription, practiceText } from '../practiceTexts'
import { PracticeOpponents } from './PracticeOpponents'
import { practiceRuleRows } from './ruleRows'
import { SetupSection } from './SetupSection'
import { type PracticeSetupForm, usePracticeSetupForm } from './usePracticeSetupForm'

export function PracticeSetupScreen({ game }: { game: GameCatalogEntry }) {
  // Starts with the game's defaults and takes over the stored setup once that has been read, so
  // the sections may change shortly after the first render.
  const form = usePracticeSetupForm(game.id)
  const name = t(game.nameKey)
  return (
    <Screen
      header={
        <AppHeader title={practiceText('setupTitle', { game: name })} subtitle={practiceText('practice')} />
      }
      footer={<StartFooter form={form} />}
      gap={26}
    >
      <View style={styles.introduction}>
        <GamePicture game={game} style={styles.picture} />
        <Text variant="small" tone="subtle">
          {practiceSetupDescription}
        </Text>
      </View>
      {form.hasSavedGame && <SavedGamePanel gameName={name} onResume={form.resume} />}
      <SetupSection
        number={1}
        title={t('launch.step.length')}
        description={t('launch.step.lengthDescription')}
      >
        <MatchLengthChoice game={game.id} rules={form.rules} onChange={form.setRules} />
      </SetupSection>
      <SetupSection
        number={2}
        title={practiceText('opponents')}
        description={practiceText('difficultyDescription')}
      >
        <PracticeOpponents game={game.id} form={form} />
      </SetupSection>
      <SetupSection
        number={3}
        title={t('launch.step.rules')}
        description={practiceText('houseRulesDescription')}
      >
        <RuleFields
          game={game.id}
          rows={practiceRuleRows(game.id, form.players)}
          rules={form.rules}
          onChange={form.setRules}
        />
      </SetupSection>
    </Screen>
  )
}

/**
 * Offers the way back to the saved game. Resuming only navigates to the table: the choices on the
 * form are neither saved nor applied.
 */
function SavedGamePanel({ gameName, onResume }: { gameName: string; onResume: () => void }) {
  const { colors } = useTheme()
  return (
    <Surface tone="gold" padding={14} style={styles.saved}>
      <Icon name="cards" size={24} color={colors.goldForeground} />
      <View style={styles.savedTexts}>
        <Text variant="subheading">{t('home.continue')}</Text>
        <Text variant="small" tone="subtle">
          Your last {gameName} practice game is saved on this phone.
        </Text>
      </View>
      <Button size="sm" icon="play" label={t('home.resume')} onPress={onResume} />
    </Surface>
  )
}

/**
 * The button stays disabled until the stored setup has been read, because a start before that
 * would save the defaults over the player's last choices. `form.start` checks `loaded` and
 * `starting` again itself.
 */
const StartFooter = ({ form }: { form: PracticeSetupForm }) => (
  <FooterBar>
    <Text variant="caption" tone="subtle" align="center">
      {practiceText('startDescription')}
    </Text>
    <Button
      block
      size="lg"
      icon="play"
      haptics="medium"
      label={practiceText('start')}
      disabled={!form.loaded}
      loading={form.starting}
      onPress={() => void form.start()}
    />
  </FooterBar>
)

/**
 * `flex: 1` with `minWidth: 0` lets the saved game's texts shrink and wrap between icon and button
 * instead of pushing the button out of the row.
 */
const styles = StyleSheet.create({
  introduction: { gap: 12 },
  picture: { height: 132, borderRadius: 22 },
  saved: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  savedTexts: { flex: 1, minWidth: 0, gap: 2 },
})
