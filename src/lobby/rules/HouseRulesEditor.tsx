/*
 * Joins the match length and the house rules of a game in one form of two sections. It keeps no
 * rules of its own: both sections read the same set and hand a whole changed set to the caller,
 * who must pass it back in for the change to show.
 */
import { StyleSheet, View } from 'react-native'
import { type MessageKey, t } from '@/messages'
import type { GameRuleSet } from '@/model/gameRoom'
import type { GameKey } from '@/model/games'
import { ruleFieldsFor } from '@/model/ruleFields'
import { ErrorText } from '../ErrorText'
import { MatchLengthChoice } from './MatchLengthChoice'
import { RuleFields } from './RuleFields'
import { StepSection } from './StepSection'

type Props = {
  game: GameKey
  rules: GameRuleSet
  /**
   * Decides which rows ruleFieldsFor offers. If it returns nothing for the game, the second
   * section has no rows.
   */
  targetPlayers: number
  /** Stands under the heading of the house rules. */
  hint?: string
  /** Given the whole rule set after each change. */
  onRulesChange: (rules: GameRuleSet) => void
  /**
   * Stands above the rule rows, in the second section only.
   */
  error?: MessageKey
}

export function HouseRulesEditor({ game, rules, targetPlayers, hint, onRulesChange, error }: Props) {
  return (
    <View style={styles.sections}>
      <StepSection
        icon="clock"
        title={t('launch.step.length')}
        description={t('launch.step.lengthDescription')}
      >
        <MatchLengthChoice game={game} rules={rules} onChange={onRulesChange} />
      </StepSection>
      <StepSection icon="settings" title={t('launch.step.rules')} description={hint}>
        {error && <ErrorText>{t(error)}</ErrorText>}
        <RuleFields
          game={game}
          rows={ruleFieldsFor(game, targetPlayers) ?? []}
          rules={rules}
          onChange={onRulesChange}
        />
      </StepSection>
    </View>
  )
}

const styles = StyleSheet.create({ sections: { gap: 26 } })
